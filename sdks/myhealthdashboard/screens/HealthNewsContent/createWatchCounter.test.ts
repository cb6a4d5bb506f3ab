/*
 * Feeds lists of reported times to the watch counter and checks its verdict.
 */
import { createWatchCounter } from './createWatchCounter';

/**
 * One report for each second: `upTo(3)` is [1, 2, 3].
 */
const upTo = (end: number) => Array.from({ length: end }, (_, index) => index + 1);

// From 5 to 65 the counter skips 60 seconds, and 60 / 100 is not below 0.6, so reaching 70 does
// not help. In the last case the jump from 2 to 72 adds 70 and the way back takes them off again.
test.each([
  ['watched to 70 seconds', upTo(70), true],
  ['left at half of it', upTo(50), false],
  ['jumped over 60 seconds', [...upTo(5), 65, 66, 67, 68, 69, 70], false],
  ['moved on by three seconds at a time, which is no jump', upTo(25).map((step) => step * 3), true],
  ['jumped ahead, went back and watched', [1, 2, 72, 2, ...upTo(70)], true],
])('a video of 100 seconds, %s, counts as watched: %s', (_how, reports, expected) => {
  const counter = createWatchCounter();
  counter.load(100);
  for (const time of reports) counter.progress(time);
  expect(counter.hasWatched()).toBe(expected);
});

test('a video that has not loaded was not watched', () => {
  const counter = createWatchCounter();
  counter.progress(2);
  expect(counter.hasWatched()).toBe(false);
});
