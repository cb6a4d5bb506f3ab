/*
 * Signs a user in on the identity provider's hosted page. The screen reads the route and shows an
 * attempt only while it has focus; the attempt opens the page with a code challenge, and the
 * redirect's address goes to the login service together with the matching verifier. The page's
 * links for a forgotten user name or password lead to the app's own recovery instead.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import * as Auth from '@core/models/auth';
import { PageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { AccountRecoveryOptions } from '../../constants';
import { AuthURLConfig } from '../../contract';
import { useLoginFlow } from '../../hooks/useLoginFlow';
import { useRecovery } from '../../hooks/useRecovery';
import type { AuthParamList, Screen } from '../../navigation/routes';
import { AUTH_TAGS } from '../../tags';
import { generateCodeChallenge, generateRandomString } from '../../utils/pkce';
import { LoginWaiting } from '../OktaLoginInterstitial/LoginWaiting';
import { HostedPage } from './HostedPage';

/**
 * Keeps the verifier for as long as it is mounted, so leaving the screen ends the attempt and
 * coming back starts a new one.
 */
function LoginAttempt({ username }: { username?: string }) {
  const { content, loginService } = useAuthContextOnly();
  const { fail, isLoggingIn, runLogin } = useLoginFlow();
  // Passing the function itself makes React call it on the first render only. A new verifier on a
  // later render would no longer match the challenge the page was opened with.
  const [codeVerifier] = useState(generateRandomString);
  const { startRecovery } = useRecovery();
  // The keys are compared with the last part of a link's path, so they have to match the
  // provider's page names.
  const exits = new Map([
    ['forgot-username', () => startRecovery(AccountRecoveryOptions.FORGOT_USERNAME)],
    ['forgot-password', () => startRecovery(AccountRecoveryOptions.FORGOT_PASSWORD)],
  ]);

  if (isLoggingIn) return <LoginWaiting />;
  return (
    <HostedPage
      exits={exits}
      label={content.oktaLogin.title}
      onFailure={(failure) => fail(failure, username)}
      onRedirect={(url) => {
        // The address is passed on whole, without reading the code from it here.
        const request = { source: Auth.Login.SourceType.KEYBOARD, codeVerifier, url, username } as const;
        void runLogin(() => loginService.login(request), username);
      }}
      params={{
        code_challenge: generateCodeChallenge(codeVerifier),
        code_challenge_method: 'S256',
        login_hint: username,
        // The phone may be shared, so an earlier session at the identity provider never signs anybody in.
        prompt: 'login',
        response_type: 'code',
        scope: 'openid profile offline_access',
      }}
      urlKey={AuthURLConfig.OKTA_LOGIN}
    />
  );
}

export function OktaLoginWebview() {
  const { params } = useRoute<RouteProp<AuthParamList, Screen.OKTA_LOGIN>>();
  useAnalyticsOnFocus({ tag: AUTH_TAGS.STATES.HOSTED_LOGIN });
  const { content } = useAuthContextOnly();
  // Coming back to the screen loads the page again, and every load has a verifier of its own.
  if (!useIsFocused()) return null;
  // The success alert appears only when registration led here; without parameters the page opens
  // with no user name filled in.
  return (
    <>
      {params?.fromRegistration && (
        <PageAlert body={content.register.accountCreated} title={content.register.welcome} type="success" />
      )}
      <LoginAttempt username={params?.username} />
    </>
  );
}
