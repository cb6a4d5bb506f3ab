/*
 * Shows the partner's site in a browser inside the app for as long as a connection is pending, and
 * watches its requests for the one that ends the visit.
 */
import type { WebViewRequest } from '@platform/webview';
import { InAppBrowser, shouldStartLoad } from '@ui';

import { readRedirect } from './connectRedirect';

interface ConnectPageProps {
  connection?: { abandon: (reason: string) => void; finish: () => void; uri: string };
}

/** The partner's site, where the member allows us to read a device. */
export function ConnectPage({ connection }: ConnectPageProps) {
  if (!connection) return null;
  const { abandon, finish, uri } = connection;

  // A redirect that ends the visit returns false, so that page is not loaded; other requests are
  // left to shouldStartLoad.
  function onShouldStartLoadWithRequest(request: WebViewRequest) {
    const outcome = readRedirect(request.url);
    if (outcome === 'connected') finish();
    if (outcome === 'refused') abandon('refused on the partner’s site');
    return outcome === undefined && shouldStartLoad(request);
  }

  return (
    <InAppBrowser
      onClosePress={() => abandon('closed')}
      onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
      source={{ uri }}
      visible
    />
  );
}
