/*
 * Supplies the account list with its data and handlers in two settings. Both share useAccountList
 * and its tab state, and differ only in what a selection does: one stores the selected id, the
 * other navigates to the details screen.
 */
import type { SpendingAccount } from '@models/lib/spending-accounts';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { getAccountId } from '../account/accountRecord';
import { useAccountSelectionContext } from '../account/AccountSelectionProvider';
import { useQuerySpendingAccountsSummary } from '../account/useSelectedAccount';
import type { SpendingAccountsParamList } from '../paths';

/**
 * Takes the reaction to a selection as a parameter, so callers deal with ids and not with whole
 * accounts.
 */
function useAccountList(handleSelect: (accountId: string) => void) {
  const { accounts } = useQuerySpendingAccountsSummary();
  const { selectedTab, setSelectedTab } = useAccountSelectionContext();
  return {
    accounts,
    // handleSelect needs a string, so an account without an id is reported as an empty one.
    handleAccountSelect: (account: SpendingAccount) => handleSelect(getAccountId(account) ?? ''),
    handleTabChange: setSelectedTab,
    selectedTab,
  };
}

/** Beside the account, which changes in place. */
export const useSpendingAccountsLayout = () => useAccountList(useAccountSelectionContext().setSelectedAccountId);

/** On a screen of its own, from which each account opens another. */
export function useAccountOverviewMobile() {
  const navigation = useNavigation<NativeStackNavigationProp<SpendingAccountsParamList>>();
  return useAccountList((accountId) => navigation.navigate('AccountDetails', { accountId }));
}
