/*
 * Styles the pill-shaped button from the theme's colors and scale. Radius, gap, padding and icon
 * grow with `scale`: at 1.5 the icon is 30 square. The border width and the minimum touch height
 * stay fixed.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The height is a minimum, so a label of two or more lines makes the button taller.
 */
export const utilityButtonStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      backgroundColor: colorScheme.white,
      borderColor: colorScheme.gray,
      borderRadius: 40 * scale,
      borderWidth: 1,
      columnGap: 6 * scale,
      flexDirection: 'row',
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      paddingHorizontal: 12 * scale,
      paddingVertical: 6 * scale,
    },
    icon: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    label: { color: colorScheme.primary, flexShrink: 1, textAlign: 'center' },
  });
