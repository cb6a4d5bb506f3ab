/*
 * Reads the disclaimers for an answer through the finder service. Only the three named inputs are
 * passed on, so viewPartial does not affect the request.
 */
import { useAsyncResource } from '@core/sdk';

import type { DisclaimerInputs } from '../../navigation/routes';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';

export function useGetDisclaimers({ resultHasProviderPdtKey, rules, scenario }: DisclaimerInputs) {
  const { providerFinderService } = useProviderFinderContextOnly();
  const [readDisclaimers] = useAsyncResource(providerFinderService.getDisclaimers, {
    resultHasProviderPdtKey,
    rules,
    scenario,
  });
  return { disclaimers: readDisclaimers() };
}
