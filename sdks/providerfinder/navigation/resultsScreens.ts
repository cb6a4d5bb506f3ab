import { FilterAffiliationType } from '../constants';
import { AddSearchFilter } from '../screens/AddSearchFilter/AddSearchFilter';
import { AffiliationFilter } from '../screens/AffiliationFilter/AffiliationFilter';
import { CompareProviders } from '../screens/CompareProviders/CompareProviders';
import { PrimeGroupFilter } from '../screens/PrimeGroupFilter/PrimeGroupFilter';
import { SearchFilters } from '../screens/SearchFilters/SearchFilters';
import { SearchResults } from '../screens/SearchResults/SearchResults';
import { SortBy } from '../screens/SortBy/SortBy';
import { ViewAllSearchFilters } from '../screens/ViewAllSearchFilters/ViewAllSearchFilters';
import { Screen } from './routes';
import type { ProviderFinderScreens } from './types';

export const resultsScreens = {
  [Screen.SEARCH_RESULTS]: {
    getComponent: () => SearchResults,
    title: ({ content }, { params }) => params.query || content.searchResults.title,
  },
  [Screen.SEARCH_FILTERS]: {
    getComponent: () => SearchFilters,
    title: ({ content }) => content.searchFilter.title,
  },
  [Screen.VIEW_ALL_FILTERS]: {
    getComponent: () => ViewAllSearchFilters,
    title: ({ content }) => content.viewAllSearchFilters.title,
  },
  [Screen.ADD_FILTER]: {
    getComponent: () => AddSearchFilter,
    title: ({ content, state }, { params }) =>
      state.searchFilters?.find(({ type }) => type === params.filterType)?.title ?? content.addSearchFilter.title,
  },
  [Screen.AFFILIATION_FILTER]: {
    getComponent: () => AffiliationFilter,
    title: ({ content }, { params }) =>
      content.affiliationFilter.titles[params.filterType === FilterAffiliationType.Hospital ? 'hospital' : 'group'],
  },
  [Screen.PRIME_GROUP_FILTER]: {
    getComponent: () => PrimeGroupFilter,
    title: ({ content }) => content.primeGroupFilter.title,
  },
  [Screen.SORT_BY]: { getComponent: () => SortBy, title: ({ content }) => content.sortBy.title },
  [Screen.COMPARE_PROVIDERS]: {
    getComponent: () => CompareProviders,
    title: ({ content }) => content.compareProviders.title,
  },
} satisfies ProviderFinderScreens;
