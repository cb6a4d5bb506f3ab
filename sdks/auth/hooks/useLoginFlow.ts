import { StackActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isConnectionError, ServiceError, ServiceErrorType } from '@core/errors';
import { useRefocusEffect } from '@core/hooks';

import { useAuthContext } from '../AuthContext';
import { AuthPerformanceTraces } from '../contract';
import { Screen, type AuthParamList, type LoginFailure } from '../navigation/routes';
import { AUTH_TAGS } from '../tags';
import {
  BiometricLoginUnavailableError,
  LoginCaregiverReattestationRequiredError,
  LoginContactUpdateRequiredError,
  LoginTermsOfUseError,
  LoginTwoFactorRequiredError,
} from '../utils/errors/login';

/** The screen at which a member does what has interrupted their login. */
const INTERRUPTIONS = [
  [LoginTermsOfUseError, Screen.LOGIN_TERMS_OF_USE],
  [LoginCaregiverReattestationRequiredError, Screen.CAREGIVER_REATTESTATION],
  [LoginContactUpdateRequiredError, Screen.OKTA_LOGIN_CONTACT_UPDATE],
] as const;

function failureOf(error: unknown): LoginFailure {
  if (error instanceof LoginTwoFactorRequiredError) return 'verification';
  const type = error instanceof ServiceError ? error[ServiceError.TYPE] : undefined;
  if (type === ServiceErrorType.MINIMUM_APP_VERSION) return 'outdatedApp';
  return isConnectionError(error) ? 'connection' : 'other';
}

/** Runs a step of a login and leads to whatever follows from it. After a success the host replaces all these screens. */
export function useLoginFlow() {
  const { content, endSession, logger, loginService, metrics, navigation, setState } = useAuthContext();
  const route = useRoute();
  const [isLoggingIn, setIsLoggingIn] = useState(false);
  const attempt = useRef<object>(undefined);
  const wasGivenUp = useRef(false);

  // Whoever leaves a running login has given it up: its answer must not reach whoever logs in next.
  const giveUp = useEffectEvent(() => {
    if (!attempt.current) return;
    attempt.current = undefined;
    wasGivenUp.current = true;
    setIsLoggingIn(false);
    void endSession();
  });
  useEffect(() => navigation.addListener('blur', () => giveUp()), [navigation]);
  useEffect(() => () => giveUp(), []);
  useRefocusEffect(() => {
    // The step was for that login.
    if (wasGivenUp.current) navigation.popToTop();
    wasGivenUp.current = false;
  });

  // The steps replace each other, so that going back from any of them leads to the login screen.
  function show<Name extends Screen>(screen: Name, params?: AuthParamList[Name]) {
    if (!navigation.isFocused()) return;
    navigation.dispatch((route.name === Screen.LOGIN ? StackActions.push : StackActions.replace)(screen, params));
  }

  function fail(failure: LoginFailure, username?: string, isBiometric?: boolean) {
    metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_FAILURE);
    show(Screen.OKTA_LOGIN_INTERSTITIAL, { failure, isBiometric, username });
  }

  function onError(error: unknown, username?: string, isBiometric?: boolean) {
    if (error instanceof BiometricLoginUnavailableError) return show(Screen.OKTA_LOGIN, { username });
    for (const [Interruption, screen] of INTERRUPTIONS) {
      if (!(error instanceof Interruption)) continue;
      setState({ interruptedLogin: error.loginResult });
      return show(screen);
    }
    logger.warn('Login failed', { error });
    void endSession();
    fail(failureOf(error), username, isBiometric);
  }

  async function runLogin(step: () => Promise<void>, username?: string, isBiometric?: boolean): Promise<void> {
    if (!navigation.isFocused()) return;
    const thisAttempt = {};
    attempt.current = thisAttempt;
    setIsLoggingIn(true);
    metrics.startTrace(AuthPerformanceTraces.AUTH_SDK_LOGIN_TO_DASHBOARD_VIEW);
    try {
      await step();
      metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_SUCCESS);
    } catch (error) {
      if (attempt.current !== thisAttempt) return;
      attempt.current = undefined;
      // Any other screen is on its way out, and must not start its page again.
      if (route.name === Screen.LOGIN) setIsLoggingIn(false);
      onError(error, username, isBiometric);
    }
  }

  function runBiometricLogin(username: string): Promise<void> {
    return runLogin(() => loginService.biometricLogin(username, content.login.biometricPrompt), username, true);
  }

  return { fail, isLoggingIn, runBiometricLogin, runLogin };
}
