/*
 * Builds the styles of the free text search components from the theme's colours and scale. Each
 * component picks its group by the name it passes to `useProviderFinderContext`, such as
 * `tryBetaButton`.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Shared by three links, so a change here moves all of them.
 */
const flatLink = { container: { marginBottom: 0 } };

/**
 * Styles for the inner parts of a UI component are nested and stay plain objects, while
 * `StyleSheet.create` takes only the flat ones. With a scale of 2, a `rowGap` of 6 becomes 12.
 */
export const freeTextSearchStyles = ({ colorScheme, scale }: Theme) => ({
  freeTextSearchContent: {
    moreExamplesLink: flatLink,
    ...StyleSheet.create({
      boldText: { fontWeight: 'bold' },
      container: {},
      helpContainer: { rowGap: 6 * scale },
    }),
  },
  freeTextSearchMoreExamples: {
    markdownRenderer: { bodyPreset: 'bodySmall', headerScope: 4 } as const,
    ...StyleSheet.create({ container: { paddingBottom: 20 } }),
  },
  freeTextSearchSimilarSearches: { link: { container: { alignSelf: 'flex-start' } } as const },
  freeTextSearchSuggestions: {
    link: { icon: { color: colorScheme.midDarkGray }, linkIcon: { display: 'none' } } as const,
    ...StyleSheet.create({ container: {}, list: {} }),
  },
  searchCriteriaSuggestions: {
    feedbackLink: flatLink,
    link: flatLink,
    ...StyleSheet.create({ margin: { marginBottom: 15 * scale }, similarSearch: { rowGap: 4 * scale } }),
  },
  tryBetaButton: {
    button: {
      container: { flexDirection: 'row-reverse' },
      icon: { marginLeft: 10 * scale, marginRight: 0 },
    } as const,
  },
});
