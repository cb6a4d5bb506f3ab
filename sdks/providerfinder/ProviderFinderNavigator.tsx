/*
 * Decides what the finder shows: nothing until the state holds the bootstrap data, then either a
 * single screen for a suppressed finder or the full stack. Beside the full stack it mounts small
 * components that only run a location hook. These have a Suspense boundary of their own, so the
 * stack stays drawn while they wait.
 */
import { Suspense } from 'react';

import { createFeatureStack } from '@core/navigation';
import { useAsyncResource } from '@core/sdk';

import { useBootstrapInitialDataLoad } from './hooks/useBootstrapInitialDataLoad';
import { useHomeLocation, useInitialLocation } from './hooks/useInitialLocation';
import { useIsSuppressed } from './hooks/useIsSuppressed';
import { bookingScreens } from './navigation/bookingScreens';
import { careTeamScreens } from './navigation/careTeamScreens';
import { detailsScreens } from './navigation/detailsScreens';
import { landingScreens } from './navigation/landingScreens';
import { resultsScreens } from './navigation/resultsScreens';
import { type ProviderFinderParamList, Screen } from './navigation/routes';
import { searchScreens } from './navigation/searchScreens';
import { type ProviderFinderContextValue, useProviderFinderContextOnly } from './ProviderFinderContext';
import { Suppression } from './screens/ProviderFinderSuppression/Suppression';
import type { BootstrapRequest } from './services/types';

// The stack starts at its first screen, the landing.
const screens = {
  ...landingScreens,
  ...searchScreens,
  ...resultsScreens,
  ...detailsScreens,
  ...bookingScreens,
  ...careTeamScreens,
};

const FinderStack = createFeatureStack<ProviderFinderContextValue, Pick<ProviderFinderParamList, keyof typeof screens>>(
  useProviderFinderContextOnly,
  screens,
);

/**
 * `FIND_CARE` is the only route here, so no other screen of the finder can be reached from it.
 */
const SuppressedStack = createFeatureStack<ProviderFinderContextValue, Pick<ProviderFinderParamList, Screen.FIND_CARE>>(
  useProviderFinderContextOnly,
  {
    [Screen.FIND_CARE]: {
      getComponent: () => Suppression,
      header: 'landing',
      title: ({ content }) => content.reroRaroLanding.title,
    },
  },
);

/**
 * A hook may not be called under a condition, but a component may be mounted under one. That is
 * why each location hook has a component that draws nothing.
 */
function InitialLocation() {
  useInitialLocation();
  return null;
}

/**
 * Mounted only while the selected location is of the kind `home`; choosing another kind ends the
 * hook with it.
 */
function HomeLocation() {
  useHomeLocation();
  return null;
}

export function ProviderFinderNavigator({ bootstrapRequest }: { bootstrapRequest: BootstrapRequest }) {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const [bootstrapReader] = useAsyncResource(providerFinderService.getBootstrap, bootstrapRequest);
  // Stands with the other hooks above the returns, since React needs the same hooks in the same
  // order at each render.
  useBootstrapInitialDataLoad({ bootstrapReader });
  const isSuppressed = useIsSuppressed();

  // The state decides here and not the reader, so the screens below can count on
  // `state.bootstrap`.
  if (!state.bootstrap) return null;
  // Returns before the location components are mounted, so their hooks do not run for a suppressed
  // finder.
  if (isSuppressed) return <SuppressedStack />;
  return (
    <>
      <Suspense fallback={null}>
        {!state.selectedLocation && <InitialLocation />}
        {state.selectedLocation?.kind === 'home' && <HomeLocation />}
      </Suspense>
      <FinderStack />
    </>
  );
}
