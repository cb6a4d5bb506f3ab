/*
 * Picks the texts and handlers for the service date outcome. The test kit flow selects the covid
 * texts and also rules out additional coverage, even if the form says that there is other
 * insurance; an unanswered indicator counts as none.
 */
import { useClaimsContext } from '../../ClaimsContext';
import { Screen } from '../../contract';
import { useOutcome } from '../../hooks/useOutcome';

export function useOnlineClaimServiceDateFailure() {
  const { content, state } = useClaimsContext('onlineClaimServiceDateFailure');
  const { fullName, isTestKitFlow, lastStep, leaveFor, toOtherInsurance, toSubmittedClaims } = useOutcome();

  return {
    body: isTestKitFlow ? content.covid : content.medical,
    content,
    fullName,
    isAdditionalCoverage: state.onlineClaimFormValues.otherInsuranceIndicator === true && !isTestKitFlow,
    lastStep,
    onOtherInsuranceClaimPress: toOtherInsurance,
    onSubmitAnotherClaimPress: () => leaveFor(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE),
    onViewSubmittedClaimPress: toSubmittedClaims,
  };
}
