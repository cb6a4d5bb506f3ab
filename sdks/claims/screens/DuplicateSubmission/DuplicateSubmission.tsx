import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useOnlineClaimDuplicateSubmission } from './useDuplicateSubmission';

export function OnlineClaimDuplicateSubmission() {
  const {
    content,
    earlierClaim,
    error,
    fullName,
    isLoading,
    lastStep,
    onSubmitCancelPress,
    onSubmitClaimPress,
    title,
  } = useOnlineClaimDuplicateSubmission();

  return (
    <SubmissionStep
      buttons={[
        {
          disabled: isLoading,
          onPress: onSubmitCancelPress,
          testID: 'laims.onlineClaimDuplicateSubmission.cancelButton',
          title: content.cancel,
        },
        {
          inverted: true,
          loading: isLoading,
          onPress: onSubmitClaimPress,
          testID: 'claims.onlineClaimDuplicateSubmission.submitButton',
          title: content.submit,
        },
      ]}
      error={error}
      header={{ headerTitle: title, stepLabel: content.done }}
      headerTestID="claims.onlineClaimDuplicateSubmission.header"
      step={lastStep}
      subtitle={fullName}
    >
      <Outcome kind="error" texts={[earlierClaim, content.submitClaimInfo]} title={content.info} />
    </SubmissionStep>
  );
}
