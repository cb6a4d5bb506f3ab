import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { WebviewSource, WebviewUrlParams } from '@core/host';
import { afterLogout } from '@core/lifecycle';
import { shouldStartLoad, TavrinWebView } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import type { AuthURLConfig } from '../../contract';
import type { LoginFailure } from '../../navigation/routes';
import { generateRandomHexString } from '../../utils/pkce';
import { checkRedirect, pageNameOf } from './redirect';

interface HostedPageProps {
  /** Links of the page that the app follows itself, by the last part of their path. */
  exits?: ReadonlyMap<string, () => void>;
  label: string;
  onFailure: (failure: LoginFailure) => void;
  /** The page has ended at the app's redirect address, with this load's `state`. */
  onRedirect: (url: string) => void;
  params: WebviewUrlParams;
  urlKey: AuthURLConfig;
}

/** One load of a page of the identity provider. It ends once, in a redirect or a failure. */
export function HostedPage({ exits, label, onFailure, onRedirect, params, urlKey }: HostedPageProps) {
  const { language, loginClient, oktaAuthorizationUrl, webviewUrlProvider } = useAuthContextOnly();
  const [state] = useState(() => generateRandomHexString(32));
  const [source, setSource] = useState<WebviewSource>();
  const hasEnded = useRef(false);

  function end(action: () => void) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    action();
  }

  const resolveSource = useEffectEvent(async () => {
    if (!oktaAuthorizationUrl) throw new Error('No identity provider is configured');
    // A logout ends by clearing all cookies, and would take this page's with them.
    await afterLogout();
    const { clientId, redirectUri } = loginClient;
    const request = {
      ...params,
      client_id: clientId,
      redirect_uri: redirectUri,
      state,
      ui_locales: language.toLowerCase(),
    };
    return webviewUrlProvider.resolveUrl(urlKey, request);
  });
  const onUnresolved = useEffectEvent(() => end(() => onFailure('other')));
  useEffect(() => {
    resolveSource().then(setSource, () => onUnresolved());
  }, []);

  /** True for the redirect address and the exits, which the web view has no need to load. */
  function intercept(url: string): boolean {
    const exit = exits?.get(pageNameOf(url, oktaAuthorizationUrl));
    if (exit) {
      end(exit);
      return true;
    }
    const verdict = checkRedirect(url, loginClient.redirectUri, state);
    if (verdict === 'elsewhere') return false;
    end(() => (verdict === 'genuine' ? onRedirect(url) : onFailure('other')));
    return true;
  }

  if (!source) return null;
  return (
    <TavrinWebView
      aria-label={label}
      onError={({ nativeEvent }) => intercept(nativeEvent.url) || end(() => onFailure('connection'))}
      onHttpError={({ nativeEvent }) => intercept(nativeEvent.url) || end(() => onFailure('other'))}
      // Android does not ask before the redirect that follows a posted form.
      onNavigationStateChange={({ url }) => intercept(url)}
      onShouldStartLoadWithRequest={(request) => !intercept(request.url) && shouldStartLoad(request)}
      source={source}
      testID="auth.hostedPage"
    />
  );
}
