/*
 * Builds the sheets for benefit search: the box, filter chips, categories, results and summary
 * cards. The theme's horizontal padding is used as it is, without `scale`, so these parts share
 * the same side inset.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Categories stand three to a row, since 3 × 33% is 99% and a fourth would pass 100%. Only 1% is
 * left over, 3 in a row 300 wide, so a column gap larger than that would push the third item down;
 * the container sets only `rowGap`. `itemSeperatorWithMargin` holds just the margin, and the line
 * itself comes from `itemSeparator`. In the summary card `flex: 1` gives the text the width that
 * the icon leaves.
 */
export const searchSheets = ({ colorScheme, layout: { paddingHorizontal }, scale }: Theme) => ({
  benefitNlpFilter: StyleSheet.create({ chipContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 * scale } }),
  benefitsNlpCategory: StyleSheet.create({
    categoriesContainer: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 12 * scale, rowGap: 16 * scale },
    categoryIcon: { color: colorScheme.white, height: 24 * scale, width: 24 * scale },
    container: { paddingHorizontal, paddingTop: 4 * scale },
    itemContainer: { alignItems: 'center', minWidth: '33%', rowGap: 6 * scale },
  }),
  benefitsNlpSearchBox: StyleSheet.create({
    searchContainer: { paddingHorizontal, paddingTop: 12 * scale },
    suggestionContainer: { paddingHorizontal, rowGap: 8 * scale },
  }),
  benefitsNlpSearchResult: StyleSheet.create({
    itemSeparator: { borderBottomColor: colorScheme.gray, borderBottomWidth: 1 },
    itemSeperatorWithMargin: { marginHorizontal: paddingHorizontal },
    message: { padding: paddingHorizontal },
  }),
  nlpNoResult: StyleSheet.create({
    container: { alignItems: 'center', paddingHorizontal, paddingVertical: 32 * scale, rowGap: 12 * scale },
    searchIcon: { color: colorScheme.midDarkGray, height: 50 * scale, width: 50 * scale },
  }),
  nlpSummaryCard: StyleSheet.create({
    container: {
      alignItems: 'center',
      columnGap: 18 * scale,
      flexDirection: 'row',
      paddingHorizontal,
      paddingVertical: 20 * scale,
    },
    icon: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    locations: { color: colorScheme.darkGray, textTransform: 'uppercase' },
    textColumn: { alignItems: 'flex-start', flex: 1, rowGap: 10 * scale },
  }),
  nlpSummaryHeader: StyleSheet.create({
    headerContainer: {
      backgroundColor: colorScheme.lighterGray,
      paddingHorizontal,
      paddingVertical: 8 * scale,
      rowGap: 8 * scale,
    },
  }),
});
