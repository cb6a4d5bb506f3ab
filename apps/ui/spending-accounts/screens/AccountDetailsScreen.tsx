import { type RouteProp, useRoute } from '@react-navigation/native';

import { withSpendingAccountsLayout } from '../layout/SpendingAccountsLayout';
import type { SpendingAccountsParamList } from '../paths';
import { AccountPage } from './AccountPage';
import { useAccountSelectionMobile } from './useAccountSelectionMobile';

/** The account that a member of a phone or a tablet has chosen, or that a link names. */
export const AccountDetailsScreen = withSpendingAccountsLayout(function AccountSelectionMobile() {
  const { params } = useRoute<RouteProp<SpendingAccountsParamList, 'AccountDetails'>>();
  const { isSelected, selectedAccountId } = useAccountSelectionMobile(params);
  return isSelected && <AccountPage componentKey="accountSelectionMobile" key={selectedAccountId} />;
});
