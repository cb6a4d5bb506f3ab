/*
 * Defines what the health pass screens share: the state, the configuration the host hands in, and
 * the context value that joins the two with the service. The provider and both hooks come from one
 * createSDKContext call, so they agree on the same value type.
 */
import type { SDKConfig, SecureStorage, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { ToggleUser } from '@ui';

import type { HealthPassContent } from './content';
import type { HealthPassFeatures, HealthPassParamList } from './contract';
import type { HealthPassService } from './services/HealthPassService';
import type { CovidPass, HealthPassServiceContext } from './services/types';
import type { HealthPassStyles } from './styles';

/**
 * The pass and its flags belong to selectedMember. Code that changes the pass on the back end sets
 * needsRefresh rather than editing healthPass, as the photo upload does.
 */
export interface HealthPassState {
  hasLoadFailed: boolean;
  /** The selected member's, as last loaded. */
  healthPass?: CovidPass;
  isHealthPassVisible: boolean;
  memberContext: MemberContext;
  /** Set until the selected member's pass has been loaded again. */
  needsRefresh: boolean;
  selectedMember: ToggleUser;
}

/**
 * The host supplies the storage and the service factories, so nothing here builds its own.
 */
export interface HealthPassSDKConfig extends SDKConfig {
  appState: { memberContext: MemberContext };
  secureStorage: SecureStorage;
  services: ServiceFactories<{ healthPass: HealthPassService }, HealthPassServiceContext>;
}

export interface HealthPassContextValue extends SDKContext<
  HealthPassContent,
  HealthPassStyles,
  HealthPassFeatures,
  HealthPassState
> {
  healthPassService: HealthPassService;
  secureStorage: SecureStorage;
}

export const {
  Provider: HealthPassContextProvider,
  useContext: useHealthPassContext,
  useContextOnly: useHealthPassContextOnly,
} = createSDKContext<HealthPassContextValue, HealthPassParamList>('HealthPass');
