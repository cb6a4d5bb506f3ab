/*
 * Checks the offsets that getItemOffset adds up from measured layouts.
 */
import { getItemOffset } from './useScrollToItem';

const item = (linkId: string, ...children: string[]) => ({
  item: children.map((child) => ({ linkId: child, type: 'text' })),
  linkId,
  type: 'group',
});
const place = (height: number, y = 0) => ({ height, width: 300, x: 0, y });

test.each([
  ['a', 0],
  ['d', 200],
  ['inside', 160],
  ['nowhere', 240],
])('%s begins %d below the first item', (linkId, expected) => {
  // Item c has no layout and counts as 0, so d begins at 120 + 80 = 200. The nested item gives 120
  // + 40 = 160, and an unknown one the full 240.
  const layouts = new Map([
    ['a', place(120)],
    ['b', place(80)],
    ['inside', place(30, 40)],
    ['d', place(40)],
  ]);
  expect(getItemOffset([item('a'), item('b', 'inside'), item('c'), item('d')], linkId, layouts)).toBe(expected);
});
