/*
 * Builds the landing screen's style sheet from the theme. The header may wrap, so a long title or
 * large text moves the link to its own line.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const careGapLandingStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.lighterGray },
    header: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginBottom: 8 * scale,
      marginTop: -12 * scale,
    },
    title: { color: colorScheme.secondary },
  });
