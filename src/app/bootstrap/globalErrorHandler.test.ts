/*
 * Checks that the previous handler waits for the log save, then gets the same error and fatal flag
 * exactly once, even if the save never settles.
 */
import { syncLogRequestToSecureStorage } from '../logging';
import { globalErrorHandler } from './globalErrorHandler';

jest.mock('../logging');

test.each([
  ['succeeds', () => new Promise<void>((resolve) => setTimeout(resolve, 100))],
  ['fails', () => new Promise<void>((_resolve, reject) => setTimeout(reject, 100))],
  ['hangs', () => new Promise<void>(() => undefined)],
])('an uncaught error is handed on after the save of the logs %s', async (_outcome, save) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(syncLogRequestToSecureStorage).mockImplementation(save);
  const previous = jest.fn();
  const error = new Error('boom');

  globalErrorHandler(previous)(error, true);
  // One millisecond before the save settles. Running the remaining timers also reaches the time
  // limit that ends the hanging save.
  await jest.advanceTimersByTimeAsync(99);
  expect(previous).not.toHaveBeenCalled();
  await jest.runAllTimersAsync();
  expect(previous.mock.calls).toEqual([[error, true]]);
});
