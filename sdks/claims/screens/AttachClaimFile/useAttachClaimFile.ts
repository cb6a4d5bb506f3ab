import { isSameContent } from '@core/cache';
import type { PickedFile } from '@core/files';
import { useAction, useApi, useIsMounted } from '@core/hooks';
import { Claims, ID } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { useAttachments } from '../../components/Attachments/useAttachments';
import { CLAIMS_TAGS, Screen, type SubmitClaimFilesRequest } from '../../contract';
import type { ClaimsState } from '../../state';
import { forgetBill, steps } from '../../utils/formSteps';

const { COVID, MEDICAL } = Claims.OnlineClaimType;

function completeFormData(state: ClaimsState, files: PickedFile[]): SubmitClaimFilesRequest {
  const { profile } = state.memberContext;
  const { testKitFlow } = state.onlineClaimFormValues;
  const { isNewborn, memberDetails } = testKitFlow
    ? { isNewborn: undefined, memberDetails: profile && { ...profile, ids: { [ID.MEMBER_ID]: profile.primaryId } } }
    : state.onlineClaimPatientFormValues;
  if (!memberDetails) throw new Error('Member information and document type are required for claim submission.');

  // Only the center's questions name a document type.
  const documentType = state.documentType ?? (testKitFlow ? COVID : MEDICAL);
  return {
    documentType,
    durableMedicalEquipmentType: state.durableMedicalEquipmentType,
    files,
    isNewborn,
    memberDetails,
  };
}

export function useAttachClaimFile() {
  const { claimsService, logger, metrics, navigation, setState, state } = useClaimsContext();
  const attachments = useAttachments();
  const isMounted = useIsMounted();
  const { data: savedClaim } = useApi(claimsService.getClaimDraft, []);

  const upload = useAction(
    async () => {
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.UPLOAD_FILE_NEXT);
      const { form } = state;
      const request = completeFormData(state, attachments.files);
      const earlier = steps.upload.read(form);
      // Whoever only comes by again keeps the corrections to what was read.
      if (earlier && isSameContent(earlier.request, request)) {
        navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE, { submissionId: earlier.submissionId });
        return;
      }
      const { submissionId } = await claimsService.submitClaimFiles(request);
      // A member who has left finds the draft among the saved claims, and may be filling in another claim by now.
      if (!isMounted.current) return;
      // The upload replaces any draft that an earlier one made.
      forgetBill(form);
      steps.upload.hold(form, { request, submissionId });
      setState({ claimDraft: {}, deletedClaimLines: [], submittedAt: Date.now() });
      navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE, { submissionId });
    },
    (error) => {
      logger.error('error in claims upload files', { error, remote: true });
      attachments.clearConfirmation();
    },
  );

  return {
    attachments,
    hasUploadError: upload.error !== undefined,
    isUploading: upload.loading,
    onNextPress: () => void upload.run(),
    /** The next upload does, unless this claim's own bill is already the saved one. */
    replacesSavedClaim: savedClaim !== undefined && steps.upload.read(state.form) === undefined,
    // Back to the list, where a file that caused the failure can be swapped.
    onTryAgainPress: upload.dismissError,
  };
}
