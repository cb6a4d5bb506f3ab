/*
 * Signs in with a stored account or removes one. A press leads to the biometric login or to the
 * hosted login page, at once or after the business context has changed. A removal is first parked
 * in accountToRemove and runs only once it is confirmed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { showErrorModal } from '@core/events';

import { useAuthContext } from '../../AuthContext';
import type { useLoginFlow } from '../../hooks/useLoginFlow';
import { Screen } from '../../navigation/routes';
import type { StoredAccount } from '../../services/accounts/types';
import { AUTH_TAGS } from '../../tags';

export type RunBiometricLogin = ReturnType<typeof useLoginFlow>['runBiometricLogin'];

export function useStoredAccounts(runBiometricLogin: RunBiometricLogin) {
  const { accountManager, logger, metrics, navigation, setBusinessContext, setState, state } = useAuthContext();
  const [accountToRemove, setAccountToRemove] = useState<StoredAccount>();
  const waitingAccount = useRef<StoredAccount>(undefined);

  // Without biometric login the user name is only passed on to the hosted page, where the user
  // still has to sign in.
  function signIn({ biometricLoginEnabled, username }: StoredAccount) {
    if (!biometricLoginEnabled) return navigation.navigate(Screen.OKTA_LOGIN, { username });
    metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_BIOMETRIC);
    void runBiometricLogin(username);
  }

  // An account of the other line has to wait until the host has handed over that line's login service.
  const signInWaitingAccount = useEffectEvent((business: string) => {
    const account = waitingAccount.current;
    // Emptied before the check, so an account is tried once: if a different business arrives than
    // the one it waits for, it is dropped and not signed in later by surprise.
    waitingAccount.current = undefined;
    if (account?.businessContextConfig?.business === business) signIn(account);
  });
  // Also runs on mount, when no account is waiting and nothing happens.
  useEffect(() => signInWaitingAccount(state.business), [state.business]);

  function onAccountPress(account: StoredAccount) {
    const config = account.businessContextConfig;
    metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_SIGNIN);
    if (config) setBusinessContext(config);
    // The account is kept in a ref, and the effect above signs it in when state.business changes
    // to its business. With the same business that effect would not run, so the login starts right
    // here.
    if (config && config.business !== state.business) waitingAccount.current = account;
    else signIn(account);
  }

  async function remove({ username }: StoredAccount) {
    metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_USER_ACCOUNTS_REMOVE_ACCOUNT_BUTTON);
    setAccountToRemove(undefined);
    try {
      await accountManager.removeStoredAccount(username);
      // The list is read back from the manager. If either call fails, the shown list stays as it
      // was and the error modal opens.
      setState({ storedAccounts: await accountManager.getStoredAccounts() });
    } catch (error) {
      logger.warn('Could not remove a stored account', { error });
      showErrorModal();
    }
  }

  return {
    accounts: state.storedAccounts,
    accountToRemove,
    onAccountPress,
    onRemoveCancel: () => setAccountToRemove(undefined),
    onRemoveConfirm: () => void (accountToRemove && remove(accountToRemove)),
    onRemovePress: setAccountToRemove,
  };
}
