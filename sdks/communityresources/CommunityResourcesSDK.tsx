/*
 * Entry component of the feature: it builds the context from the host's configuration, adds the
 * services and renders the navigator inside the provider.
 */
import { useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import {
  CommunityResourcesContextProvider,
  type CommunityResourcesSDKConfig,
  type CommunityResourcesState,
} from './CommunityResourcesContext';
import { CommunityResourcesNavigator } from './CommunityResourcesNavigator';
import { defaultContent } from './content';
import { CommunityResourcesFeatures } from './contract';
import { defaultStyles } from './styles';

export function CommunityResourcesSDK({ config }: { config: CommunityResourcesSDKConfig }) {
  // No location is chosen at the start. It is left out of syncState below, which holds just the
  // host's part of the state.
  const initialState: CommunityResourcesState = { ...config.appState, selectedLocation: {} };
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: CommunityResourcesFeatures,
    initialState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { communityResources, location } = useSDKServices(sdkContext, config);
  // Keeps the same object while its parts are unchanged; a new one on every render would re-render
  // all users of the context.
  const value = useMemo(
    () => ({ ...sdkContext, communityResourcesService: communityResources, locationService: location }),
    [sdkContext, communityResources, location],
  );

  return (
    <CommunityResourcesContextProvider value={value}>
      <CommunityResourcesNavigator />
    </CommunityResourcesContextProvider>
  );
}
