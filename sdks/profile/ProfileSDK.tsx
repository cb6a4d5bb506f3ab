import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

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
  const value = useMemo(() => ({ ...sdkContext, profileService }), [sdkContext, profileService]);

  return (
    <ProfileContextProvider value={value}>
      {children ?? <ProfileNavigator initialRouteName={profileNavConfig.initialRouteName} />}
    </ProfileContextProvider>
  );
}
