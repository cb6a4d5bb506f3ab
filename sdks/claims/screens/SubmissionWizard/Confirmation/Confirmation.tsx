import { AppUrl } from '@core/models';
import { InlineAlert } from '@ui';

import { useScopedClaimsContext } from '../../../ClaimsContext';
import { Outcome } from '../../../components/Submission/Outcome';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { Screen } from '../../../contract';
import { useSubmissionNavigation } from '../../../hooks/useSubmissionNavigation';
import { useParams } from '../../../navigation/useParams';

export function OnlineClaimsSubmissionConfirmation() {
  const { content, navigationHandler } = useScopedClaimsContext('onlineClaimsSubmissionConfirmation');
  const { isOutOfService, isSuccess } = useParams(Screen.ONLINE_CLAIM_SUBMISSION_RESULT);
  const { toSubmissionLanding, toSubmittedClaims } = useSubmissionNavigation();
  const { headerTitle, message } = isSuccess ? content.success : content.failure;

  const buttons = isSuccess
    ? [
        { onPress: toSubmissionLanding, title: content.submitAnotherClaim },
        { inverted: true, onPress: toSubmittedClaims, title: content.viewOnlineClaims },
      ]
    : [
        {
          onPress: () => navigationHandler.linkTo({ action: AppUrl.MESSAGE_CENTER_SUMMARY }),
          title: content.gotoMessageCenter,
        },
      ];

  return (
    <SubmissionStep buttons={buttons} title={content.formHeaderTitle}>
      {isOutOfService && (
        <InlineAlert
          networkRelated={false}
          testID="claims.onlineClaimSubmissionServiceInformation.outOfServiceDateError"
          type="error"
        >
          {content.errorOutofServiceMessage}
        </InlineAlert>
      )}
      <Outcome kind={isSuccess ? 'success' : 'error'} texts={[message]} title={headerTitle} />
    </SubmissionStep>
  );
}
