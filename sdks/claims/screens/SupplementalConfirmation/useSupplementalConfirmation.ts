import { useAnalyticsOnFocus } from '@core/hooks';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { Screen } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useParams } from '../../navigation/useParams';

export function useOnlineSupplementalBenefitClaimsSubmissionConfirmation() {
  const { actionSuccessScreen, submitAnotherMetrics, viewSubmittedMetrics, ...texts } = useParams(
    Screen.ONLINE_SUPPLEMENTAL_CLAIM_CONFIRMATION,
  );
  const { metrics } = useClaimsContextOnly();
  const { toSubmissionLanding, toSubmittedClaims } = useSubmissionNavigation();
  useAnalyticsOnFocus({ tag: actionSuccessScreen });

  function onSubmitAnotherClaimPress() {
    metrics.trackAction(submitAnotherMetrics);
    toSubmissionLanding();
  }

  function onViewMemberSubmittedClaimPress() {
    metrics.trackAction(viewSubmittedMetrics);
    toSubmittedClaims();
  }

  return { onSubmitAnotherClaimPress, onViewMemberSubmittedClaimPress, texts };
}
