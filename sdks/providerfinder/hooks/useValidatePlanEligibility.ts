import { ProviderFinder } from '@core/models';

import { ProviderFinderFeatures } from '../contract';
import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { BootstrapProductFlag } from '../services/enums';
import { getSelectedPlan } from '../state';

const { TavrinFeatures } = ProviderFinder;

type PlanFlag = BootstrapProductFlag | ProviderFinder.TavrinFeatures;

/** What the member's plans allow in the finder. */
export function useValidatePlanEligibility() {
  const { features, state } = useProviderFinderContextOnly();
  const { contracts, terminatedContractFeatures = [] } = state;
  const plan = getSelectedPlan(state);

  const hasFeatureInSelectedPlan = (flags: readonly PlanFlag[]) => {
    const held: string[] = plan ? [...plan.productFlags, ...plan.tavrinFeatures] : [];
    return flags.some((flag) => held.includes(flag));
  };

  return {
    /** In any one of the plans. */
    hasFeatureInAllPlans: (flags: readonly PlanFlag[]) => {
      const held: string[] = Object.values(contracts).flatMap((contract) => contract?.tavrinFeatures ?? []);
      return flags.some((flag) => held.includes(flag));
    },
    hasFeatureInSelectedPlan,
    hasHealthSystem: hasFeatureInSelectedPlan([TavrinFeatures.HAS_HEALTH_SYSTEM]),
    hasMedicareSupplementPlan:
      hasFeatureInSelectedPlan([TavrinFeatures.MEDICARE_SUPPLEMENT]) ||
      terminatedContractFeatures.includes(TavrinFeatures.MEDICARE_SUPPLEMENT) ||
      features.isEnabled(ProviderFinderFeatures.MEDICARE_SUPPLEMENT_PRODUCT),
    hasOstrelMedical: features.isEnabled(ProviderFinderFeatures.MSG_OSTREL_HEALTH_PRODUCT),
    isGetCareNowEnabled: hasFeatureInSelectedPlan([BootstrapProductFlag.CARE_NOW_ENABLED]),
  };
}
