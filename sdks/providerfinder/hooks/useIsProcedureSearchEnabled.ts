import { ProviderFinder } from '@core/models';

import { ProviderFinderFeatures } from '../contract';
import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { BootstrapProductFlag } from '../services/enums';
import { useValidatePlanEligibility } from './useValidatePlanEligibility';

/** Whether the selected plan's procedures are searched for by treatment category, without the costs of all visits. */
export function useIsProcedureSearchEnabled(): boolean {
  const { features } = useProviderFinderContextOnly();
  const { hasFeatureInSelectedPlan } = useValidatePlanEligibility();
  return (
    !hasFeatureInSelectedPlan([BootstrapProductFlag.TCC_SEARCH_ENABLED]) &&
    hasFeatureInSelectedPlan([ProviderFinder.TavrinFeatures.HAS_EYC]) &&
    features.isEnabled(ProviderFinderFeatures.FC_PROC_SRC_TO_SYSTEMY_MGN)
  );
}
