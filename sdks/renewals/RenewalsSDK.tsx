/*
 * Builds the renewals context value from the host's config and renders the navigator inside its
 * provider.
 */
import { useSDKContext } from '@core/sdk';

import { defaultContent } from './content';
import { RenewalsFeatures } from './contract';
import { RenewalsContextProvider, type RenewalsSDKConfig } from './RenewalsContext';
import { RenewalsNavigator } from './RenewalsNavigator';
import { defaultStyles } from './styles';

export function RenewalsSDK({ config }: { config: RenewalsSDKConfig }) {
  // The host's appState serves both as the initial state and as syncState, so the feature has no
  // starting state of its own.
  const value = useSDKContext(config, {
    content: defaultContent,
    featureNames: RenewalsFeatures,
    initialState: config.appState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  return (
    <RenewalsContextProvider value={value}>
      <RenewalsNavigator />
    </RenewalsContextProvider>
  );
}
