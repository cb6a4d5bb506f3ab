import { useEffect } from 'react';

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
