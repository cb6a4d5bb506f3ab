import {
  AppUrl,
  Auth,
  Business,
  getContactInfoType,
  getMbrUid,
  isBrand,
  isCommonIcon,
  isEnvironment,
  isValidStateCode,
  parseFloatSafe,
} from '.';

test.each([
  [isBrand, 'MLV', 'mlv'],
  [isEnvironment, 'PROD', 'prod'],
  [isCommonIcon, 'PHONE', 'FONE'],
  [isValidStateCode, 'KY', 'ON'],
])('guard %# accepts its exact values only', (guard, known, unknown) => {
  expect([known, unknown, '', undefined, 'toString'].filter(guard)).toEqual([known]);
});

test('getMbrUid needs a signed-in member', () => {
  const business = Business.TOLVA;
  expect(getMbrUid({ business, profile: { primaryId: '42' } })).toBe('42');
  for (const context of [undefined, { business }, { business, profile: { primaryId: '' } }]) {
    expect(() => getMbrUid(context)).toThrow('service requires logged in user');
  }
});

test.each([
  ['12.5', 12.5],
  ['0', 0],
  ['-84.39', -84.39],
  ['', undefined],
  ['unlimited', undefined],
  [undefined, undefined],
])('parseFloatSafe(%p) is %p', (text, expected) => expect(parseFloatSafe(text)).toBe(expected));

test('every channel but e-mail is a phone', () => {
  expect(['EMAIL', 'TEXT', 'VOICE', undefined].map(getContactInfoType)).toEqual(['EMAIL', 'PHONE', 'PHONE', 'PHONE']);
});

test('only the two challenge statuses ask for a second factor', () => {
  expect(['AUTHENTICATE', 'TWO_FACTOR', 'ALLOW', undefined].map(Auth.getThreatType)).toEqual([
    'AUTHENTICATE',
    'AUTHENTICATE',
    'CONTINUE',
    'CONTINUE',
  ]);
});

test('destinations are distinct lower-case paths that can form a maintenance key', () => {
  const paths = Object.values(AppUrl);
  expect(new Set(paths).size).toBe(paths.length);
  expect(paths.filter((path) => !/^(\/[a-z]+){1,2}$/.test(path))).toEqual([]);
});
