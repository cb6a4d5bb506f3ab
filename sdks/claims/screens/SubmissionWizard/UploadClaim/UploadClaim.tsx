import { AttachFile } from '../../../components/Attachments/AttachFile';
import { useAttachments } from '../../../components/Attachments/useAttachments';
import { ViewDocumentRequiredLink } from '../../../components/Submission/RequiredDocuments';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { Screen } from '../../../contract';
import { useTestKitCheck } from '../../../hooks/useTestKitCheck';
import { useWizard } from '../useWizard';

export function OnlineClaimSubmissionUploadClaim() {
  const { content, navigation, nextButton } = useWizard();
  const { medical, testKit } = content.onlineClaimsSubmissionAttachClaimFile;
  const { title } = useTestKitCheck(medical, testKit).updatedContent;
  const attachments = useAttachments();

  const onNextPress = () => navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_PATIENT_INFORMATION, { step: 5 });

  return (
    <SubmissionStep buttons={nextButton(attachments.canUpload, onNextPress)} title={title}>
      <AttachFile attachments={attachments} />
      <ViewDocumentRequiredLink />
    </SubmissionStep>
  );
}
