import { biometrics } from '@platform/biometrics';
import { keychain } from '@platform/keychain';

import type { BiometricsHelper } from './types';
import { usernameMask } from './username';

const entryOf = (username: string) =>
  ({ service: `biometricLogin.${username.toUpperCase()}`, accessible: 'whenPasscodeSetThisDeviceOnly' }) as const;

export const biometricsHelper: BiometricsHelper = {
  isSensorAvailable: () => biometrics.getSensorStatus(),

  storeCredentials: ({ credential, username, promptMessage = usernameMask(username) }) =>
    keychain.set({ username, password: credential }, { ...entryOf(username), biometricPrompt: promptMessage }),

  async getCredentials(username, promptMessage) {
    const entry = await keychain.get({ ...entryOf(username), biometricPrompt: promptMessage });
    return entry?.password;
  },

  removeCredentials: (username) => keychain.remove(entryOf(username)),
};
