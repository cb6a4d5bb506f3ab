/*
 * Keeps the state behind the transaction list: how many time windows are shown, which rows are
 * expanded, and the loading of earlier ones. The window count sets the dates, the dates select the
 * query, and the query's items become the rows. Loading more fetches the longer range first and
 * raises the count only afterwards.
 */
import type { SpendingAccount } from '@models/lib/spending-accounts';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';

import { getAccountId } from '../account/accountRecord';
import { useVendorSite } from '../account/useSpendingAccountSSO';
import { spendingAccountsRpc } from '../rpc';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { toTransactionRows } from './transactionRows';
import { getTransactionWindow } from './transactionWindow';
import { useQueryTransactionHistory } from './useQueryTransactionHistory';

/** The account's transactions, from the latest back to as far as the member has asked for. */
export function useAccountTransactions(account: SpendingAccount) {
  const { content } = useSpendingAccountsContext('transactionActions');
  const { transactionHistory } = spendingAccountsRpc.useProcedures().spendingAccounts.v1;
  const queryClient = useQueryClient();
  const { openVendorSite, ssoEnabled } = useVendorSite();
  // An account without an id gives an empty string, for which useQueryTransactionHistory returns
  // no transactions.
  const accountId = getAccountId(account) ?? '';

  const [windows, setWindows] = useState(1);
  const { endDate, hasEarlier, startDate } = getTransactionWindow(account, windows);
  const { alertSummary, transactions } = useQueryTransactionHistory({ accountId, endDate, startDate });
  const rows = useMemo(() => toTransactionRows(transactions), [transactions]);

  const [expandedTransactions, setExpandedTransactions] = useState<ReadonlySet<string>>(new Set());

  // The list stays as it is until more has come. A stretch without transactions is passed over.
  const loadMore = useMutation({
    async mutationFn() {
      for (let count = windows + 1; ; count += 1) {
        const next = getTransactionWindow(account, count);
        // Must have the same fields as the query in useQueryTransactionHistory, so that the render
        // after the count goes up finds this answer in the cache and does not suspend.
        const input = { accountId, endDate: next.endDate, startDate: next.startDate };
        const { items } = await queryClient.fetchQuery(transactionHistory.queryOptions(input));
        // From one window, if the second adds nothing, the third is tried, and if that adds items,
        // 3 becomes the new count. Without the hasEarlier test, an account with nothing older
        // would loop forever.
        if (items.length > transactions.length || !next.hasEarlier) return count;
      }
    },
    onSuccess: setWindows,
  });

  return {
    ...rows,
    expandedTransactions,
    exportWindow: { accountId, endDate, startDate },
    itemsNeedingAttention: alertSummary?.itemsNeedingAttention ?? 0,
    loadMore,
    moreTransactionsAvailable: hasEarlier,
    onItemsButtonPress: () => openVendorSite(content.ssoDestination.alerts),
    onTransactionToggle: (id: string) =>
      setExpandedTransactions((current) => {
        // A copy, because React skips the render when the state is still the same object.
        const next = new Set(current);
        if (!next.delete(id)) next.add(id);
        return next;
      }),
    onViewTransactionDetails: ssoEnabled ? () => openVendorSite(content.ssoDestination.transactions) : undefined,
    ssoEnabled,
    transactions,
  };
}
