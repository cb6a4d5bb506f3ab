/*
 * Renders an info alert that ends in a link to the vendor's site, or nothing when no account is
 * selected or vendor sign-on is off. The wording depends on the mode that calculateDisplayData
 * finds for the account.
 */
import { Alert, Text, TextLink } from '@microapps/ui';
import type { StyleProp, ViewStyle } from 'react-native';

import { useAccountAnalytics, useSelectedAccount } from '../account/useSelectedAccount';
import { useVendorSite } from '../account/useSpendingAccountSSO';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { calculateDisplayData } from './calculateDisplayData';

/** Leads to the vendor's site for what the app does not show. */
export function TrustedPartnerLine({ style }: { style?: StyleProp<ViewStyle> }) {
  const { content, testId } = useSpendingAccountsContext('accountSummary');
  const { selectedAccount } = useSelectedAccount();
  const analyticsProperties = useAccountAnalytics();
  const { openVendorSite, ssoEnabled } = useVendorSite();
  // This return has to stay below the hooks, which must run in the same order on every render.
  // Past it selectedAccount is defined, as calculateDisplayData requires.
  if (!selectedAccount || !ssoEnabled) return null;

  // Mode 'none' means that neither the available balance nor the spent total is known. A known
  // figure of 0 still gets the regular text.
  const { mode } = calculateDisplayData(selectedAccount, content);
  return (
    <Alert style={style} testID={testId`trustedPartner`} type="info">
      <Text>
        {mode === 'none' ? content.trustedPartnerNoDisplayData : content.trustedPartner}{' '}
        <TextLink
          analyticsProperties={analyticsProperties}
          label={content.trustedPartnerButton}
          onPress={() => openVendorSite(content.manageAccountButton)}
          testID={testId`trustedPartnerButton`}
        />
      </Text>
    </Alert>
  );
}
