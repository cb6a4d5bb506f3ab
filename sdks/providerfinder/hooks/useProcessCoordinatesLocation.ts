import type { Coordinates } from '@core/host';
import { AddressType } from '@core/models';
import { consoleLog } from '@core/utils';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';

/** Finds out what the place at some coordinates is called. */
export function useNamedPlace() {
  const { locationService } = useProviderFinderContextOnly();
  return async function findNamedPlace({ latitude, longitude }: Coordinates) {
    const { city, state, zipCode } = await locationService.getLocationFromGeolocation({ latitude, longitude });
    const name = zipCode || (city && state ? `${city}, ${state}` : AddressType.CUSTOM);
    return { city, latitude, longitude, name, state, zipCode };
  };
}

/** Makes the place at some coordinates the one to search around. */
export function useProcessCoordinatesLocation() {
  const { setState } = useProviderFinderContextOnly();
  const findNamedPlace = useNamedPlace();

  /** The coordinates alone where nothing is known of the place; the selected one then stays. */
  return async function processCoordinatesLocation(coordinates: Coordinates): Promise<SearchLocation> {
    const { latitude, longitude } = coordinates;
    try {
      const selectedLocation = await findNamedPlace({ latitude, longitude });
      setState({ selectedLocation });
      const { name, ...place } = selectedLocation;
      return place;
    } catch (error) {
      consoleLog.error('Failed to get location from coordinates:', error);
      return { latitude, longitude };
    }
  };
}
