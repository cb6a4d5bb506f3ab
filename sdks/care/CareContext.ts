import type { InAppBrowser, SDKConfig, ServiceFactories, WebviewUrlProvider } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { CareContent } from './content';
import type { CareFeatures, CareParamList } from './contract';
import type { getIllustration } from './illustrations';
import type { CareService } from './services/CareService';
import type { CareStyles } from './styles';

interface CareState {
  memberContext: MemberContext;
}

/** What the host hands over and the screens use as it is. */
interface FromHost {
  /** The member's line shows the virtual visit in the device's browser, not in the app. */
  visitOpensOutside: boolean;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

export interface CareSDKConfig extends SDKConfig, FromHost {
  appState: CareState;
  services: ServiceFactories<{ care: CareService }, BaseServiceContext>;
}

export interface CareContextValue extends SDKContext<CareContent, CareStyles, CareFeatures, CareState>, FromHost {
  careService: CareService;
  getIllustration: typeof getIllustration;
}

export const {
  Provider: CareContextProvider,
  useContext: useCareContext,
  useContextOnly: useCareContextOnly,
} = createSDKContext<CareContextValue, CareParamList>('Care');
