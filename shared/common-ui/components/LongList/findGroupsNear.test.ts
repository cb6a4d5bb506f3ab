/*
 * Checks which groups are drawn for a stretch of a list, and what room the others take.
 */
import { findGroupsNear } from './findGroupsNear';

/**
 * Their average of 200 stands in for groups 3 and 4, so five groups take 1000 in all.
 */
const heights = [100, 300, 200];

test.each([
  ['at the top', { from: -800, to: 450 }, { above: 0, below: 400, first: 0, last: 2 }],
  ['in the middle', { from: 450, to: 650 }, { above: 400, below: 200, first: 2, last: 3 }],
  ['past the end', { from: 5000, to: 6000 }, { above: 1000, below: 0, first: 5, last: -1 }],
])('%s, groups that were never drawn count with the average', (_name, part, expected) => {
  expect(findGroupsNear({ count: 5, heights, ...part })).toEqual(expected);
});

// Group 2 is the last of three, so no upper bound remains.
test('a list that ends near the screen takes in what it gains', () => {
  const { above, last } = findGroupsNear({ count: 3, from: 150, heights, to: 700 });
  expect({ above, last }).toEqual({ above: 100, last: Number.MAX_SAFE_INTEGER });
});
