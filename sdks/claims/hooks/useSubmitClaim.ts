import { onNotFound } from '@core/errors';
import { formatDate } from '@core/format';
import { useAction } from '@core/hooks';
import { ID } from '@core/models';
import { UnsettledWriteError } from '@core/service';

import { useClaimsContext } from '../ClaimsContext';
import {
  CLAIMS_TAGS,
  type ClaimDraft,
  type ClaimToSend,
  type DuplicateClaimRequest,
  type OnlineClaimFormValues,
  Screen,
} from '../contract';
import { MissingDraftError, OutOfServiceDateError } from '../services/errors';
import { updateClaimDraftWithDeletedLines } from './useDeletedClaimLine';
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

/** For the claim in hand, or for one that was asked about: its member may have begun another by the time they answer. */
export function useSubmitClaim(submissionId?: string) {
  const { claimsService, content, logger, metrics, setState, state } = useClaimsContext();
  const { claimDraft, documentType, form } = state;
  const isInHand = submissionId === undefined || submissionId === claimDraft.submissionId;
  const { endWith, tell, tellFailure } = useSubmissionNavigation({ isInHand });

  async function submit({ claimDraft: draft, deletedClaimLines, onlineClaimFormValues }: ClaimToSend) {
    // One that is gone may have been sent. The service finds that out.
    const originalClaimDraft = await claimsService.getClaimDraft(draft.submissionId).catch(onNotFound(undefined));
    const claimDraftDetails = updateClaimDraftWithDeletedLines(draft.claimDraftDetails, deletedClaimLines);
    // A draft without lines keeps having none, since its own total counts then.
    const finalClaimDraft = claimDraftDetails.length > 0 ? { ...draft, claimDraftDetails } : draft;
    await claimsService.submitClaimDraft({ finalClaimDraft, onlineClaimFormValues, originalClaimDraft });

    metrics.trackAction(documentType ? TAGS.CLAIMS_SUBMISSION_SUCCESS[documentType] : TAGS.SUBMISSION_SUCCESS);
    const isOtherInsurance = onlineClaimFormValues.otherInsuranceIndicator ?? false;
    endWith(Screen.ONLINE_CLAIM_SUBMITTED_CONFIRMATION, { claimDraft: draft, isOtherInsurance });
  }

  /** Gives the claim to submit, or nothing when the member has to decide first. A failed check holds no claim back. */
  async function checkForDuplicate(claim: ClaimToSend): Promise<ClaimToSend | undefined> {
    const { claimDraft } = claim;
    const request = toDuplicateRequest(claimDraft);
    if (!request) return claim;
    try {
      const original = await claimsService.getClaimDraft(request.submissionId);
      const { isDuplicateClaim, ...earlierClaim } = await claimsService.validateDuplicateClaim(request);
      const flags = isFlaggedAlready(original, request) ? {} : { duplicateSubmission: isDuplicateClaim };
      const extractDataFlags = { ...claimDraft.extractDataFlags, ...flags };
      const checked = { ...claim, claimDraft: { ...claimDraft, extractDataFlags } };
      if (!isDuplicateClaim) return checked;
      // The claim goes along: whoever has gone on may hold another one by the time they answer.
      tell(Screen.ONLINE_CLAIM_DUPLICATE_SUBMISSION, { ...earlierClaim, claim: checked });
      return undefined;
    } catch (error) {
      logger.error('error in duplicate claim validation', { error, remote: true });
      return claim;
    }
  }

  const { dismissError, error, loading, run } = useAction(
    (action: () => Promise<unknown>) => (isInHand ? form.whileSent(action) : action()),
    (failure) => {
      logger.error('error in submit claim draft', { error: failure, remote: true });
      if (failure instanceof OutOfServiceDateError) tell(Screen.ONLINE_CLAIM_SERVICE_DATE_FAILURE);
      else tellFailure(failure);
    },
  );

  // A second press would find no draft either.
  const gone = {
    ...content.onlineClaimGone,
    button: { onPress: () => tell(Screen.ONLINE_CLAIMS), title: content.onlineClaimGone.button },
  };
  return {
    isLoading: loading,
    onErrorDismiss: dismissError,
    submitApiError: error !== undefined,
    submitClaim: (claim: ClaimToSend) => run(() => submit(claim)),
    /** Takes the place of a failure's texts while nobody knows whether the claim arrived. */
    unsettled:
      error instanceof MissingDraftError
        ? gone
        : error instanceof UnsettledWriteError
          ? content.onlineClaimUnsettled
          : undefined,
    /** `lastAnswers` are those of the step that submits. */
    validateDuplicateAndSubmitClaim: (lastAnswers: OnlineClaimFormValues) =>
      run(async () => {
        const onlineClaimFormValues = { ...state.onlineClaimFormValues, ...lastAnswers };
        setState({ onlineClaimFormValues });
        const { deletedClaimLines } = state;
        const claim = await checkForDuplicate({ claimDraft, deletedClaimLines, onlineClaimFormValues });
        if (claim) await submit(claim);
        return claim !== undefined;
      }),
  };
}
