/*
 * Joins the accounts from the server with the selection from the context. The summary query
 * suspends while it loads, so the hooks below it work with a list that is there, though it may be
 * empty.
 */
import { useSuspenseQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { spendingAccountsRpc } from '../rpc';
import { useAccountSelectionContext } from './AccountSelectionProvider';
import { useAccountTypeDisplay } from './accountTypeDisplay';
import { getAnalyticsProperties } from './getAnalyticsProperties';

export function useQuerySpendingAccountsSummary() {
  const { spendingAccounts } = spendingAccountsRpc.useProcedures();
  return useSuspenseQuery(spendingAccounts.v1.accountsSummary.queryOptions()).data;
}

export function useSelectedAccount() {
  const { accounts } = useQuerySpendingAccountsSummary();
  const { getSelectedAccount, selectedAccountId } = useAccountSelectionContext();
  // Looked up again when the list changes, so a refetch replaces the account by its new record.
  const selectedAccount = useMemo(() => getSelectedAccount(accounts), [accounts, getSelectedAccount]);
  return { selectedAccount, selectedAccountId };
}

export const useHasNoAccountsInBothTabs = () => useQuerySpendingAccountsSummary().accounts.length === 0;

/** What every event about the selected account says of it. */
export function useAccountAnalytics() {
  const { selectedAccount } = useSelectedAccount();
  const { code, displayName, value } = useAccountTypeDisplay(selectedAccount?.type);
  // Depends on the three texts because the type display is a new object on each render and would
  // defeat the memo.
  return useMemo(
    () => getAnalyticsProperties(selectedAccount, { code, displayName, value }),
    [code, displayName, selectedAccount, value],
  );
}
