import { AppUrl } from '@core/models';

import { useClaimsContext } from '../ClaimsContext';
import { Screen } from '../contract';

/** The ways out of a submission. Each drops its steps, so that going back never reopens a claim that was left. */
export function useSubmissionNavigation() {
  const { navigation, navigationHandler } = useClaimsContext();

  const leaveFor: typeof navigation.navigate = (...args: Parameters<typeof navigation.navigate>) => {
    // At the first screen it would close the whole stack.
    if (navigation.getState().index > 0) navigation.popToTop();
    navigation.navigate(...args);
  };

  function toSubmissionLanding() {
    const [first] = navigation.getState().routes;
    const name = Screen.ONLINE_CLAIM_SUBMISSION_LANDING;
    // With the micro app it is the first screen, and would stay as the last claim has left it.
    if (first?.name === name) navigation.reset({ index: 0, routes: [{ name }] });
    else leaveFor(name);
  }

  return {
    leaveFor,
    toClaims() {
      // With the micro app the landing is not in this stack.
      if (navigation.getState().routeNames.includes(Screen.LANDING)) navigation.popTo(Screen.LANDING);
      else navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
    },
    toSubmissionLanding,
    toSubmittedClaims: () => leaveFor(Screen.ONLINE_CLAIMS),
  };
}
