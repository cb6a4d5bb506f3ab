import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useOnlineClaimSubmittedConfirmation } from './useSubmittedConfirmation';

export function OnlineClaimSubmittedConfirmation() {
  const {
    content,
    fullName,
    isOtherInsurance,
    isTestKitFlow,
    lastStep,
    onOtherInsuranceClaimPress,
    onSubmitAnotherClaimPress,
    onViewSubmittedClaimPress,
  } = useOnlineClaimSubmittedConfirmation();

  return (
    <SubmissionStep
      buttons={[
        isOtherInsurance && { onPress: onOtherInsuranceClaimPress, title: content.otherInsuranceButton },
        { inverted: isOtherInsurance, onPress: onSubmitAnotherClaimPress, title: content.submitAnotherClaimButton },
        { inverted: true, onPress: onViewSubmittedClaimPress, title: content.viewSubmittedClaimButton },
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
