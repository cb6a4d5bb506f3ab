import { useNavigation, useRoute } from '@react-navigation/native';

import { LongForm, useHasAnswers } from '@core/forms';
import { AppUrl } from '@core/models';
import { closeScreens, inPlaceOf } from '@core/navigation';
import { UnsettledWriteError } from '@core/service';

import { useClaimsContext } from '../ClaimsContext';
import { Screen } from '../contract';
import { OutOfServiceDateError } from '../services/errors';

interface SubmissionNavigationOptions {
  /** The screen says that a claim was sent: any answers that are held now belong to another one, whose steps stay. */
  isConfirmation?: boolean;
  /** Whether the claim that is sent here is the one that the steps are for. */
  isInHand?: boolean;
}

/** The ways out of a submission. Each drops its steps, so that going back never reopens a claim that was left. */
export function useSubmissionNavigation({ isConfirmation = false, isInHand = true }: SubmissionNavigationOptions = {}) {
  const { isInProgress, navigation, navigationHandler, setState, state } = useClaimsContext();
  const stack = useNavigation<typeof navigation>();
  const { key } = useRoute();
  const hasOtherClaim = useHasAnswers(state.form) && isConfirmation;

  const leaveBy =
    (way: typeof navigation): typeof navigation.push =>
    (...args: Parameters<typeof navigation.push>) => {
      const { routes, ...rest } = way.getState();
      // Not by `popToTop`, which asks about answers that would be lost.
      if (routes.length > 1) way.reset({ ...rest, index: 0, routes: routes.slice(0, 1) });
      way.push(...args);
    };
  const leaveFor = hasOtherClaim ? navigation.push : leaveBy(navigation);

  /** Or back to the claim that the member has begun while the last one was on its way. */
  function toSubmissionLanding() {
    if (hasOtherClaim) {
      navigation.goBack();
      return;
    }
    const [first] = navigation.getState().routes;
    const name = Screen.ONLINE_CLAIM_SUBMISSION_LANDING;
    // With the micro app it is the first screen, and would stay as the last claim has left it.
    if (first?.name === name) navigation.reset({ index: 0, routes: [{ name }] });
    else leaveFor(name);
  }

  function toClaims() {
    const { routeNames, routes } = navigation.getState();
    if (routeNames.includes(Screen.LANDING)) {
      navigation.popTo(Screen.LANDING);
      return;
    }
    // With the micro app the landing is not in this stack, where the steps would wait for the next claim.
    const [first] = routes;
    if (first) navigation.reset({ index: 0, routes: [{ name: first.name }] });
    navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
  }

  /** What was given is asked about first. */
  const askBefore = (leave: () => void) => () => closeScreens(navigation.getState().routes, { leave });

  return {
    cancel: askBefore(toClaims),
    cancelToCenter: askBefore(() => navigation.popTo(Screen.ONLINE_CLAIM_SUBMISSION_LANDING)),
    /** Once a claim is sent. Whoever has gone back meanwhile must hear of it too, or they would send it again. */
    endWith(...args: Parameters<typeof navigation.push>) {
      if (!isInHand || !isInProgress(state.form)) {
        const [name, params] = args;
        stack.dispatch(inPlaceOf([Screen.ONLINE_CLAIM_DUPLICATE_SUBMISSION], { name, params }));
        return;
      }
      setState({ deletedClaimLines: undefined, form: new LongForm() });
      leaveBy(stack)(...args);
    },
    hasOtherClaim,
    leaveFor,
    /** What has kept a claim from being sent. It waits in this stack, also for whoever has gone on. */
    tell: stack.push,
    /** The screen that sends shows its failure itself, unless it was left. The older wizard, which has a `step`, does not. */
    tellFailure(error: unknown, step?: number) {
      const hasLeft = stack.getState().routes.every((route) => route.key !== key);
      if (!hasLeft && step === undefined) return;
      stack.push(Screen.ONLINE_CLAIM_SUBMISSION_RESULT, {
        hasLeft,
        isOutOfService: error instanceof OutOfServiceDateError,
        isSuccess: false,
        isUnsettled: error instanceof UnsettledWriteError,
        step,
      });
    },
    toClaims,
    toSubmissionLanding,
    toSubmittedClaims: () => leaveFor(Screen.ONLINE_CLAIMS),
  };
}
