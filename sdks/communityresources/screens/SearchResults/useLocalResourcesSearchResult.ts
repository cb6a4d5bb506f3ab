import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { formatLabel, pluralize } from '@core/format';
import { useAnalyticsOnFocus, useApi } from '@core/hooks';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS, type CommunityResourcesParamList, type Screen, SortBy } from '../../contract';
import { getSearchLabel } from '../../utils/categories';

interface Query {
  cursor: number;
  filters: string[];
  sortBy: SortBy;
}

export function useLocalResourcesSearchResult() {
  const { communityResourcesService, content, getIconNode, navigation, state, styles } =
    useCommunityResourcesContext('localResourcesSearchResult');
  const { content: searchContent } = useCommunityResourcesContext('findCommunityResources');
  const { params } = useRoute<RouteProp<CommunityResourcesParamList, Screen.SEARCH_RESULTS>>();
  const [query, setQuery] = useState<Query>({ cursor: 0, filters: [], sortBy: SortBy.RELEVANCE });
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  useAnalyticsOnFocus({ tag: COMMUNITY_RESOURCES_TAGS.STATES.RESULTS });

  const { cursor, filters, sortBy } = query;
  const { zipCode = '' } = state.selectedLocation;
  const { data, error, loading, updater } = useApi(communityResourcesService.getPrograms, [
    zipCode,
    params.searchTerm ?? '',
    cursor,
    sortBy,
    filters,
    params.categoryName,
  ]);

  // The last answer stays on screen while a further page loads or fails, but not for another search.
  const page = cursor === 0 && (loading || error) ? undefined : data;
  const count = page?.totalProgramsCount ?? 0;
  const searchAnew = (change: Partial<Query>) => setQuery({ ...query, ...change, cursor: 0 });

  return {
    content,
    error,
    filters,
    getIconNode,
    isDrawerOpen,
    isLoading: loading,
    onFiltersChange(next: string[]) {
      setIsDrawerOpen(false);
      searchAnew({ filters: next });
    },
    onLoadMorePress: () => (error ? void updater() : setQuery({ ...query, cursor: page?.nextCursor ?? cursor })),
    onRetry: () => void updater(),
    onSearchAgainPress: () => navigation.goBack(),
    onSortChange: (next: SortBy) => searchAnew({ sortBy: next }),
    page,
    searchLabel: getSearchLabel(params, searchContent),
    setIsDrawerOpen,
    sortBy,
    styles,
    summary: page ? formatLabel(pluralize(count, content.oneProgram, content.programs), { count, zipCode }) : '',
  };
}
