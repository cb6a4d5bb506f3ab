/*
 * Starts the app with unusable certificate pins left in the stored remote configuration, and
 * checks that start-up still ends in `READY` with the newly fetched pins in force. The store
 * stands for the last run, and the mocked fetch overwrites it halfway through.
 */
import { recordedCalls } from '@platform/recorder';
import { remoteConfig } from '@platform/remoteConfig';
import { settings } from '@platform/settings';
import { openStore } from '@platform/storage';
import { testAppState } from '@testing/appState';
import { answerCalls } from '@testing/businessContext';

import { createBusinessContext } from '../../business/createBusinessContext';
import { AppStatus } from '../../state';
import { setRemoteCerts } from '../../transport';
import { startUp } from './startUp';

/**
 * 43 letters and one `=` are the base64 length of a 32-byte SHA-256 hash, so these pins are well
 * formed, unlike `sha256/short`.
 */
const pins = ['A', 'B'].map((letter) => `sha256/${letter.repeat(43)}=`);
/**
 * The pins are a JSON string inside the JSON of the active values, hence the two layers.
 */
const activate = (certificatePins: unknown) =>
  openStore('remoteConfig').set('active', JSON.stringify({ certificatePins }));

// What the last start had fetched is gone at the next.
beforeEach(() => setRemoteCerts({}));

test.each([
  ['no pins', {}],
  ['a malformed pin', { 'https://api.example/': ['sha256/short'] }],
  ['a malformed table', { 'https://api.example/': 7 }],
  ['wrong pins for its own host', { 'https://config.example/': pins }],
])('remote configuration that was left with %s keeps nobody out, and can be corrected', async (_, stored) => {
  jest.replaceProperty(settings, 'remoteConfigUrl', 'https://config.example/values');
  activate(stored);
  // Replaces the stored pins in the middle of start-up, between its two rounds of pinning.
  jest.spyOn(remoteConfig, 'fetchAndActivate').mockImplementation(async () => {
    activate({ 'https://api.example/': pins });
    return true;
  });

  const businessContext = createBusinessContext({ current: testAppState({ loggedIn: false }) });
  answerCalls(businessContext);
  await expect(startUp(businessContext)).resolves.toMatchObject({ appStatus: AppStatus.READY });
  // The first round finds nothing usable and disables pinning; the second initializes it for the
  // fetched host alone.
  expect(recordedCalls.filter(({ vendor }) => vendor === 'pinning')).toMatchObject([
    { method: 'disable' },
    { method: 'initialize', args: [{ 'api.example': { publicKeyHashes: expect.any(Array) } }] },
  ]);
});
