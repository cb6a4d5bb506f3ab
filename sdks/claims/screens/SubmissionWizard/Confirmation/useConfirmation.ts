import { type RouteProp, useRoute } from '@react-navigation/native';

import { AppUrl } from '@core/models';

import { useClaimsContext, useClaimsContextOnly } from '../../../ClaimsContext';
import type { ClaimsParamList, Screen } from '../../../contract';
import { useSubmissionNavigation } from '../../../hooks/useSubmissionNavigation';

export function useOnlineClaimsSubmissionConfirmation() {
  const { content, navigationHandler } = useClaimsContext('onlineClaimsSubmissionConfirmation');
  const unsettled = useClaimsContextOnly().content.onlineClaimUnsettled;
  const { isOutOfService, isSuccess, isUnsettled } =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_RESULT>>().params;
  const { toSubmissionLanding, toSubmittedClaims } = useSubmissionNavigation();

  return {
    confirmationContent: isUnsettled
      ? { headerTitle: unsettled.title, message: unsettled.body }
      : isSuccess
        ? content.success
        : content.failure,
    content,
    isOutOfService,
    isSuccess,
    isUnsettled,
    onGotoMessageCenterPress: () => navigationHandler.linkTo({ action: AppUrl.MESSAGE_CENTER_SUMMARY }),
    onSubmitAnotherClaimPress: toSubmissionLanding,
    onViewOnlineSubmittedPress: toSubmittedClaims,
  };
}
