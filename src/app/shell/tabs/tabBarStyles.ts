import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { FontFamily } from '@ui';

import { oncePerTheme } from '../oncePerTheme';

export const TAB_BAR_HEIGHT = 60;
export const MAX_BADGE_SCALE = 1.6;

const TAB_PADDING = 4;
const BADGE_SIZE = 16;
const BADGE_LINE_HEIGHT = 14;
const LABEL_SIZE = 10;
const MAX_LABEL_SCALE = 2;
// Of a capital letter, as a share of the font size.
const LETTER_WIDTH = 0.68;
// Tabs are equally wide, but for one whose label is longer than this.
const EVEN_SHARE_LETTERS = 8;

// With more tabs than fit they scroll, and the half tab at the edge shows that they do.
const MAX_TABS_IN_VIEW = 5.5;

/** Shares the bar out among the tabs, and says how far large text may enlarge the labels before one outgrows its tab. */
export function layOutTabs(labels: string[], windowWidth: number, theme: Theme, hasLargeText: boolean) {
  const inView = shareOut(labels, windowWidth, theme);
  if (labels.length <= MAX_TABS_IN_VIEW || (!hasLargeText && inView.room >= 1)) return inView;
  return shareOut(labels, (windowWidth * labels.length) / MAX_TABS_IN_VIEW, theme);
}

function shareOut(labels: string[], barWidth: number, { scale }: Theme) {
  const shares = labels.map(({ length }) => Math.max(length, EVEN_SHARE_LETTERS));
  const total = shares.reduce((sum, share) => sum + share, 0);
  const widths = shares.map((share) => (barWidth * share) / total);
  const room = Math.min(
    ...labels.map(
      ({ length }, index) => ((widths[index] ?? 0) - 2 * TAB_PADDING) / (length * LETTER_WIDTH * LABEL_SIZE * scale),
    ),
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
    fade: { bottom: 0, pointerEvents: 'none', position: 'absolute', top: 0, width: 28 * scale },
    fadeLeft: { left: 0 },
    fadeRight: { right: 0 },
    shadow: { height: 10 * scale, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: -10 * scale },
    tab: { alignItems: 'center', flexGrow: 1, paddingHorizontal: TAB_PADDING },
    icon: { alignItems: 'center', height: 21 * scale, justifyContent: 'center', marginTop: 10 * scale, width: 40 },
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
