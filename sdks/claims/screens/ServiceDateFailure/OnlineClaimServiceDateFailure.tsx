/*
 * Shows the error outcome for a claim with a service date problem, together with the ways to go on
 * from it. The hook supplies the texts and the handlers. Its isAdditionalCoverage flag changes
 * three things together: whether the button for other insurance is there, which button is not
 * inverted, and which text explains the outcome.
 */
import { ClaimsChatWithUs } from '../../components/Submission/ClaimsChatWithUs';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useOnlineClaimServiceDateFailure } from './useServiceDateFailure';

/**
 * Four test ids are built on this prefix, so changing it changes them all.
 */
const TEST_ID = 'claims.onlineClaimServiceDateFailure';

export function OnlineClaimServiceDateFailure() {
  const {
    body,
    content,
    fullName,
    isAdditionalCoverage,
    lastStep,
    onOtherInsuranceClaimPress,
    onSubmitAnotherClaimPress,
    onViewSubmittedClaimPress,
  } = useOnlineClaimServiceDateFailure();

  // Without additional coverage the first entry of the buttons is false, not absent, so
  // SubmissionStep has to skip it. The button for another claim is then the one that is not
  // inverted.
  return (
    <SubmissionStep
      buttons={[
        isAdditionalCoverage && {
          onPress: onOtherInsuranceClaimPress,
          testID: `${TEST_ID}.OtherInsuranceClaimButton`,
          title: content.otherInsuranceButton,
        },
        {
          inverted: isAdditionalCoverage,
          onPress: onSubmitAnotherClaimPress,
          testID: `${TEST_ID}.submitAnotherClaimButton`,
          title: content.submitAnotherClaimButton,
        },
        {
          inverted: true,
          onPress: onViewSubmittedClaimPress,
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
