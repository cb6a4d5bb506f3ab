/*
 * Supplies the flags and press handlers for submitting claims and viewing sent ones, shared by the
 * two landing cards that offer them.
 */
import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, ClaimsFeatures, Screen } from '../../contract';

const TAGS = CLAIMS_TAGS.ACTIONS.LANDING;

export function useOnlineClaimSubmission() {
  const { features, metrics, navigation } = useClaimsContext();
  const hasCenter = features.isEnabled(ClaimsFeatures.CLAIMS_SUBMISSION_CENTER);

  return {
    canViewClaims: features.isEnabled(ClaimsFeatures.VIEW_ONLINE_CLAIMS),
    hasCenter,
    // The destination is the same with or without the center; the flag changes just the tag that
    // is tracked.
    onSubmitClaimPress() {
      metrics.trackAction(hasCenter ? TAGS.CLAIMS_HUB_MEMBER_SUBMITTED_CLAIMS_CENTER : TAGS.CLAIMS_HUB_SUBMIT_CLAIMS);
      navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_LANDING);
    },
    onViewClaimSubmittedPress() {
      metrics.trackAction(TAGS.CLAIMS_HUB_VIEW_MEMBER_SUBMITTED_CLAIMS_LINK);
      navigation.navigate(Screen.ONLINE_CLAIMS);
    },
  };
}
