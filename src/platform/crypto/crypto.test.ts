import { createCipheriv } from 'node:crypto';

import {
  aesDecrypt,
  aesEncrypt,
  fromBase64,
  fromUtf8Bytes,
  randomBytes,
  randomId,
  sha256,
  toBase64Url,
  toHex,
  uuid,
} from '.';

test.each(['cbc', 'ecb', 'cfb'] as const)('AES in %s mode agrees with OpenSSL and reads back', (mode) => {
  const parameters = { mode, key: randomBytes(32), iv: randomBytes(16) };
  const text = 'Tarjeta de identificación de Begoña';
  const reference = createCipheriv(`aes-256-${mode}`, parameters.key, mode === 'ecb' ? null : parameters.iv);

  const encrypted = aesEncrypt(text, parameters);

  expect(toHex(encrypted)).toBe(reference.update(text, 'utf8', 'hex') + reference.final('hex'));
  expect(fromUtf8Bytes(aesDecrypt(encrypted, parameters))).toBe(text);
});

test('makes the code challenge of the example in RFC 7636', () => {
  expect(toBase64Url(sha256('dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk'))).toBe(
    'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
  );
});

test.each(['Pz8+Pw==', 'Pz8-Pw', 'Pz8+\r\nPw=='])('reads the base64 text %j', (text) => {
  expect(fromUtf8Bytes(fromBase64(text))).toBe('??>?');
});

test('identifiers have their formats', () => {
  expect(uuid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(randomId()).toMatch(/^[\w-]{21}$/);
});
