import type { SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { PharmacyContent } from './content';
import type { PharmacyFeatures, PharmacyParamList, PharmacyService } from './contract';
import type { PharmacyStyles } from './styles';

export interface PharmacySDKConfig extends SDKConfig {
  appState: { memberContext: MemberContext };
  services: ServiceFactories<{ pharmacy: PharmacyService }, BaseServiceContext>;
}

export interface PharmacyContextValue extends SDKContext<PharmacyContent, PharmacyStyles, PharmacyFeatures> {
  pharmacyService: PharmacyService;
}

export const {
  Context: PharmacyContext,
  Provider: PharmacyContextProvider,
  useContext: usePharmacyContext,
  useContextOnly: usePharmacyContextOnly,
} = createSDKContext<PharmacyContextValue, PharmacyParamList>('Pharmacy');
