/*
 * Creates the account screen's styles from the theme, taking colours from its scheme and
 * multiplying spacing by its scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The negative top margin in belowField pulls texts up towards the input above: at a scale of 2 it
 * is -24. Border width alone is not scaled.
 */
export const createAccountStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    belowField: { gap: 4 * scale, marginBottom: 16 * scale, marginTop: -12 * scale },
    available: { color: colorScheme.success },
    suggestions: { columnGap: 8 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    questions: { marginBottom: 20 * scale },
    agreements: { gap: 10 * scale },
    row: {
      alignItems: 'center',
      borderColor: colorScheme.lightGray,
      borderWidth: 1,
      borderRadius: 16 * scale,
      flexDirection: 'row',
      gap: 12 * scale,
      justifyContent: 'space-between',
      paddingHorizontal: 16 * scale,
      paddingVertical: 10 * scale,
    },
    rowTexts: { flex: 1, gap: 2 * scale },
    disclaimer: { color: colorScheme.darkGray },
  });
