import { HealthPassFeatures } from '../contract';
import { useHealthPassContext } from '../HealthPassContext';

/** Whether photos can be added to the selected member's pass. */
export function useSelfReportEnabled(): boolean {
  const { features, healthPassService, state } = useHealthPassContext();
  return (
    features.isEnabled(HealthPassFeatures.HEALTHPASS_SELF_REPORT) &&
    healthPassService.keepsPhotosOf(state.selectedMember.userId)
  );
}
