/*
 * Pins the geometry of the ring with worked positions, points and arcs.
 */
import { getArc, getPoint, getPosition } from './scale';

// The range is 2 wide, so the scale covers 2 to 8: 4 gives (4 - 2) / 6 = 1/3, and -7 and 9 are
// clamped.
test.each([
  [5, 0.5],
  [4, 1 / 3],
  [6, 2 / 3],
  [2, 0],
  [-7, 0],
  [9, 1],
])('with a normal range of 4 to 6, %d lies at %d', (value, position) =>
  expect(getPosition(value, { max: 6, min: 4 })).toBeCloseTo(position),
);

test.each([
  [4, 0],
  [5, 0.5],
  [6, 1],
])('with 5 as the only normal value, %d lies at %d', (value, position) =>
  expect(getPosition(value, { max: 5, min: 5 })).toBe(position),
);

// Half of 270 degrees is 135, which on a circumference of 200π is 75π.
test('the scale runs clockwise over the top, from the lower left to the lower right', () => {
  const places = [0, 0.5, 1].map((position) => getPoint(position, 100));
  expect(places.map(({ x, y }) => [Math.round(x), Math.round(y)])).toEqual([
    [29, 171],
    [100, 0],
    [171, 171],
  ]);
  // A range of values is drawn as an arc between the same places.
  expect(getArc(0.5, 1, 100)).toEqual({
    dash: [expect.closeTo(75 * Math.PI), expect.closeTo(125 * Math.PI)],
    rotation: -90,
  });
});
