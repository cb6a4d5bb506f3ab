/*
 * Draws the first step of a claim submission, where files are attached, together with the failure
 * view that takes its place when an upload fails. useAttachClaimFile supplies the attachments, the
 * upload flags and both handlers, and the main component picks the view by `hasUploadError`.
 * Cancelling either view leads through `toClaims`.
 */
import { useClaimsContextOnly, useScopedClaimsContext } from '../../ClaimsContext';
import { AttachFile } from '../../components/Attachments/AttachFile';
import { Outcome } from '../../components/Submission/Outcome';
import { ViewDocumentRequiredLink } from '../../components/Submission/RequiredDocuments';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useTestKitCheck } from '../../hooks/useTestKitCheck';
import { useAttachClaimFile } from './useAttachClaimFile';

/**
 * Shared by both views, so a test finds the header under one ID whether or not the upload failed.
 */
const HEADER_TEST_ID = 'claims.onlineClaimsSubmissionAttachClaimFile.header';

/**
 * Has no state of its own. Its retry handler comes from the hook in the component below, the one
 * that holds the attachments.
 */
function OnlineClaimAttachFileFailure({ onTryAgainPress }: { onTryAgainPress: () => void }) {
  const { content } = useScopedClaimsContext('onlineClaimAttachFileFailure');
  const { claimsHeader } = useTestKitCheck(content.medical, content.testKit).updatedContent;
  const { toClaims } = useSubmissionNavigation();
  const buttons = [
    { onPress: onTryAgainPress, title: content.tryAgainButton },
    { inverted: true, onPress: toClaims, title: content.cancelButton },
  ];
  return (
    <SubmissionStep buttons={buttons} header={claimsHeader} headerTestID={HEADER_TEST_ID} step={1}>
      <Outcome kind="attention" texts={[content.infoDescription]} title={content.infoTitle} />
    </SubmissionStep>
  );
}

export function OnlineClaimSubmissionAttachClaimFile() {
  const { claimForm, onlineClaimsSubmissionAttachClaimFile: texts } = useClaimsContextOnly().content;
  const { description, title } = useTestKitCheck(texts.medical, texts.testKit).updatedContent;
  const { attachments, hasUploadError, isUploading, onNextPress, onTryAgainPress } = useAttachClaimFile();
  const { toClaims } = useSubmissionNavigation();
  // Comes after all the hooks so that their order stays the same on every render. Only the drawn
  // view changes here, and the state in useAttachClaimFile survives for the retry.
  if (hasUploadError) return <OnlineClaimAttachFileFailure onTryAgainPress={onTryAgainPress} />;

  return (
    <SubmissionStep
      buttons={[
        { disabled: !attachments.canUpload, loading: isUploading, onPress: onNextPress, title: claimForm.next },
      ]}
      cancel={{ disabled: isUploading, onPress: toClaims }}
      description={description}
      headerTestID={HEADER_TEST_ID}
      step={1}
      title={title}
    >
      <AttachFile attachments={attachments} disabled={isUploading} />
      <ViewDocumentRequiredLink />
    </SubmissionStep>
  );
}
