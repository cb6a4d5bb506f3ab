import { StackActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ServiceError, ServiceErrorType } from '@core/errors';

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
  return type === ServiceErrorType.CONNECTION ? 'connection' : 'other';
}

/** Runs a step of a login and leads to whatever follows from it. After a success the host replaces all these screens. */
export function useLoginFlow() {
  const { endSession, logger, metrics, navigation, setState } = useAuthContext();
  const route = useRoute();
  const [isLoggingIn, setIsLoggingIn] = useState(false);

  // The steps replace each other, so that going back from any of them leads to the login screen.
  function show<Name extends Screen>(screen: Name, params?: AuthParamList[Name]) {
    if (!navigation.isFocused()) return;
    navigation.dispatch((route.name === Screen.LOGIN ? StackActions.push : StackActions.replace)(screen, params));
  }

  function fail(failure: LoginFailure, username?: string) {
    metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_FAILURE);
    show(Screen.OKTA_LOGIN_INTERSTITIAL, { failure, username });
  }

  function onError(error: unknown, username?: string) {
    if (error instanceof BiometricLoginUnavailableError) return show(Screen.OKTA_LOGIN, { username });
    for (const [Interruption, screen] of INTERRUPTIONS) {
      if (!(error instanceof Interruption)) continue;
      setState({ interruptedLogin: error.loginResult });
      return show(screen);
    }
    logger.warn('Login failed', { error });
    void endSession();
    fail(failureOf(error), username);
  }

  async function runLogin(step: () => Promise<void>, username?: string): Promise<void> {
    setIsLoggingIn(true);
    metrics.startTrace(AuthPerformanceTraces.AUTH_SDK_LOGIN_TO_DASHBOARD_VIEW);
    try {
      await step();
      metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_SUCCESS);
    } catch (error) {
      // Any other screen is on its way out, and must not start its page again.
      if (route.name === Screen.LOGIN) setIsLoggingIn(false);
      onError(error, username);
    }
  }

  return { fail, isLoggingIn, runLogin };
}
