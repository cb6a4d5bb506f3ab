/*
 * Supplies the confirmation screen with its texts and button handlers. Texts and analytics tags
 * all arrive as route parameters, so the caller that navigates here must pass them.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { ClaimsParamList, Screen } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';

export function useOnlineSupplementalBenefitClaimsSubmissionConfirmation() {
  // The three analytics values are taken out by name, and whatever else the parameters hold
  // becomes `texts`. A further tag must be taken out here too, or it would end up among them.
  const { actionSuccessScreen, submitAnotherMetrics, viewSubmittedMetrics, ...texts } =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_SUPPLEMENTAL_CLAIM_CONFIRMATION>>().params;
  const { metrics } = useClaimsContextOnly();
  const { toSubmissionLanding, toSubmittedClaims } = useSubmissionNavigation({ isConfirmation: true });
  useAnalyticsOnFocus({ tag: actionSuccessScreen });

  function onSubmitAnotherClaimPress() {
    // The action is tracked before the navigation leaves this screen.
    metrics.trackAction(submitAnotherMetrics);
    toSubmissionLanding();
  }

  function onViewMemberSubmittedClaimPress() {
    metrics.trackAction(viewSubmittedMetrics);
    toSubmittedClaims();
  }

  return { onSubmitAnotherClaimPress, onViewMemberSubmittedClaimPress, texts };
}
