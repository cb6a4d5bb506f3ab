/*
 * Chooses between an empty-state message, placed in a live region, and the list of transactions.
 */
import { Alert, LiveRegion } from '@microapps/ui';
import type { AccountTransaction } from '@models/lib/spending-accounts';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { TransactionList, type TransactionListProps } from './TransactionList';

function TransactionEmptyState() {
  const { content, styles, testId } = useSpendingAccountsContext('transactionEmptyState');
  return (
    <LiveRegion message={content.noTransactions} style={styles.container} testID={testId`empty`}>
      <Alert testID={testId`noTransactionsAlert`} type="info">
        {content.noTransactions}
      </Alert>
    </LiveRegion>
  );
}

interface TransactionContentProps extends TransactionListProps {
  transactions: readonly AccountTransaction[];
}

/**
 * The choice rests on transactions, while the list draws displayedTransactions from the remaining
 * props. Both must come from the same set, or an empty list could appear without the message.
 */
export function TransactionContent({ transactions, ...list }: TransactionContentProps) {
  return transactions.length === 0 ? <TransactionEmptyState /> : <TransactionList {...list} />;
}
