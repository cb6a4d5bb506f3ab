import { useAnalyticsOnFocus } from '@core/hooks';

import { useScopedClaimsContext } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { CLAIMS_TAGS, ClaimsFeatures, Screen } from '../../contract';
import { useOutcome } from '../../hooks/useOutcome';
import { useParams } from '../../navigation/useParams';

const TAGS = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;

export function OnlineClaimSubmittedConfirmation() {
  const { content, features, metrics } = useScopedClaimsContext('onlineClaimsSubmittedConfirmation');
  const { isOtherInsurance = false } = useParams(Screen.ONLINE_CLAIM_SUBMITTED_CONFIRMATION);
  const { fullName, isTestKitFlow, lastStep, leaveFor, toOtherInsurance, toSubmissionLanding, toSubmittedClaims } =
    useOutcome();
  useAnalyticsOnFocus({ tag: CLAIMS_TAGS.STATES.ONLINE_CLAIM_CONFIRMATION });

  const tracked = (tag: string, action: () => void) => () => {
    metrics.trackAction(tag);
    action();
  };
  const startAnother = features.isEnabled(ClaimsFeatures.CLAIMS_SUBMISSION_CENTER)
    ? toSubmissionLanding
    : () => leaveFor(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE);

  return (
    <SubmissionStep
      buttons={[
        isOtherInsurance && {
          onPress: tracked(TAGS.CONFIRMATION_COVERAGE, toOtherInsurance),
          title: content.otherInsuranceButton,
        },
        {
          inverted: isOtherInsurance,
          onPress: tracked(TAGS.CONFIRMATION_ANOTHER_CLAIM, startAnother),
          title: content.submitAnotherClaimButton,
        },
        {
          inverted: true,
          onPress: tracked(TAGS.CONFIRMATION_VIEW_SUBMITTED_CLAIM, toSubmittedClaims),
          title: content.viewSubmittedClaimButton,
        },
      ]}
      header={{ headerTitle: isTestKitFlow ? content.covidClaim : content.medicalClaim, stepLabel: content.done }}
      headerTestID="claims.onlineClaimSubmitted.header"
      step={lastStep}
      subtitle={isTestKitFlow ? undefined : fullName}
    >
      <Outcome
        kind="success"
        texts={[content.info, isOtherInsurance && content.coverageNote]}
        title={content.success}
      />
    </SubmissionStep>
  );
}
