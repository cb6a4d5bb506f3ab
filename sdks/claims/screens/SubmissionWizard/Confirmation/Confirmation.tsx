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
    onGotoMessageCenterPress,
    onSubmitAnotherClaimPress,
    onViewOnlineSubmittedPress,
  } = useOnlineClaimsSubmissionConfirmation();
  const buttons = isSuccess
    ? [
        { onPress: onSubmitAnotherClaimPress, title: content.submitAnotherClaim },
        { inverted: true, onPress: onViewOnlineSubmittedPress, title: content.viewOnlineClaims },
      ]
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
