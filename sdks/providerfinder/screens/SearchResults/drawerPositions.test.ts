/*
 * Checks where a released drawer comes to rest, with the half-way stop at 200 and the open list at
 * 400, and how speed is worked out from two scroll samples.
 */
import { getRestingOffset, getVelocity } from './drawerPositions';

const positions = { fullyOpenScroll: 400, initialMapHeight: 200 };

// NaN is neither above nor below zero, so it is handled like a speed of 0.
test.each([
  [100, 5, 200],
  [200, 5, 400],
  [300, Infinity, 400],
  [100, -5, 0],
  [200, -5, 0],
  [300, -5, 200],
  [200, 0, 0],
  [201, 0, 400],
  [300, NaN, 400],
  [400, -5, undefined],
  [900, 5, undefined],
])('let go of at %d with a speed of %d, the drawer moves to %s', (y, velocity, expected) =>
  expect(getRestingOffset(y, velocity, positions)).toBe(expected),
);

test('a movement counts for a second', () => {
  // 50 points in half a second make 100 points per second.
  expect(getVelocity({ time: 500, y: 150 }, { time: 0, y: 100 })).toBe(100);
  expect(getVelocity({ time: 1000, y: 150 }, { time: 0, y: 100 })).toBe(0);
});
