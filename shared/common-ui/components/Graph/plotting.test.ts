/*
 * Checks the axis ticks and the cleaned, sorted series that a graph is drawn from. The inputs sit
 * at the edges: one value, equal values, zero, negatives, an unreadable date and NaN.
 */
import { getTicks, toSeries } from './plotting';

test.each([
  [
    [96, 141],
    [80, 100, 120, 140, 160],
  ],
  [
    [0.25, 0.55],
    [0.2, 0.3, 0.4, 0.5, 0.6],
  ],
  [[7], [6.9, 7, 7.1]],
  [
    [164, 164],
    [162, 164, 166],
  ],
  [[0], [0, 0.5]],
  [
    [-3, 2],
    [-4, -2, 0, 2, 4],
  ],
])('the axis for %j is %j', (values, ticks) => expect(getTicks(values)).toEqual(ticks));

test('a series runs oldest first, without the values that cannot be drawn', () => {
  const series = toSeries([
    { date: '2026-05-01', value: 2 },
    { date: 'soon', value: 3 },
    { date: '2026-03-01', value: NaN },
    { date: new Date('2026-01-01'), value: 1 },
  ]);
  expect(series.map(({ value }) => value)).toEqual([1, 2]);
});
