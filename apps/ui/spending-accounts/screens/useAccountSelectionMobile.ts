import { useEffect } from 'react';

import { useAccountSelectionContext } from '../account/AccountSelectionProvider';

/** The screen's account is the selected one for as long as the screen is open. A link may name none. */
export function useAccountSelectionMobile({ accountId }: { accountId?: string } = {}) {
  const { selectedAccountId, setSelectedAccountId } = useAccountSelectionContext();
  useEffect(() => {
    setSelectedAccountId(accountId);
    return () => setSelectedAccountId(undefined);
  }, [accountId, setSelectedAccountId]);
  return { isSelected: accountId === undefined || selectedAccountId !== undefined, selectedAccountId };
}
