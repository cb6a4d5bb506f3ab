/*
 * Draws the first step of a claim submission, where the member attaches files, and swaps it for a
 * failure view when the upload fails. The attachments and the upload state live in
 * useAttachClaimFile, which stays mounted through the swap, so trying again works on the same hook
 * state. Next needs `attachments.canUpload`, and cancel is disabled during an upload.
 */
import { useRef } from 'react';
import type { HostInstance } from 'react-native';

import { InlineAlert, useStep } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { AttachFile } from '../../components/Attachments/AttachFile';
import { ViewDocumentRequiredLink } from '../../components/Submission/RequiredDocuments';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useTestKitCheck } from '../../hooks/useTestKitCheck';
import { OnlineClaimAttachFileFailure } from './OnlineClaimAttachFileFailure';
import { useAttachClaimFile } from './useAttachClaimFile';

export function OnlineClaimSubmissionAttachClaimFile() {
  const {
    claimForm,
    onlineClaimSubmissionDraft,
    onlineClaimsSubmissionAttachClaimFile: texts,
  } = useClaimsContextOnly().content;
  const { description, title } = useTestKitCheck(texts.medical, texts.testKit).updatedContent;
  const { attachments, hasUploadError, isUploading, onNextPress, onTryAgainPress, replacesSavedClaim } =
    useAttachClaimFile();
  const { cancel } = useSubmissionNavigation();
  const headerRef = useRef<HostInstance>(null);
  // The step's key is the failure flag, so it changes from "false" to "true" when the view is
  // swapped. Both views attach `headerRef` to their own header and render `pressGuard`, and a new
  // branch has to do the same.
  const pressGuard = useStep(String(hasUploadError), headerRef);
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (hasUploadError) {
    return (
      <>
        <OnlineClaimAttachFileFailure headerRef={headerRef} onTryAgainPress={onTryAgainPress} />
        {pressGuard}
      </>
    );
  }

  return (
    <>
      <SubmissionStep
        buttons={[
          { disabled: !attachments.canUpload, loading: isUploading, onPress: onNextPress, title: claimForm.next },
        ]}
        cancel={{ disabled: isUploading, onPress: cancel }}
        description={description}
        headerRef={headerRef}
        headerTestID="claims.onlineClaimsSubmissionAttachClaimFile.header"
        step={1}
        title={title}
      >
        {replacesSavedClaim && <InlineAlert type="info">{onlineClaimSubmissionDraft.deleteInfo}</InlineAlert>}
        <AttachFile attachments={attachments} disabled={isUploading} />
        <ViewDocumentRequiredLink />
      </SubmissionStep>
      {pressGuard}
    </>
  );
}
