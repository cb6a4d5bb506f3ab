import { argumentsKey } from '@core/cache';

import type { SearchParams } from '../hooks/useSearchParams';
import type { ProviderFinderParamList, Screen } from '../navigation/routes';
import type { SearchRequest } from '../services/types';
import { memberCriteriaOf } from './searchRequests';

/** The parameters of the results. */
export type ResultsSearch = ProviderFinderParamList[Screen.SEARCH_RESULTS];

/** What is asked of the back end. It is the request that was started when the search was. */
export function toRequest(search: ResultsSearch, pageNumber: number): SearchRequest {
  const { showBannerAlert, unfiltered, ...request } = search;
  return pageNumber > 1 ? { ...request, pageNumber } : request;
}

export const resultsKey = (search: ResultsSearch) => argumentsKey([toRequest(search, 1)]);

/** The same search around another place. */
export function moveSearch<T extends SearchRequest>(search: T, params: SearchParams): T {
  const { location, memberCriteria } = search;
  return {
    ...search,
    location: { distance: location?.distance, ...params.location },
    memberCriteria: { ...memberCriteria, ...memberCriteriaOf(params) },
  };
}
