/*
 * Styles for the ring layout and the limit message, with lengths multiplied by the theme's scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * graphDetails starts from a width of 120 times the scale and graphRow wraps, so the figures drop
 * below the ring when less is left beside it.
 */
export const planProgressStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    familyLimitReachedContainer: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
    graphDetails: { flexBasis: 120 * scale, flexGrow: 1, rowGap: 8 * scale },
    graphRow: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 16 * scale,
      justifyContent: 'center',
    },
    strikeText: { textDecorationLine: 'line-through' },
    successColor: { color: colorScheme.dataVis5, flexShrink: 1 },
    tick: { color: colorScheme.success, height: 18 * scale, width: 18 * scale },
  });
