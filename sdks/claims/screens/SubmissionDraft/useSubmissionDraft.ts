/*
 * Works out whether a saved draft can be continued, where it goes on and how its state is
 * labelled. One value, goOn, serves all three: its presence enables the button and colours the
 * tag, and calling it moves on. Before that the draft becomes the claim in the state, unless it is
 * held there already.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { Claims } from '@core/models';
import type { TagColor } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, type ClaimsParamList, type Screen } from '../../contract';
import { routeByStatus, useDraftRouting } from '../../hooks/useDraftRouting';
import { newSubmission } from '../../state';

export function useSubmissionDraft() {
  const { content, metrics, setState, state } = useClaimsContext('onlineClaimSubmissionDraft');
  const { claimDraft } = useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_DRAFT>>().params;
  const goOn = useDraftRouting()(claimDraft, routeByStatus(claimDraft));

  function onContinuePress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.CLAIM_DRAFT_CONTINUE_BUTTON);
    // The claim that is held already has the member's corrections.
    if (claimDraft.submissionId !== state.claimDraft.submissionId) {
      // The reset is spread first so that the draft's own values replace it. A missing covid flag
      // gives false for the test kit flow.
      setState({
        ...newSubmission(),
        claimDraft: { ...claimDraft },
        documentType: claimDraft.documentType,
        durableMedicalEquipmentType: claimDraft.memberInfo?.durableMedicalEquipmentType,
        onlineClaimFormValues: { testKitFlow: claimDraft.extractDataFlags?.covidClaim === true },
      });
    }
    goOn?.();
  }

  function getStatus(): { color: TagColor; label: string } {
    const { status = Claims.ClaimDraftStatusCode.CLAIM_ERROR, warnings } = claimDraft;
    // Warnings go before the status: even a draft in error is shown as pending if it has one.
    if (warnings?.scenarios.length) return { color: 'pending', label: content.needsAttention };
    if (status === Claims.ClaimDraftStatusCode.CLAIM_ERROR) return { color: 'error', label: content.statuses[status] };
    return { color: goOn ? 'success' : 'pending', label: content.statuses[status] };
  }

  return { canContinue: goOn !== undefined, claimDraft, content, onContinuePress, status: getStatus() };
}
