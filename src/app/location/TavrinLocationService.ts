import { mappedCache } from '@core/cache';
import type { Coordinates, LocationService, Place, PlaceSuggestion } from '@core/host';
import type { Address } from '@core/models';
import { AbstractService, type BaseServiceContext } from '@core/service';
import { hasProp, injectQueryParams } from '@core/utils';
import { httpFetch } from '@platform/http';
import { outsideUrl } from '@platform/settings';

import { LocationAdapter, LocationSearchAdapter } from './adapters';
import { SEARCH_LOCATIONS } from './endpoints';
import type { GeocodingResponse } from './geocoding';

const TIME_LIMIT = 45_000;
const SUCCESS_STATUSES = [undefined, 'OK', 'ZERO_RESULTS'];

interface GeocoderConfig {
  url: string;
  apiKey: string;
}

function isGeocodingResponse(body: unknown): body is GeocodingResponse {
  return hasProp(body, 'results') && Array.isArray(body.results);
}

export class TavrinLocationService extends AbstractService implements LocationService {
  constructor(
    private readonly config: GeocoderConfig,
    context: BaseServiceContext,
    private readonly locationAdapter = new LocationAdapter(),
    private readonly locationSearchAdapter = new LocationSearchAdapter(),
  ) {
    super(context);
  }

  @mappedCache
  async getLocationFromAddress(address: Address): Promise<Place> {
    const { city, county, state, streetAddress1 = '', zipCode = '' } = address;
    const town = city || county;
    const question = [streetAddress1, town && state ? `${town}, ${state}` : '', zipCode].join(' ').trim();

    const place = this.locationAdapter.transformResponse(await this.geocode({ address: question }));
    if (place.latitude && place.longitude) return place;
    throw new Error(`Location not found with provided address - ${JSON.stringify(address)}`);
  }

  @mappedCache
  async getLocationFromZipCode(zipCode: string): Promise<Place> {
    const place = this.locationAdapter.transformResponse(await this.geocode({ address: zipCode }));
    if (place.zipCode === zipCode) return place;
    throw new Error(`Location not found with provided zipcode - ${zipCode}`);
  }

  @mappedCache
  async getLocationFromGeolocation({ latitude, longitude }: Coordinates): Promise<Place> {
    return this.locationAdapter.transformResponse(await this.geocode({ latlng: `${latitude},${longitude}` }));
  }

  @mappedCache
  async searchLocation(address: string): Promise<Place[]> {
    const { results } = await this.geocode({ address, components: 'country:US' });
    return results.map((result) => this.locationAdapter.transformResult(result));
  }

  @mappedCache
  async searchAllLocations(query: string): Promise<PlaceSuggestion[]> {
    const rows = await this.serviceProvider.callService(SEARCH_LOCATIONS.setParams({ query }));
    return this.locationSearchAdapter.transformResponse(rows);
  }

  /** An outside service, so the call bypasses the service provider and carries nothing of the session. */
  private async geocode(question: Record<string, string>): Promise<GeocodingResponse> {
    if (!this.config.apiKey) throw new Error('There is no geocoder');
    const url = injectQueryParams(this.config.url, { ...question, sensor: true, key: this.config.apiKey });
    const response = await httpFetch(outsideUrl(url), { timeoutMs: TIME_LIMIT });
    if (!response.ok) throw new Error(`geocoding failed with status ${response.status}`);

    const body = await response.json();
    if (!isGeocodingResponse(body)) throw new Error('geocoding gave an unreadable answer');
    if (!SUCCESS_STATUSES.includes(body.status)) throw new Error(`geocoding failed with status ${body.status}`);
    return body;
  }
}
