import { useState } from 'react';

import { getFullName } from '@core/format';
import { useAction, useAnalyticsOnFocus } from '@core/hooks';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { useLoginFlow } from '../../hooks/useLoginFlow';
import { CAREGIVER_TAGS } from '../../tags';

const { ACTIONS, STATES } = CAREGIVER_TAGS;

type Outcome = 'accessEnded' | 'over18' | 'thanks';

export function useCaregiverReattestation() {
  const { content, logger, loginService, metrics, navigation, state } = useAuthContext();
  const { isLoggingIn, runLogin } = useLoginFlow();
  const { addError, clearAlerts } = usePageAlert();
  const [isStillCaregiver, setIsStillCaregiver] = useState<boolean>();
  const login = state.interruptedLogin;
  // Nobody attests for an adult.
  const [outcome, setOutcome] = useState<Outcome | undefined>(login?.profile?.under18 === false ? 'over18' : undefined);
  const labels = content.caregiver.reattestation;
  useAnalyticsOnFocus({ tag: STATES.CAREGIVER_REATTESTATION });

  const attest = useAction(
    async (isCaregiverAttested: boolean) => {
      clearAlerts();
      await loginService.updateCaregiverAttestation({ isCaregiverAttested });
      setOutcome(isCaregiverAttested ? 'thanks' : 'accessEnded');
    },
    (error) => {
      logger.warn('Could not send the caregiver attestation', { error });
      addError(labels.error);
    },
  );

  function onOkayPress() {
    setOutcome(undefined);
    if (outcome === 'over18') metrics.trackAction(ACTIONS.CAREGIVER_LOGIN_OVER_18_OKAY_BUTTON);
    // The login screen ends the session of a login that was left.
    if (outcome !== 'thanks' || !login) return navigation.popToTop();
    metrics.trackAction(ACTIONS.CAREGIVER_LOGIN_THANKS_FOR_GUARDIAN_STATUS_BUTTON);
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
    onContinuePress() {
      metrics.trackAction(ACTIONS.CAREGIVER_REATTESTATION_CONTINUE_BUTTON);
      void attest.run(isStillCaregiver === true);
    },
    onOkayPress,
    setIsStillCaregiver,
  };
}
