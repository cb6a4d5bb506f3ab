/*
 * Hosts the about SDK, giving it the app's default configuration, the merged legal content and the
 * in-app browser. The configuration is rebuilt when the app context changes, and otherwise keeps
 * its identity between renders.
 */
import { useMemo } from 'react';

import { AboutSDK } from '@sdks/about';

import { InAppBrowserWrapper } from '../../browser';
import { defaultSDKConfig, useTavrinContext } from '../../state';
import { getAboutContent } from './getAboutContent';

export function AboutWrapper() {
  const appContext = useTavrinContext();
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'about'),
      aboutContent: getAboutContent(appContext),
      webview: InAppBrowserWrapper,
      webviewUrlProvider: appContext.businessContext.getWebviewUrlProvider(),
    }),
    [appContext],
  );
  return <AboutSDK config={config} />;
}
