/*
 * Keeps the chosen account id and the chosen tab in React state and shares them, with their
 * setters, through a context. The initial props seed that state on the first render only, and
 * later changes to them have no effect. What is stored is an id and not a record, so a reader
 * passes its own current list to getSelectedAccount and gets the matching account out of that
 * list.
 */
import { createRequiredContext } from '@microapps/runtime';
import type { SpendingAccount } from '@models/lib/spending-accounts';
import { type ReactNode, useMemo, useState } from 'react';

import { getAccountId } from './accountRecord';

export type AccountTab = 'current' | 'past';

interface AccountSelection {
  selectedAccountId?: string;
  selectedTab: AccountTab;
  setSelectedAccountId: (id: string | undefined) => void;
  setSelectedTab: (tab: AccountTab) => void;
  getSelectedAccount: (accounts: readonly SpendingAccount[]) => SpendingAccount | undefined;
}

const [AccountSelectionContext, useAccountSelectionContext] =
  createRequiredContext<AccountSelection>('AccountSelectionProvider');
export { useAccountSelectionContext };

interface AccountSelectionProviderProps {
  children: ReactNode;
  initialAccountId?: string;
  initialTab?: AccountTab;
}

/** Which account and which list the member looks at, for as long as the micro app is open. */
export function AccountSelectionProvider({
  children,
  initialAccountId,
  initialTab = 'current',
}: AccountSelectionProviderProps) {
  const [selectedAccountId, setSelectedAccountId] = useState(initialAccountId);
  const [selectedTab, setSelectedTab] = useState(initialTab);
  const selection = useMemo(
    () => ({
      selectedAccountId,
      selectedTab,
      setSelectedAccountId,
      setSelectedTab,
      // Gives undefined when nothing is selected and also when the id is not in the given list, so
      // a set id does not promise an account.
      getSelectedAccount: (accounts: readonly SpendingAccount[]) =>
        selectedAccountId ? accounts.find((account) => getAccountId(account) === selectedAccountId) : undefined,
    }),
    [selectedAccountId, selectedTab],
  );
  return <AccountSelectionContext value={selection}>{children}</AccountSelectionContext>;
}
