import type { InAppBrowser, SDKConfig, WebviewUrlProvider } from '@core/host';
import { createSDKContext, type SDKContext } from '@core/sdk';

import type { AboutContent } from './content';
import type { AboutFeatures, AboutParamList, LegalContent } from './contract';

export interface AboutSDKConfig extends SDKConfig {
  /** The legal sections of the app content, with the brand's and the state's own laid over them. */
  aboutContent: LegalContent;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

export type AboutContextValue = SDKContext<AboutContent, object, AboutFeatures> &
  Pick<AboutSDKConfig, 'aboutContent' | 'enabledFeatures' | 'webview' | 'webviewUrlProvider'>;

export const {
  Provider: AboutContextProvider,
  useContext: useAboutContext,
  useContextOnly: useAboutContextOnly,
} = createSDKContext<AboutContextValue, AboutParamList>('About');
