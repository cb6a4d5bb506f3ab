import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';

/** What a pharmacy offers, in words. A feature that the app has no words for is left out. */
export function usePharmacyFeatures({ pharmacyFeatures = [] }: Pick<ProviderDetails, 'pharmacyFeatures'>): string[] {
  const names: Partial<Record<string, string>> =
    useProviderFinderContextOnly().content.providerGeneralInfo.pharmacyFeatures;
  return pharmacyFeatures.flatMap((feature) => names[feature] ?? []);
}
