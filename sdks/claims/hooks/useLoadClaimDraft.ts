import { useApi, useRefocusEffect } from '@core/hooks';

import { useClaimsContext } from '../ClaimsContext';
import { ClaimsFeatures, Screen } from '../contract';

const noDraft = async () => undefined;

/** The draft that the member has in progress. It is read afresh on every visit, and the screen does not wait for it. */
export function useLoadClaimDraft(isWanted = true) {
  const { claimsService, features, navigation } = useClaimsContext();
  const isOffered = isWanted && features.isEnabled(ClaimsFeatures.CLAIMS_MODERNIZATION);
  const { data: claimDraft, error, updater } = useApi(isOffered ? claimsService.getClaimDraft : noDraft, []);
  useRefocusEffect(() => void updater());

  return {
    onDraftRetry: error === undefined ? undefined : () => void updater(),
    openDraft: claimDraft && (() => navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_DRAFT, { claimDraft })),
  };
}
