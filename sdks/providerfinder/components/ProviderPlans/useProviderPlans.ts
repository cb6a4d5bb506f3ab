/*
 * Reads the accepted plans of a provider for the member's current search.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';

import { useSearchParams } from '../../hooks/useSearchParams';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderPlansRequest } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { memberCriteriaOf } from '../../utils/searchRequests';

/** The request with the member's number on the plan of the search. */
export function usePlansRequest(request: ProviderPlansRequest): ProviderPlansRequest {
  const { mbrContractIndex } = memberCriteriaOf(useSearchParams());
  // The index from the search replaces any in the request, while the other member criteria stay.
  // The caller's object is copied, not changed.
  return { ...request, memberCriteria: { ...request.memberCriteria, mbrContractIndex } };
}

export function useProviderPlans({ providerPlansRequest }: { providerPlansRequest: ProviderPlansRequest }) {
  const { content, providerFinderService, styles } = useProviderFinderContext('providerPlans');
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.PROVIDER_DETAILS_INSURANCE_PLANS });
  // `getProviderPlans` gets a request built by the same helper as in the drawer's early load, so
  // both ask for the same thing. Keep them in step.
  const [readPlans] = useAsyncResource(providerFinderService.getProviderPlans, usePlansRequest(providerPlansRequest));
  return { content, providerPlans: readPlans().insurancePlanCategories, styles };
}
