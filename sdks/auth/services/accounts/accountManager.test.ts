import { keychain } from '@platform/keychain';

import { accountManager } from './accountManager';
import { biometricsHelper } from './biometricsHelper';
import { usernameMask } from './username';

test('changes that overlap are all kept, whatever the case of the name', async () => {
  await Promise.all([
    accountManager.storeAccount({ username: 'maria' }),
    accountManager.storeAccount({ username: 'tanya' }),
    accountManager.updateStoredAccount({ username: 'MARIA', biometricPromptCount: 1 }),
    accountManager.updateStoredAccount({ username: 'stranger', biometricPromptCount: 1 }),
    accountManager.storeAccount({ username: 'Maria' }),
  ]);
  expect(await accountManager.getStoredAccounts()).toEqual([
    { username: 'Maria', biometricPromptCount: 1 },
    { username: 'tanya' },
  ]);
});

test.each([
  ['removing it', () => accountManager.removeStoredAccount('MARIA')],
  ['a reinstall', () => accountManager.removeAllStoredAccounts({ reinstall: true })],
])('%s takes an account’s biometric credential along', async (_how, forget) => {
  await accountManager.updateStoredAccount({ username: 'maria', biometricLoginEnabled: true });
  await biometricsHelper.storeCredentials({ credential: 'token', username: 'maria' });
  await forget();
  expect(await accountManager.getStoredAccounts()).toEqual([]);
  expect(await biometricsHelper.getCredentials('maria', 'Log in')).toBeUndefined();
});

test.each(['{"cut off', '{}', '[null, 3]'])('the damaged list %s reads as empty', async (password) => {
  await keychain.set({ username: 'storedAccounts', password }, { service: 'storedAccounts' });
  expect(await accountManager.getStoredAccounts()).toEqual([]);
});

test.each([
  ['maria.alvarez', 'mari*****ez'],
  ['dpike1', 'dp*****'],
])('%s is shown as %s', (username, shown) => expect(usernameMask(username)).toBe(shown));
