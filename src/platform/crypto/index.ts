import { cbc, cfb, ecb } from '@noble/ciphers/aes.js';
import { sha256 as hash } from '@noble/hashes/sha2.js';

import { toBytes, toHex } from './encoding';
import { randomBytes } from './randomBytes';

export { fromBase64, fromUtf8Bytes, toBase64, toBase64Url, toHex, toUtf8Bytes } from './encoding';
export { randomBytes };

export type AesParameters = { mode: 'cbc' | 'cfb'; key: Uint8Array; iv: Uint8Array } | { mode: 'ecb'; key: Uint8Array };

function cipher(parameters: AesParameters) {
  if (parameters.mode === 'ecb') return ecb(parameters.key);
  return (parameters.mode === 'cbc' ? cbc : cfb)(parameters.key, parameters.iv);
}

export const aesEncrypt = (plain: string | Uint8Array, parameters: AesParameters): Uint8Array =>
  cipher(parameters).encrypt(toBytes(plain));

/** Throws on bad padding. */
export const aesDecrypt = (encrypted: Uint8Array, parameters: AesParameters): Uint8Array =>
  cipher(parameters).decrypt(encrypted);

export const sha256 = (data: string | Uint8Array): Uint8Array => hash(toBytes(data));

const ID_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

export const randomId = (length = 21): string =>
  Array.from(randomBytes(length), (byte) => ID_CHARACTERS[byte % ID_CHARACTERS.length]).join('');

/** A version 4 UUID. */
export function uuid(): string {
  const bytes = randomBytes(16).map((byte, index) => {
    if (index === 6) return (byte & 0x0f) | 0x40;
    return index === 8 ? (byte & 0x3f) | 0x80 : byte;
  });
  return toHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
