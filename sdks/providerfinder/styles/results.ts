/*
 * Builds the styles for search results in list and map form, for filters and for comparing
 * providers. It also brings in the shared groups of `pieceStyles`, which reach the finder's styles
 * only through this merge.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { compareStyles } from '../screens/CompareProviders/compareProvidersStyles';
import { filterStyles } from '../screens/SearchFilters/searchFiltersStyles';
import {
  listViewStyles,
  recenterMapButtonStyles,
  searchResultMapViewStyles,
  searchResultsContentStyles,
  searchResultsStyles,
} from '../screens/SearchResults/searchResultsContentStyles';
import { pieceStyles } from './pieces';

/**
 * Named groups come after the spreads and would win over a spread key of the same name.
 * `cancelCompareButton` nests a `container` within it, so it stays outside `StyleSheet.create`,
 * whose entries are single styles. `stacked` turns the row into a column only if it is applied
 * after `cancelCompareContainer`.
 */
export const resultsStyles = (theme: Theme) => ({
  ...compareStyles(theme),
  ...filterStyles(theme),
  ...pieceStyles(theme),
  compareContext: {
    cancelCompareButton: { container: { marginBottom: 0 } },
    ...StyleSheet.create({
      cancelCompareContainer: {
        alignItems: 'center',
        backgroundColor: theme.colorScheme.white,
        borderTopColor: theme.colorScheme.gray,
        borderTopWidth: 1,
        columnGap: 12 * theme.scale,
        flexDirection: 'row',
        justifyContent: 'space-between',
        paddingHorizontal: theme.layout.paddingHorizontal * theme.scale,
        paddingVertical: 10 * theme.scale,
        shadowColor: theme.colorScheme.black,
        shadowOpacity: 0.2,
      },
      cancelCompareText: { flex: 1 },
      stacked: { alignItems: 'stretch', flexDirection: 'column', rowGap: 8 * theme.scale },
    }),
  },
  listView: listViewStyles(theme),
  recenterMapButton: recenterMapButtonStyles(theme),
  searchResultMapView: searchResultMapViewStyles(theme),
  searchResults: searchResultsStyles(theme),
  searchResultsContent: searchResultsContentStyles(theme),
});
