/*
 * Feeds `checkSettings` changed copies of the sample store settings, or small sets of its own, and
 * judges it by whether it throws and with what message. `operator` is the sample as it stands, and
 * `realOperator` has its `.test` domains turned into `.com`, for the cases about leftovers of the
 * sample. The helpers build the pins and the partner domains as JSON strings, the form in which
 * those settings are read.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { parseEnv } from 'node:util';

import { checkSettings } from './checkSettings';

const ROOT = path.join(__dirname, '..');
const sample = readFileSync(path.join(ROOT, 'docs/store.env'), 'utf8');
const operator = parseEnv(sample);
/** The sample with domains that exist. */
const realOperator = parseEnv(sample.replace(/\.test\b/g, '.com'));

/**
 * 43 letters and one `=` make 44 characters of base64, the length of 32 bytes, so both pass as
 * pins, and they differ from each other.
 */
const [firstPin, secondPin] = ['A', 'B'].map((letter) => `sha256/${letter.repeat(43)}=`);
const pins = (...names: unknown[]) => JSON.stringify({ 'https://www.example.com': names });
/**
 * `JSON.stringify` leaves out a key whose value is `undefined`, so `{ 'pellora.example': undefined
 * }` takes that partner away, while `null` stays as a value.
 */
const namePartners = (more: object) =>
  JSON.stringify({ ...JSON.parse(operator.EXPO_PUBLIC_PARTNER_DOMAINS!), ...more });

test('the sample settings of a store build are complete, and pass with domains that exist', () => {
  expect(() => checkSettings(operator)).not.toThrow();
  expect(() =>
    checkSettings({ ...realOperator, EXPO_PUBLIC_CERTIFICATE_PINS: pins(firstPin, secondPin) }),
  ).not.toThrow();
});

test('every setting that the app reads is checked', () => {
  const source = readFileSync(path.join(ROOT, 'src/platform/settings.ts'), 'utf8');
  const read = source.match(/EXPO_PUBLIC_\w+(?=[^\w`])/g) ?? [];
  // All are empty, so no value is judged and nothing is required. A name that has no check would
  // still be reported as unknown, and that is what fails here.
  expect(() => checkSettings({ ...Object.fromEntries(read.map((name) => [name, ''])) })).not.toThrow();
});

// Each row spoils one setting of a complete set. The pattern wants a heading and then just one
// line, which begins with the name, so a second problem from the same value would fail the test
// too.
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
  ['EXPO_PUBLIC_CERTIFICATE_PINS', pins(firstPin, 'sha256/abc')],
  ['EXPO_PUBLIC_CERTIFICATE_PINS', pins(firstPin)],
  ['EXPO_PUBLIC_CERTIFICATE_PINS', pins(firstPin, firstPin)],
  ['EXPO_PUBLIC_CERTIFICATE_PINS', pins(firstPin, secondPin).replace('.com', '.com/api')],
  // Remote configuration is there.
  ['EXPO_PUBLIC_CERTIFICATE_PINS', pins(firstPin, secondPin).replace('www.example.com', 'config.lindenhealth.test')],
  ['EXPO_PUBLIC_PARTNER_DOMAINS', ''],
  ['EXPO_PUBLIC_COMMERCIAL_DOMAIN', 'www.lindenhealth.test'],
  ['EXPO_PUBLIC_TOLVA_DOMAIN', 'www.lindenmedicaid.test'],
  ['EXPO_PUBLIC_LOGIN_REDIRECT_URI', 'https://www.lindenhealth.test'],
  ['EXPO_PUBLIC_LOGIN_REDIRECT_URI', 'https://www.lindenhealth.test/callback?app=1'],
  ['EXPO_PUBLIC_REMOTE_CONFIG_URL', 'https://config.lindenhealth.test/my app.json'],
  ['EXPO_PUBLIC_SANDBOX_URL', 'http://127.0.0.1:4100'],
  ['APPLICATION_ID', ''],
  ['EXPO_PUBLIC_FIND_CARE_URL', 'https://find-care.example.com'],
  ['EXPO_PUBLIC_COMERCIAL_DOMAIN', 'example.com'],
  ['GOOGLE_SERVICES_FILE', 'nowhere.json'],
  ['BUILD_NUMBER', ''],
])('a store build with %s=%s is refused by that name', (name, value) =>
  expect(() => checkSettings({ ...operator, [name]: value })).toThrow(new RegExp(`^[^\\n]*\\n${name} [^\\n]*$`)),
);

test.each([
  ['EXPO_PUBLIC_TOLVA_DOMAIN', 'lindenmedicaid.test'],
  ['EXPO_PUBLIC_IDENTITY_PROVIDER_URL', 'https://login.lindenhealth.example/authorize'],
  ['EXPO_PUBLIC_REMOTE_CONFIG_URL', 'https://config.invalid/app.json'],
  ['EXPO_PUBLIC_PARTNER_DOMAINS', '{"vosk.example": "vosk.test"}'],
])('what is left of the sample in %s is refused beside a domain that exists', (name, value) =>
  expect(() => checkSettings({ ...realOperator, [name]: value })).toThrow(`${name} still has `),
);

test('a store build with half of what the geocoder needs is refused', () =>
  expect(() => checkSettings({ ...operator, EXPO_PUBLIC_GEOCODING_KEY: 'key' })).toThrow(
    'EXPO_PUBLIC_GEOCODING_ORIGIN is missing. It goes with EXPO_PUBLIC_GEOCODING_KEY.',
  ));

test.each([
  ['pellora.example', undefined, 'lacks pellora.example.'],
  ['pellora.example', 'https://example.com', 'is "pellora.example": "https://example.com", but'],
  ['pellora.example', 'www.example.com', 'is "pellora.example": "www.example.com", but'],
  ['medicaid.tx.example', 'example.com', 'is "medicaid.tx.example": "example.com", but'],
  ['brevant.example', null, 'has null for brevant.example'],
])('of the partners, %s as %s is refused', (sample, real, message) =>
  expect(() => checkSettings({ ...operator, EXPO_PUBLIC_PARTNER_DOMAINS: namePartners({ [sample]: real }) })).toThrow(
    `EXPO_PUBLIC_PARTNER_DOMAINS ${message}`,
  ),
);

// The sandbox's address keeps this from counting as a store build in spite of the release flag, so
// nothing is required.
test('a build for the sandbox needs none of them', () =>
  expect(() => checkSettings({ EXPO_PUBLIC_RELEASE: '1', EXPO_PUBLIC_SANDBOX_URL: 'same-origin' })).not.toThrow());
