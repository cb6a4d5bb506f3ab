/*
 * Runs the terms of use step of a login that was interrupted for it. Continuing sends the
 * acceptance for the version held in state.interruptedLogin and then resumes the login with that
 * login's token. Errors of the step end the login or appear as a page alert, and submitting covers
 * both the update and the login that follows.
 */
import { useState } from 'react';

import { hasStatus } from '@core/errors';
import { useAction, useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';
import * as Auth from '@core/models/auth';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { useEndInterruptedLogin } from '../../hooks/useEndInterruptedLogin';
import { useLoginFlow } from '../../hooks/useLoginFlow';
import { AUTH_TAGS } from '../../tags';
import { TermsOfUseError } from '../../utils/errors/login';

export function useLoginTermsOfUse() {
  const {
    content,
    getIllustration,
    loginService,
    metrics,
    navigation,
    navigationHandler,
    state,
    styles,
    termsOfUseService,
  } = useAuthContext();
  const { addError, clearAlerts, renderAlerts } = usePageAlert();
  const { isLoggingIn, runLogin } = useLoginFlow();
  const endLogin = useEndInterruptedLogin();
  const [touToggle, setTouToggle] = useState(false);
  const labels = content.loginTermsOfUse;
  useAnalyticsOnFocus({ tag: AUTH_TAGS.STATES.TERMS_OF_USE });

  const accept = useAction(
    async () => {
      // The fallbacks keep this from throwing when the state holds no interrupted login.
      const { resumeToken = '', termsOfUseVersion = '', username } = state.interruptedLogin ?? {};
      await termsOfUseService.updateTermsOfUse({
        isAccepted: touToggle,
        termsOfUseType: Auth.TermsOfUseType.TERMS_AND_CONDITIONS,
        username,
        version: termsOfUseVersion,
      });
      // Has to follow the update: if that one throws, the login is not resumed and the error
      // handler below takes over. A 401 behind a TermsOfUseError ends the login as an expired
      // session, while other errors leave the user on the page to try again.
      await runLogin(
        () => loginService.login({ source: Auth.Login.SourceType.AUTO, token: resumeToken, username }),
        username,
      );
    },
    (error) =>
      error instanceof TermsOfUseError && hasStatus(error.cause, 401)
        ? endLogin('sessionExpired')
        : addError(labels.error),
  );

  return {
    getIllustration,
    labels,
    // Only leaves the screen. The interrupted login stays in the state until something else clears
    // it, as useLogin does when its screen regains focus.
    onCancelPress() {
      metrics.trackAction(AUTH_TAGS.ACTIONS.TERMS_OF_USE_CANCEL_BUTTON);
      navigation.popToTop();
    },
    onContinuePress() {
      metrics.trackAction(AUTH_TAGS.ACTIONS.TERMS_OF_USE_CONTINUE_BUTTON);
      // Removes the alert of an earlier try, which would otherwise stay beside the new one.
      clearAlerts();
      void accept.run();
    },
    onTermsOfUsePress() {
      metrics.trackAction(AUTH_TAGS.ACTIONS.TERMS_OF_USE_LINK);
      navigationHandler.linkTo({ action: AppUrl.ABOUT_TERMS, backToPrevious: true });
    },
    renderAlerts,
    setTouToggle,
    styles: styles.loginTermsOfUse,
    submitting: accept.loading || isLoggingIn,
    touToggle,
  };
}
