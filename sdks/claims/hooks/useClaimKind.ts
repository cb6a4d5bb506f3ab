/*
 * Turns a chosen submission type, and possibly an answer to a question, into state and a
 * destination. The routing helper settles the type first, and what else it returns is stored
 * before any navigation. Supplemental types take a detour: their patient details are loaded first,
 * and the loading, error and dismissal values returned here belong to that lookup alone.
 */
import { useAction } from '@core/hooks';
import { AppUrl, Claims } from '@core/models';

import { useClaimsContext } from '../ClaimsContext';
import { type QuestionOption, Screen } from '../contract';
import { routeAnswer, SUPPLEMENTAL_TYPES } from '../utils/answerRouting';

const Type = Claims.SubmissionType;

/** Goes on with a claim of the kind that the member has settled on. */
export function useClaimKind() {
  const { claimsService, logger, navigation, navigationHandler, setState } = useClaimsContext();

  const openSupplementalClaim = useAction(
    async (type: Claims.SubmissionType) => {
      const details = await claimsService.getSupplementalClaimPatientDetails(type);
      // An empty patient list is treated as a failed lookup, so the form is never opened without
      // somebody to choose.
      if (details.patients.length === 0) throw new Error('No patient details found');
      // The member may have moved on during the lookup. A late answer then changes neither the
      // state nor the screen.
      if (!navigation.isFocused()) return;
      setState({ supplementalClaimPatientDetails: details });
      navigation.navigate(Screen.ONLINE_SUPPLEMENTAL_CLAIM_SUBMISSION, { selectedSupplementalClaimType: type });
    },
    (error) => logger.warn('Supplemental patient lookup failed', { error }),
  );

  function begin(type: Claims.SubmissionType, answer?: QuestionOption) {
    const { routeType, ...kindOfClaim } = routeAnswer(type, answer);
    setState(kindOfClaim);

    // The branches test routeType, which the answer may have made different from the type passed
    // in. Health screening comes before the supplemental list and so opens its form without a
    // patient lookup.
    if (routeType === Type.SPENDING_ACCOUNT) navigationHandler.linkTo({ action: AppUrl.SPENDING_ACCOUNTS });
    else if (routeType === Type.HEALTH_SCREENING)
      navigation.navigate(Screen.SUPPLEMENTAL_HEALTH_SCREENING_BENEFIT_FORM);
    else if (SUPPLEMENTAL_TYPES.includes(routeType)) void openSupplementalClaim.run(routeType);
    else navigation.navigate(Screen.MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION, { submissionType: routeType });
  }

  return {
    begin,
    dismissError: openSupplementalClaim.dismissError,
    error: openSupplementalClaim.error,
    isLoading: openSupplementalClaim.loading,
  };
}
