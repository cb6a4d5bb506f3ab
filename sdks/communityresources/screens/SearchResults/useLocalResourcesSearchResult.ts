import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { formatLabel, pluralize } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { usePagedList } from '@core/sdk';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS, type CommunityResourcesParamList, type Screen, SortBy } from '../../contract';
import { getSearchLabel } from '../../utils/categories';

interface Query {
  filters: string[];
  sortBy: SortBy;
}

export function useLocalResourcesSearchResult() {
  const { communityResourcesService, content, getIconNode, navigation, state, styles, theme } =
    useCommunityResourcesContext('localResourcesSearchResult');
  const { content: searchContent } = useCommunityResourcesContext('findCommunityResources');
  const { params } = useRoute<RouteProp<CommunityResourcesParamList, Screen.SEARCH_RESULTS>>();
  const [query, setQuery] = useState<Query>({ filters: [], sortBy: SortBy.RELEVANCE });
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  useAnalyticsOnFocus({ tag: COMMUNITY_RESOURCES_TAGS.STATES.RESULTS });

  const { filters, sortBy } = query;
  const { zipCode = '' } = state.selectedLocation;
  const { page, reader, ...loader } = usePagedList(communityResourcesService.getPrograms, (cursor) => [
    zipCode,
    params.searchTerm ?? '',
    cursor,
    sortBy,
    filters,
    params.categoryName,
  ]);
  const count = page?.totalProgramsCount ?? 0;

  return {
    content,
    errorBoundary: theme.errorBoundary,
    filters,
    getIconNode,
    isDrawerOpen,
    loader: {
      ...loader,
      reader() {
        const { nextCursor, programs } = reader();
        return { items: programs, paginationToken: nextCursor };
      },
    },
    onFiltersChange(next: string[]) {
      setIsDrawerOpen(false);
      setQuery({ ...query, filters: next });
    },
    onSearchAgainPress: () => navigation.goBack(),
    onSortChange: (next: SortBy) => setQuery({ ...query, sortBy: next }),
    page,
    searchLabel: getSearchLabel(params, searchContent),
    setIsDrawerOpen,
    sortBy,
    styles,
    summary: page ? formatLabel(pluralize(count, content.oneProgram, content.programs), { count, zipCode }) : '',
  };
}
