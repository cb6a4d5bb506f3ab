/*
 * Keeps secrets in the system's secure storage through two stores. `keychain` holds a JSON entry
 * per service name, behind a biometric prompt if asked, and `secureItemStore` holds plain strings.
 * Both hash the name into the key, so reading and removing need exactly the name used for writing.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

import { KeychainCancelledError } from './KeychainCancelledError';
import type { Keychain, KeychainOptions, SecureItemStore } from './types';

/**
 * Each of these keeps an item from moving to another device with a backup.
 */
const ACCESSIBILITY = {
  whenUnlocked: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  afterFirstUnlock: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  whenPasscodeSetThisDeviceOnly: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};
/**
 * The same name gives the same hash in both stores, so this service is what keeps their items
 * apart. Under another value, items stored before would no longer be found.
 */
const ITEM_STORE = { keychainService: 'secureItems' };

// The library allows few characters in a key, and names can hold a user name.
const keyOf = (name = 'default') => digestStringAsync(CryptoDigestAlgorithm.SHA256, name);

/**
 * The prompt's text is what turns authentication on. Even an empty one does, as only `undefined`
 * counts as absent.
 */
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
    const key = await keyOf(options.service);
    const stored = await SecureStore.getItemAsync(key, toStoreOptions(options)).catch(rethrow);
    // No entry gives `undefined`, while a closed prompt has already been thrown as
    // `KeychainCancelledError`. Text that is not JSON rejects with the parser's own error.
    return stored === null ? undefined : JSON.parse(stored);
  },
  async set(entry, options = {}) {
    const key = await keyOf(options.service);
    await SecureStore.setItemAsync(key, JSON.stringify(entry), toStoreOptions(options)).catch(rethrow);
  },
  remove: async (options = {}) => SecureStore.deleteItemAsync(await keyOf(options.service)),
};

export const secureItemStore: SecureItemStore = {
  // Only a missing item becomes `undefined`; a stored empty string comes back as it is.
  get: async (key) => (await SecureStore.getItemAsync(await keyOf(key), ITEM_STORE)) ?? undefined,
  set: async (key, value) => SecureStore.setItemAsync(await keyOf(key), value, ITEM_STORE),
  remove: async (key) => SecureStore.deleteItemAsync(await keyOf(key), ITEM_STORE),
};
