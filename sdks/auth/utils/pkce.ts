import { randomBytes, sha256, toBase64Url, toHex } from '@platform/crypto';

/** A code verifier: 58 URL-safe characters. */
export function generateRandomString(): string {
  return toBase64Url(randomBytes(43));
}

/** The S256 challenge of RFC 7636. */
export function generateCodeChallenge(verifier: string): string {
  return toBase64Url(sha256(verifier));
}

export function generateRandomHexString(length: number): string {
  return toHex(randomBytes(length)).slice(0, length);
}
