import { createQueue, getStringProp } from '@core/utils';
import { keychain } from '@platform/keychain';

import { biometricsHelper } from './biometricsHelper';
import type { AccountManager, StoredAccount } from './types';
import { isSameUsername } from './username';

const ACCOUNTS = 'storedAccounts';
const REMEMBER_USERNAME = 'rememberUsername';
const UNNAMED_INVITATIONS = 'unnamedInvitations';

const read = async (service: string) => (await keychain.get({ service }))?.password;
const write = (service: string, value: unknown) =>
  keychain.set({ username: service, password: JSON.stringify(value) }, { service });

const isStoredAccount = (value: unknown): value is StoredAccount => Boolean(getStringProp(value, 'username'));

async function readAccounts(): Promise<StoredAccount[]> {
  const text = await read(ACCOUNTS);
  try {
    const accounts: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(accounts) ? accounts.filter(isStoredAccount) : [];
  } catch {
    return [];
  }
}

const inTurn = createQueue();

/** Changes take turns, so that none writes back a list from before another. */
function changeAccounts(
  change: (accounts: StoredAccount[]) => StoredAccount[] | Promise<StoredAccount[]>,
): Promise<void> {
  return inTurn(async () => {
    await write(ACCOUNTS, await change(await readAccounts()));
  });
}

const named = (username: string) => (account: StoredAccount) => isSameUsername(account.username, username);
const without = (accounts: StoredAccount[], username: string) =>
  accounts.filter((account) => !named(username)(account));

/** The accounts remembered on this device. They lie in the keychain, which outlives an uninstall on iOS. */
export const accountManager: AccountManager = {
  getStoredAccounts: () => inTurn(readAccounts),

  storeAccount: (account) =>
    changeAccounts((accounts) => [
      { ...accounts.find(named(account.username)), ...account },
      ...without(accounts, account.username),
    ]),

  updateStoredAccount: ({ username, ...fields }) =>
    changeAccounts(async (accounts) => {
      if (fields.biometricLoginEnabled === false) await biometricsHelper.removeCredentials(username);
      if (fields.biometricLoginEnabled && !accounts.some(named(username)))
        return [{ username, ...fields }, ...accounts];
      return accounts.map((account) => (named(username)(account) ? { ...account, ...fields } : account));
    }),

  removeStoredAccount: (username) =>
    changeAccounts(async (accounts) => {
      await biometricsHelper.removeCredentials(username);
      return without(accounts, username);
    }),

  removeAllStoredAccounts: ({ reinstall = false } = {}) =>
    changeAccounts(async (accounts) => {
      await Promise.all(accounts.map(({ username }) => biometricsHelper.removeCredentials(username)));
      if (reinstall) {
        await keychain.remove({ service: REMEMBER_USERNAME });
        await keychain.remove({ service: UNNAMED_INVITATIONS });
      }
      return [];
    }),

  getUnnamedInvitations: async () => JSON.parse((await read(UNNAMED_INVITATIONS)) ?? '{}'),

  setUnnamedInvitations: (invitations) => write(UNNAMED_INVITATIONS, invitations),

  getRememberUsernameDefault: async () => (await read(REMEMBER_USERNAME)) !== 'false',

  setRememberUsernameDefault: (remember) => write(REMEMBER_USERNAME, remember),
};
