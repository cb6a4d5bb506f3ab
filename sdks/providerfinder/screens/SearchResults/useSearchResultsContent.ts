/*
 * Gathers the data and handlers for the results content. On each render it passes the search to
 * the visit cost lookup and to the initial medical group choice, both of which write to the shared
 * state. The returned handlers then track the member's actions, prepare state for the next screen
 * and navigate, or hand a pressed provider to the comparison or the caller.
 */
import { useFocus } from '@core/hooks';

import { useCompareSelection } from '../../components/Compare/useCompareSelection';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider, SearchResult } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getFilterGroups } from '../../utils/filterModel';
import { resultsKey, type ResultsSearch } from '../../utils/resultsSearch';
import { useInitialPrimeGroupFilterUpdate } from './useInitialPrimeGroupFilterUpdate';
import { useOfficeVisitCost } from './useOfficeVisitCost';

const { ACTIONS, STATES } = PROVIDER_FINDER_TAGS;

interface SearchResultsContentOptions {
  onSelectedProviderChange: (provider: Provider) => void;
  result: SearchResult;
  search: ResultsSearch;
}

/** What can be done with the results: look at someone, compare, filter and sort. */
export function useSearchResultsContent({ onSelectedProviderChange, result, search }: SearchResultsContentOptions) {
  const context = useProviderFinderContext('searchResultsContent');
  const { content, metrics, navigation, setState, state } = context;
  const { canCompare, compareProviders, isCompareMode, onComparePress, onCompareProviderPress } = useCompareSelection();
  const { isPrimeGroupSearchResponse, sortOptions, totalRecords } = result;
  // Falls back to the search itself when it carries no unfiltered version. The group choice and
  // the filter groups start from this one, while visit costs and navigation use the search as it
  // was made.
  const base = search.unfiltered ?? search;
  useOfficeVisitCost(search, result.providers);
  useInitialPrimeGroupFilterUpdate({ isPrimeGroupSearchResponse, searchParams: base });
  useFocus(
    () => {
      // Tracked for compare mode only; the mode is also a dependency, so switching it on counts as
      // well as coming back to the screen.
      if (isCompareMode) metrics.trackState(STATES.SELECT_COMPARE_PROVIDERS);
    },
    undefined,
    [isCompareMode],
  );

  // The context is spread first, so a member below replaces one of the same name.
  return {
    ...context,
    canCompare,
    compareProviders,
    isCompareMode,
    onComparePress,
    onFilterPress() {
      metrics.trackAction(ACTIONS.SEARCH_RESULTS_FILTER_ICON);
      const { officeVisitCostResponse, searchFilters } = state;
      // The groups are put into the state before navigating. They are built from the current
      // groups and from the filters this result offers, with an empty set where it offers none.
      setState({
        searchFilters: getFilterGroups({
          current: searchFilters,
          offered: result.filters ?? {},
          search: base,
          serviceNames: officeVisitCostResponse?.serviceNames,
          titles: content.filterTitles,
        }),
      });
      // The fields after the spread win over fields of the same name in the search. The cache key
      // is made from the search as it was run, not from its unfiltered base.
      navigation.navigate(Screen.SEARCH_FILTERS, {
        ...search,
        isPrimeGroupSearch: isPrimeGroupSearchResponse,
        officeVisitCostResponse,
        searchCacheKey: resultsKey(search),
        totalRecords,
      });
    },
    onProviderPress(provider: Provider) {
      // While comparing, a press goes to the selection only: no tile action is tracked and the
      // caller is not told.
      if (isCompareMode) {
        onCompareProviderPress({ provider });
        return;
      }
      metrics.trackAction(ACTIONS.SEARCH_RESULTS_PROVIDER_TILE);
      onSelectedProviderChange(provider);
    },
    onSortPress: () => navigation.navigate(Screen.SORT_BY, { ...search, sortOptions }),
  };
}

/**
 * Derived from the hook's return value, so it follows each change there without being edited.
 */
export type SearchResultsContent = ReturnType<typeof useSearchResultsContent>;
