/*
 * Holds the step of the recovery's last screen and what that screen shows for it. The flow decides
 * the first step, and the component moves on through `setStep`. The member's contacts and the line
 * of business decide whether the username can be mailed.
 */
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Business, ContactInfoSubType } from '@core/models';

import { useAuthContext } from '../../AuthContext';
import { AccountRecoveryOptions } from '../../constants';
import { useProvenStep } from '../../hooks/useProvenStep';
import { useRecovery } from '../../hooks/useRecovery';
import { Screen } from '../../navigation/routes';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';

/**
 * The order is username, password, changed; a forgotten password enters at the second.
 */
type Step = 'username' | 'password' | 'changed';

export function useAccountRecoveryForgotPassword() {
  const { content, metrics, navigation, state, styles } = useAuthContext();
  const { flow, memberInfo } = useRecovery();
  const { otp, username } = memberInfo;
  const hasEmail = otp.some(({ channel }) => channel === ContactInfoSubType.EMAIL);
  // The flow is read for the first render alone, so a later change of it does not move the member
  // to another step.
  const [step, setStep] = useState<Step>(flow === AccountRecoveryOptions.FORGOT_PASSWORD ? 'password' : 'username');
  useProvenStep({ isDone: step === 'changed' });
  useAnalyticsOnFocus({ tag: ACCOUNT_RECOVERY_TAGS.STATES.CLOSING });

  return {
    labels: content.accountRecovery.closing,
    offersEmail: hasEmail && step === 'username' && state.business === Business.COMMERCIAL,
    onSignInPress() {
      metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.SIGN_IN_BUTTON);
      // Replaces this screen instead of stacking on it, so going back from the login does not
      // return to a finished recovery.
      navigation.replace(Screen.OKTA_LOGIN, { username });
    },
    setStep,
    step,
    styles: styles.accountRecoveryForgotPassword,
    username,
  };
}
