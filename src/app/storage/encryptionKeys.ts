/*
 * Keeps one encryption key and IV per stored item in the keychain, under the item's service name.
 * Reading and creating both wait for a probe that decides, once per run, whether the keychain can
 * be used. A missing key and an unreadable one raise errors of their own, so that a writer can
 * replace the key and let other failures through.
 */
import { CustomError, withTimeout } from '@core/errors';
import { SECURE_STORAGE_ERROR_CODE } from '@core/host';
import { consoleLog } from '@core/utils';
import { randomBytes } from '@platform/crypto';
import { keychain, type KeychainOptions } from '@platform/keychain';
import { system } from '@platform/system';

const KEY_BYTES = 32;
const IV_BYTES = 16;
const PROBE_SERVICE = '__secure_storage_init_test__';

export interface EncryptionKey {
  iv: Uint8Array;
  key: Uint8Array;
}

export class MissingKeyError extends CustomError {
  readonly code = SECURE_STORAGE_ERROR_CODE.ITEM_NOT_FOUND;
}

export class InvalidKeyError extends CustomError {}

/**
 * Holds the promise and not its result, so callers that arrive during the probe share it. The
 * probe turns its failures into a fallback answer, so no rejection is kept here.
 */
let initialization: Promise<{ usesFallback: boolean }> | undefined;

async function probeKeychain(): Promise<{ usesFallback: boolean }> {
  if (!system.isAndroid) return { usesFallback: false };
  try {
    // Without the limit of two seconds, a keychain that never answers would hold up every caller
    // that waits for the probe.
    await withTimeout({ name: 'secureStorageInit', timeout: 2000 }, async () => {
      await keychain.set({ username: 'test', password: 'test' }, { service: PROBE_SERVICE });
      await keychain.remove({ service: PROBE_SERVICE });
    });
    return { usesFallback: false };
  } catch (error) {
    consoleLog.warn('Keychain initialization failed, using native secure storage fallback:', error);
    return { usesFallback: true };
  }
}

/** Finds out, once per run, whether this is one of the Android phones whose keychain never answers. */
export function initializeSecureStorage(): Promise<{ usesFallback: boolean }> {
  return (initialization ??= probeKeychain());
}

function parseBytes(list: string, length: number): Uint8Array {
  const bytes = list.split(',').map((piece) => Number.parseInt(piece, 10));
  // An IV needs exactly 16 numbers. An empty text splits into one empty piece and fails on the
  // length; 16 pieces with a word among them fail on NaN.
  if (bytes.length !== length || bytes.some(Number.isNaN)) throw new InvalidKeyError('invalid encryption key data');
  return Uint8Array.from(bytes);
}

export async function getEncryptionKey(service: string, options?: KeychainOptions): Promise<EncryptionKey> {
  await initializeSecureStorage();
  const entry = await keychain.get({ ...options, service });
  if (!entry) throw new MissingKeyError(`no encryption key found ${service}`);
  // The IV lies in the user name and the key in the password, both as decimal lists like
  // `12,0,255`. `createEncryptionKey` must write the same form.
  return { iv: parseBytes(entry.username, IV_BYTES), key: parseBytes(entry.password, KEY_BYTES) };
}

export async function createEncryptionKey(service: string, options?: KeychainOptions): Promise<EncryptionKey> {
  const { usesFallback } = await initializeSecureStorage();
  // A new key cannot open what the old one encrypted, so the caller has to drop the item's old
  // entries.
  const key = randomBytes(KEY_BYTES);
  const iv = randomBytes(IV_BYTES);
  // Without a keychain the key is good for this run only, which is all that the credential store asks.
  if (!usesFallback) await keychain.set({ username: iv.join(','), password: key.join(',') }, { ...options, service });
  return { iv, key };
}
