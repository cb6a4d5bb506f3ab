/*
 * Holds the state of the search results screen and turns it into what the screen shows. The
 * filters and the sort order live in one `query`, which feeds the arguments of `getPrograms`
 * together with the chosen zip code and the route's search term or category. The filter drawer
 * works on a draft of the filters, and applying it comes back through `onFiltersChange`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { formatLabel, pluralize } from '@core/format';
import { useAnalyticsOnFocus, useDraft } from '@core/hooks';
import { usePagedList } from '@core/sdk';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS, type CommunityResourcesParamList, type Screen, SortBy } from '../../contract';
import { getSearchLabel } from '../../utils/categories';

const { ACTIONS, STATES } = COMMUNITY_RESOURCES_TAGS;

interface Query {
  filters: string[];
  sortBy: SortBy;
}

export function useLocalResourcesSearchResult() {
  const { communityResourcesService, content, getIconNode, metrics, navigation, state, styles, theme } =
    useCommunityResourcesContext('localResourcesSearchResult');
  const { content: searchContent } = useCommunityResourcesContext('findCommunityResources');
  const { params } = useRoute<RouteProp<CommunityResourcesParamList, Screen.SEARCH_RESULTS>>();
  const [query, setQuery] = useState<Query>({ filters: [], sortBy: SortBy.RELEVANCE });
  useAnalyticsOnFocus({ tag: STATES.RESULTS });

  const { filters, sortBy } = query;
  const { zipCode = '' } = state.selectedLocation;
  // The array is the argument list of `getPrograms`, so its order must follow that method's
  // parameters: the cursor is third and the category last.
  const { page, reader, ...loader } = usePagedList(communityResourcesService.getPrograms, (cursor) => [
    zipCode,
    params.searchTerm ?? '',
    cursor,
    sortBy,
    filters,
    params.categoryName,
  ]);
  // Zero also stands for a page that isn't there yet, which is why `summary` tests `page` and not
  // the count.
  const count = page?.totalProgramsCount ?? 0;
  const onFiltersChange = (next: string[]) => setQuery({ ...query, filters: next });

  return {
    content,
    draft: useDraft(filters, onFiltersChange),
    errorBoundary: theme.errorBoundary,
    filters,
    getIconNode,
    loader: {
      ...loader,
      // `programs` already contains the earlier pages, so `items` is the whole list so far and
      // must not be appended to a previous one.
      reader() {
        const { nextCursor, programs } = reader();
        return { items: programs, paginationToken: nextCursor };
      },
    },
    onFilterChipsToggle: (showsAll: boolean) =>
      metrics.trackAction(showsAll ? ACTIONS.RESULTS_SHOW_MORE_FILTERS_ICON : ACTIONS.RESULTS_SHOW_LESS_FILTERS_ICON),
    onFiltersChange,
    onSearchAgainPress: () => navigation.goBack(),
    // Spreading `query` keeps the chosen filters when the order changes.
    onSortChange: (next: SortBy) => setQuery({ ...query, sortBy: next }),
    page,
    searchLabel: getSearchLabel(params, searchContent),
    sortBy,
    styles,
    summary: page ? formatLabel(pluralize(count, content.oneProgram, content.programs), { count, zipCode }) : '',
  };
}
