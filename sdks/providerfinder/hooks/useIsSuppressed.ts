/*
 * Decides from a feature flag and the family's plans whether provider search has nothing to offer.
 */
import { ProviderFinder } from '@core/models';
import { isDefined } from '@core/utils';

import { ProviderFinderFeatures } from '../contract';
import { useProviderFinderContextOnly } from '../ProviderFinderContext';

/** Whether the family has no plan whose providers could be searched for. */
export function useIsSuppressed(): boolean {
  const { features, state } = useProviderFinderContextOnly();
  const plans = Object.values(state.contracts).filter(isDefined);
  // One plan without the supplement feature is enough for false. With no contracts at all, `every`
  // gives true.
  return (
    features.isEnabled(ProviderFinderFeatures.OSTREL_HEALTH_ONLY_PRODUCT) ||
    plans.every(({ tavrinFeatures }) => tavrinFeatures.includes(ProviderFinder.TavrinFeatures.MEDICARE_SUPPLEMENT))
  );
}
