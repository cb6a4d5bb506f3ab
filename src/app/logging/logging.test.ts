/*
 * Tests logging from the logger's methods down to the posted body, the crash reporter, the console
 * and the in-memory log. Most tests build a logger over a real queue and a faked callService, log
 * something, then advance the fake clock so that the queue sends its batch. The in-memory log and
 * the set of busy queues belong to their modules and outlive a test, so the hooks empty them in
 * between.
 */
import { ServiceError, WrappingError } from '@core/errors';
import { CoreFeatures } from '@core/features';
import type { LogData, LogLevel } from '@core/host';
import { Business } from '@core/models';
import { maskSecrets } from '@core/safety';
import { settings } from '@platform/settings';
import { vendorCalls } from '@testing/platform/device';

import { installConsoleCapture, originalConsole } from './consoleCapture';
import { createLogger } from './createLogger';
import { LogServiceCommercial } from './logServices';
import { deleteLogs, getPersistedLogs, ignoreLogs, writeLog } from './memoryLog';
import { RemoteLogQueue, syncLogRequestToSecureStorage } from './RemoteLogQueue';
import { forgetMemberInCrashReports } from './transports/CrashlyticsTransport';
import { LogServiceTransport } from './transports/LogServiceTransport';

const memberContext = { business: Business.COMMERCIAL, profile: { primaryId: 'm-1' }, username: 'alex' };

/**
 * Each call gives a separate queue and callService, so one test can play two runs of the app. The
 * features passed in decide whether the crash reporter takes part.
 */
function setUp(features: string[] = []) {
  const callService = jest.fn().mockResolvedValue(undefined);
  const queue = new RemoteLogQueue(() => new LogServiceCommercial({ callService }));
  const logger = createLogger({ enabledFeatures: new Set(features), state: { current: { memberContext } } }, queue);
  // One inner list per posted batch, taken from the body, which is the second argument of
  // callService.
  const sent = (): Record<string, unknown>[][] => callService.mock.calls.map(([, body]) => body.items);
  return { callService, logger, queue, sent };
}

beforeEach(() => {
  // The fixed clock makes the formatted timestamp predictable, and the queue's timer fires only
  // when a test advances the time.
  jest.useFakeTimers({ now: new Date('2026-03-02T10:00:00Z') });
  deleteLogs();
  // The console transport and the console capture look these methods up at each call, so the spies
  // both silence and record them.
  for (const level of ['debug', 'error', 'info', 'warn'] as const)
    jest.spyOn(originalConsole, level).mockImplementation();
});
// Lets the queues deliver what they still hold. An entry left behind would be saved by the next
// test that syncs to storage.
afterEach(() => jest.runOnlyPendingTimersAsync());

test.each<[LogLevel, LogData, boolean]>([
  ['warn', { remote: true }, true],
  ['info', { remote: true }, false],
  ['error', { session: true }, false],
  ['error', { remote: true, navigation: true }, false],
  ['info', { remote: true, session: true }, true],
  ['debug', { remote: true, session: true }, false],
  ['debug', { remote: true, sdk: 'claims' }, true],
  ['info', { remote: true, sdk: 'care' }, false],
  ['warn', { remote: true, sdk: 'chatbot' }, false],
  ['debug', { remote: true, tag: 'login' }, true],
])('a %s entry with %j leaves the device: %s', (level, data, expected) => {
  // Has one rule of each kind, tried in this order until one decides. With sdk "claims" the
  // threshold is debug, so a debug entry passes; "care" has no threshold, so the transport's
  // default level, warn, applies and stops an info entry.
  const filterConfig = { navigation: false, session: 'info', sdk: { claims: 'debug', chatbot: 'error' }, tag: 'login' };
  const transport = new LogServiceTransport({ enabledFeatures: new Set() }, { filterConfig }, setUp().queue);
  expect(transport.shouldLog(level, data)).toBe(expected);
});

test('remote entries go out in one batch, in the form that the back end takes', async () => {
  const { logger, sent } = setUp();
  // A hand-written stack, since a real one would hold file paths that differ between machines.
  const error = Object.assign(new Error('boom'), { stack: 'one\ntwo\nthree' });
  logger.error('it failed', { error, remote: true });
  logger.warn('careful', { remote: true });
  logger.error('stays here');
  // The queue's first wait is 5000 ms, and both remote entries join it before it ends.
  await jest.advanceTimersByTimeAsync(5000);

  expect(sent()).toHaveLength(1);
  const [first, second, third] = sent()[0]!;
  // The message is the logger's text and not "boom", because the transport prefers the text in the
  // data and sends the error's own message as errorMessage.
  expect(first).toMatchObject({
    message: 'it failed',
    errorStack: 'one;two;three',
    timestamp: 'Mon, 02 Mar 2026 10:00:00 GMT',
    userNm: 'alex',
  });
  for (const field of ['business', 'error', 'remote', 'username']) expect(first).not.toHaveProperty(field);
  // The entry without the remote flag never reaches the queue, so the batch has no third item.
  expect([second?.message, third]).toEqual(['careful', undefined]);
});

test.each([
  [500, 2],
  [400, 1],
])('a batch that fails with %d is sent %d times, and its failure is not itself sent', async (status, attempts) => {
  const { callService, logger, queue } = setUp();
  // Fails only the first call and logs that failure as a service call would. The transport must
  // recognise the message and drop it, or the queue would feed itself.
  callService.mockImplementationOnce(async () => {
    const error = new ServiceError({ status });
    logger.error('error in service call LOG', { error, remote: true });
    throw error;
  });
  logger.warn('careful', { remote: true });
  // After a 500 the wait doubles: the first try comes at 5 s and the second 10 s later, well
  // within this minute. A 400 ends the batch at the first try.
  await jest.advanceTimersByTimeAsync(60_000);

  expect(callService).toHaveBeenCalledTimes(attempts);
  expect(queue.pending).toEqual([]);
});

test('entries saved at a crash are sent by the next run, once', async () => {
  setUp().logger.error('last words', { remote: true });
  // The logger reaches the queue before it first awaits anything, so the entry is already pending
  // here.
  await syncLogRequestToSecureStorage();

  const nextRun = setUp();
  await nextRun.queue.resendSaved();
  // The first call cleared the storage before it queued the entries, so this one finds nothing and
  // no entry is doubled.
  await nextRun.queue.resendSaved();
  await jest.advanceTimersByTimeAsync(5000);
  expect(nextRun.sent()).toMatchObject([[{ message: 'last words' }]]);
});

test('no transport sees a secret, and a record that refers to itself does no harm', async () => {
  const { logger, sent } = setUp([CoreFeatures.LOG_ALERTS_IN_CRASHLYTICS]);
  const loop: Record<string, unknown> = { password: 'hunter2' };
  // JSON.stringify throws on a cycle, so this shows that such a record still gets through.
  loop.self = loop;
  const error = new ServiceError({ message: 'refused: Bearer hunter2', token: 'hunter2' });
  logger.error('GET /login?password=hunter2', { error, loop, remote: true });
  await jest.advanceTimersByTimeAsync(5000);

  const [[recorded]] = vendorCalls('crashReporting', 'recordError') as [[Error]];
  const printed = jest.mocked(originalConsole.error).mock.calls;
  // Without this check the search for the secret could succeed just because nothing was logged.
  expect([sent().length, getPersistedLogs().length]).toEqual([1, 1]);
  expect(vendorCalls('crashReporting', 'setUserId')).toEqual([['m-1']]);
  // The stack is listed by itself because JSON leaves out an error's stack, which is not
  // enumerable.
  expect(JSON.stringify([sent(), getPersistedLogs(), printed, recorded, recorded.stack])).not.toContain('hunter2');
});

test('a store build logs how a call failed, and nothing that the answer said', async () => {
  const release = jest.replaceProperty(settings, 'isReleaseBuild', true);
  const { logger, sent } = setUp([CoreFeatures.LOG_ALERTS_IN_CRASHLYTICS]);
  const answer = { diagnosis: 'asthma', message: 'No inhaler for asthma' };
  const error = new ServiceError({
    ...answer,
    [ServiceError.DATA]: answer,
    headers: { via: 'edge' },
    status: 422,
    url: '/drugs',
  });
  // The same failure goes in three forms: bare, wrapped in another error, and in data that was
  // masked beforehand.
  logger.error('failed', { error, remote: true });
  logger.error('failed', { error: new WrappingError('pharmacy', error), remote: true });
  logger.error('failed', maskSecrets({ error, remote: true }));
  await jest.advanceTimersByTimeAsync(5000);

  release.restore();

  const printed = jest.mocked(originalConsole.error).mock.calls;
  const reported = vendorCalls('crashReporting', 'recordError')
    .flat()
    .map((each) => maskSecrets(each));
  const logged = JSON.stringify([sent(), printed, reported, vendorCalls('crashReporting', 'setAttributes')]);
  expect(logged).not.toMatch(/asthma/);
  // The other half of the rule: the status, the address and the header must survive, so dropping
  // everything would not pass.
  for (const kept of ['422', '/drugs', 'edge']) expect(logged).toContain(kept);
});

test('crash reporting forgets a member who has left', async () => {
  setUp([CoreFeatures.LOG_ALERTS_IN_CRASHLYTICS]).logger.warn('it failed', { remote: true, url: '/members/m-1' });
  await jest.advanceTimersByTimeAsync(5000);
  forgetMemberInCrashReports();

  // Merged in order, the calls leave the last value of each attribute, which is what the crash
  // reporter keeps. The url is blanked too, although it came from the caller's data and not from
  // the metadata.
  const kept = Object.assign({}, ...vendorCalls('crashReporting', 'setAttributes').flat());
  expect(kept).toMatchObject({ mbrUid: '', url: '' });
  expect(vendorCalls('crashReporting', 'setUserId').at(-1)).toEqual(['']);
});

test('crash reporting gets nothing while its feature is off', async () => {
  setUp().logger.error('it failed', { error: new Error('boom'), remote: true });
  // The logger's work is not awaited by its caller, so this gives pending promises time to settle
  // before the check.
  await jest.advanceTimersByTimeAsync(0);
  expect(vendorCalls('crashReporting', 'recordError')).toEqual([]);
});

test('a full in-memory log drops its oldest hundred entries', () => {
  // Writes 10,001 entries. The last one exceeds the limit, so numbers 0 to 99 go and 9,901 remain,
  // from 100 to 10,000.
  for (let n = 0; n <= 10_000; n++) writeLog({ message: n, level: 'info', timestamp: 0, optionalParams: [] });
  const entries = getPersistedLogs();
  expect([entries.length, entries[0]?.message, entries.at(-1)?.message]).toEqual([9901, 100, 10_000]);
});

test('the console is mirrored into the in-memory log, less the ignored messages', () => {
  installConsoleCapture();
  /* oxlint-disable no-console -- the console is what is tested */
  console.log({ a: 1 }, 'more');
  // Has text after the ignored prefix, to show that a match at the start is enough.
  console.warn(`${ignoreLogs[0]} again`);
  /* oxlint-enable no-console */

  expect(originalConsole.warn).toHaveBeenCalledWith(`${ignoreLogs[0]} again`);
  // console.log is stored as info. Only its first value becomes the message, as JSON indented by
  // two spaces; the others stay in optionalParams.
  expect(getPersistedLogs()).toMatchObject([{ level: 'info', message: '{\n  "a": 1\n}', optionalParams: ['more'] }]);
});
