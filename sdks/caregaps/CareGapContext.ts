/*
 * Defines the context that the care-gap screens share and the configuration it is built from.
 * CareGapSDK fills the provider, and components read it through the two hooks exported here.
 */
import type { SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { CareGapContent } from './content';
import type { CareGapFeatures, CareGapParamList } from './contract';
import type { CommercialCareGapService } from './services/CommercialCareGapService';
import type { CareGapStyles } from './styles';

export interface CareGapSDKConfig extends SDKConfig {
  appState: { memberContext: MemberContext };
  /**
   * The configuration holds a factory under careGap, while the context holds the finished service
   * under careGapService.
   */
  services: ServiceFactories<{ careGap: CommercialCareGapService }, BaseServiceContext>;
}

export interface CareGapContextValue extends SDKContext<CareGapContent, CareGapStyles, CareGapFeatures> {
  careGapService: CommercialCareGapService;
}

export const {
  Provider: CareGapContextProvider,
  useContext: useCareGapContext,
  useContextOnly: useCareGapContextOnly,
} = createSDKContext<CareGapContextValue, CareGapParamList>('CareGap');
