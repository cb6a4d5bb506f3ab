/*
 * Scales the code field's font and letter spacing with the theme, and greys the hint.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const validateOneTimePasswordStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    code: { fontSize: 22 * scale, letterSpacing: 6 * scale },
    section: { marginBottom: 20 * scale },
    hint: { color: colorScheme.darkGray },
  });
