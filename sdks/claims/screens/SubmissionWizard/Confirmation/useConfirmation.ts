import { type RouteProp, useRoute } from '@react-navigation/native';

import { AppUrl } from '@core/models';
import { resourceCache } from '@core/sdk';

import { useClaimsContext } from '../../../ClaimsContext';
import { type ClaimsParamList, Screen } from '../../../contract';
import { useSubmissionNavigation } from '../../../hooks/useSubmissionNavigation';

export function useOnlineClaimsSubmissionConfirmation() {
  const { claimsService, content, navigation, navigationHandler } = useClaimsContext(
    'onlineClaimsSubmissionConfirmation',
  );
  const { hasLeft, isOutOfService, isSuccess, isUnsettled } =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_RESULT>>().params;
  const [helpAction, helpTitle] = navigationHandler.canLinkTo(AppUrl.MESSAGE_CENTER_SUMMARY)
    ? [AppUrl.MESSAGE_CENTER_SUMMARY, content.gotoMessageCenter]
    : [AppUrl.CONTACT_US, content.contactUs];
  const { toSubmissionLanding, toSubmittedClaims } = useSubmissionNavigation({ isConfirmation: isSuccess });

  function lookForClaim() {
    // An earlier look may have come too soon.
    resourceCache(claimsService.onlineSubmittedClaims).clear();
    navigation.push(Screen.ONLINE_CLAIMS);
  }

  return {
    confirmationContent: isUnsettled
      ? content.unsettled
      : isSuccess
        ? content.success
        : { ...content.failure, ...(hasLeft && { message: content.submitAgain }) },
    content,
    help: { onPress: () => navigationHandler.linkTo({ action: helpAction }), title: helpTitle },
    isOutOfService,
    isSuccess,
    isUnsettled,
    onSubmitAnotherClaimPress: toSubmissionLanding,
    // Whoever can't tell whether the claim has arrived may have to send it again.
    onViewOnlineSubmittedPress: isUnsettled ? lookForClaim : toSubmittedClaims,
  };
}
