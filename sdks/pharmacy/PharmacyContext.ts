import type { SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { PharmacyFeatures, PharmacyParamList, PharmacyService } from './contract';

export interface PharmacySDKConfig extends SDKConfig {
  appState: { memberContext: MemberContext };
  services: ServiceFactories<{ pharmacy: PharmacyService }, BaseServiceContext>;
}

interface PharmacyContextValue extends SDKContext<object, object, PharmacyFeatures> {
  pharmacyService: PharmacyService;
}

export const {
  Context: PharmacyContext,
  Provider: PharmacyContextProvider,
  useContext: usePharmacyContext,
  useContextOnly: usePharmacyContextOnly,
} = createSDKContext<PharmacyContextValue, PharmacyParamList>('Pharmacy');
