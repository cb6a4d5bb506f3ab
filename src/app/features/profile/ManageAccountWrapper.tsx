/*
 * Shows the account screen, and offers deletion only to a member who is in their own account and
 * has the feature enabled. Otherwise ManageAccount gets no deletion prop at all.
 */
import { CoreFeatures } from '@core/features';
import { accountManager } from '@sdks/auth';
import { useFamilyAccountsContext } from '@sdks/familyaccounts';
import {
  getDeleteDigitalAccountServiceCommercial,
  getDeleteDigitalAccountServiceTolva,
  ManageAccount,
} from '@sdks/profile';

import { useTavrinContext } from '../../state';

export function ManageAccountWrapper() {
  const { appState, businessContext, content } = useTavrinContext();
  const { enabledFeatures, forLine, serviceProvider } = businessContext;
  const { username } = appState.memberContext;
  // In a dependant's account it would look as if theirs were being deleted, and not the head of household's.
  const isOwnAccount = !useFamilyAccountsContext().hasSwitchedAccounts.dependent;
  // Stands after both context hooks, so that they run in the same order on each render, whichever
  // way this turns out.
  if (!isOwnAccount || !enabledFeatures.has(CoreFeatures.DELETE_DIGITAL_ACCOUNT)) return <ManageAccount />;

  const getService = forLine({
    COMMERCIAL: getDeleteDigitalAccountServiceCommercial,
    TOLVA: getDeleteDigitalAccountServiceTolva,
  });
  // Stored accounts are removed by username, so without one there is nothing to look up and this
  // does nothing.
  async function forgetAccount() {
    if (username) await accountManager.removeStoredAccount(username);
  }
  return (
    <ManageAccount
      deletion={{ content: content.deleteDigitalAccount, forgetAccount, service: getService(serviceProvider) }}
    />
  );
}
