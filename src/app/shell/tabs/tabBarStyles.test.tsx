/*
 * Checks the widths that the layout hands out: a tab must hold its icon and padding, and in a
 * crowded bar the first tab that doesn't fit must be cut at a telling point. The layout reads only
 * the scale from the theme, so a stub is enough.
 */
import type { Theme } from '@core/host';

import { getTabBarStyles, layOutTabs } from './tabBarStyles';

const english = ['Home', 'Claims', 'Care', 'Pharmacy', 'My Health', 'Programs', 'More'];
const eight = [...english.slice(0, -1), 'Virtual', 'More'];
const spanish = ['Inicio', 'Reclamaciones', 'Atención', 'Farmacia', 'Mi salud', 'Programas', 'Más'];

test('no tab is given less room than its icon takes', () => {
  const theme = { colorScheme: {}, scale: 1 } as Theme;
  const { icon, tab } = getTabBarStyles(theme);
  const { widths } = layOutTabs(eight, 390, theme, false);
  expect(Math.min(...widths)).toBeGreaterThanOrEqual(icon.width + 2 * tab.paddingHorizontal);
});

test.each([
  ['seven short labels fit a small phone', english, 360, false, 7],
  ['of longer ones the sixth is cut', spanish, 390, false, 5],
  ['of eight, too', eight, 390, false, 5],
  ['of enlarged ones, too', english, 412, true, 5],
])('%s', (_name, labels, width, hasLargeText, whole) => {
  const { widths } = layOutTabs(labels, width, { scale: 1 } as Theme, hasLargeText);
  // The last tab stands beside the sliding ones, so its width is taken off first.
  const room = width - (widths.at(-1) ?? 0);
  // Running totals give the right edge of each sliding tab: widths of 50, 60 and 70 end at 50, 110
  // and 180.
  const ends = widths.slice(0, -1).map((_width, index) => widths.slice(0, index + 1).reduce((a, b) => a + b));
  const inView = ends.filter((end) => end <= room + 1).length;
  // The last tab is not among the edges, so seven whole tabs count as six here.
  expect(inView).toBe(Math.min(whole, labels.length - 1));
  // The next one shows what it is, and by more than a missing letter that they go on.
  const shownOfNext = (room - (ends[inView - 1] ?? 0)) / (widths[inView] ?? 0);
  if (whole < labels.length) {
    // The bounds are a little wider than the layout's own 0.65 and 0.75.
    expect(shownOfNext).toBeGreaterThan(0.64);
    expect(shownOfNext).toBeLessThan(0.8);
  }
});
