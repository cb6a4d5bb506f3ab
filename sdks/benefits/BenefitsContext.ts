/*
 * Types and creates the React context that the benefits screens read. The host supplies a config
 * of app state, service factories and storage, and the context value is the SDK's own context
 * widened with the finished benefits service, an illustration lookup and that storage. Host
 * dependencies sit in one shared interface, so config and context value cannot drift apart on
 * them.
 */
import type { InAppBrowser, KeyValueStorage, SDKConfig, ServiceFactories, WebviewUrlProvider } from '@core/host';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { ProfileService } from '@sdks/profile/contract';

import type { BenefitsContent } from './content';
import type { BenefitsFeatures, BenefitsParamList, BenefitsService } from './contract';
import type { getIllustration } from './illustrations';
import type { BenefitsServiceContext, BenefitsState } from './services/BenefitsServiceContext';
import type { BenefitsStyles } from './styles';

/** What the host hands over and the screens use as it is. */
interface FromHost {
  profileService: ProfileService;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

export interface BenefitsSDKConfig extends SDKConfig, FromHost {
  /**
   * The host leaves out selectedUser because the SDK fills in that part of the state itself when
   * it starts.
   */
  appState: Omit<BenefitsState, 'selectedUser'>;
  services: ServiceFactories<{ benefits: BenefitsService }, BenefitsServiceContext>;
  storage: KeyValueStorage;
}

export interface BenefitsContextValue
  extends SDKContext<BenefitsContent, BenefitsStyles, BenefitsFeatures, BenefitsState>, FromHost {
  benefitsService: BenefitsService;
  getIllustration: typeof getIllustration;
  unencryptedStorage: KeyValueStorage;
}

export const {
  Context: BenefitsContext,
  Provider: BenefitsContextProvider,
  useContext: useBenefitsContext,
  useContextOnly: useBenefitsContextOnly,
} = createSDKContext<BenefitsContextValue, BenefitsParamList>('Benefits');
