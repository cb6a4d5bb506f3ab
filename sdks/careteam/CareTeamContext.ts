/*
 * Defines the care team's typed context: what the host configures, what the screens can read, and
 * the provider and hooks that `createSDKContext` makes for them. `CareTeamSDK` builds the value
 * from the config, and the navigator reads it through `useCareTeamContextOnly`.
 */
import type { LocationService, SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { BaseServiceContext } from '@core/service';

import type { CareTeamContent } from './content';
import type { CareTeamFeatures, CareTeamParamList } from './contract';
import type { CareTeamService } from './services/CareTeamService';
import type { CareTeamStyles } from './styles';

interface CareTeamState {
  memberContext: MemberContext;
}

/**
 * The host passes factories for the services; `CareTeamSDK` turns them into the two services of
 * the context value.
 */
export interface CareTeamSDKConfig extends SDKConfig {
  appState: CareTeamState;
  services: ServiceFactories<{ careTeam: CareTeamService; location: LocationService }, BaseServiceContext>;
}

export interface CareTeamContextValue extends SDKContext<
  CareTeamContent,
  CareTeamStyles,
  CareTeamFeatures,
  CareTeamState
> {
  careTeamService: CareTeamService;
  locationService: LocationService;
}

export const {
  Context: CareTeamContext,
  Provider: CareTeamContextProvider,
  useContext: useCareTeamContext,
  useContextOnly: useCareTeamContextOnly,
} = createSDKContext<CareTeamContextValue, CareTeamParamList>('CareTeam');
