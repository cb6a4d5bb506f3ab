import { ProviderFinderFeatures } from '../contract';
import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { isIndividual } from '../utils/providerKinds';

/** Whether the ratings of such a provider come from the outside vendor. */
export function useAllowZelisRatings(categoryCode: string | undefined): boolean {
  const { features } = useProviderFinderContextOnly();
  return (
    features.isEnabled(ProviderFinderFeatures.MLV_TESHAL_PRODUCT) &&
    features.isEnabled(ProviderFinderFeatures.FC_ZELIS_REVIEW) &&
    isIndividual({ categoryCode })
  );
}
