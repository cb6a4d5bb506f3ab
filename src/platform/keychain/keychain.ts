import * as SecureStore from 'expo-secure-store';

import { sha256, toHex } from '../crypto';
import { KeychainCancelledError } from './KeychainCancelledError';
import type { Keychain, KeychainOptions, SecureItemStore } from './types';

const ACCESSIBILITY = {
  whenUnlocked: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  afterFirstUnlock: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  whenPasscodeSetThisDeviceOnly: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};
const ITEM_STORE = { keychainService: 'secureItems' };

// The library allows few characters in a key, and names can hold a user name.
const keyOf = (name = 'default') => toHex(sha256(name));

function toStoreOptions({ accessible = 'whenUnlocked', biometricPrompt }: KeychainOptions) {
  return {
    keychainAccessible: ACCESSIBILITY[accessible],
    requireAuthentication: biometricPrompt !== undefined,
    authenticationPrompt: biometricPrompt,
  };
}

// Both systems tell a closed prompt only by the message.
function rethrow(error: unknown): never {
  throw error instanceof Error && /cancel/i.test(error.message) ? new KeychainCancelledError() : error;
}

export const keychain: Keychain = {
  async get(options = {}) {
    const stored = await SecureStore.getItemAsync(keyOf(options.service), toStoreOptions(options)).catch(rethrow);
    return stored === null ? undefined : JSON.parse(stored);
  },
  set: (entry, options = {}) =>
    SecureStore.setItemAsync(keyOf(options.service), JSON.stringify(entry), toStoreOptions(options)).catch(rethrow),
  remove: (options = {}) => SecureStore.deleteItemAsync(keyOf(options.service)),
};

export const secureItemStore: SecureItemStore = {
  get: async (key) => (await SecureStore.getItemAsync(keyOf(key), ITEM_STORE)) ?? undefined,
  set: (key, value) => SecureStore.setItemAsync(keyOf(key), value, ITEM_STORE),
  remove: (key) => SecureStore.deleteItemAsync(keyOf(key), ITEM_STORE),
};
