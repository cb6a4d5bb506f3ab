import { setAppActivity } from '@testing/platform/device';

import { poll } from '.';
import { runCleanUp } from '../lifecycle';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one question at a time, an interval after each answer, and none in the background', async () => {
  const slowAnswer = Promise.withResolvers<undefined>();
  const ask = jest
    .fn()
    .mockReturnValueOnce(slowAnswer.promise)
    .mockResolvedValueOnce(undefined)
    .mockResolvedValue('done');
  const answer = poll(ask, { interval: 1000 });
  await jest.advanceTimersByTimeAsync(5000);
  expect(ask).toHaveBeenCalledTimes(1);

  slowAnswer.resolve(undefined);
  await jest.advanceTimersByTimeAsync(1000);
  expect(ask).toHaveBeenCalledTimes(2);

  setAppActivity('background');
  await jest.advanceTimersByTimeAsync(5000);
  expect(ask).toHaveBeenCalledTimes(2);
  setAppActivity('active');
  await expect(answer).resolves.toBe('done');
});

test('one that starts in the background puts its first question once the app is back', async () => {
  setAppActivity('background');
  const ask = jest.fn(async () => 'done');
  const answer = poll(ask, { interval: 1000 });
  await jest.advanceTimersByTimeAsync(2000);
  expect(ask).not.toHaveBeenCalled();
  setAppActivity('active');
  await expect(answer).resolves.toBe('done');
});

test.each<[string, (controller: AbortController) => unknown]>([
  ['its signal', (controller) => controller.abort()],
  ['a family switch', () => runCleanUp('familySwitch')],
])('%s ends it, also in the background', async (_name, end) => {
  const controller = new AbortController();
  const ask = jest.fn(async () => undefined);
  const answer = poll(ask, { interval: 1000, signal: controller.signal });
  setAppActivity('background');
  await jest.advanceTimersByTimeAsync(2000);
  await end(controller);
  await expect(answer).resolves.toBeUndefined();
  expect(ask).toHaveBeenCalledTimes(1);
});
