/*
 * Builds the styles of the lookup results and of a single provider row from the theme. Nested
 * styles for parts of UI components stay outside `StyleSheet.create`, which takes flat ones.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const lookupSearchStyles = ({ scale }: Theme) => ({
  navigationLink: {},
  showMoreLink: { container: { marginVertical: 12 * scale } },
  subSectionHeader: { container: { marginTop: 10 * scale } },
  ...StyleSheet.create({
    question: { paddingVertical: 13 * scale },
    showMore: { marginVertical: 12 * scale },
  }),
});

/**
 * The address grows and shrinks, and the row wraps where the distance does not fit beside it.
 */
export const lookupProviderStyles = ({ colorScheme, scale }: Theme) => ({
  highlightedText: { color: colorScheme.primary },
  ...StyleSheet.create({
    addressText: { flexShrink: 1, flexGrow: 1 },
    distanceText: { color: colorScheme.darkGray },
    subtitleContainer: { columnGap: 10 * scale, flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 * scale },
  }),
});
