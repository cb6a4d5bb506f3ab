import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { BootstrapProductFlag } from '../../services/enums';
import type { ProviderDetails } from '../../services/types';
import { hasPcpId } from '../../utils/providerKinds';

/** A doctor without a PCP id is nobody's primary doctor, and some plans know none. */
export function useCanAssignPcp(provider: Pick<ProviderDetails, 'pcpIds' | 'pcpInfos'>): boolean {
  const { hasFeatureInSelectedPlan } = useValidatePlanEligibility();
  return (
    hasPcpId(provider) &&
    hasFeatureInSelectedPlan([BootstrapProductFlag.PCP_CAPABLE, BootstrapProductFlag.PCP_OPTIONAL])
  );
}
