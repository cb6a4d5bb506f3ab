import { useMemo } from 'react';

import { AboutSDK } from '@sdks/about';

import { InAppBrowserWrapper } from '../../browser';
import { defaultSDKConfig, useTavrinContext } from '../../state';

export function AboutWrapper() {
  const appContext = useTavrinContext();
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'about'),
      aboutContent: appContext.content.aboutUs,
      webview: InAppBrowserWrapper,
      webviewUrlProvider: appContext.businessContext.getWebviewUrlProvider(),
    }),
    [appContext],
  );
  return <AboutSDK config={config} />;
}
