/*
 * Renders the row data as cards in a FlatList, looking up the full record of each row by its id.
 * Which cards are open is the caller's state: the set of ids comes in, and a press goes out
 * through onTransactionToggle. Row ids also serve as list keys, so they must be unique.
 */
import type { AccountTransaction } from '@models/lib/spending-accounts';
import { useCallback } from 'react';
import { FlatList } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { TransactionCard } from './TransactionCard';
import type { TransactionRowData } from './transactionRows';

export interface TransactionListProps {
  displayedTransactions: readonly TransactionRowData[];
  /** The ids of the open ones. */
  expandedTransactions: ReadonlySet<string>;
  onTransactionToggle: (id: string) => void;
  onViewTransactionDetails?: (transaction: AccountTransaction) => void;
  ssoEnabled: boolean;
  transactionMap: ReadonlyMap<string, AccountTransaction>;
}

/** The page around it scrolls. */
export function TransactionList({
  displayedTransactions,
  expandedTransactions,
  onTransactionToggle,
  onViewTransactionDetails,
  ssoEnabled,
  transactionMap,
}: TransactionListProps) {
  const { styles, testId } = useSpendingAccountsContext('transactionList');
  // FlatList redraws its rows when renderItem changes, so expandedTransactions has to be a
  // dependency. The caller must hand over a new set for each change; one altered in place would
  // leave the callback as it was, and the card could stay closed.
  const renderItem = useCallback(
    ({ item }: { item: TransactionRowData }) => {
      const transaction = transactionMap.get(item.id);
      // A row whose record is not in the map draws nothing instead of failing.
      if (!transaction) return null;
      return (
        <TransactionCard
          expanded={expandedTransactions.has(item.id)}
          onToggle={() => onTransactionToggle(item.id)}
          onViewTransactionDetails={onViewTransactionDetails && (() => onViewTransactionDetails(transaction))}
          ssoEnabled={ssoEnabled}
          transaction={transaction}
          transactionData={item}
        />
      );
    },
    [expandedTransactions, onTransactionToggle, onViewTransactionDetails, ssoEnabled, transactionMap],
  );
  return (
    <FlatList
      contentContainerStyle={styles.contentContainer}
      data={displayedTransactions}
      initialNumToRender={10}
      keyExtractor={({ id }) => id}
      maxToRenderPerBatch={5}
      nestedScrollEnabled
      removeClippedSubviews
      renderItem={renderItem}
      scrollEnabled={false}
      scrollEventThrottle={16}
      style={styles.container}
      testID={testId`transactionListContainer`}
      windowSize={10}
    />
  );
}
