import type { Place, PlaceSuggestion } from '@core/host';
import { isValidStateCode } from '@core/models';

import type { LocationRow } from './endpoints';
import { AddressType, type GeocodingResponse, type GeocodingResult } from './geocoding';

export class LocationAdapter {
  transformResponse({ results: [first] }: GeocodingResponse): Place {
    if (!first) throw new Error('no results found');
    return this.transformResult(first);
  }

  transformResult({ address_components: components = [], geometry }: GeocodingResult): Place {
    const find = (type: AddressType) => components.find(({ types }) => types?.includes(type));
    const state = find(AddressType.ADMINISTRATIVE_AREA_LEVEL_1)?.short_name;
    return {
      city: (find(AddressType.LOCALITY) ?? find(AddressType.NEIGHBORHOOD))?.long_name,
      latitude: geometry.location.lat,
      longitude: geometry.location.lng,
      state: isValidStateCode(state) ? state : undefined,
      zipCode: find(AddressType.POSTAL_CODE)?.short_name,
    };
  }
}

export class LocationSearchAdapter {
  transformResponse(rows: LocationRow[] | undefined): PlaceSuggestion[] {
    return (rows ?? []).map(({ city, stateCd, ...rest }) => ({
      ...rest,
      ...(city && /^\d{5}$/.test(city) ? { zipCode: city } : { city }),
      state: stateCd,
    }));
  }
}
