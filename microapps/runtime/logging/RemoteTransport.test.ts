/*
 * Drives RemoteTransport through a mocked sendLogs and Jest's fake timers, once with a batch that
 * fills up and once with a back end that refuses two sends before it accepts one.
 */
import { AppType, MicroAppName, SupportedPlatform } from '@models/lib/common';

import { RemoteTransport } from './RemoteTransport';

const applicationInfo = {
  name: MicroAppName.CLAIMS,
  os: '15',
  platform: SupportedPlatform.ANDROID,
  type: AppType.NATIVE,
  version: '1.0.0',
};
const sendLogs = jest.fn(async (_batch: { logs: { message: string }[] }): Promise<unknown> => undefined);
const sent = () => sendLogs.mock.calls.map(([{ logs }]) => logs.map(({ message }) => message));

beforeEach(() => {
  jest.useFakeTimers();
  sendLogs.mockReset();
});

test('a full batch leaves at once, without what is below the level and without secrets', async () => {
  // Nothing starts this transport, so no timer runs. The second accepted entry reaches batchSize,
  // and the send happens within logError itself, which is why the check needs no await.
  const transport = new RemoteTransport({ applicationInfo, batchSize: 2, sendLogs });
  transport.log('noise', { level: 'debug' });
  transport.log('opened with Bearer abc', { level: 'info', location: 'claimCard' });
  transport.logError(new Error('refused'), { level: 'error' });
  expect(sendLogs).toHaveBeenCalledWith({
    logs: [
      expect.objectContaining({ location: 'claimCard', message: 'opened with Bearer ***' }),
      expect.objectContaining({ errorStack: expect.any(String), location: 'unknown', message: 'refused' }),
    ],
  });
});

test('what the back end refuses comes again later, in order, and the last entries leave with the member', async () => {
  sendLogs.mockRejectedValueOnce(new Error('down')).mockRejectedValueOnce(new Error('down'));
  const transport = new RemoteTransport({ applicationInfo, batchSize: 1, flushInterval: 1000, sendLogs });
  transport.start();
  transport.log('one', { level: 'warn' });
  await jest.advanceTimersByTimeAsync(0);
  // After a refusal a full batch no longer leaves at once. The timer stands at 1000 + 10 000 ms,
  // so the next 5000 ms bring no send.
  transport.log('two', { level: 'warn' });
  await jest.advanceTimersByTimeAsync(5000);
  expect(sent()).toEqual([['one']]);

  // The first retry comes at 11 s and is refused. The second follows 1 + 20 s later, at 32 s, and
  // succeeds.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent().slice(1)).toEqual([
    ['one', 'two'],
    ['one', 'two'],
  ]);

  transport.log('three', { level: 'debug' });
  transport.log('four', { level: 'warn' });
  await transport.stop();
  expect(sent().at(-1)).toEqual(['four']);
  expect(jest.getTimerCount()).toBe(0);
});
