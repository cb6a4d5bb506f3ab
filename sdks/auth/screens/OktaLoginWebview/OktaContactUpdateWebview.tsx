/*
 * Lets the user update contact data on a hosted page in the middle of a login, then finishes that
 * login. The redirect back to the app is the signal to go on.
 */
import { useAnalyticsOnFocus } from '@core/hooks';

import { useAuthContextOnly } from '../../AuthContext';
import { InterruptedLogin } from '../../components/InterruptedLogin';
import { AuthURLConfig } from '../../contract';
import { useLoginFlow } from '../../hooks/useLoginFlow';
import { AUTH_TAGS } from '../../tags';
import { LoginWaiting } from '../OktaLoginInterstitial/LoginWaiting';
import { HostedPage } from './HostedPage';

export function OktaContactUpdateWebview() {
  const { content, loginService, state } = useAuthContextOnly();
  const { fail, isLoggingIn, runLogin } = useLoginFlow();
  useAnalyticsOnFocus({ tag: AUTH_TAGS.STATES.CONTACT_UPDATE });

  const { interruptedLogin } = state;
  // Without an interrupted login there is no user name to go on with, so the waiting view stays.
  if (isLoggingIn || !interruptedLogin) return <LoginWaiting />;
  const { username } = interruptedLogin;
  // Continues with the same interrupted login, only with the flag turned off that asks for this
  // step.
  const finishLogin = () => loginService.continueLogin({ ...interruptedLogin, isContactUpdateRequired: false });

  return (
    <InterruptedLogin>
      <HostedPage
        label={content.oktaLogin.contactUpdateTitle}
        onFailure={(failure) => fail(failure, username)}
        onRedirect={() => void runLogin(finishLogin, username)}
        params={{ login_hint: username }}
        urlKey={AuthURLConfig.OKTA_LOGIN_CONTACT_UPDATE}
      />
    </InterruptedLogin>
  );
}
