import { DateTime } from 'luxon';
import { createElement } from 'react';

import {
  applyModifiers,
  asArray,
  chainParts,
  deepmerge,
  deepmergeReplaceArray,
  type FilterGroup,
  frameInUpperPart,
  getBoundingBox,
  getCenterPoint,
  GroupType,
  injectQueryParams,
  joinParts,
  last30DaysFilter,
  lazyParts,
  lazyValues,
  maskText,
  omitDeepNull,
  overlay,
  removeDuplicates,
  retry,
  selectModifier,
  semanticVersionCompare,
  SortOptions,
  sortWithDate,
} from '.';

test('deepmerge joins or replaces lists, keeps elements and dates whole, and changes neither input', () => {
  const base = { a: { list: [1, 2], kept: true }, icon: createElement('i'), date: new Date(0) };
  const override = { a: { list: [3] }, icon: createElement('b') };
  expect(deepmerge(base, override).a).toEqual({ list: [1, 2, 3], kept: true });

  const merged = deepmergeReplaceArray(base, override);
  expect(merged.a.list).toEqual([3]);
  expect(merged.icon).toBe(override.icon);
  expect(merged.date).toBe(base.date);
  expect(base.a.list).toEqual([1, 2]);
});

test('a table that is joined, laid over or transformed leaves alone the parts that nobody has read', () => {
  const build = jest.fn(() => ({ size: 1 }));
  const table = joinParts({ text: { color: 'red', size: 2 } }, lazyParts({ button: build }));
  const changed = overlay(table, { text: { color: 'blue' } });
  expect(changed.text).toEqual({ color: 'blue', size: 2 });
  expect(lazyValues(table, ({ size }) => size).text).toBe(2);
  expect(build).not.toHaveBeenCalled();
  expect(changed.button).toBe(table.button);
  expect(build).toHaveBeenCalledTimes(1);
});

test('a chain of tables builds one only when a name is looked for that none before it has', () => {
  const buildLast = jest.fn(() => ({ c: 3 }));
  const table = chainParts([() => ({ a: 1 }), () => ({ b: 2 }), buildLast]);
  expect(['a' in table, Object.hasOwn(table, 'b')]).toEqual([true, true]);
  expect([table.b, table.a]).toEqual([2, 1]);
  expect(buildLast).not.toHaveBeenCalled();
  expect({ ...table, d: 4 }).toEqual({ a: 1, b: 2, c: 3, d: 4 });
  expect(table.e).toBeUndefined();
  expect(buildLast).toHaveBeenCalledTimes(1);
});

test('omitDeepNull reaches into records and lists, and keeps what is named as it is', () => {
  const record = { a: null, b: { c: null, d: 0 }, e: [{ f: null, kept: null }, null], kept: { g: null } };
  expect(omitDeepNull(record, ['kept'])).toStrictEqual({ b: { d: 0 }, e: [{ kept: null }], kept: { g: null } });
});

test.each([
  ['/login', '/login?on=true&q=a%26b'],
  ['/login?x=1', '/login?x=1&on=true&q=a%26b'],
  ['https://a.test/#/b?c', 'https://a.test/?on=true&q=a%26b#/b?c'],
])('query parameters are added to %s', (url, expected) => {
  expect(injectQueryParams(url, { on: true, absent: undefined, q: 'a&b' })).toBe(expected);
});

test.each([
  ['5551234567', { until: -4 }, '******4567'],
  ['abcdefghij', { from: 4, until: -2, maskLength: 5 }, 'abcd*****ij'],
  ['abcde', { from: 4, until: -2, maskLength: 5 }, 'abcde'],
])('maskText(%s, %j)', (text, options, expected) => expect(maskText(text, options)).toBe(expected));

test.each([
  ['1.10.0', '1.9.3', 1],
  ['2.0', '2.0.0', 0],
  ['2.0.0', '2.0.1', -1],
])('version %s against %s', (a, b, sign) => {
  expect(Math.sign(semanticVersionCompare(a, b))).toBe(sign);
});

describe('retry', () => {
  beforeEach(() => jest.useFakeTimers({ now: 0 }));
  afterEach(() => jest.useRealTimers());
  const failing = () => jest.fn(() => Promise.reject(new Error(`at ${Date.now()}`)));

  test('doubles its wait and passes on the last failure', async () => {
    const result = retry({ maxAttempts: 3, delay: 100, exponential: true }, failing()).catch(String);
    await jest.runAllTimersAsync();
    expect(await result).toBe('Error: at 300');
  });

  test('starts no attempt after an abort', async () => {
    const controller = new AbortController();
    const result = retry({ maxAttempts: 99, delay: 100, signal: controller.signal }, failing()).catch(String);
    await jest.advanceTimersByTimeAsync(150);
    controller.abort();
    expect(await result).toBe('Error: at 100');
  });
});

test('items without a date sort last in both orders', () => {
  const sort = (order: SortOptions) => sortWithDate(['', '2024-01-02', '2023-05-01'], (date) => date, order);
  expect(sort(SortOptions.ASCENDING)).toEqual(['2023-05-01', '2024-01-02', '']);
  expect(sort(SortOptions.DESCENDING)).toEqual(['2024-01-02', '2023-05-01', '']);
});

test('the last 30 days include the whole first day', () => {
  const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate();
  expect(last30DaysFilter([0, 30, 31], daysAgo)).toEqual([0, 30]);
});

test('a list is refined by any choice within a group, and by every group', () => {
  const choice = (keep: (n: number) => boolean) => ({
    label: 'same',
    isSelected: false,
    action: (list: number[]) => list.filter(keep),
  });
  let groups: FilterGroup<number>[] = [
    {
      id: 'multiple',
      label: '',
      type: GroupType.CHECKBOX,
      modifiers: [choice((n) => n % 3 === 0), choice((n) => n % 2 === 0)],
    },
    { id: 'size', label: '', type: GroupType.RADIO, modifiers: [choice((n) => n > 3), choice((n) => n <= 3)] },
  ];
  const choose = (group: number, modifier: number) => {
    groups = selectModifier(groups, groups[group]!, groups[group]!.modifiers[modifier]!);
    return applyModifiers([1, 2, 3, 4, 5, 6], groups);
  };
  expect(choose(0, 0)).toEqual([3, 6]);
  expect(choose(0, 1)).toEqual([2, 3, 4, 6]);
  expect(choose(1, 0)).toEqual([4, 6]);
  expect(choose(1, 1)).toEqual([2, 3]);
  expect(choose(0, 0)).toEqual([2]);
  expect(choose(0, 1)).toEqual([1, 2, 3]);
});

test('the first of each duplicate is kept', () => {
  const list = [
    { code: 'a', n: 1 },
    { code: 'a', n: 2 },
    { code: 'b', n: 1 },
  ];
  expect(removeDuplicates(list, 'code')).toEqual([list[0], list[2]]);
  expect(removeDuplicates(list, ({ n }) => n)).toEqual([list[0], list[1]]);
});

test('a map is centred between its outermost points', () => {
  const box = getBoundingBox([
    { latitude: 30, longitude: -80 },
    { latitude: 34, longitude: -90 },
    { latitude: 31, longitude: -81 },
  ]);
  expect(getCenterPoint(box)).toEqual({ latitude: 32, longitude: -85 });
});

test('everyone is framed in the part of the map that nothing covers', () => {
  const { x0, x1, y0, y1 } = frameInUpperPart({ x0: -75, x1: -74, y0: 40, y1: 41 }, 0.5);
  expect([x0 < -75, x1 > -74, y1 > 41]).toEqual([true, true, true]);
  expect((y0 + y1) / 2).toBeLessThan(40);
});

test('a window too low to leave any of the map free is framed all the same', () => {
  const { y0, y1 } = frameInUpperPart({ x0: -75, x1: -74, y0: 40, y1: 41 }, 0);
  expect(y1 - y0).toBeLessThan(10);
});

test('asArray wraps a single value, and not a list', () => {
  expect([asArray('a'), asArray(['a', 'b'])]).toEqual([['a'], ['a', 'b']]);
});
