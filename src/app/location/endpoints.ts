import { endpointsOf, http } from '@core/service';

export interface LocationRow {
  stateCd?: string;
  /** A city's name, or a ZIP code. */
  city?: string;
  county?: string;
  latitude?: number;
  longitude?: number;
}

export const locationEndpoints = {
  SEARCH_LOCATIONS: http.get<LocationRow[] | undefined>('/locations/search'),
};

export const { SEARCH_LOCATIONS } = endpointsOf(locationEndpoints);
