/*
 * Builds the styles of the action and wallet buttons from the theme, with sizes multiplied by its
 * scale: at a scale of 1.5 a gap of 10 becomes 15.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * In a row, beside gives the buttons equal widths; the column goes without it.
 */
export const floatingActionButtonsStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 10 * scale },
    column: { gap: 10 * scale },
    beside: { flex: 1 },
    action: {
      alignItems: 'center',
      borderColor: colorScheme.midLightGray,
      borderRadius: 12 * scale,
      borderWidth: 1,
      paddingHorizontal: 4 * scale,
      paddingVertical: 12 * scale,
      rowGap: 6 * scale,
    },
    icon: { color: colorScheme.primary, height: 24 * scale, width: 24 * scale },
    label: { color: colorScheme.primary, textAlign: 'center' },
  });

/**
 * A minimum height lets the button grow with larger text, and flexShrink keeps a long label inside
 * it.
 */
export const walletStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', rowGap: 10 * scale },
    caption: { color: colorScheme.darkGray, textAlign: 'center' },
    button: {
      alignItems: 'center',
      backgroundColor: colorScheme.black,
      borderRadius: 25 * scale,
      columnGap: 10 * scale,
      flexDirection: 'row',
      minHeight: 50 * scale,
      paddingHorizontal: 24 * scale,
      paddingVertical: 8 * scale,
    },
    label: { color: colorScheme.white, flexShrink: 1 },
  });
