/*
 * Reads one account's transactions and alert summary between two dates, suspending the component
 * until they are there.
 */
import { useSuspenseQuery } from '@tanstack/react-query';

import { spendingAccountsRpc } from '../rpc';

interface HistoryWindow {
  accountId?: string;
  endDate: string;
  startDate: string;
}

export function useQueryTransactionHistory({ accountId = '', endDate, startDate }: HistoryWindow) {
  const { transactionHistory } = spendingAccountsRpc.useProcedures().spendingAccounts.v1;
  // Hooks cannot be called conditionally, so an empty account id is dealt with only after the
  // query.
  const { data } = useSuspenseQuery(transactionHistory.queryOptions({ accountId, endDate, startDate }));
  return accountId
    ? { alertSummary: data.alertSummary, transactions: data.items }
    : { alertSummary: undefined, transactions: [] };
}
