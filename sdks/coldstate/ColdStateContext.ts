import type { ImageSourcePropType } from 'react-native';

import type { ContentPages } from '@core/content';
import type { InAppBrowser, SDKConfig, WebviewUrlProvider } from '@core/host';
import type { BusinessContextConfig, MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { StoredAccount } from '@sdks/auth/contract';

import type { ColdStateContent } from './content/en';
import type { ColdStateFeatures, ColdStateParamList } from './contract';
import type { defaultStyles } from './styles';

export interface ColdState {
  /** Before login: the line of business, state and plan that the app is set to. */
  memberContext: MemberContext;
  storedAccounts: StoredAccount[];
}

interface ColdStateSettings {
  /** Present when start-up has failed. */
  appUnavailableErrorContext?: { isOperatingSystemNotSupported?: boolean };
  appUpdateAvailable: boolean;
  getHasOfflineIdCards?: () => Promise<boolean>;
  logo?: ImageSourcePropType;
  reloadApp: () => void;
  setBusinessContext: (config: BusinessContextConfig) => void;
  updateApp: () => void;
  webView: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

export interface ColdStateConfig extends SDKConfig, ColdStateSettings {
  /** The legal and help pages of the app content. */
  aboutContent: ContentPages;
  appState: ColdState;
}

export type ColdStateContextValue = ColdStateSettings &
  SDKContext<
    ColdStateContent & { aboutUs: ContentPages },
    ReturnType<typeof defaultStyles>,
    ColdStateFeatures,
    ColdState
  >;

export const {
  Provider: ColdStateContextProvider,
  useContext: useColdStateContext,
  useContextOnly: useColdStateContextOnly,
} = createSDKContext<ColdStateContextValue, ColdStateParamList>('ColdState');
