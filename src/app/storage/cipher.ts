import { aessiv } from '@noble/ciphers/aes.js';

import { fromBase64, fromUtf8Bytes, toBase64Url, toUtf8Bytes } from '@platform/crypto';

// Entries are found by their encrypted names, so equal texts must give equal cipher texts. AES-SIV is the mode
// made for that: it stays safe when the IV repeats, and it notices a cipher text that has been changed.

export function encrypt(text: string, key: Uint8Array, iv: Uint8Array): string {
  return toBase64Url(aessiv(key, iv).encrypt(toUtf8Bytes(text)));
}

/** Throws for a wrong key or a damaged cipher text. */
export function decrypt(cipherText: string, key: Uint8Array, iv: Uint8Array): string {
  return fromUtf8Bytes(aessiv(key, iv).decrypt(fromBase64(cipherText)));
}
