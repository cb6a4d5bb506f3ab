import { useEffect } from 'react';

import type { KeyValueStorage } from '@core/host';
import type { SetState } from '@core/service';

import type { AccountManager } from '../services/accounts/types';
import type { AuthState } from '../state';

const FIRST_INSTALL_TIME = 'appFirstInstallTime';

/** An uninstall empties the plain store but not the keychain, which would offer the last owner's accounts. */
async function resetKeychainStateOnReinstall(accountManager: AccountManager, storage: KeyValueStorage): Promise<void> {
  if ((await storage.getInt(FIRST_INSTALL_TIME, 0)) !== 0) return;
  await storage.setInt(FIRST_INSTALL_TIME, Math.trunc(Date.now() / 1000));
  await accountManager.removeAllStoredAccounts({ reinstall: true });
  await accountManager.setRememberUsernameDefault(true);
}

let firstRunCheck: Promise<void> | undefined;

interface Inputs {
  accountManager: AccountManager;
  setState: SetState<AuthState>;
  storage: KeyValueStorage;
}

export function useLoadStoredAccounts({ accountManager, setState, storage }: Inputs): void {
  useEffect(() => {
    firstRunCheck ??= resetKeychainStateOnReinstall(accountManager, storage).catch(() => undefined);
    void firstRunCheck
      .then(() => accountManager.getStoredAccounts())
      .catch(() => [])
      .then((storedAccounts) => setState({ storedAccounts, isStoredAccountsCheckComplete: true }));
  }, [accountManager, setState, storage]);
}
