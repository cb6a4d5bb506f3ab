/*
 * Loads the affiliations of one provider, groups them and returns the groups. When the component
 * stands inside a provider comparison, an effect also hands it the same groups, together with the
 * provider's id.
 */
import { use, useEffect, useMemo } from 'react';

import { useAsyncResource } from '@core/sdk';

import { useSearchParams } from '../../hooks/useSearchParams';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { ProviderAffiliationsRequest } from '../../services/types';
import { groupAffiliations } from '../../utils/affiliationGroups';
import { memberCriteriaOf } from '../../utils/searchRequests';
import { CompareProvidersContext } from '../Compare/CompareProvidersContext';

/** Whom a provider works with, for the member and the plan of the search. */
export function useFetchProviderAffiliations(affiliationsRequest: ProviderAffiliationsRequest) {
  const { providerFinderService } = useProviderFinderContextOnly();
  // Outside a comparison this is empty, hence the optional call in the effect.
  const comparison = use(CompareProvidersContext);
  const { providerId } = affiliationsRequest;
  // The criteria taken from the search are spread last, so they win over equal keys of the
  // caller's request, while its other criteria stay.
  const [readAffiliations] = useAsyncResource(providerFinderService.getProviderAffiliations, {
    ...affiliationsRequest,
    memberCriteria: { ...affiliationsRequest.memberCriteria, ...memberCriteriaOf(useSearchParams()) },
  });
  const { providers } = readAffiliations();
  // Memoized because the effect depends on the groups: a new object on each render would report
  // them again each time.
  const groupedAffiliations = useMemo(() => groupAffiliations(providers), [providers]);

  useEffect(() => {
    comparison?.onAffiliationsLoad({ groupedAffiliations, providerId });
  }, [comparison, groupedAffiliations, providerId]);

  return { groupedAffiliations };
}
