/*
 * Checks that the registry accepts exact keys, lists a shared key once and covers the flags
 * exported by the contracts on disk.
 */
import { globSync } from 'node:fs';
import { resolve } from 'node:path';

import { isTavrinFeature } from './featureRegistry';
import { tavrinFeatures } from './tavrinFeatures';

test.each([
  ['PF', true],
  ['temp-chat-splash-screen', true],
  ['pf', false],
  ['PROVIDER_FINDER', false],
  ['UNHEARD_OF', false],
])('%s is a known key: %s', (key, expected) => expect(isTavrinFeature(key)).toBe(expected));

test('a key that several features share is listed once', () => {
  expect(tavrinFeatures.filter((key) => key === 'PHARMACY')).toHaveLength(1);
});

test('the flags of every feature are registered', () => {
  // The patterns are relative to the working directory, and requireActual loads the real contracts
  // even where a mock exists.
  const contracts = [...globSync('sdks/*/contract.ts'), 'engagement-sdk/contract.ts'].map((file) =>
    jest.requireActual<Record<string, Record<string, string>>>(resolve(file)),
  );
  const keys = contracts
    .flatMap((contract) => Object.entries(contract))
    .filter(([name]) => /^[A-Z]\w+Features$/.test(name))
    .flatMap(([, features]) => Object.values(features));

  // Without this, an empty list of keys would let the next check pass.
  expect(keys).toContain('OKTA_REGISTRATION_SERVICES');
  expect(keys.filter((key) => !isTavrinFeature(key))).toEqual([]);
});
