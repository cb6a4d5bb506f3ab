/*
 * Builds the context of the health area from the host's config and provides it to the children.
 * The shared context comes first, because the services are made from it; both are then merged into
 * one value.
 */
import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { MyHealthDashboardFeatures } from './contract';
import { getIllustration } from './illustrations';
import { getMyHealthDashboardImageSource } from './illustrations/images';
import { MyHealthDashboardContextProvider, type MyHealthDashboardSDKConfig } from './MyHealthDashboardContext';
import { defaultStyles } from './styles';

/** Holds the area's context for the whole app: the wellness area reads its services too. */
export function MyHealthDashboardSDK({
  config,
  children,
}: {
  config: MyHealthDashboardSDKConfig;
  children: ReactNode;
}) {
  // `appState` both seeds the state and is passed on as `syncState`. The fields of the news items
  // belong to this area and start empty.
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: MyHealthDashboardFeatures,
    getIllustration,
    getImage: getMyHealthDashboardImageSource,
    initialState: { ...config.appState, healthNewsItemsUserFields: {} },
    styles: defaultStyles,
    syncState: config.appState,
  });
  const services = useSDKServices(sdkContext, config);
  // Keeps the same object until one of its halves changes, so that a render here does not by
  // itself redraw each reader of the context.
  const value = useMemo(() => ({ ...sdkContext, ...services }), [sdkContext, services]);

  return <MyHealthDashboardContextProvider value={value}>{children}</MyHealthDashboardContextProvider>;
}
