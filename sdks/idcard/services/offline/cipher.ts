import { consoleLog } from '@core/utils';
import {
  aesDecrypt,
  aesEncrypt,
  fromBase64,
  fromUtf8Bytes,
  randomBytes,
  randomId,
  sha256,
  toBase64,
} from '@platform/crypto';
import { keychain } from '@platform/keychain';

const KEY_NAME = 'IDcardEncryptionKey';
const IV_LENGTH = 16;
/** Values are written in the first; the others are those of older versions. */
const MODES = ['cbc', 'ecb', 'cfb'] as const;

/** Absent when the key is gone, as after the passcode was removed. Rejects when the keychain does not answer. */
export async function getEncryptionKey(): Promise<string | undefined> {
  const entry = await keychain.get();
  return entry?.username === KEY_NAME ? entry.password : undefined;
}

export async function storeEncryptionKeyInKeyChain(): Promise<string> {
  const password = randomId();
  try {
    await keychain.set({ password, username: KEY_NAME }, { accessible: 'whenPasscodeSetThisDeviceOnly' });
  } catch (error) {
    consoleLog.error('Unable to store security key in keychain', error);
    // Nothing enciphered with it could be read back.
    throw error;
  }
  return password;
}

/** Base64 of a fresh initialisation vector followed by the cipher text. */
export function encipher(text: string, password: string): string {
  const iv = randomBytes(IV_LENGTH);
  const encrypted = aesEncrypt(text, { iv, key: sha256(password), mode: 'cbc' });
  const envelope = new Uint8Array(IV_LENGTH + encrypted.length);
  envelope.set(iv);
  envelope.set(encrypted, IV_LENGTH);
  return toBase64(envelope);
}

export function decipher(stored: string, password: string): { isOutdated: boolean; text: string } {
  const envelope = fromBase64(stored);
  const [iv, encrypted] = [envelope.slice(0, IV_LENGTH), envelope.slice(IV_LENGTH)];
  for (const mode of MODES) {
    try {
      const text = fromUtf8Bytes(aesDecrypt(encrypted, { iv, key: sha256(password), mode }), { strict: true });
      if (text) return { isOutdated: mode !== 'cbc', text };
    } catch {
      // A wrong mode shows as bad padding, or as bytes that are no text.
    }
  }
  throw new Error('The stored cards cannot be deciphered');
}
