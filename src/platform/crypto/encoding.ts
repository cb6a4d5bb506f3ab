import { base64nopad, base64, base64urlnopad } from '@scure/base';

export const toUtf8Bytes = (text: string): Uint8Array => new TextEncoder().encode(text);

/** With `strict`, bytes that are not UTF-8 throw, which is how a wrong key or cipher mode shows. */
export const fromUtf8Bytes = (bytes: Uint8Array, { strict = false } = {}): string =>
  new TextDecoder('utf-8', { fatal: strict }).decode(bytes);

export const toBytes = (data: string | Uint8Array): Uint8Array => (typeof data === 'string' ? toUtf8Bytes(data) : data);

export const toBase64 = (data: string | Uint8Array): string => base64.encode(toBytes(data));

export const toBase64Url = (data: string | Uint8Array): string => base64urlnopad.encode(toBytes(data));

/** Takes either alphabet, with or without padding and line breaks. */
export const fromBase64 = (text: string): Uint8Array =>
  base64nopad.decode(text.replace(/[\s=]/g, '').replace(/-/g, '+').replace(/_/g, '/'));

export const toHex = (bytes: Uint8Array): string =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
