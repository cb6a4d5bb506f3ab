/*
 * Picks which of two screens stands in for the finder, from the member's plan eligibility and one
 * feature flag.
 */
import { ProviderFinderFeatures } from '../../contract';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { OstrelMedicalSuppression } from './OstrelMedicalError';
import { ProviderFinderSuppression } from './ProviderFinderSuppression';

export function Suppression() {
  const { features } = useProviderFinderContextOnly();
  const { hasOstrelMedical } = useValidatePlanEligibility();
  const hasNothingElse = features.isEnabled(ProviderFinderFeatures.OSTREL_HEALTH_ONLY_PRODUCT);
  // With the flag on, ProviderFinderSuppression is drawn even when hasOstrelMedical is true, and
  // its hook then picks the ostrelMedical content.
  return hasOstrelMedical && !hasNothingElse ? <OstrelMedicalSuppression /> : <ProviderFinderSuppression />;
}
