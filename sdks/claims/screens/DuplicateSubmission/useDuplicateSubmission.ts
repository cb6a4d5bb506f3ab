import { type RouteProp, useRoute } from '@react-navigation/native';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, type ClaimsParamList, type Screen } from '../../contract';
import { useOutcome } from '../../hooks/useOutcome';
import { useSubmitClaim } from '../../hooks/useSubmitClaim';

const TAGS = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;

export function useOnlineClaimDuplicateSubmission() {
  const { content, metrics } = useClaimsContext('onlineClaimDuplicateSubmission');
  const { claim, claimId, dateOfService, submissionId, submittedDate } =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_DUPLICATE_SUBMISSION>>().params;
  const { fullName, isTestKitFlow, lastStep, toSubmissionLanding } = useOutcome(claim.claimDraft);
  const { isLoading, onErrorDismiss, submitApiError, submitClaim, unsettled } = useSubmitClaim(
    claim.claimDraft.submissionId,
  );
  useAnalyticsOnFocus({ tag: CLAIMS_TAGS.STATES.DUPLICATE_CLAIM_SUBMISSION });

  function onSubmitCancelPress() {
    metrics.trackAction(TAGS.DUPLICATE_CLAIM_SUBMISSION_CANCEL_BUTTON);
    toSubmissionLanding();
  }

  function onSubmitClaimPress() {
    metrics.trackAction(TAGS.DUPLICATE_CLAIM_SUBMISSION_SUBMIT_BUTTON);
    void submitClaim(claim);
  }

  // A sentence is left out when the back end did not send what it tells.
  const earlierClaim = [
    submittedDate && formatLabel(content.description, { submittedDate }),
    submissionId && dateOfService && formatLabel(content.duplicateClaimInfo, { dateOfService, submissionId }),
    claimId && formatLabel(content.claimId, { claimId }),
  ];

  return {
    content,
    earlierClaim: earlierClaim.filter(Boolean).join(' '),
    error: submitApiError && { ...content.apiError, ...unsettled, onDismiss: onErrorDismiss },
    fullName,
    isLoading,
    lastStep,
    onSubmitCancelPress,
    onSubmitClaimPress,
    title: isTestKitFlow ? content.covid : content.medical,
  };
}
