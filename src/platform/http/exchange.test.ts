import { exchange } from './exchange';

const SECOND = 1000;

/** A request that nobody answers. */
class SilentRequest {
  static last: SilentRequest;
  timeout = -1;
  onload?: () => void;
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

test('the time for an upload starts anew for as long as the files move', async () => {
  const ended = jest.fn();
  exchange('https://a.example', { method: 'POST', timeoutMs: 45 * SECOND }, new FormData()).catch(ended);
  const { abort, timeout, upload } = SilentRequest.last;
  expect(timeout).toBe(0);
  for (const loaded of [1, 2, 3]) {
    await jest.advanceTimersByTimeAsync(40 * SECOND);
    upload.onprogress?.({ loaded, total: 3 });
  }
  await jest.advanceTimersByTimeAsync(40 * SECOND);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(5 * SECOND);
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ message: 'Network request timed out' }));
  expect(abort).toHaveBeenCalled();
});

test('any other exchange has its time limit from the start', () => {
  void exchange('https://a.example', { timeoutMs: 45 * SECOND }, '{}');
  expect(SilentRequest.last.timeout).toBe(45 * SECOND);
});

test('an answer that promises JSON and is empty holds no value', async () => {
  const answer = exchange('https://a.example', { method: 'POST' }, '{}');
  const getAllResponseHeaders = () => 'content-type: application/json';
  Object.assign(SilentRequest.last, { getAllResponseHeaders, response: null, status: 200 }).onload?.();
  await expect((await answer).json()).resolves.toBeUndefined();
});
