/*
 * Settles whether a caregiver may go on with an interrupted login. The answer is sent to the
 * service, and a no also removes the account from the phone. The outcome then opens a dialog, and
 * `onOkayPress` decides what follows: a yes resumes the login, a no returns to the first screen.
 * For an adult member the dialog comes first, and closing it sends a no.
 */
import { useState } from 'react';

import { hasStatus } from '@core/errors';
import { getFullName } from '@core/format';
import { useAction, useAnalyticsOnFocus } from '@core/hooks';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { useEndInterruptedLogin } from '../../hooks/useEndInterruptedLogin';
import { useLoginFlow } from '../../hooks/useLoginFlow';
import { CAREGIVER_TAGS } from '../../tags';

const { ACTIONS, STATES } = CAREGIVER_TAGS;

/**
 * Names the dialog to show and is also its key in `labels`.
 */
type Outcome = 'accessEnded' | 'over18' | 'thanks';

export function useCaregiverReattestation() {
  const { accountManager, content, logger, loginService, metrics, navigation, removeSavedIdCards, setState, state } =
    useAuthContext();
  const { isLoggingIn, runLogin } = useLoginFlow();
  const endLogin = useEndInterruptedLogin();
  const { addError, clearAlerts } = usePageAlert();
  const login = state.interruptedLogin;
  // Compares with false on purpose: a missing login, profile or age flag does not count as adult.
  const isAdult = login?.profile?.under18 === false;
  // For an adult both states start filled, so the screen opens with the `over18` dialog and the
  // answer no.
  const [isStillCaregiver, setIsStillCaregiver] = useState(isAdult ? false : undefined);
  const [outcome, setOutcome] = useState<Outcome | undefined>(isAdult ? 'over18' : undefined);
  const labels = content.caregiver.reattestation;
  useAnalyticsOnFocus({ tag: STATES.CAREGIVER_REATTESTATION });

  /** The phone would go on offering an account, and the card saved from it, that are no longer theirs. */
  async function forgetAccount() {
    // Failures are logged and go no further. The service has accepted the answer by now, so a
    // failed cleanup must not be reported as a failed attestation. Without a username the work
    // ends after the cards.
    try {
      await removeSavedIdCards(Object.values(login?.profile?.ids ?? {}));
      if (!login?.username) return;
      await accountManager.removeStoredAccount(login.username);
      setState({ storedAccounts: await accountManager.getStoredAccounts() });
    } catch (error) {
      logger.warn('Could not forget an account', { error });
    }
  }

  const attest = useAction(
    async (isCaregiverAttested: boolean) => {
      clearAlerts();
      await loginService.updateCaregiverAttestation({ isCaregiverAttested });
      if (!isCaregiverAttested) await forgetAccount();
      // An adult has already seen their dialog, so the screen closes without a second one.
      if (isAdult) navigation.popToTop();
      else setOutcome(isCaregiverAttested ? 'thanks' : 'accessEnded');
    },
    (error) => {
      logger.warn('Could not send the caregiver attestation', { error });
      // An expired session cannot be mended by another try, so the login ends; after other errors
      // the member can press again.
      if (hasStatus(error, 401)) endLogin('sessionExpired');
      else addError(labels.error);
    },
  );

  function onOkayPress() {
    // Closes the dialog, but `outcome` keeps its value within this call, so the checks below still
    // see which dialog was closed.
    setOutcome(undefined);
    if (outcome === 'over18') {
      metrics.trackAction(ACTIONS.CAREGIVER_LOGIN_OVER_18_OKAY_BUTTON);
      // Frees the member for an account of their own.
      return void attest.run(false);
    }
    // The login screen ends the session of a login that was left.
    if (outcome !== 'thanks' || !login) return navigation.popToTop();
    metrics.trackAction(ACTIONS.CAREGIVER_LOGIN_THANKS_FOR_GUARDIAN_STATUS_BUTTON);
    // Clears the flag in a copy of the login, so that the resumed login does not ask for the
    // attestation again.
    return void runLogin(
      () => loginService.continueLogin({ ...login, requiresCaregiverReattestation: false }),
      login.username,
    );
  }

  return {
    dialog: outcome && labels[outcome],
    isStillCaregiver,
    isSubmitting: attest.loading || isLoggingIn,
    labels,
    memberName: getFullName(login?.profile),
    onCancelPress() {
      metrics.trackAction(ACTIONS.CAREGIVER_REATTESTATION_CANCEL_BUTTON);
      navigation.popToTop();
    },
    // Sends true for an explicit yes from the caregiver of a minor; an undefined answer goes out
    // as false.
    onContinuePress() {
      metrics.trackAction(ACTIONS.CAREGIVER_REATTESTATION_CONTINUE_BUTTON);
      // Nobody attests for an adult.
      void attest.run(isStillCaregiver === true && !isAdult);
    },
    onOkayPress,
    setIsStillCaregiver,
  };
}
