/*
 * Stacks the summary, the collapsible details and the transactions of the selected account. The
 * details start open except on mobile; that choice is made at mount, and the accordion controls it
 * afterwards. Transactions are keyed by the selected account id, so switching accounts remounts
 * them with fresh state.
 */
import { Accordion, useStateAnalytics } from '@microapps/ui';
import { useState } from 'react';
import { View } from 'react-native';

import { useAccountAnalytics, useSelectedAccount } from '../account/useSelectedAccount';
import { AccountTransactions } from '../transactions/AccountTransactions';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { AccountDetails } from './AccountDetails';
import { AccountSummary } from './AccountSummary';

/** An account that the app shows itself. */
export function IntegratedOverview() {
  const { analyticsId, isMobile, styles, testId } = useSpendingAccountsContext('integratedOverview');
  const { accountDetailsTitle } = useSpendingAccountsContext('accountDetails').content;
  const { selectedAccount, selectedAccountId } = useSelectedAccount();
  // On a phone they would push the transactions out of sight.
  const [showsDetails, setShowsDetails] = useState(!isMobile);
  // Only mobile passes an analytics state here; elsewhere it is undefined. The call stays above
  // the early return because hooks must run on each render.
  useStateAnalytics({
    analyticsState: isMobile ? analyticsId`root` : undefined,
    analyticsStateProperties: useAccountAnalytics(),
    visible: true,
  });

  // Also gives AccountSummary an account that is known to be defined.
  if (!selectedAccount) return null;
  return (
    <View style={styles.contentContainer} testID={testId`container`}>
      <View style={styles.accountSummarySection}>
        <AccountSummary account={selectedAccount} />
      </View>
      <Accordion
        expanded={showsDetails}
        onExpandedChange={setShowsDetails}
        testID={testId`accountDetails`}
        title={accountDetailsTitle}
      >
        <AccountDetails />
      </Accordion>
      <View style={styles.accountTransactionsSection}>
        <AccountTransactions key={selectedAccountId} />
      </View>
    </View>
  );
}
