/*
 * Maps each icon name to the component that draws it. The entries come from two factories,
 * `outline` and `solid`, which are given a function that returns the drawing. Each `require` sits
 * inside such a function, so an icon's module is loaded only once that function is called. Two
 * drawings are made here with react-native-svg and go through the same factory as the lucide ones.
 */
import type { LucideProps } from 'lucide-react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { lazyIcon } from '@ui';

import { IconNames } from './IconNames';

/**
 * `color` fills the disc, while the tick on it stays white, so the colour passed in has to stand
 * out against white.
 */
function DiscWithCheck({ color, size }: LucideProps) {
  return (
    <Svg fill="none" height={size} viewBox="0 0 24 24" width={size}>
      <Circle cx={12} cy={12} fill={color} r={11} />
      <Path d="m7 12.5 3.5 3.5L17 9" stroke="white" strokeLinecap="round" strokeLinejoin="round" strokeWidth={2.4} />
    </Svg>
  );
}

/**
 * Drawn in strokes alone, with no fill. The stroke width is in `viewBox` units and scales with the
 * icon: 2 of 24 units is 2 at size 24 and 4 at size 48.
 */
function Toothbrush({ color, size }: LucideProps) {
  return (
    <Svg
      fill="none"
      height={size}
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={2}
      viewBox="0 0 24 24"
      width={size}
    >
      <Path d="M2 16h18.5a1.5 1.5 0 0 0 0-3H2zM3.5 13V7.5h8V13M6.2 7.5V13M8.8 7.5V13" />
    </Svg>
  );
}

/**
 * Its return type also types the whole table below, solid entries included.
 */
const outline = lazyIcon();
/**
 * Used for `BULLET` alone, which starts from lucide's plain circle.
 */
const solid = lazyIcon({ solid: true });

/**
 * `Record` makes the compiler ask for an entry for every name, which lets `Icon` look a drawing up
 * without a check; a new name has to be added here too. The paths are written out in full because
 * Metro resolves `require` calls when it bundles, and cannot follow a path put together at run
 * time. Names may share a drawing: `CHECKED` and `OK` both use the circled check.
 */
export const drawings: Record<IconNames, ReturnType<typeof outline>> = {
  [IconNames.ADD_MORE]: outline(() => require('lucide-react-native/icons/circle-plus').default),
  [IconNames.ANGLE_DOWN]: outline(() => require('lucide-react-native/icons/chevron-down').default),
  [IconNames.ANGLE_LEFT]: outline(() => require('lucide-react-native/icons/chevron-left').default),
  [IconNames.ANGLE_RIGHT]: outline(() => require('lucide-react-native/icons/chevron-right').default),
  [IconNames.ANGLE_UP]: outline(() => require('lucide-react-native/icons/chevron-up').default),
  [IconNames.ARROWS_LONG_DOWN]: outline(() => require('lucide-react-native/icons/arrow-down').default),
  [IconNames.ARROWS_LONG_UP]: outline(() => require('lucide-react-native/icons/arrow-up').default),
  [IconNames.BOOKMARK_RIBBON]: outline(() => require('lucide-react-native/icons/bookmark').default),
  [IconNames.BULLET]: solid(() => require('lucide-react-native/icons/circle').default),
  [IconNames.CANCEL]: outline(() => require('lucide-react-native/icons/circle-x').default),
  [IconNames.CHECKED]: outline(() => require('lucide-react-native/icons/circle-check').default),
  [IconNames.CHECKMARK]: outline(() => require('lucide-react-native/icons/check').default),
  [IconNames.CHEVRON_RIGHT_ROUND]: outline(() => require('lucide-react-native/icons/chevron-right').default),
  [IconNames.CIRCLED_RIGHT]: outline(() => require('lucide-react-native/icons/circle-chevron-right').default),
  [IconNames.CIRCLE_CHECKED_INVERSE]: outline(() => DiscWithCheck),
  [IconNames.DELETE]: outline(() => require('lucide-react-native/icons/x').default),
  [IconNames.ERROR]: outline(() => require('lucide-react-native/icons/circle-alert').default),
  [IconNames.EXTERNAL_LINK]: outline(() => require('lucide-react-native/icons/external-link').default),
  [IconNames.HIGH_PRIORITY]: outline(() => require('lucide-react-native/icons/triangle-alert').default),
  [IconNames.INFO]: outline(() => require('lucide-react-native/icons/info').default),
  [IconNames.LEFT_ARROW]: outline(() => require('lucide-react-native/icons/arrow-left').default),
  [IconNames.LOCK]: outline(() => require('lucide-react-native/icons/lock').default),
  [IconNames.MENU]: outline(() => require('lucide-react-native/icons/menu').default),
  [IconNames.OK]: outline(() => require('lucide-react-native/icons/circle-check').default),
  [IconNames.PLUS]: outline(() => require('lucide-react-native/icons/plus').default),
  [IconNames.RECURRING_APPOINTMENT]: outline(() => require('lucide-react-native/icons/calendar-sync').default),
  [IconNames.REFRESH]: outline(() => require('lucide-react-native/icons/refresh-cw').default),
  [IconNames.RIBBON]: outline(() => require('lucide-react-native/icons/award').default),
  [IconNames.SEARCH]: outline(() => require('lucide-react-native/icons/search').default),
  [IconNames.THUMB_DOWN]: outline(() => require('lucide-react-native/icons/thumbs-down').default),
  [IconNames.THUMB_UP]: outline(() => require('lucide-react-native/icons/thumbs-up').default),
  [IconNames.TOOTHBRUSH]: outline(() => Toothbrush),
};
