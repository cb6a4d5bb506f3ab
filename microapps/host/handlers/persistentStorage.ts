import type { PersistentStorageAdapter } from '@microapps/runtime';

import { getSecureStorage, SecureStorageNamespace, storage, StorageNamespace } from '@app/storage';
import { decrypt, encrypt } from '@app/storage/cipher';
import { consoleLog, createQueue, hasProp } from '@core/utils';
import { fromBase64, randomBytes, toBase64 } from '@platform/crypto';

const KEY_NAME = 'storageKey';
const KEY_BYTES = 32;
const IV_BYTES = 16;

interface Key {
  iv: Uint8Array;
  key: Uint8Array;
}

// What micro apps store runs to hundreds of kilobytes, too much for the phone's secure store. That keeps the key.
const secureStore = getSecureStorage(SecureStorageNamespace.MicroApps);
const store = storage(StorageNamespace.MicroApps);

/** Rejects when the keychain does not answer, so that nobody takes that for an empty store. */
async function readKey(): Promise<Key | undefined> {
  const saved = await secureStore.getSecureData(KEY_NAME);
  if (!hasProp(saved, 'key') || !hasProp(saved, 'iv')) return undefined;
  return { iv: fromBase64(String(saved.iv)), key: fromBase64(String(saved.key)) };
}

async function createKey(): Promise<Key> {
  const created = { iv: randomBytes(IV_BYTES), key: randomBytes(KEY_BYTES) };
  await secureStore.setSecureData(KEY_NAME, { iv: toBase64(created.iv), key: toBase64(created.key) });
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
      // It never gets better, so it must not stand in the way of the next write.
      consoleLog.error(`What was stored as ${key} is damaged:`, error);
      return undefined;
    }
  },
  setItem: (key, text) => inTurn(() => write(key, text)),
  removeItem: (key) => store.removeItem(key),
};
