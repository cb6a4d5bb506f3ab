import { InlineAlert } from '@ui';

import { Outcome } from '../../../components/Submission/Outcome';
import { SubmissionStep } from '../../../components/Submission/SubmissionStep';
import { useOnlineClaimsSubmissionConfirmation } from './useConfirmation';

export function OnlineClaimsSubmissionConfirmation() {
  const {
    confirmationContent: { headerTitle, message },
    content,
    isOutOfService,
    isSuccess,
    isUnsettled,
    onGotoMessageCenterPress,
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
      : [{ onPress: onGotoMessageCenterPress, title: content.gotoMessageCenter }];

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
