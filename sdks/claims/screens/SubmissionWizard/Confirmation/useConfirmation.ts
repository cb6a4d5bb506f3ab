import { AppUrl } from '@core/models';

import { useScopedClaimsContext } from '../../../ClaimsContext';
import { Screen } from '../../../contract';
import { useSubmissionNavigation } from '../../../hooks/useSubmissionNavigation';
import { useParams } from '../../../navigation/useParams';

export function useOnlineClaimsSubmissionConfirmation() {
  const { content, navigationHandler } = useScopedClaimsContext('onlineClaimsSubmissionConfirmation');
  const { isOutOfService, isSuccess } = useParams(Screen.ONLINE_CLAIM_SUBMISSION_RESULT);
  const { toSubmissionLanding, toSubmittedClaims } = useSubmissionNavigation();

  return {
    confirmationContent: isSuccess ? content.success : content.failure,
    content,
    isOutOfService,
    isSuccess,
    onGotoMessageCenterPress: () => navigationHandler.linkTo({ action: AppUrl.MESSAGE_CENTER_SUMMARY }),
    onSubmitAnotherClaimPress: toSubmissionLanding,
    onViewOnlineSubmittedPress: toSubmittedClaims,
  };
}
