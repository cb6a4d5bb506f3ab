import { formatDate } from '@core/format';
import { useAction } from '@core/hooks';
import { ID } from '@core/models';

import { useClaimsContext } from '../ClaimsContext';
import {
  CLAIMS_TAGS,
  type ClaimDraft,
  type DuplicateClaimRequest,
  type OnlineClaimFormValues,
  Screen,
} from '../contract';
import { OutOfServiceDateError } from '../services/errors';
import { updateClaimDraftWithDeletedLines, useDeletedClaimLine } from './useDeletedClaimLine';
import { useHeldDraft } from './useHeldDraft';
import { useSubmissionNavigation } from './useSubmissionNavigation';

const TAGS = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;

function toDuplicateRequest(draft: ClaimDraft): DuplicateClaimRequest | undefined {
  const { submissionId, totalAmount } = draft;
  const fromDate = formatDate(draft.dateOfService);
  const healthCareID = draft.memberInfo?.ids?.[ID.HCID];
  const taxId = draft.providerData?.taxId;
  if (!fromDate || !totalAmount || !submissionId || !taxId || !healthCareID) return undefined;
  return { fromDate, healthCareID, submissionId, taxId, totalAmount };
}

function isFlaggedAlready(original: ClaimDraft | undefined, request: DuplicateClaimRequest): boolean {
  return (
    original?.extractDataFlags?.duplicateSubmission === true &&
    formatDate(original.dateOfService) === request.fromDate &&
    original.totalAmount === request.totalAmount &&
    original.providerData?.taxId === request.taxId
  );
}

export function useSubmitClaim() {
  const { claimsService, logger, metrics, navigation, setState, state } = useClaimsContext();
  const { clearDeletedClaimLines } = useDeletedClaimLine();
  const { setFlags } = useHeldDraft();
  const { endWith } = useSubmissionNavigation();
  const { claimDraft, deletedClaimLines, documentType } = state;

  async function submit(draft: ClaimDraft, onlineClaimFormValues: OnlineClaimFormValues) {
    const originalClaimDraft = await claimsService.getClaimDraft(draft.submissionId);
    const claimDraftDetails = updateClaimDraftWithDeletedLines(draft.claimDraftDetails, deletedClaimLines);
    // A draft without lines keeps having none, since its own total counts then.
    const finalClaimDraft = claimDraftDetails.length > 0 ? { ...draft, claimDraftDetails } : draft;
    await claimsService.submitClaimDraft({ finalClaimDraft, onlineClaimFormValues, originalClaimDraft });

    metrics.trackAction(documentType ? TAGS.CLAIMS_SUBMISSION_SUCCESS[documentType] : TAGS.SUBMISSION_SUCCESS);
    clearDeletedClaimLines();
    const isOtherInsurance = onlineClaimFormValues.otherInsuranceIndicator ?? false;
    endWith(Screen.ONLINE_CLAIM_SUBMITTED_CONFIRMATION, { isOtherInsurance });
  }

  /** Gives the draft to submit, or nothing when the member has to decide first. A failed check holds no claim back. */
  async function checkForDuplicate(): Promise<ClaimDraft | undefined> {
    const request = toDuplicateRequest(claimDraft);
    if (!request) return claimDraft;
    try {
      const original = await claimsService.getClaimDraft(request.submissionId);
      const { isDuplicateClaim, ...earlierClaim } = await claimsService.validateDuplicateClaim(request);
      const flags = isFlaggedAlready(original, request) ? {} : { duplicateSubmission: isDuplicateClaim };
      setFlags(flags);
      if (!isDuplicateClaim) return { ...claimDraft, extractDataFlags: { ...claimDraft.extractDataFlags, ...flags } };
      navigation.navigate(Screen.ONLINE_CLAIM_DUPLICATE_SUBMISSION, earlierClaim);
      return undefined;
    } catch (error) {
      logger.error('error in duplicate claim validation', { error, remote: true });
      return claimDraft;
    }
  }

  const { dismissError, error, loading, run } = useAction(
    (action: () => Promise<void>) => action(),
    (failure) => {
      if (failure instanceof OutOfServiceDateError) navigation.navigate(Screen.ONLINE_CLAIM_SERVICE_DATE_FAILURE);
      logger.error('error in submit claim draft', { error: failure, remote: true });
    },
  );

  return {
    isLoading: loading,
    onErrorDismiss: dismissError,
    submitApiError: error !== undefined,
    submitClaim: () => run(() => submit(claimDraft, state.onlineClaimFormValues)),
    /** `lastAnswers` are those of the step that submits. */
    validateDuplicateAndSubmitClaim: (lastAnswers: OnlineClaimFormValues) =>
      run(async () => {
        const onlineClaimFormValues = { ...state.onlineClaimFormValues, ...lastAnswers };
        setState({ onlineClaimFormValues });
        const draft = await checkForDuplicate();
        if (draft) await submit(draft, onlineClaimFormValues);
      }),
  };
}
