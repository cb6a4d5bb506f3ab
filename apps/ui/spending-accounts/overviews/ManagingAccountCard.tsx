/*
 * Presents the account's manager in a card, with a link to the vendor's site when single sign-on
 * is enabled. The same flag governs the button and the subtitle: without it the card has no button
 * and shows the disclaimer, and with it the subtitle depends on whether the account is closed.
 */
import { HorizontalCard } from '@microapps/ui';
import type { StyleProp, ViewStyle } from 'react-native';

import { isClosed } from '../account/accountRecord';
import { useAccountAnalytics, useSelectedAccount } from '../account/useSelectedAccount';
import { useVendorSite } from '../account/useSpendingAccountSSO';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

/** Says who manages the account, and leads there. */
export function ManagingAccountCard({ style }: { style?: StyleProp<ViewStyle> }) {
  // Shares the content and test ids of the overview that hosts it, so its texts are found under
  // that section.
  const { content, testId } = useSpendingAccountsContext('nonIntegratedOverview');
  const { selectedAccount } = useSelectedAccount();
  const analyticsProperties = useAccountAnalytics();
  const { openVendorSite, ssoEnabled } = useVendorSite();

  // The other two texts speak of the link below them.
  const linkedText =
    selectedAccount && isClosed(selectedAccount) ? content.accountVerbiage : content.managingAccountSubtitle;
  return (
    <HorizontalCard style={style} testID={testId`managingAccountCard`} variant="outlined">
      <HorizontalCard.Content
        avatarLabel={content.managingAccountIcon}
        buttons={
          ssoEnabled
            ? [
                {
                  analyticsProperties,
                  icon: 'arrow-top-right',
                  label: content.manageAccountButton,
                  // The button's label doubles as the destination name, so a change to that text
                  // also changes what openVendorSite receives.
                  onPress: () => openVendorSite(content.manageAccountButton),
                  role: 'link',
                  testID: testId`manageAccountButton`,
                  variant: 'text',
                },
              ]
            : []
        }
        icon="manage-spending-account"
        subtitle={ssoEnabled ? linkedText : content.disclaimer}
        title={content.managingAccountTitle}
        titleHeading={3}
      />
    </HorizontalCard>
  );
}
