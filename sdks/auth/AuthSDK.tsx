/*
 * Sets up the auth flow. A starting state and the SDK's defaults go into the context, the services
 * are built from that context, and both reach the navigator as one value. The stored accounts hook
 * works on the same state and setter.
 */
import { useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';
import { joinParts } from '@core/utils';

import { AuthContextProvider, type AuthSDKConfig } from './AuthContext';
import { AuthNavigator } from './AuthNavigator';
import { defaultContent } from './content';
import { AuthFeatures } from './contract';
import { getPreloadedAccounts, useLoadStoredAccounts } from './hooks/useLoadStoredAccounts';
import { getIllustration } from './illustrations';
import { initialAuthState, type AuthState } from './state';
import { defaultStyles } from './styles';

export function AuthSDK({ config }: { config: AuthSDKConfig }) {
  // Later spreads win: a key set in `config.appState` replaces the preloaded accounts, and these
  // replace the defaults.
  const initialState: AuthState = { ...initialAuthState, ...getPreloadedAccounts(), ...config.appState };
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: AuthFeatures,
    getIllustration,
    initialState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const services = useSDKServices(sdkContext, config);
  // Memoized so that a render which changes neither part hands the consumers the same object.
  const value = useMemo(() => joinParts(sdkContext, services), [sdkContext, services]);

  const { accountManager, setState, state, unencryptedStorage } = sdkContext;
  useLoadStoredAccounts({ accountManager, setState, state, storage: unencryptedStorage });

  return (
    <AuthContextProvider value={value}>
      <AuthNavigator />
    </AuthContextProvider>
  );
}
