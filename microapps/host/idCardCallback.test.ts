/*
 * Checks how the ID card's callback reaches those who asked before it was set and those who ask
 * later.
 */
import { setIdCardCallback, waitForIdCardCallback } from './idCardCallback';

test('everyone who waited gets the first check, and whoever comes later the latest', async () => {
  const [first, second] = [async () => true, async () => false];
  // Both ask before a callback exists, so they share one promise, which the first set settles for
  // good.
  const waiting = [waitForIdCardCallback(), waitForIdCardCallback()];
  setIdCardCallback(first);
  setIdCardCallback(second);
  expect(await Promise.all(waiting)).toEqual([first, first]);
  expect(await waitForIdCardCallback()).toBe(second);
});
