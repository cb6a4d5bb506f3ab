import { runInNewContext } from 'node:vm';

import { PAGE_ACTIVITY_SCRIPT } from './pageActivity';

test.each([
  ['a film', { muted: false, paused: false }, 1],
  ['a film that has been paused', { muted: false, paused: true }, 0],
  ['a silent film in the background', { muted: true, paused: false }, 0],
  ['a video visit, seen by its own camera', { muted: true, paused: false, srcObject: {} }, 1],
])('%s in a page counts as a sign of life: %j', (_name, media, expected) => {
  const postMessage = jest.fn();
  const document = { addEventListener: jest.fn(), querySelectorAll: () => [media] };
  const setInterval = (check: () => void) => check();
  runInNewContext(PAGE_ACTIVITY_SCRIPT, { document, setInterval, window: { ReactNativeWebView: { postMessage } } });
  expect(postMessage).toHaveBeenCalledTimes(expected);
});
