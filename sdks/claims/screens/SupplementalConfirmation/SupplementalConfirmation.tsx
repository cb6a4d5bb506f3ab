import { useAnalyticsOnFocus } from '@core/hooks';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { Outcome } from '../../components/Submission/Outcome';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { Screen } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { useParams } from '../../navigation/useParams';

export function OnlineSupplementalBenefitClaimsSubmissionConfirmation() {
  const params = useParams(Screen.ONLINE_SUPPLEMENTAL_CLAIM_CONFIRMATION);
  const { metrics } = useClaimsContextOnly();
  const { toSubmissionLanding, toSubmittedClaims } = useSubmissionNavigation();
  useAnalyticsOnFocus({ tag: params.actionSuccessScreen });

  function onSubmitAnotherClaimPress() {
    metrics.trackAction(params.submitAnotherMetrics);
    toSubmissionLanding();
  }

  function onViewMemberSubmittedClaimPress() {
    metrics.trackAction(params.viewSubmittedMetrics);
    toSubmittedClaims();
  }

  return (
    <SubmissionStep
      buttons={[
        { onPress: onSubmitAnotherClaimPress, title: params.submitAnotherClaim },
        { inverted: true, onPress: onViewMemberSubmittedClaimPress, title: params.viewHistoryPage },
      ]}
      title={params.title}
    >
      <Outcome kind="success" texts={[params.description]} title={params.subTitle} />
    </SubmissionStep>
  );
}
