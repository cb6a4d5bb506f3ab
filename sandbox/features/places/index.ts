/*
 * Answers the app's place lookups from the fixed list in towns. The geocoding route turns an
 * address or a pair of coordinates into results with a status, and the search operation completes
 * what a member has begun to type. The two match differently: findTowns looks for a city or ZIP
 * code within a longer text, while searchLocations compares beginnings only.
 */
import type { LocationRow } from '@app/location/endpoints';
import { AddressType, type GeocodingResponse, type GeocodingResult } from '@app/location/geocoding';

import type { SandboxFeature } from '../../backend/feature';
import { findTowns, nearestTown, type Town, towns } from './towns';

function toResult(town: Town): GeocodingResult {
  const component = (name: string, type: AddressType) => ({ long_name: name, short_name: name, types: [type] });
  return {
    address_components: [
      component(town.city, AddressType.LOCALITY),
      component(town.state, AddressType.ADMINISTRATIVE_AREA_LEVEL_1),
      component(town.zipCode, AddressType.POSTAL_CODE),
    ],
    geometry: { location: { lat: town.latitude, lng: town.longitude } },
  };
}

function geocode({ address = '', key, latlng }: Partial<Record<string, string>>): GeocodingResponse {
  if (!key) return { results: [], status: 'REQUEST_DENIED' };
  const [latitude = 0, longitude = 0] = latlng?.split(',').map(Number) ?? [];
  // Coordinates win over an address when both are sent. nearestTown gives one town or undefined,
  // and flat makes that a list of one or none, the shape findTowns returns.
  const found = latlng ? [nearestTown(latitude, longitude) ?? []].flat() : findTowns(address);
  return { results: found.map(toResult), status: found.length > 0 ? 'OK' : 'ZERO_RESULTS' };
}

/** Members write "San José", "sacramento ca" and ZIP codes with nine digits. */
const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}|,|(?<=\d{5})-\d*$/gu, '')
    .trim()
    .toLowerCase();

function searchLocations(query: string): LocationRow[] {
  const start = simplify(query);
  return towns.flatMap(({ city, zipCode, state: stateCd, ...rest }) => {
    // A ZIP match puts the ZIP code in place of the city, so '958' suggests '95814' and not
    // 'Sacramento'.
    if (zipCode.startsWith(start)) return { ...rest, stateCd, city: zipCode };
    return simplify(`${city}, ${stateCd}`).startsWith(start) ? { ...rest, stateCd, city } : [];
  });
}

export const places: SandboxFeature = {
  operations: { SEARCH_LOCATIONS: (call) => searchLocations(call.params.query ?? '') },
  routes: (app) => app.get('/web/:host/maps/api/geocode/json', (c) => c.json(geocode(c.req.query()))),
};
