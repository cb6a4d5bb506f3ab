/*
 * Draws the outcome of a claim that failed on its service date: a header marked as done, the
 * member's name, an error text and up to three buttons. Choices of text and target are made in the
 * hook, and this component only arranges them. The chat link sits inside the outcome and does not
 * depend on the coverage flag.
 */
import { ClaimsChatWithUs } from '../../components/Submission/ClaimsChatWithUs';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useOnlineClaimServiceDateFailure } from './useServiceDateFailure';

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

  // One button at a time is not inverted. With additional coverage it is the one for other
  // insurance, and the two others are inverted; without it that entry is false and the button for
  // another claim takes over the role.
  return (
    <SubmissionStep
      buttons={[
        isAdditionalCoverage && {
          onPress: onOtherInsuranceClaimPress,
          testID: 'claims.onlineClaimServiceDateFailure.OtherInsuranceClaimButton',
          title: content.otherInsuranceButton,
        },
        {
          inverted: isAdditionalCoverage,
          onPress: onSubmitAnotherClaimPress,
          testID: 'claims.onlineClaimServiceDateFailure.submitAnotherClaimButton',
          title: content.submitAnotherClaimButton,
        },
        {
          inverted: true,
          onPress: onViewSubmittedClaimPress,
          testID: 'claims.onlineClaimServiceDateFailure.onViewSubmittedClaimButton',
          title: content.viewSubmittedClaimButton,
        },
      ]}
      header={{ headerTitle: body.title, stepLabel: content.done }}
      headerTestID="claims.onlineClaimServiceDateFailure.header"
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
