/*
 * Checks which values are active after good answers, bad answers and damaged storage, with fetch
 * replaced by prepared responses.
 */
import { remoteConfig } from './remoteConfig';
import { openStore } from './storage';

jest.mock('./settings', () => ({ settings: { remoteConfigUrl: 'http://127.0.0.1/remote-config' } }));

const answer = (body: string, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(body, { status }));

/**
 * Flattens each value to its key, text and source, so one comparison also shows where it came
 * from.
 */
const active = () => Object.entries(remoteConfig.getAll()).map(([key, value]) => [key, value.asString(), value.source]);

test.each([
  ['{}', 500],
  ['[]', 200],
  ['<html>', 200],
])('lays fetched values over the defaults, and keeps them after the answer %s (%i)', async (body, status) => {
  remoteConfig.setDefaults({ banner: 'off', limit: 3 });
  answer('{"banner":"on","pins":{"a":["b"]}}');
  await remoteConfig.fetchAndActivate();

  // An error status, an array and text that is not JSON each make this second fetch reject before
  // it stores anything, so the first answer stays active.
  answer(body, status);
  await expect(remoteConfig.fetchAndActivate()).rejects.toThrow();

  expect(active()).toEqual([
    ['banner', 'on', 'remote'],
    ['limit', '3', 'default'],
    ['pins', '{"a":["b"]}', 'remote'],
  ]);
});

// The first is cut off and fails to parse; the other two parse but are no plain object.
test.each(['{"banner":"o', 'null', '[1]'])('damaged values (%s) count as none', (stored) => {
  remoteConfig.setDefaults({ banner: 'off' });
  openStore('remoteConfig').set('active', stored);
  expect(active()).toEqual([['banner', 'off', 'default']]);
});
