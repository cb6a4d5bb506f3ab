import { type ReactNode, useEffect, useMemo } from 'react';

import { usePrevious } from '@core/hooks';
import { resourceCache, useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { ProfileFeatures, profileNavConfig } from './contract';
import { ProfileContextProvider, type ProfileSDKConfig } from './ProfileContext';
import { ProfileNavigator } from './ProfileNavigator';

export function ProfileSDK({ config, children }: { config: ProfileSDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: ProfileFeatures,
    initialState: config.appState,
    syncState: config.appState,
  });
  const { profile: profileService } = useSDKServices(sdkContext, config);

  const { memberContext } = sdkContext.state;
  const earlierContext = usePrevious(memberContext);
  const haveAddressesChanged =
    earlierContext !== undefined && earlierContext.profile?.addresses !== memberContext.profile?.addresses;
  // The service may answer from the member context, whose new addresses it has only from this render on.
  useEffect(() => {
    if (haveAddressesChanged) resourceCache(profileService.getAddresses).clear();
  }, [haveAddressesChanged, memberContext, profileService]);

  const value = useMemo(() => ({ ...sdkContext, profileService }), [sdkContext, profileService]);

  return (
    <ProfileContextProvider value={value}>
      {children ?? <ProfileNavigator initialRouteName={profileNavConfig.initialRouteName} />}
    </ProfileContextProvider>
  );
}
