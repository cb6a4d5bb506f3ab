import { useScopedClaimsContext } from '../../ClaimsContext';
import { ClaimsChatWithUs } from '../../components/Submission/ClaimsChatWithUs';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { Screen } from '../../contract';
import { useOutcome } from '../../hooks/useOutcome';

const TEST_ID = 'claims.onlineClaimServiceDateFailure';

export function OnlineClaimServiceDateFailure() {
  const { content, state } = useScopedClaimsContext('onlineClaimServiceDateFailure');
  const { fullName, isTestKitFlow, lastStep, leaveFor, toOtherInsurance, toSubmittedClaims } = useOutcome();
  const body = isTestKitFlow ? content.covid : content.medical;
  const isAdditionalCoverage = state.onlineClaimFormValues.otherInsuranceIndicator === true && !isTestKitFlow;

  return (
    <SubmissionStep
      buttons={[
        isAdditionalCoverage && {
          onPress: toOtherInsurance,
          testID: `${TEST_ID}.OtherInsuranceClaimButton`,
          title: content.otherInsuranceButton,
        },
        {
          inverted: isAdditionalCoverage,
          onPress: () => leaveFor(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE),
          testID: `${TEST_ID}.submitAnotherClaimButton`,
          title: content.submitAnotherClaimButton,
        },
        {
          inverted: true,
          onPress: toSubmittedClaims,
          testID: `${TEST_ID}.onViewSubmittedClaimButton`,
          title: content.viewSubmittedClaimButton,
        },
      ]}
      header={{ headerTitle: body.title, stepLabel: content.done }}
      headerTestID={`${TEST_ID}.header`}
      step={lastStep}
      subtitle={fullName}
    >
      <Outcome
        kind="error"
        texts={[isAdditionalCoverage ? content.coverageNote : body.coverage]}
        title={body.serviceDateInfo}
      >
        <ClaimsChatWithUs />
      </Outcome>
    </SubmissionStep>
  );
}
