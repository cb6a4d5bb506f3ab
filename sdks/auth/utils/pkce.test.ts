/*
 * Checks the PKCE helpers against a published vector and their expected formats, and the verdict
 * on the page where a login ends.
 */
import { checkRedirect } from '../screens/OktaLoginWebview/redirect';
import { generateCodeChallenge, generateRandomHexString, generateRandomString } from './pkce';

test('the challenge matches the test vector of RFC 7636', () => {
  expect(generateCodeChallenge('dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk')).toBe(
    'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
  );
});

test('verifiers and nonces have the form that the identity provider accepts', () => {
  // 43 random bytes are 344 bits, and at 6 bits a character that makes 58 without padding.
  expect(generateRandomString()).toMatch(/^[\w-]{58}$/);
  expect(generateRandomString()).not.toBe(generateRandomString());
  expect(generateRandomHexString(32)).toMatch(/^[0-9a-f]{32}$/);
});

// A repeated state is forged even if its first value is right, and an address that merely begins
// with the redirect address is elsewhere.
test.each([
  ['https://app.example/done?code=c&state=ours', 'genuine'],
  ['https://app.example/done?code=c&state=theirs', 'forged'],
  ['https://app.example/done?code=c&state=ours&state=theirs', 'forged'],
  ['https://app.example/done?code=c', 'forged'],
  ['https://app.example/done.evil?code=c&state=ours', 'elsewhere'],
  ['https://evil.test/?code=c&state=ours&next=https://app.example/done', 'elsewhere'],
])('a page that ends at %s is %s', (url, verdict) => {
  expect(checkRedirect(url, 'https://app.example/done', 'ours')).toBe(verdict);
});
