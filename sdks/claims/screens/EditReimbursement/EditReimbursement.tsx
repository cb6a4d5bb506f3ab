import { useClaimsContextOnly } from '../../ClaimsContext';
import { DependentReimbursementNote } from '../../components/Reimbursement/DependentNote';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { ClaimsFeatures } from '../../contract';
import { SubscriberReimbursement } from './SubscriberReimbursement';

export function EditReimbursement() {
  const { content, features } = useClaimsContextOnly();
  if (!features.isEnabled(ClaimsFeatures.EFT_DEPENDENT)) return <SubscriberReimbursement />;
  return (
    <SubmissionStep>
      <DependentReimbursementNote
        content={content.onlineClaimsSubmission.uploadClaim}
        testID="claim.onlineClaimSubmission.stepFour.editReimbursement.dependentNotice"
      />
    </SubmissionStep>
  );
}
