/*
 * Turns an existing provider search into a second request, for the groups or hospitals by which it
 * can be narrowed, and reads the filters from the answer. Place and criteria come from the search,
 * but the member criteria come from the current search params, and the search's own output flags
 * are not carried over.
 */
import type { ProviderFinder } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { SearchRequest } from '../services/types';
import { memberCriteriaOf } from '../utils/searchRequests';
import { type SearchParams, useSearchParams } from './useSearchParams';

/** Asks whom the providers of a search are affiliated with. */
export const getAffiliationsRequest = (
  { location, searchCriteria }: SearchRequest,
  params: SearchParams,
  affiliationOption: ProviderFinder.ProviderTypeCode,
): SearchRequest => ({
  location: { ...location },
  memberCriteria: memberCriteriaOf(params),
  outputFlags: { includePrimeGroupSearch: true },
  searchCriteria: { ...searchCriteria, affiliationOption },
});

/** Reads the groups or hospitals that a search can be narrowed to. */
export function useAffiliationFilters(search: SearchRequest, affiliationOption: ProviderFinder.ProviderTypeCode) {
  const { getSearchFiltersAffiliations } = useProviderFinderContextOnly().providerFinderService;
  const request = getAffiliationsRequest(search, useSearchParams(), affiliationOption);
  const [read] = useAsyncResource(getSearchFiltersAffiliations, request);
  // Nothing is caught here, so a pending or failed read reaches the caller's boundaries.
  return read().affiliationFilters;
}
