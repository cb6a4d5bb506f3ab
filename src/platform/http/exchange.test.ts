/*
 * Checks that the time limit of `exchange` counts silence rather than total duration, and that an
 * empty JSON answer gives `undefined`. Each test starts a call, then plays the server's side
 * through the handlers that `exchange` has put on the latest `SilentRequest`.
 */
import { exchange } from './exchange';

const SECOND = 1000;

/** A request that nobody answers. */
class SilentRequest {
  /**
   * `exchange` creates its request itself and does not hand it out, so the constructor leaves it
   * here.
   */
  static last: SilentRequest;
  /**
   * A value that `exchange` never sets, so the 0 expected below proves an assignment.
   */
  timeout = -1;
  onload?: () => void;
  onprogress?: () => void;
  readonly upload: { onprogress?: (event: { loaded: number; total: number }) => void } = {};
  readonly abort = jest.fn();
  readonly open = jest.fn();
  readonly send = jest.fn();

  constructor() {
    SilentRequest.last = this;
  }
}

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, { XMLHttpRequest: SilentRequest });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['an upload', new FormData(), ({ upload }: SilentRequest) => upload.onprogress?.({ loaded: 1, total: 3 })],
  ['a download', undefined, ({ onprogress }: SilentRequest) => onprogress?.()],
])('the time for %s starts anew for as long as data moves', async (_name, body, move) => {
  const ended = jest.fn();
  // The request is created before `exchange` returns, so `last` is already this one on the next
  // line. The rejection is caught at once, as it comes while the timers are being advanced.
  exchange('https://a.example', { method: 'POST', timeoutMs: 45 * SECOND }, body).catch(ended);
  const { abort, timeout } = SilentRequest.last;
  // Android counts this one from the start.
  expect(timeout).toBe(0);
  // Each wait of 40 s stays under the limit of 45 s and ends with moving data, so 120 s pass
  // without a timeout.
  for (let step = 0; step < 3; step++) {
    await jest.advanceTimersByTimeAsync(40 * SECOND);
    move(SilentRequest.last);
  }
  await jest.advanceTimersByTimeAsync(40 * SECOND);
  expect(ended).not.toHaveBeenCalled();
  // With the 40 s before, this makes 45 s of silence since the last data.
  await jest.advanceTimersByTimeAsync(5 * SECOND);
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ message: 'Network request timed out' }));
  expect(abort).toHaveBeenCalled();
});

test('an answer that promises JSON and is empty holds no value', async () => {
  const answer = exchange('https://a.example', { method: 'POST' }, '{}');
  const getAllResponseHeaders = () => 'content-type: application/json';
  // With `response` null, `text` gives an empty string without a FileReader, and `parseJson` turns
  // that into `undefined`.
  Object.assign(SilentRequest.last, { getAllResponseHeaders, response: null, status: 200 }).onload?.();
  await expect((await answer).json()).resolves.toBeUndefined();
});
