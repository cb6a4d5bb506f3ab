import type { ReactElement } from 'react';

import type { LongForm } from '@core/forms';
import type { InAppBrowser, SDKConfig, ServiceFactories, WebviewUrlProvider } from '@core/host';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BenefitsService } from '@sdks/benefits/contract';
import type { DocumentsService } from '@sdks/documents/contract';
import type { ProfileService } from '@sdks/profile/contract';

import type { ClaimsContent } from './content';
import type { ClaimsFeatures, ClaimsIllustrationAsset, ClaimsParamList } from './contract';
import type { ClaimsService, ClaimsServiceContext } from './services/ClaimsService';
import type { PaymentsService } from './services/PaymentsService';
import type { ClaimsAppState, ClaimsState } from './state';
import type { ClaimsStyles } from './styles';

/** What the host hands over and the screens use as it is. */
interface FromHost {
  benefitsService: BenefitsService;
  documentsService: DocumentsService;
  profileService: ProfileService;
  webview: InAppBrowser;
  webviewUrlProvider: WebviewUrlProvider;
}

export interface ClaimsSDKConfig extends SDKConfig, FromHost {
  appState: ClaimsAppState;
  services: ServiceFactories<{ claims: ClaimsService; payments: PaymentsService }, ClaimsServiceContext>;
}

export interface ClaimsContextValue
  extends SDKContext<ClaimsContent, ClaimsStyles, ClaimsFeatures, ClaimsState>, FromHost {
  claimsService: ClaimsService;
  /** Without a width a drawing fills the width of its parent. */
  getIllustration: (asset: ClaimsIllustrationAsset, props?: { width?: number }) => ReactElement;
  /** Whether this is still the claim that is filled in, and no other was begun since. */
  isInProgress: (form: LongForm) => boolean;
  paymentsService: PaymentsService;
}

export const {
  Context: ClaimsContext,
  Provider: ClaimsContextProvider,
  useContext: useClaimsContext,
  useContextOnly: useClaimsContextOnly,
} = createSDKContext<ClaimsContextValue, ClaimsParamList>('Claims');
