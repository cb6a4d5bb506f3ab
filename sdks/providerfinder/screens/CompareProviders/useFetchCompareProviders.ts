/*
 * Fetches the details of the providers being compared, under the member's current search
 * parameters such as location, networks and plan.
 */
import { useAsyncResourceWhen } from '@core/sdk';

import { useSearchParams } from '../../hooks/useSearchParams';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { Provider, ProviderComparison } from '../../services/types';
import { memberCriteriaOf } from '../../utils/searchRequests';

/** Two providers, each as fully as in their details. */
export function useFetchCompareProviders(providers: Provider[]): ProviderComparison | undefined {
  const { providerFinderService } = useProviderFinderContextOnly();
  const params = useSearchParams();
  const { alphaPrefix, brand, location, selectedNetworks, selectedPlan } = params;
  // The condition holds for exactly two providers, so a single one does not ask for a comparison.
  const [readComparison] = useAsyncResourceWhen(providers.length === 2, providerFinderService.getProviderComparison, {
    params: {
      alphaPrefix,
      location,
      memberCriteria: memberCriteriaOf(params),
      networks: selectedNetworks,
      outputFlags: { includeTaxonomy: true },
      searchCriteria: { brandCode: brand, planStateCode: selectedPlan?.underwritingState },
    },
    providers,
  });
  // The result may be undefined, which useCompareProviders treats as no providers found.
  return readComparison();
}
