import { readFileSync } from 'node:fs';
import path from 'node:path';
import { parseEnv } from 'node:util';

import { checkSettings } from './checkSettings';

const ROOT = path.join(__dirname, '..');
const operator = parseEnv(readFileSync(path.join(ROOT, 'docs/store.env'), 'utf8'));

test('the sample settings of a store build are complete', () => expect(() => checkSettings(operator)).not.toThrow());

test('every setting that the app reads is checked', () => {
  const source = readFileSync(path.join(ROOT, 'src/platform/settings.ts'), 'utf8');
  const read = source.match(/EXPO_PUBLIC_\w+(?=[^\w`])/g) ?? [];
  expect(() => checkSettings({ ...Object.fromEntries(read.map((name) => [name, ''])) })).not.toThrow();
});

test.each([
  ['EXPO_PUBLIC_TOLVA_DOMAIN', ''],
  ['EXPO_PUBLIC_COMMERCIAL_DOMAIN', 'https://www.example.com'],
  ['EXPO_PUBLIC_ENVIRONMENT', 'PORD'],
  // Only one of the two lines has it.
  ['EXPO_PUBLIC_ENVIRONMENT', 'SEC'],
  ['EXPO_PUBLIC_RELEASE', 'true'],
  ['EXPO_PUBLIC_RELEASE', ''],
  ['EXPO_PUBLIC_TOLVA_STATE_HOSTS', 'FL, TX'],
  ['EXPO_PUBLIC_CERTIFICATE_PINS', 'sha256/abc'],
  ['EXPO_PUBLIC_CERTIFICATE_PINS', '{"https://www.example.com":["sha256/abc"]}'],
  ['EXPO_PUBLIC_CERTIFICATE_PINS', `{"https://www.example.com/api":["sha256/${'A'.repeat(43)}="]}`],
  ['EXPO_PUBLIC_PARTNER_DOMAINS', ''],
  ['APPLICATION_ID', ''],
  ['EXPO_PUBLIC_FIND_CARE_URL', 'https://find-care.example.com'],
  ['EXPO_PUBLIC_COMERCIAL_DOMAIN', 'example.com'],
  ['GOOGLE_SERVICES_FILE', 'nowhere.json'],
  ['BUILD_NUMBER', ''],
])('a store build with %s=%s is refused by that name', (name, value) =>
  expect(() => checkSettings({ ...operator, [name]: value })).toThrow(new RegExp(`^[^\\n]*\\n${name} [^\\n]*$`)),
);

test('a store build with half of what the geocoder needs is refused', () =>
  expect(() => checkSettings({ ...operator, EXPO_PUBLIC_GEOCODING_KEY: 'key' })).toThrow(
    'EXPO_PUBLIC_GEOCODING_ORIGIN is missing. It goes with EXPO_PUBLIC_GEOCODING_KEY.',
  ));

test('a partner with a wrong domain, or none, is named', () => {
  const { 'pellora.example': _domain, ...others } = JSON.parse(operator.EXPO_PUBLIC_PARTNER_DOMAINS!);
  const check = (partners: object) => () =>
    checkSettings({ ...operator, EXPO_PUBLIC_PARTNER_DOMAINS: JSON.stringify(partners) });
  expect(check(others)).toThrow('EXPO_PUBLIC_PARTNER_DOMAINS lacks pellora.example.');
  expect(check({ ...others, 'pellora.example': 'https://example.com' })).toThrow(
    'EXPO_PUBLIC_PARTNER_DOMAINS is "pellora.example": "https://example.com", but',
  );
});

test('a build for the sandbox needs none of them', () =>
  expect(() => checkSettings({ EXPO_PUBLIC_RELEASE: '1', EXPO_PUBLIC_SANDBOX_URL: 'same-origin' })).not.toThrow());
