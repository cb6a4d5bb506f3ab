import { useEffect } from 'react';

import { isSameContent } from '@core/cache';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { useDefaultAddressLocation, useGpsLocationWhenGranted } from './startLocations';

/** Chooses the first place to search around. It may wait for the device's position, so it has a boundary of its own. */
export function useInitialLocation(): void {
  const { setState } = useProviderFinderContextOnly();
  const candidate = useDefaultAddressLocation(useGpsLocationWhenGranted());

  useEffect(() => {
    setState(({ selectedLocation }) => ({
      isLocationPending: false,
      selectedLocation: selectedLocation ?? candidate,
    }));
  }, [candidate, setState]);
}

/** Lets a search around the member's home move with the member. */
export function useHomeLocation(): void {
  const { setState } = useProviderFinderContextOnly();
  const home = useDefaultAddressLocation();

  useEffect(() => {
    if (home?.kind !== 'home') return;
    setState(({ selectedLocation }) => {
      if (selectedLocation?.kind !== 'home') return {};
      // Only its name follows the language, which is no reason to search again.
      const { name } = selectedLocation;
      return isSameContent(selectedLocation, { ...home, name }) ? {} : { selectedLocation: home };
    });
  }, [home, setState]);
}
