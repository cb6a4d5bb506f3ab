import type { InAppBrowser, KeyValueStorage, SDKConfig, ServiceFactories, WebviewUrlProvider } from '@core/host';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { ProfileService } from '@sdks/profile/contract';

import type { BenefitsContent } from './content';
import type { BenefitsFeatures, BenefitsParamList, BenefitsService } from './contract';
import type { getIllustration } from './illustrations';
import type { BenefitsServiceContext, BenefitsState } from './services/BenefitsServiceContext';
import type { BenefitsStyles } from './styles';

export interface BenefitsSDKConfig extends SDKConfig {
  appState: Omit<BenefitsState, 'selectedUser'>;
  profileService: () => ProfileService;
  services: ServiceFactories<{ benefits: BenefitsService }, BenefitsServiceContext>;
  storage: KeyValueStorage;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

export interface BenefitsContextValue extends SDKContext<
  BenefitsContent,
  BenefitsStyles,
  BenefitsFeatures,
  BenefitsState
> {
  benefitsService: BenefitsService;
  getIllustration: typeof getIllustration;
  profileService: ProfileService;
  unencryptedStorage: KeyValueStorage;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

export const {
  Context: BenefitsContext,
  Provider: BenefitsContextProvider,
  useContext: useBenefitsContext,
  useContextOnly: useBenefitsContextOnly,
} = createSDKContext<BenefitsContextValue, BenefitsParamList>('Benefits');
