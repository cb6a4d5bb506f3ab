/*
 * Holds the sizes, colors and layers of the switch, of the labelled row around it and of a group
 * of such rows. The sheets nest: a group carries overrides for its rows, and a row carries
 * overrides for its switch. The lists of layer names serve both the sheet types and the components
 * that turn the layers on, so the two cannot drift apart.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, round, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import { FontFamily } from '../../theming/typography';

/**
 * `as const` keeps the literal names, from which the sheet type below derives its layer keys. A
 * new state has to be added here before a sheet can style it.
 */
export const toggleSwitchStates = ['disabled'] as const;
export const toggleOptionVariants = ['labelRight'] as const;

type ToggleSwitchSheet = Layered<
  {
    activeTextContainer: ViewStyle;
    activeTrack: ViewStyle;
    checkMark: IconStyle;
    container: ViewStyle;
    inactiveTextContainer: ViewStyle;
    onOffLabel: TextPart;
    textContainer: ViewStyle;
    thumb: ViewStyle;
    track: ViewStyle;
  },
  (typeof toggleSwitchStates)[number]
>;

type ToggleOptionSheet = Layered<
  {
    container: ViewStyle;
    /**
     * Not a style: `ToggleOption` takes it out and gives it to the pressable row.
     */
    label: ViewStyle & { activeOpacity?: number };
    labelText: TextPart;
    switch: Overrides<ToggleSwitchSheet>;
  },
  (typeof toggleOptionVariants)[number]
>;

interface ToggleOptionGroupSheet {
  container: ViewStyle;
  groupLabel: TextPart;
  toggleOption: Overrides<ToggleOptionSheet>;
}

/**
 * Shared by the track, its active overlay and the text container, which have to cover each other
 * exactly.
 */
const TRACK = { height: scaled(24), width: scaled(46) };
/**
 * The gap between the thumb and the track's edge, at either end.
 */
const THUMB_MARGIN = 2;

/**
 * The way from the off end to the on end: track width less thumb width less both gaps. In unscaled
 * numbers that is 46 - 20 - 2 * 2 = 22. The 20 has to match the size of `thumb` below, or the
 * thumb would stop short of the edge or run past it.
 */
export const THUMB_TRAVEL = TRACK.width - scaled(20) - 2 * THUMB_MARGIN;

/**
 * The active track and the text are positioned absolutely, so they lie over the track without
 * moving the thumb. The "on" text sits at the left and the "off" text at the right, each at the
 * end that the thumb leaves free. `overflow: 'hidden'` on the track gives the square active
 * overlay its rounded ends.
 */
export const makeToggleSwitchStyles = ({
  backdrop,
  toggleSwitch: colors,
}: ComponentsColors): { toggleSwitch: ToggleSwitchSheet } => ({
  toggleSwitch: {
    activeTextContainer: { justifyContent: 'flex-start', paddingLeft: scaled(8) },
    activeTrack: { ...TRACK, backgroundColor: colors.activeTrackColor, position: 'absolute' },
    checkMark: { ...square(10), color: colors.darkBackgroundActiveColor },
    container: { justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, width: TRACK.width },
    inactiveTextContainer: { justifyContent: 'flex-end', paddingRight: scaled(6) },
    onOffLabel: {
      color: colors.thumbColor,
      fontFamily: FontFamily.SFProTextSemibold,
      fontSize: scaled(8),
      fontWeight: '700',
      letterSpacing: 0,
      lineHeight: scaled(15),
      // The track does not grow with the text.
      maxFontSizeMultiplier: 1,
    },
    textContainer: { ...TRACK, alignItems: 'center', flexDirection: 'row', position: 'absolute' },
    thumb: {
      ...round(20),
      ...centered,
      backgroundColor: colors.thumbColor,
      boxShadow: `1px 1px 2px ${backdrop.backdrop}`,
      marginLeft: THUMB_MARGIN,
    },
    track: {
      ...TRACK,
      backgroundColor: colors.inactiveTrackColor,
      borderRadius: TRACK.height / 2,
      justifyContent: 'center',
      overflow: 'hidden',
    },
    disabled: { activeTrack: { opacity: 0.5 }, track: { backgroundColor: colors.disabledTrackColor } },
  },
});

/**
 * `labelRight` only reverses the row; `columnGap` keeps the same distance between label and switch
 * in both orders. The label's `flex: 1` lets it take the width that the switch leaves.
 */
export const makeToggleOptionStyles = ({ toggleOption }: ComponentsColors): { toggleOption: ToggleOptionSheet } => ({
  toggleOption: {
    container: {
      alignItems: 'center',
      columnGap: spacing.u15,
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginBottom: spacing.u10,
      minHeight: scaled(50),
    },
    label: { activeOpacity: 0.5, flex: 1, paddingVertical: spacing.u10 },
    labelText: { color: toggleOption.labelText },
    switch: {},
    labelRight: { container: { flexDirection: 'row-reverse' } },
  },
});

/**
 * Within a group a line under each row replaces the space between rows, which is why the row's own
 * bottom margin is set to 0.
 */
export const makeToggleOptionGroupStyles = ({
  toggleOptionGroup: colors,
}: ComponentsColors): { toggleOptionGroup: ToggleOptionGroupSheet } => ({
  toggleOptionGroup: {
    container: { marginBottom: spacing.u30 },
    groupLabel: { color: colors.groupLabelText, marginBottom: 0 },
    toggleOption: {
      container: { borderBottomColor: colors.toggleOptionBorder, borderBottomWidth: 1, marginBottom: 0 },
    },
  },
});
