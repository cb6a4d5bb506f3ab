/** The kinds of address component that we read, of the many that the geocoding service knows. */
export enum AddressType {
  ADMINISTRATIVE_AREA_LEVEL_1 = 'administrative_area_level_1',
  LOCALITY = 'locality',
  NEIGHBORHOOD = 'neighborhood',
  POSTAL_CODE = 'postal_code',
}

export interface GeocodingResult {
  address_components?: { long_name: string; short_name: string; types?: string[] }[];
  geometry: { location: { lat: number; lng: number } };
}

export interface GeocodingResponse {
  results: GeocodingResult[];
  /** "OK", "ZERO_RESULTS", or the name of an error. An error can come with HTTP 200. */
  status?: string;
}
