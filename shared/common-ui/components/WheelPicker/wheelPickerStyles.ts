/*
 * Builds the style sheet of a wheel picker from the theme's colours. The row height is computed
 * once, when the module loads, and goes both into the container's height and into the sheet, so a
 * reader of the sheet measures with the same number that sized the window.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled, spacing } from '../../theming/metrics';
import type { Gradient } from '../../theming/palette';
import type { TextPart } from '../../theming/types';

export interface WheelPickerSheet {
  ITEM_HEIGHT: number;
  container: ViewStyle;
  fadeGradient: Gradient;
  item: ViewStyle;
  itemText: TextPart;
  itemTextDisabled: TextPart;
  overlay: ViewStyle;
  overlayFade: ViewStyle;
  overlaySelected: ViewStyle;
}

const ITEM_HEIGHT = scaled(33);

/**
 * The window is seven rows tall, rounded down to a whole number: a row height of 33 gives 231.
 */
export const makeWheelPickerStyles = ({
  wheelPicker: colors,
}: ComponentsColors): { wheelPicker: WheelPickerSheet } => ({
  wheelPicker: {
    ITEM_HEIGHT,
    container: { height: Math.floor(7 * ITEM_HEIGHT), overflow: 'hidden' },
    fadeGradient: colors.fadeGradient,
    item: { ...centered, paddingHorizontal: spacing.u5 },
    itemText: { color: colors.itemText.text, maxFontSizeMultiplier: 2, numberOfLines: 2, textAlign: 'center' },
    itemTextDisabled: { color: colors.itemTextDisabled.text },
    overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    overlayFade: { flex: 1 },
    overlaySelected: { borderBottomWidth: 1, borderColor: colors.overlaySelected.border, borderTopWidth: 1 },
  },
});
