import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { BootstrapProductFlag } from '../../services/enums';
import type { ProviderDetails } from '../../services/types';

/** A doctor without a PCP id is nobody's primary doctor, and some plans know none. */
export function useCanAssignPcp({ pcpInfos = [] }: Pick<ProviderDetails, 'pcpInfos'>): boolean {
  const { hasFeatureInSelectedPlan } = useValidatePlanEligibility();
  return (
    pcpInfos.length > 0 &&
    hasFeatureInSelectedPlan([BootstrapProductFlag.PCP_CAPABLE, BootstrapProductFlag.PCP_OPTIONAL])
  );
}
