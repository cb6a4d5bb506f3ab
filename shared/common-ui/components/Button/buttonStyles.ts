/*
 * Builds the button's sheet in two levels: variants such as `inverted` lie over the base, and a
 * disabled state exists both for the base and within a variant. Button passes both name lists to
 * applyLayers.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, TextPart } from '../../theming/types';

export const buttonVariants = ['inverted', 'compact', 'small', 'transparent'] as const;
export const buttonStates = ['disabled'] as const;

type Parts = { container: ViewStyle; icon: IconStyle; externalIcon: IconStyle; text: TextPart };

/**
 * The inner Layered adds `disabled` to the parts, and the outer one lets a variant hold such a
 * set, which allows `inverted.disabled`.
 */
export type ButtonSheet = Layered<Layered<Parts, (typeof buttonStates)[number]>, (typeof buttonVariants)[number]>;

/**
 * Returns colors only, so laying it over the base leaves sizes and spacing alone.
 */
const paint = ({ background, border, icon, text }: ComponentsColors['button']['base']) => ({
  container: { backgroundColor: background, borderColor: border },
  icon: { color: icon },
  text: { color: text },
});

/**
 * `inverted` and `transparent` bring their own disabled colors, while `compact` and `small` change
 * only measures and have none. Heights are minimums, so a caption that wraps makes the button
 * taller.
 */
export const makeButtonStyles = ({ button }: ComponentsColors): { button: ButtonSheet } => ({
  button: {
    container: {
      ...centered,
      backgroundColor: button.base.background,
      borderColor: button.base.border,
      borderRadius: scaled(24),
      borderWidth: 1.5,
      columnGap: scaled(8),
      flexDirection: 'row',
      marginBottom: spacing.u10,
      minHeight: scaled(48),
      paddingHorizontal: spacing.u20,
      paddingVertical: scaled(8),
    },
    icon: { ...square(20), color: button.base.icon },
    externalIcon: square(16),
    text: { color: button.base.text, flexShrink: 1, textAlign: 'center' },
    inverted: { ...paint(button.inverted), disabled: paint(button.invertedDisabled) },
    compact: { container: { minHeight: MIN_TOUCH_TARGET, paddingHorizontal: spacing.u15 } },
    small: {
      container: { alignSelf: 'center', maxWidth: '100%', minHeight: MIN_TOUCH_TARGET, minWidth: scaled(96) },
      icon: square(16),
    },
    transparent: { ...paint(button.transparent), disabled: paint(button.transparentDisabled) },
    disabled: paint(button.baseDisabled),
  },
});
