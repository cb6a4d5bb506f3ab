/*
 * Puts the accounts stored on the device into the auth state, after a check that clears them on a
 * first run. The preload and the hook both go through `loadStoredAccounts`, and module variables
 * carry the check and the preloaded answer between them for as long as the app runs.
 * `getPreloadedAccounts` has to be read before the hook's effect runs, since the effect discards
 * that answer.
 */
import { useEffect } from 'react';

import type { KeyValueStorage } from '@core/host';
import type { SetState } from '@core/service';

import type { AccountManager } from '../services/accounts/types';
import type { AuthState } from '../state';

const FIRST_INSTALL_TIME = 'appFirstInstallTime';

/** An uninstall empties the plain store but not the keychain, which would offer the last owner's accounts. */
async function resetKeychainStateOnReinstall(accountManager: AccountManager, storage: KeyValueStorage): Promise<void> {
  if ((await storage.getInt(FIRST_INSTALL_TIME, 0)) !== 0) return;
  // Whole seconds, as an integer is stored: 1700000000900 ms becomes 1700000000. Any value but 0
  // marks the check as done for later runs.
  await storage.setInt(FIRST_INSTALL_TIME, Math.trunc(Date.now() / 1000));
  await accountManager.removeAllStoredAccounts({ reinstall: true });
  await accountManager.setRememberUsernameDefault(true);
}

type StoredAccountsState = Pick<AuthState, 'isStoredAccountsCheckComplete' | 'storedAccounts'>;

/**
 * The promise is kept rather than a flag, so that a second caller waits for a reset still under
 * way and does not read accounts that are about to be removed.
 */
let firstRunCheck: Promise<void> | undefined;
let preloaded: StoredAccountsState | undefined;
let hasMounted = false;

async function loadStoredAccounts(
  accountManager: AccountManager,
  storage: KeyValueStorage,
): Promise<StoredAccountsState> {
  // A failed reset counts as finished: loading goes on, and the reset is not tried again in this
  // run.
  await (firstRunCheck ??= resetKeychainStateOnReinstall(accountManager, storage).catch(() => undefined));
  // If the accounts can't be read, the list is empty and the check still completes, so the screen
  // isn't left waiting.
  const storedAccounts = await accountManager.getStoredAccounts().catch(() => []);
  return { storedAccounts, isStoredAccountsCheckComplete: true };
}

/** Never rejects. The answer serves the run's first login screen only: a login may change the accounts. */
export async function preloadStoredAccounts(accountManager: AccountManager, storage: KeyValueStorage): Promise<void> {
  const loaded = await loadStoredAccounts(accountManager, storage);
  // A preload that finishes after the hook has mounted is dropped, as the hook loads for itself.
  if (!hasMounted) preloaded = loaded;
}

export const getPreloadedAccounts = () => preloaded;

interface Inputs {
  accountManager: AccountManager;
  setState: SetState<AuthState>;
  state: StoredAccountsState;
  storage: KeyValueStorage;
}

export function useLoadStoredAccounts({ accountManager, setState, state, storage }: Inputs): void {
  const isLoaded = state.isStoredAccountsCheckComplete;
  useEffect(() => {
    hasMounted = true;
    // Effects run after rendering, so the first render could still use the preloaded answer.
    preloaded = undefined;
    if (!isLoaded) void loadStoredAccounts(accountManager, storage).then(setState);
  }, [accountManager, isLoaded, setState, storage]);
}
