/*
 * Styles a copay group with a thin gray line beneath it; spacing follows the theme's scale, the
 * line's width doesn't.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const pharmacyCopayDetailsStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    copayContainer: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      paddingBottom: 12 * scale,
      rowGap: 8 * scale,
    },
  });
