/*
 * Types what the host hands in and what the screens read, and creates the context that carries it.
 * The config and the context value share the FromHost members, but the pages arrive as
 * aboutContent and are read as content.aboutUs, while appState becomes the state.
 */
import type { ImageSourcePropType } from 'react-native';

import type { ContentPages } from '@core/content';
import type { InAppBrowser, SDKConfig, WebviewUrlProvider } from '@core/host';
import type { BusinessContextConfig, MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { StoredAccount } from '@sdks/auth/contract';

import type { ColdStateContent } from './content';
import type { ColdStateFeatures, ColdStateParamList } from './contract';
import type { ColdStateStyles } from './styles';

export interface ColdState {
  /** Before login: the line of business, state and plan that the app is set to. */
  memberContext: MemberContext;
  storedAccounts: StoredAccount[];
}

/**
 * A member added here is at once asked of the host and offered to the screens, since both types
 * below include it.
 */
interface FromHost {
  /** Present when start-up has failed. */
  appUnavailableErrorContext?: { isOperatingSystemNotSupported?: boolean };
  appUpdateAvailable: boolean;
  getHasOfflineIdCards?: () => Promise<boolean>;
  logo?: ImageSourcePropType;
  reloadApp: () => void;
  setBusinessContext: (config: BusinessContextConfig) => void;
  updateApp: () => void;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

export interface ColdStateSDKConfig extends SDKConfig, FromHost {
  /** The legal and help pages of the app content. */
  aboutContent: ContentPages;
  appState: ColdState;
}

export type ColdStateContextValue = FromHost &
  SDKContext<ColdStateContent & { aboutUs: ContentPages }, ColdStateStyles, ColdStateFeatures, ColdState>;

/**
 * The generic names are renamed here, so that imports tell this context from those of other SDKs.
 */
export const {
  Provider: ColdStateContextProvider,
  useContext: useColdStateContext,
  useContextOnly: useColdStateContextOnly,
} = createSDKContext<ColdStateContextValue, ColdStateParamList>('ColdState');
