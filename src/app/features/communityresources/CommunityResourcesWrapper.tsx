/*
 * Mounts the community resources SDK for a signed-in member, with the service of the member's
 * line. It needs the profile context around it, and takes location lookups from the app.
 */
import { useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import {
  CommercialCommunityResourcesService,
  CommunityResourcesSDK,
  type CommunityResourcesSDKConfig,
  TolvaCommunityResourcesService,
} from '@sdks/communityresources';
import { ProfileContext } from '@sdks/profile';

import type { BusinessContext } from '../../business';
import { getGeolocation, getLocationService } from '../../location';
import { defaultSDKConfig } from '../../state';
import { useSignedInContext } from '../useSignedInContext';

/**
 * The service class is chosen when the config is built.
 */
function getCommunityResourcesSDKConfig(
  businessContext: BusinessContext,
): Pick<CommunityResourcesSDKConfig, 'services'> {
  const Service = businessContext.forLine({
    COMMERCIAL: CommercialCommunityResourcesService,
    TOLVA: TolvaCommunityResourcesService,
  });
  return {
    services: {
      // Runs with the SDK's own context once the SDK asks for the service.
      communityResources: (context) => new Service(context),
      // Ignores that context and uses the line's location service.
      location: () => getLocationService(businessContext),
    },
  };
}

export function CommunityResourcesWrapper() {
  const appContext = useSignedInContext('Community Resources SDK requires logged in member');
  const { profileService } = useRequiredContext(ProfileContext, 'Community Resources SDK requires profileContext');
  // Depends on the profile service as well as appContext, so a new one of either gives the SDK a
  // new config. getImage is passed on without its object, so it must work when called alone.
  const config = useMemo(
    () => ({
      ...defaultSDKConfig(appContext, 'communityResources'),
      ...getCommunityResourcesSDKConfig(appContext.businessContext),
      appState: { memberContext: appContext.appState.memberContext },
      getGeolocation,
      imageOverrides: appContext.businessContext.getImage,
      profileService,
    }),
    [appContext, profileService],
  );
  return <CommunityResourcesSDK config={config} />;
}
