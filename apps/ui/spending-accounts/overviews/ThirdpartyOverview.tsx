import { useStateAnalytics } from '@microapps/ui';
import { View } from 'react-native';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { AccountDetails } from './AccountDetails';
import { ManagingAccountCard } from './ManagingAccountCard';
import { TrustedPartnerLine } from './TrustedPartnerLine';

/** An account that a trusted partner runs, with what the partner tells of it. */
export function ThirdpartyOverview() {
  const { analyticsId, isMobile, styles, testId } = useSpendingAccountsContext('thirdpartyOverview');
  useStateAnalytics({
    analyticsState: isMobile ? analyticsId`root` : undefined,
    analyticsStateProperties: useAccountAnalytics(),
    visible: true,
  });
  return (
    <View style={styles.contentContainer} testID={testId`container`}>
      <ManagingAccountCard />
      <AccountDetails style={styles.accountDetailsSection} />
      <TrustedPartnerLine style={styles.trustedPartnerInfoAlert} />
    </View>
  );
}
