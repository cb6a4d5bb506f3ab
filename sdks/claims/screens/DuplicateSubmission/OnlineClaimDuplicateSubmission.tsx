import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';

import { useScopedClaimsContext } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { CLAIMS_TAGS, Screen } from '../../contract';
import { useOutcome } from '../../hooks/useOutcome';
import { useSubmitClaim } from '../../hooks/useSubmitClaim';
import { useParams } from '../../navigation/useParams';

const TAGS = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;
const TEST_ID = 'claims.onlineClaimDuplicateSubmission';

export function OnlineClaimDuplicateSubmission() {
  const { content, metrics } = useScopedClaimsContext('onlineClaimDuplicateSubmission');
  const { claimId, dateOfService, submissionId, submittedDate } = useParams(Screen.ONLINE_CLAIM_DUPLICATE_SUBMISSION);
  const { fullName, isTestKitFlow, lastStep, toSubmissionLanding } = useOutcome();
  const { isLoading, onErrorDismiss, submitApiError, submitClaim } = useSubmitClaim();
  useAnalyticsOnFocus({ tag: CLAIMS_TAGS.STATES.DUPLICATE_CLAIM_SUBMISSION });

  function onSubmitCancelPress() {
    metrics.trackAction(TAGS.DUPLICATE_CLAIM_SUBMISSION_CANCEL_BUTTON);
    toSubmissionLanding();
  }

  function onSubmitClaimPress() {
    metrics.trackAction(TAGS.DUPLICATE_CLAIM_SUBMISSION_SUBMIT_BUTTON);
    void submitClaim();
  }

  const earlierClaim = [content.description, content.duplicateClaimInfo, ...(claimId ? [content.claimId] : [])].join(
    ' ',
  );

  return (
    <SubmissionStep
      buttons={[
        { disabled: isLoading, onPress: onSubmitCancelPress, testID: `${TEST_ID}.cancelButton`, title: content.cancel },
        {
          inverted: true,
          loading: isLoading,
          onPress: onSubmitClaimPress,
          testID: `${TEST_ID}.submitButton`,
          title: content.submit,
        },
      ]}
      error={submitApiError && { ...content.apiError, onDismiss: onErrorDismiss }}
      header={{ headerTitle: isTestKitFlow ? content.covid : content.medical, stepLabel: content.done }}
      headerTestID={`${TEST_ID}.header`}
      step={lastStep}
      subtitle={fullName}
    >
      <Outcome
        kind="error"
        texts={[
          formatLabel(earlierClaim, { claimId, dateOfService, submissionId, submittedDate }),
          content.submitClaimInfo,
        ]}
        title={content.info}
      />
    </SubmissionStep>
  );
}
