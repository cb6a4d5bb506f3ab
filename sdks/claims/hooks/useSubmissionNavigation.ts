import { useNavigation } from '@react-navigation/native';

import { LongForm } from '@core/forms';
import { AppUrl } from '@core/models';

import { useClaimsContext } from '../ClaimsContext';
import { Screen } from '../contract';

/** The ways out of a submission. Each drops its steps, so that going back never reopens a claim that was left. */
export function useSubmissionNavigation() {
  const { navigation, navigationHandler, setState } = useClaimsContext();
  const stack = useNavigation<typeof navigation>();

  const leaveBy =
    (way: typeof navigation, onLeave?: () => void): typeof navigation.push =>
    (...args: Parameters<typeof navigation.push>) => {
      onLeave?.();
      const { routes, ...rest } = way.getState();
      // Not by `popToTop`, which asks about answers that would be lost.
      if (routes.length > 1) way.reset({ ...rest, index: 0, routes: routes.slice(0, 1) });
      way.push(...args);
    };
  const leaveFor = leaveBy(navigation);

  function toSubmissionLanding() {
    const [first] = navigation.getState().routes;
    const name = Screen.ONLINE_CLAIM_SUBMISSION_LANDING;
    // With the micro app it is the first screen, and would stay as the last claim has left it.
    if (first?.name === name) navigation.reset({ index: 0, routes: [{ name }] });
    else leaveFor(name);
  }

  return {
    /** Once a claim is sent. Whoever has gone back meanwhile must hear of it too, or they would send it again. */
    endWith: leaveBy(stack, () => setState({ form: new LongForm() })),
    leaveFor,
    /** What has kept a claim from being sent. It waits in this stack, also for whoever has gone on. */
    tell: stack.push,
    toClaims() {
      // With the micro app the landing is not in this stack.
      if (navigation.getState().routeNames.includes(Screen.LANDING)) navigation.popTo(Screen.LANDING);
      else navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
    },
    toSubmissionLanding,
    toSubmittedClaims: () => leaveFor(Screen.ONLINE_CLAIMS),
  };
}
