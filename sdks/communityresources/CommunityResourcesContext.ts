/*
 * Defines what the community resources screens share: the state, the host's configuration and the
 * context value. The host supplies service factories; the context carries the services built from
 * them, next to the members both have in common. The provider and hooks at the end are all typed
 * by that one value.
 */
import type { ImageSourcePropType } from 'react-native';

import type { GetGeolocation, LocationService, Place, SDKConfig, ServiceFactories } from '@core/host';
import type { MemberContext } from '@core/models';
import { createSDKContext, type SDKContext } from '@core/sdk';
import type { ProfileService } from '@sdks/profile/contract';

import type { CommunityResourcesContent } from './content';
import type {
  CommunityProgram,
  CommunityResourcesFeatures,
  CommunityResourcesImageAsset,
  CommunityResourcesParamList,
  CommunityResourcesService,
} from './contract';
import type { CommunityResourcesServiceContext } from './services/CommunityResourcesService';
import type { CommunityResourcesStyles } from './styles';

export interface CommunityResourcesState {
  memberContext: MemberContext;
  /**
   * Partial because it starts as an empty object; it is filled when a search finds a place.
   */
  selectedLocation: Partial<Place>;
  selectedProgram?: CommunityProgram;
}

/** What the host hands over and the screens use as it is. */
interface FromHost {
  getGeolocation: GetGeolocation;
  /**
   * Gives undefined for a picture the brand lacks, and BrandImage then draws its fallback.
   */
  imageOverrides: (key: CommunityResourcesImageAsset) => ImageSourcePropType | undefined;
  profileService: ProfileService;
}

export interface CommunityResourcesSDKConfig extends SDKConfig, FromHost {
  appState: { memberContext: MemberContext };
  services: ServiceFactories<
    { communityResources: CommunityResourcesService; location: LocationService },
    CommunityResourcesServiceContext
  >;
}

export interface CommunityResourcesContextValue
  extends
    SDKContext<
      CommunityResourcesContent,
      CommunityResourcesStyles,
      CommunityResourcesFeatures,
      CommunityResourcesState
    >,
    FromHost {
  communityResourcesService: CommunityResourcesService;
  locationService: LocationService;
}

/**
 * useCommunityResourcesContext takes a screen's key and narrows content and styles to it. The
 * variant without a key gives the whole content, which the navigator needs for its titles.
 */
export const {
  Provider: CommunityResourcesContextProvider,
  useContext: useCommunityResourcesContext,
  useContextOnly: useCommunityResourcesContextOnly,
} = createSDKContext<CommunityResourcesContextValue, CommunityResourcesParamList>('CommunityResources');
