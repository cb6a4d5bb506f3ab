import type { SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { ProfileContent } from './content';
import type { ProfileFeatures, ProfileParamList, ProfileService } from './contract';

export interface ProfileSDKConfig extends SDKConfig {
  appState: { memberContext: MemberContext };
  services: ServiceFactories<{ profile: ProfileService }, BaseServiceContext>;
}

export interface ProfileContextValue extends SDKContext<ProfileContent, object, ProfileFeatures> {
  profileService: ProfileService;
}

export const {
  Context: ProfileContext,
  Provider: ProfileContextProvider,
  useContext: useProfileContext,
  useContextOnly: useProfileContextOnly,
} = createSDKContext<ProfileContextValue, ProfileParamList>('Profile');
