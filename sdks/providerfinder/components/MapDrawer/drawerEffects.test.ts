/*
 * Pins the scroll positions at which the drawer's effects switch, with rows just before and right
 * at or after each threshold.
 */
import { getDrawerEffects } from './drawerEffects';

/**
 * The top is covered from 300 + 100 - 40 = 360, the header is gone 40 later at 400, and the drawer
 * is open above 800 - 200 = 600.
 */
const geometry = { drawerOffset: 300, fullyOpenScroll: 800, navigationHeaderHeight: 100, topInset: 40 };

test.each([
  [340, { isFullyOpen: false, isTopCovered: false, opacity: 1, translateY: 0 }],
  [359, { isFullyOpen: false, isTopCovered: false, opacity: 1, translateY: -19 }],
  [360, { isFullyOpen: false, isTopCovered: true, opacity: 1, translateY: -20 }],
  [399, { isFullyOpen: false, isTopCovered: true, opacity: 1, translateY: -59 }],
  [400, { isFullyOpen: false, isTopCovered: true, opacity: 0, translateY: -60 }],
  [600, { isFullyOpen: false, isTopCovered: true, opacity: 0, translateY: -260 }],
  [601, { isFullyOpen: true, isTopCovered: true, opacity: 0, translateY: -261 }],
])('a drawer that has scrolled by %i', (scrollY, effects) => {
  expect(getDrawerEffects(scrollY, geometry)).toEqual(effects);
});
