import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { FontFamily, MIN_TOUCH_TARGET } from '@ui';

import { oncePerTheme } from '../oncePerTheme';

export const TAB_BAR_HEIGHT = 60;
export const MAX_BADGE_SCALE = 1.6;

const TAB_PADDING = 3;
// No tab gets narrower than its icon.
const ICON_WIDTH = MIN_TOUCH_TARGET - 2 * TAB_PADDING;
const BADGE_SIZE = 16;
const BADGE_LINE_HEIGHT = 14;
const LABEL_SIZE = 10;
const MAX_LABEL_SCALE = 2;
// Of a capital letter and of a narrow one, as shares of the font size.
const LETTER_WIDTH = 0.67;
const NARROW_WIDTH = 0.3;
// Tabs are equally wide, but for one whose label is longer than this.
const EVEN_SHARE_LETTERS = 8;

const MAX_EVEN_TABS = 5;
// With more tabs than fit they scroll. The one at the edge shows that they do, by its icon and most of its label. With
// only the last letter cut off it would read like a misspelling.
const MIN_CUT = 0.65;
const MAX_CUT = 0.75;
const CROWDED_LABEL_SCALE = 1.3;

function widthOf(label: string, scale: number): number {
  const narrow = label.match(/[\sIÍ]/gi)?.length ?? 0;
  return (narrow * NARROW_WIDTH + (label.length - narrow) * LETTER_WIDTH) * LABEL_SIZE * scale;
}

const sum = (widths: number[]) => widths.reduce((total, width) => total + width, 0);

/** Shares the bar out among the tabs, and says how far large text may enlarge the labels before one outgrows its tab. */
export function layOutTabs(labels: string[], windowWidth: number, theme: Theme, hasLargeText: boolean) {
  const inView = shareOut(labels, windowWidth, theme);
  if (labels.length <= MAX_EVEN_TABS || (!hasLargeText && inView.room >= 1)) return inView;
  return fitToLabels(labels, windowWidth, theme, hasLargeText);
}

/** Many tabs may still fit if the short labels give way to the long ones. If not, the one at the edge is cut. */
function fitToLabels(labels: string[], barWidth: number, { scale }: Theme, hasLargeText: boolean) {
  const maxLabelScale = hasLargeText ? CROWDED_LABEL_SCALE : 1;
  // Else the badge of the last tab would stick out of the window.
  const badgeRoom = (hasLargeText ? 59 : 45) * scale;
  const needed = labels.map((label, index) =>
    Math.max(
      widthOf(label, scale) * maxLabelScale + 2 * TAB_PADDING,
      index === labels.length - 1 ? badgeRoom : MIN_TOUCH_TARGET,
    ),
  );
  const spare = barWidth - sum(needed);
  if (spare >= 0) return { maxLabelScale, widths: needed.map((width) => width + spare / labels.length) };

  // The last tab stands beside those that scroll.
  const [sliding, last] = [needed.slice(0, -1), needed.slice(-1)];
  const room = barWidth - sum(last);
  const stretches = sliding.map((width, index) => {
    const start = sum(sliding.slice(0, index));
    return room < start + width * MIN_CUT ? Infinity : Math.max(1, room / (start + width * MAX_CUT));
  });
  const stretch = Math.min(...stretches);
  return { maxLabelScale, widths: [...sliding.map((width) => width * stretch), ...last] };
}

function shareOut(labels: string[], barWidth: number, { scale }: Theme) {
  const shares = labels.map(({ length }) => Math.max(length, EVEN_SHARE_LETTERS));
  const widths = shares.map((share) => (barWidth * share) / sum(shares));
  const room = Math.min(
    ...labels.map((label, index) => ((widths[index] ?? 0) - 2 * TAB_PADDING) / widthOf(label, scale)),
  );
  return { maxLabelScale: Math.max(Math.min(room, MAX_LABEL_SCALE), 1), room, widths };
}

/** Keeps the badge of one digit a circle when large text makes it taller. */
export function roundBadge(fontScale: number, { scale }: Theme) {
  const size = Math.max(BADGE_SIZE, BADGE_LINE_HEIGHT * Math.min(fontScale, MAX_BADGE_SCALE)) * scale;
  return { borderRadius: size / 2, minHeight: size, minWidth: size };
}

export const getTabBarStyles = oncePerTheme(({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    bar: { backgroundColor: colorScheme.white, flexDirection: 'row', minHeight: TAB_BAR_HEIGHT * scale },
    strip: { flexShrink: 1 },
    fade: { bottom: 0, pointerEvents: 'none', position: 'absolute', top: 0, width: 16 * scale },
    fadeLeft: { left: 0 },
    fadeRight: { right: 0 },
    shadow: { height: 10 * scale, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: -10 * scale },
    tab: { alignItems: 'center', flexGrow: 1, paddingHorizontal: TAB_PADDING },
    icon: {
      alignItems: 'center',
      height: 21 * scale,
      justifyContent: 'center',
      marginTop: 10 * scale,
      width: ICON_WIDTH,
    },
    label: {
      fontFamily: FontFamily.SFProDisplayRegular,
      fontSize: LABEL_SIZE * scale,
      lineHeight: 16 * scale,
      marginVertical: 4 * scale,
      textAlign: 'center',
      textTransform: 'uppercase',
    },
    badge: {
      backgroundColor: colorScheme.dataVis7,
      justifyContent: 'center',
      left: '50%',
      marginLeft: 4 * scale,
      pointerEvents: 'none',
      paddingHorizontal: 3 * scale,
      position: 'absolute',
      top: 7 * scale,
    },
    badgeText: {
      color: colorScheme.white,
      fontFamily: FontFamily.SFProTextRegular,
      fontSize: 10 * scale,
      letterSpacing: 0.46,
      lineHeight: BADGE_LINE_HEIGHT * scale,
      textAlign: 'center',
    },
  }),
);
