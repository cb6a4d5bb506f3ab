import { useClaimsContext } from '../ClaimsContext';
import { Screen } from '../contract';

/** The ways out of a submission. Each drops its steps, so that going back never reopens a claim that was left. */
export function useSubmissionNavigation() {
  const { navigation } = useClaimsContext();

  const leaveFor: typeof navigation.navigate = (...args: Parameters<typeof navigation.navigate>) => {
    navigation.popToTop();
    navigation.navigate(...args);
  };

  return {
    leaveFor,
    toClaims: () => navigation.popTo(Screen.LANDING),
    toSubmissionLanding: () => leaveFor(Screen.ONLINE_CLAIM_SUBMISSION_LANDING),
    toSubmittedClaims: () => leaveFor(Screen.ONLINE_CLAIMS),
  };
}
