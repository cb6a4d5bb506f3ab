import { biometrics } from '../biometrics';
import { openStore } from '../storage';
import { KeychainCancelledError } from './KeychainCancelledError';
import type { Keychain, KeychainEntry, SecureItemStore } from './types';

// A browser has no keychain. Local storage stands in, which is one reason why the browser build is only for trying out.
const entries = openStore('keychain');
const items = openStore('secureItems');

interface StoredEntry {
  entry: KeychainEntry;
  biometricPrompt?: string;
}

export const keychain: Keychain = {
  async get({ service = 'default', biometricPrompt } = {}) {
    const text = entries.get(service);
    if (text === undefined) return undefined;
    const stored: StoredEntry = JSON.parse(text);
    if (stored.biometricPrompt !== undefined) {
      const passed = await biometrics.authenticate(biometricPrompt ?? stored.biometricPrompt);
      if (!passed) throw new KeychainCancelledError();
    }
    return stored.entry;
  },
  set: async (entry, { service = 'default', biometricPrompt } = {}) =>
    entries.set(service, JSON.stringify({ entry, biometricPrompt } satisfies StoredEntry)),
  remove: async ({ service = 'default' } = {}) => entries.remove(service),
};

export const secureItemStore: SecureItemStore = {
  get: async (key) => items.get(key),
  set: async (key, value) => items.set(key, value),
  remove: async (key) => items.remove(key),
};
