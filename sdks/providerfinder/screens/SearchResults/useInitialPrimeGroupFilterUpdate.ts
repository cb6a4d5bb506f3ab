/*
 * Keeps the medical group filter in line with the kind of answer the search gave. For a prime
 * group answer without a stored choice, it fetches the affiliations and stores the first one; for
 * another answer, it clears a group that has an id. Storing a choice changes the filters and so
 * runs the effect again, but that second run finds nothing left to do and ends the cycle.
 */
import { useEffect, useEffectEvent } from 'react';

import { showErrorModal } from '@core/events';
import { ProviderFinder } from '@core/models';
import { preloadResource, waitForAsyncResource } from '@core/sdk';
import { consoleLog } from '@core/utils';

import { FilterAffiliationType } from '../../constants';
import { getAffiliationsRequest } from '../../hooks/useAffiliationFilters';
import { useSearchParams } from '../../hooks/useSearchParams';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { SearchRequest } from '../../services/types';
import type { AffiliationChoice } from '../../state';
import { getAppliedFilters } from '../../utils/filterModel';

const { YourMedicalGroup } = FilterAffiliationType;

interface PrimeGroupSearch {
  isPrimeGroupSearchResponse: boolean;
  searchParams: SearchRequest;
}

/** Chooses the medical group that the member's plan is tied to, as long as they have chosen none themselves. */
export function useInitialPrimeGroupFilterUpdate({ isPrimeGroupSearchResponse, searchParams }: PrimeGroupSearch): void {
  const { providerFinderService, setState, state } = useProviderFinderContextOnly();
  const params = useSearchParams();
  const { otherSearchFilters } = state;

  // Works from the state at the time of the update, so filters changed during the request are
  // kept. The count is calculated from the new filters and written with them, so the two cannot
  // disagree.
  const choose = (group: AffiliationChoice | undefined) =>
    setState((now) => {
      const filters = { ...now, otherSearchFilters: { ...now.otherSearchFilters, [YourMedicalGroup]: group } };
      return {
        appliedFiltersCount: getAppliedFilters(filters).appliedCount,
        otherSearchFilters: filters.otherSearchFilters,
      };
    });

  // As an effect event it reads the latest search and parameters without making them triggers: a
  // change in those alone starts no new request.
  const update = useEffectEvent(async (signal: AbortSignal) => {
    const chosen = otherSearchFilters?.[YourMedicalGroup];
    if (!isPrimeGroupSearchResponse) {
      // An empty id is the wish for no group in particular, which such an answer follows.
      if (chosen?.id) choose(undefined);
      return;
    }
    // A choice with an empty id is still an object and stops here too, so the wish for no
    // particular group is not overwritten.
    if (chosen) return;
    const request = getAffiliationsRequest(searchParams, params, ProviderFinder.ProviderTypeCode.MEDICAL_GROUP);
    try {
      const { getSearchFiltersAffiliations } = providerFinderService;
      const { affiliationFilters } = await waitForAsyncResource(preloadResource(getSearchFiltersAffiliations, request));
      const [own] = affiliationFilters;
      // The signal is not passed to the request, so a late answer still arrives and has to be
      // dropped here. An empty list leaves the filter as it was.
      if (!own || signal.aborted) return;
      const { extendedProviderInfo, id, providerName: name } = own;
      choose({ id, isEligibleForHealthSystem: extendedProviderInfo?.isEligibleForHealthSystem, name });
    } catch (error) {
      // A run that was replaced or unmounted fails silently; the member sees an error for the
      // current run only.
      if (signal.aborted) return;
      consoleLog.error('Error fetching affiliation filters:', error);
      showErrorModal();
    }
  });

  useEffect(() => {
    const controller = new AbortController();
    void update(controller.signal);
    return () => controller.abort();
  }, [isPrimeGroupSearchResponse, otherSearchFilters]);
}
