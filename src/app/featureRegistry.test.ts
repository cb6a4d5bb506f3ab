import { isTavrinFeature, tavrinFeatures } from './featureRegistry';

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
