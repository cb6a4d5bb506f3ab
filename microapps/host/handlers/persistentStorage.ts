import type { PersistentStorageAdapter } from '@microapps/runtime';

import { storage, StorageNamespace } from '@app/storage';
import { decrypt, encrypt } from '@app/storage/cipher';
import { withTimeout } from '@core/errors';
import { consoleLog, createQueue } from '@core/utils';
import { fromBase64, randomBytes, toBase64 } from '@platform/crypto';
import { keychain } from '@platform/keychain';

const KEY_SERVICE = 'microApps.storageKey';
const KEY_BYTES = 32;
const IV_BYTES = 16;

interface Key {
  iv: Uint8Array;
  key: Uint8Array;
}

// What micro apps store runs to hundreds of kilobytes, too much for the phone's secure store.
const store = storage(StorageNamespace.MicroApps);

/**
 * The key lies in the keychain alone. The app's encrypted store looks elsewhere while the keychain is slow, where there
 * is no key, and a new one would cost all that was stored with this one.
 */
const askKeychain = <T>(work: () => Promise<T>): Promise<T> =>
  withTimeout({ name: KEY_SERVICE, timeout: 20_000 }, work);

/** Rejects when the keychain does not answer, so that nobody takes that for an empty store. */
async function readKey(): Promise<Key | undefined> {
  const entry = await askKeychain(() => keychain.get({ service: KEY_SERVICE }));
  return entry && { iv: fromBase64(entry.username), key: fromBase64(entry.password) };
}

async function createKey(): Promise<Key> {
  const created = { iv: randomBytes(IV_BYTES), key: randomBytes(KEY_BYTES) };
  const entry = { password: toBase64(created.key), username: toBase64(created.iv) };
  await askKeychain(() => keychain.set(entry, { service: KEY_SERVICE }));
  return created;
}

// Two first writes at once would each make a key, and one would be lost.
const inTurn = createQueue();

async function write(key: string, text: string): Promise<void> {
  const material = (await readKey()) ?? (await createKey());
  await store.setString(key, encrypt(text, material.key, material.iv));
}

/** Whether anything is there that can still be read. It deciphers nothing, so the login screen can afford to ask. */
export async function isStored(key: string): Promise<boolean> {
  if (!(await store.getString(key, ''))) return false;
  // A keychain that does not answer may still have the key.
  return readKey().then(
    (material) => material !== undefined,
    () => true,
  );
}

/** Encrypted, and kept when the member signs out. */
export const persistentStorageAdapter: PersistentStorageAdapter = {
  async getItem(key) {
    const cipherText = await store.getString(key, '');
    const material = cipherText ? await readKey() : undefined;
    if (!material) return undefined;
    try {
      return decrypt(cipherText, material.key, material.iv);
    } catch (error) {
      // A damaged entry never gets better, so it must not stand in the way of the next write.
      consoleLog.error(`What was stored as ${key} is damaged:`, error);
      return undefined;
    }
  },
  setItem: (key, text) => inTurn(() => write(key, text)),
  removeItem: (key) => store.removeItem(key),
};
