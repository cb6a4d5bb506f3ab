/*
 * Styles for the supplemental claim form, built from the theme: margins are multiplied by its
 * scale, and colors come from its color scheme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const onlineSupplementalClaimStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    characterLimitText: { color: colorScheme.darkGray, fontStyle: 'italic' },
    locationText: { color: colorScheme.secondary, marginBottom: 12 * scale, marginTop: 4 * scale },
    note: { marginBottom: 16 * scale },
    pickerButton: { marginTop: 16 * scale },
  });
