/*
 * Builds the language page's styles from the theme. Sizes and gaps are multiplied by `scale`, so
 * they grow together: at 1.5 the 24-point icons measure 36.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const appLanguageStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: { flex: 1 },
    signIn: {
      alignItems: 'center',
      backgroundColor: colorScheme.lightestGray,
      flexDirection: 'row',
      gap: 16 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 20 * scale,
    },
    signInIcon: { color: colorScheme.info, height: 24 * scale, width: 24 * scale },
    signInLabels: { flex: 1, gap: 2 * scale },
    signInTitle: { color: colorScheme.info },
  });
