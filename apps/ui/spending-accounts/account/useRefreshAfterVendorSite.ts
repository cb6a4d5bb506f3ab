/*
 * Marks the account data as stale when the screen regains focus after losing it. The first focus
 * does nothing, since the ref starts as false.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { spendingAccountsRpc } from '../rpc';

/** The vendor's site opens over the account, and may change its balance. */
export function useRefreshAfterVendorSite(): void {
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  const queryClient = useQueryClient();
  const { spendingAccounts } = spendingAccountsRpc.useProcedures();

  useEffect(() => {
    if (isFocused && wasCovered.current) void queryClient.invalidateQueries(spendingAccounts.pathFilter());
    // Must follow the check above, which needs the value left by the previous run.
    wasCovered.current = !isFocused;
  }, [isFocused, queryClient, spendingAccounts]);
}
