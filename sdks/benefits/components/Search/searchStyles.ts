/*
 * Holds the styles of the search components, each set made by a function of the theme. Sizes
 * multiplied by scale grow with it, whereas the horizontal page padding is taken from the layout
 * as it is.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const benefitNlpFilterStyles = ({ scale }: Theme) =>
  StyleSheet.create({ chipContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 * scale } });

/**
 * A minWidth of 33% puts three items in a row, as 3 × 33 = 99 and a fourth would make 132. A
 * column gap would have to fit into the 1% left over, so just the rows have one.
 */
export const benefitsNlpCategoryStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    categoriesContainer: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 12 * scale, rowGap: 16 * scale },
    categoryIcon: { color: colorScheme.white, height: 24 * scale, width: 24 * scale },
    container: { paddingHorizontal: layout.paddingHorizontal, paddingTop: 8 * scale },
    itemContainer: { alignItems: 'center', minWidth: '33%', rowGap: 6 * scale },
  });

/**
 * A plain object and not one sheet, because stackedInput is itself a set of styles that
 * SearchInput takes whole. Its field fills the row, so what follows wraps onto the next line and
 * is aligned at the end.
 */
export const benefitsNlpSearchBoxStyles = ({ layout, scale }: Theme) => ({
  // Beside "Cancel", a field of large text would show three letters.
  stackedInput: StyleSheet.create({
    container: { flexWrap: 'wrap', justifyContent: 'flex-end' },
    field: { minWidth: '100%' },
  }),
  ...StyleSheet.create({
    searchContainer: { paddingHorizontal: layout.paddingHorizontal, paddingTop: 12 * scale },
    suggestionContainer: { paddingHorizontal: layout.paddingHorizontal, paddingTop: 16 * scale, rowGap: 8 * scale },
  }),
});

/**
 * The inset stands apart from the line, so the divider can do without it. It equals the padding of
 * the cards, so the line starts where their text does.
 */
export const benefitsNlpSearchResultStyles = ({ colorScheme, layout }: Theme) =>
  StyleSheet.create({
    itemSeparator: { borderBottomColor: colorScheme.gray, borderBottomWidth: 1 },
    itemSeperatorWithMargin: { marginHorizontal: layout.paddingHorizontal },
    message: { padding: layout.paddingHorizontal },
  });

export const benefitsNlpNoResultStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 32 * scale,
      rowGap: 12 * scale,
    },
    searchIcon: { color: colorScheme.midDarkGray, height: 50 * scale, width: 50 * scale },
  });

/**
 * The text column takes the width that the arrow leaves, so a long name wraps and does not push
 * the arrow out. The capitals of the places are display only; the data keeps its case.
 */
export const benefitsNlpSummaryCardStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      columnGap: 18 * scale,
      flexDirection: 'row',
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 20 * scale,
    },
    icon: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    locations: { color: colorScheme.darkGray, textTransform: 'uppercase' },
    textColumn: { alignItems: 'flex-start', flex: 1, rowGap: 10 * scale },
  });

/**
 * Padding and not margin, so the background reaches the edges while the content keeps its
 * distance.
 */
export const benefitNlpSummaryHeaderStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    headerContainer: {
      backgroundColor: colorScheme.lighterGray,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 8 * scale,
      rowGap: 8 * scale,
    },
  });
