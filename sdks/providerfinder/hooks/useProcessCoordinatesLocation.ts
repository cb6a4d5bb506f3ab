import type { Coordinates } from '@core/host';
import { AddressType } from '@core/models';
import { consoleLog } from '@core/utils';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';

/** Makes the place at some coordinates the one to search around. */
export function useProcessCoordinatesLocation() {
  const { locationService, setState } = useProviderFinderContextOnly();

  /** The coordinates alone where nothing is known of the place; the selected one then stays. */
  return async function processCoordinatesLocation(coordinates: Coordinates): Promise<SearchLocation> {
    const { latitude, longitude } = coordinates;
    try {
      const { city, state, zipCode } = await locationService.getLocationFromGeolocation({ latitude, longitude });
      const place = { city, latitude, longitude, state, zipCode };
      const name = zipCode || (city && state ? `${city}, ${state}` : AddressType.CUSTOM);
      setState({ selectedLocation: { ...place, name } });
      return place;
    } catch (error) {
      consoleLog.error('Failed to get location from coordinates:', error);
      return { latitude, longitude };
    }
  };
}
