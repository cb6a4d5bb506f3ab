import { argumentsKey } from '@core/cache';

import type { SearchParams } from '../hooks/useSearchParams';
import type { ProviderFinderParamList, Screen } from '../navigation/routes';
import type { SearchRequest } from '../services/types';
import { memberCriteriaOf } from './searchRequests';

/** The parameters of the results. */
export type ResultsSearch = ProviderFinderParamList[Screen.SEARCH_RESULTS];

/** What is asked of the back end, whatever the search is called. It is the request that was started when the search was. */
export function toRequest(search: ResultsSearch, pageNumber: number): SearchRequest {
  const { query, showBannerAlert, unfiltered, ...request } = search;
  return pageNumber > 1 ? { ...request, pageNumber } : request;
}

export const resultsKey = (search: ResultsSearch) => argumentsKey([toRequest(search, 1)]);

/** The same search around another place. The radius of an area of the map stays behind with that area. */
export function moveSearch<T extends SearchRequest>(search: T, params: SearchParams, areaDistance?: number): T {
  const { location, memberCriteria } = search;
  const distance = location?.distance === areaDistance ? undefined : location?.distance;
  return {
    ...search,
    location: { distance, ...params.location },
    memberCriteria: { ...memberCriteria, ...memberCriteriaOf(params) },
  };
}
