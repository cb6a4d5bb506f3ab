import { biometrics } from '@platform/biometrics';
import { aesDecrypt, aesEncrypt, fromBase64, fromUtf8Bytes, randomBytes, sha256, toBase64 } from '@platform/crypto';
import { keychain } from '@platform/keychain';

import type { BiometricsHelper } from './types';
import { isSameUsername, usernameMask } from './username';

const IV_BYTES = 16;

const accessible = 'whenPasscodeSetThisDeviceOnly';
const entryOf = (username: string) => ({ service: `biometricLogin.${username.toUpperCase()}`, accessible }) as const;

/**
 * The credential that has followed the one behind the prompt. Android would prompt for a change of that one, so it stays
 * and is the key to this entry.
 */
const renewedEntryOf = (username: string) =>
  ({ service: `biometricLogin.renewed.${username.toUpperCase()}`, accessible }) as const;

const cipherOf = (key: string, iv: Uint8Array) => ({ mode: 'cbc', key: sha256(key), iv }) as const;

/** Whose prompt was passed last, until the login that follows has brought a new credential. */
let released: { key: string; username: string } | undefined;

export const biometricsHelper: BiometricsHelper = {
  isSensorAvailable: () => biometrics.getSensorStatus(),

  async storeCredentials({ credential, username, promptMessage = usernameMask(username) }) {
    await keychain.remove(renewedEntryOf(username));
    await keychain.set({ username, password: credential }, { ...entryOf(username), biometricPrompt: promptMessage });
  },

  async renewCredentials({ credential, username }) {
    if (!released || !isSameUsername(released.username, username)) return;
    const { key } = released;
    released = undefined;
    const iv = randomBytes(IV_BYTES);
    const password = toBase64(aesEncrypt(credential, cipherOf(key, iv)));
    await keychain.set({ username: toBase64(iv), password }, renewedEntryOf(username));
  },

  async getCredentials(username, promptMessage) {
    const entry = await keychain.get({ ...entryOf(username), biometricPrompt: promptMessage });
    if (!entry) return undefined;
    const key = entry.password;
    released = { key, username };
    const renewed = await keychain.get(renewedEntryOf(username));
    if (!renewed) return key;
    return fromUtf8Bytes(aesDecrypt(fromBase64(renewed.password), cipherOf(key, fromBase64(renewed.username))));
  },

  async removeCredentials(username) {
    released = undefined;
    await keychain.remove(renewedEntryOf(username));
    await keychain.remove(entryOf(username));
  },
};
