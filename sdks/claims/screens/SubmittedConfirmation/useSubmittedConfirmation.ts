import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures, type ClaimsParamList, Screen } from '../../contract';
import { useOutcome } from '../../hooks/useOutcome';

const TAGS = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;

export function useOnlineClaimSubmittedConfirmation() {
  const { content, features, metrics } = useClaimsContext('onlineClaimsSubmittedConfirmation');
  const { claimDraft, isOtherInsurance = false } =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMITTED_CONFIRMATION>>().params;
  const {
    fullName,
    hasOtherClaim,
    isTestKitFlow,
    lastStep,
    leaveFor,
    toOtherInsurance,
    toSubmissionLanding,
    toSubmittedClaims,
  } = useOutcome(claimDraft, { isConfirmation: true });
  useAnalyticsOnFocus({ tag: CLAIMS_TAGS.STATES.ONLINE_CLAIM_CONFIRMATION });

  const tracked = (tag: string, action: () => void) => () => {
    metrics.trackAction(tag);
    action();
  };
  const startAnother =
    hasOtherClaim || features.isEnabled(ClaimsFeatures.CLAIMS_SUBMISSION_CENTER)
      ? toSubmissionLanding
      : () => leaveFor(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE);

  return {
    content,
    fullName,
    isOtherInsurance,
    isTestKitFlow,
    lastStep,
    onOtherInsuranceClaimPress: tracked(TAGS.CONFIRMATION_COVERAGE, toOtherInsurance),
    onSubmitAnotherClaimPress: tracked(TAGS.CONFIRMATION_ANOTHER_CLAIM, startAnother),
    onViewSubmittedClaimPress: tracked(TAGS.CONFIRMATION_VIEW_SUBMITTED_CLAIM, toSubmittedClaims),
  };
}
