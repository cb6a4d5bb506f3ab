/*
 * Stacks the overview of one account: the managing card with an optional help card, then the
 * account details, then the partner line. These parts receive nothing but a style from here, so
 * the selected account is not handed down through props. The last one can render nothing, since
 * TrustedPartnerLine returns null without an account or vendor sign-on.
 */
import { useStateAnalytics } from '@microapps/ui';
import { Feature } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { AccountDetails } from './AccountDetails';
import { ManagingAccountCard } from './ManagingAccountCard';
import { NeedHelpCard } from './NeedHelpCard';
import { TrustedPartnerLine } from './TrustedPartnerLine';

/** An account that a trusted partner runs, with what the partner tells of it. */
export function ThirdpartyOverview() {
  const { analyticsId, features, isMobile, styles, testId } = useSpendingAccountsContext('thirdpartyOverview');
  // When isMobile is false the state name is undefined, yet the hook is still called, because
  // React needs the same hooks on every render.
  useStateAnalytics({
    analyticsState: isMobile ? analyticsId`root` : undefined,
    analyticsStateProperties: useAccountAnalytics(),
    visible: true,
  });
  return (
    <View style={styles.contentContainer} testID={testId`container`}>
      <View style={styles.ssoCardsContainer}>
        <ManagingAccountCard style={styles.ssoCard} />
        {features.has(Feature.SPENDING_ACCOUNTS_NON_INTEGRATED_CONTACT_US) && <NeedHelpCard style={styles.ssoCard} />}
      </View>
      <AccountDetails style={styles.accountDetailsSection} />
      <TrustedPartnerLine style={styles.trustedPartnerInfoAlert} />
    </View>
  );
}
