import { InlineAlert } from '@ui';

import { Outcome } from '../../../components/Submission/Outcome';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { useOnlineClaimsSubmissionConfirmation } from './useConfirmation';

export function OnlineClaimsSubmissionConfirmation() {
  const {
    confirmationContent: { headerTitle, message },
    content,
    help,
    isOutOfService,
    isSuccess,
    isUnsettled,
    onSubmitAnotherClaimPress,
    onViewOnlineSubmittedPress,
  } = useOnlineClaimsSubmissionConfirmation();
  const viewSubmitted = { onPress: onViewOnlineSubmittedPress, title: content.viewOnlineClaims };
  const buttons = isSuccess
    ? [
        { onPress: onSubmitAnotherClaimPress, title: content.submitAnotherClaim },
        { ...viewSubmitted, inverted: true },
      ]
    : isUnsettled
      ? [viewSubmitted]
      : [help];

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
