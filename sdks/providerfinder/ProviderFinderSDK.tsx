/*
 * Builds the finder's context value from the host's config and provides it to the tree below.
 * `useSDKContext` first joins the config with the finder's defaults; the services are then made
 * from its result, so the order of the two calls is fixed.
 */
import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { ProviderFinderFeatures } from './contract';
import { getIllustration } from './illustrations';
import { ProviderFinderContextProvider, type ProviderFinderSDKConfig } from './ProviderFinderContext';
import { initialFinderState } from './state';
import { defaultStyles } from './styles';

/** Holds the finder's context for the whole app: other features book visits and look providers up with it. */
export function ProviderFinderSDK({ config, children }: { config: ProviderFinderSDKConfig; children: ReactNode }) {
  // Read straight from the config, because the initial state needs it before there is a context.
  const choosesMemberFirst = config.enabledFeatures.has(ProviderFinderFeatures.INITIATE_MEMBER_SELECTION);
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: ProviderFinderFeatures,
    getIllustration,
    initialState: initialFinderState(config.appState, choosesMemberFirst),
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { location: locationService, providerFinder: providerFinderService } = useSDKServices(sdkContext, config);
  // A new object would redraw whatever reads the context, so this one is kept until the context or
  // a service changes.
  const value = useMemo(
    () => ({ ...sdkContext, locationService, providerFinderService }),
    [locationService, providerFinderService, sdkContext],
  );

  return <ProviderFinderContextProvider value={value}>{children}</ProviderFinderContextProvider>;
}
