/*
 * Turns the host's config into the care team's context value and provides it to the children. The
 * shared context comes first, because the services are made from it, and then both are merged into
 * one value.
 */
import { type ReactNode, useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { CareTeamContextProvider, type CareTeamSDKConfig } from './CareTeamContext';
import { defaultContent } from './content';
import { CareTeamFeatures } from './contract';
import { defaultStyles } from './styles';

/** The care team's context. The host mounts its navigator inside. */
export function CareTeamSDK({ config, children }: { config: CareTeamSDKConfig; children?: ReactNode }) {
  // The host's `appState` is used twice, as the first state and as the state to keep in step with.
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: CareTeamFeatures,
    initialState: config.appState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { careTeam: careTeamService, location: locationService } = useSDKServices(sdkContext, config);
  // Memoized, so that a render with the same parts passes on the same object and does not make
  // each reader of the context render again.
  const value = useMemo(
    () => ({ ...sdkContext, careTeamService, locationService }),
    [sdkContext, careTeamService, locationService],
  );

  return <CareTeamContextProvider value={value}>{children}</CareTeamContextProvider>;
}
