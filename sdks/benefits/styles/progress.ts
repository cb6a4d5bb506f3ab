/*
 * Builds the sheets for the progress graph, the phase indicator and the spent and remaining
 * amounts. Several entries are partial and meant to be layered over a base entry.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * `completedDot` and `currentDot` carry no size, so they go after `dot` in a style array, where
 * the later background wins. The dot's radius of 6 is half its side of 12, which keeps it round at
 * any scale. `verticalLine` sets a width but no colour; that comes from `completedLine` or
 * `inProgressLine`. In `graphRow`, details start from a basis of 120 times `scale`, grow into
 * spare width, and wrap below the graph when both do not fit.
 */
export const progressSheets = ({ colorScheme, scale }: Theme) => ({
  planProgress: StyleSheet.create({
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
  }),
  progressIndicator: StyleSheet.create({
    completedDot: { backgroundColor: colorScheme.utility7 },
    currentDot: { backgroundColor: colorScheme.white, borderColor: colorScheme.utility7, borderWidth: 2 },
    dot: { backgroundColor: colorScheme.gray, borderRadius: 6 * scale, height: 12 * scale, width: 12 * scale },
    completedLine: { borderColor: colorScheme.utility7 },
    container: { columnGap: 12 * scale, flexDirection: 'row' },
    inProgressLine: { borderColor: colorScheme.gray },
    subContainer: { alignItems: 'center', top: 4 * scale },
    textContainer: { flex: 1, paddingBottom: 16 * scale, rowGap: 6 * scale },
    verticalLine: { borderLeftWidth: 2 * scale, flexGrow: 1 },
    youAreHereContainer: {
      backgroundColor: colorScheme.primary,
      borderRadius: 28 * scale,
      paddingHorizontal: 10 * scale,
      paddingVertical: 2 * scale,
    },
    youAreHereText: { color: colorScheme.white, textTransform: 'uppercase' },
  }),
  spentAndRemaining: StyleSheet.create({
    payDescription: { color: colorScheme.darkGray, textTransform: 'uppercase' },
    remaining: { alignItems: 'flex-end', marginLeft: 'auto' },
  }),
});
