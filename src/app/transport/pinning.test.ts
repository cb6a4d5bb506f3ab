import { Environment } from '@core/models';
import { recordedCalls } from '@platform/recorder';
import { settings } from '@platform/settings';

import { firebaseCertsToPinningOptions, setRemoteCerts, setUpPinning } from './pinning';

const [first, second] = ['A', 'B'].map((letter) => `${letter.repeat(43)}=`) as [string, string];
const pinRemotely = (pins: Record<string, string[]>) => setRemoteCerts(firebaseCertsToPinningOptions(pins));
const pinned = () => recordedCalls.filter(({ vendor }) => vendor === 'pinning').map(({ args }) => args[0]);

beforeEach(() =>
  pinRemotely({
    'https://one.example/': [`sha256/${first}`, first],
    'https://two.example': [`sha256/${first}`, second],
  }),
);

test('every host ends up with two distinct pins', async () => {
  await setUpPinning(Environment.PROD);
  const backup = expect.stringMatching(/^[\w+/]{43}=$/);
  expect(pinned()).toEqual([
    {
      'one.example': { publicKeyHashes: [first, first, backup, backup] },
      'two.example': { publicKeyHashes: [first, second] },
    },
  ]);
});

test.each([
  ['no pins', {}],
  ['only a malformed pin', { 'https://one.example/': ['sha256/AAAA'] }],
  ['a host that the system rejects', { 'https://one.example:8443/': [first, second] }],
])('with %s nothing is pinned', async (_, pins) => {
  pinRemotely(pins);
  await setUpPinning(Environment.PROD);
  expect(pinned()).toEqual([undefined]);
});

test('remote pins add to the built-in ones, and spoil none of them', async () => {
  jest.replaceProperty(settings, 'certificatePins', { 'https://one.example/': [first] });
  pinRemotely({ 'https://one.example/': [second, 'malformed'] });
  await setUpPinning(Environment.PROD);
  pinRemotely({ 'one.example:x': [first, second] });
  await setUpPinning(Environment.PROD);
  expect(pinned()).toEqual([
    { 'one.example': { publicKeyHashes: [first, second] } },
    { 'one.example': { publicKeyHashes: expect.arrayContaining([first]) } },
  ]);
});

test('an environment without pinning ignores the remote pins', async () => {
  await setUpPinning(Environment.PERF1);
  expect(pinned()).toEqual([undefined]);
});
