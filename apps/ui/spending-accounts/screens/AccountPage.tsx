/*
 * Draws the page of the selected account: title, an optional security badge and description, then
 * the overview toggle. Both screens use it and tell it through `componentKey` which texts, styles
 * and test ids to take. The account itself comes from shared selection state, so it has to be
 * selected before the page has something to show.
 */
import { Icon, ScrollSurface, Text } from '@microapps/ui';
import { View } from 'react-native';

import { useRefreshAfterVendorSite } from '../account/useRefreshAfterVendorSite';
import { useVendorSite } from '../account/useSpendingAccountSSO';
import { AccountOverviewToggle } from '../overviews/AccountOverviewToggle';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { useAccountTitle } from './useAccountTitle';

/** The selected account under its name. */
export function AccountPage({ componentKey }: { componentKey: 'accountOverview' | 'accountSelectionMobile' }) {
  // Both keys must offer the style names read below; accountOverviewStyles is derived from
  // accountSelectionMobileStyles and so keeps them in step.
  const { content, styles, testId } = useSpendingAccountsContext(componentKey);
  const { accountDescription, accountTitle } = useAccountTitle(componentKey);
  // The badge appears under the same condition that lets TrustedPartnerLine show its link.
  const { ssoEnabled } = useVendorSite();
  useRefreshAfterVendorSite();
  return (
    <ScrollSurface
      backgroundColor="Schemes/Surface Container Lowest"
      style={styles.container}
      testID={testId`container`}
    >
      <View style={styles.titleHeader}>
        <View style={styles.titleRow}>
          <Text heading={2} style={styles.titleText} testID={testId`title`} variant="titleLarge">
            {accountTitle}
          </Text>
          {ssoEnabled && (
            <View style={styles.securityBadge}>
              <Icon color="Green-100%" name="shield-check-outline" size={20} />
              <Text style={styles.securityText}>{content.security}</Text>
            </View>
          )}
        </View>
        <Text style={styles.descriptionText}>{accountDescription}</Text>
      </View>
      <AccountOverviewToggle />
    </ScrollSurface>
  );
}
