import type { Address, State } from '../models';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Place extends Coordinates {
  city?: string;
  state?: State;
  zipCode?: string;
}

/** A row of the back end's own list of places. It has a city or a ZIP code, never both. */
export interface PlaceSuggestion extends Partial<Coordinates> {
  city?: string;
  county?: string;
  state?: string;
  zipCode?: string;
}

/** Each answer is remembered by its argument. The first three reject when there is no such place. */
export interface LocationService {
  getLocationFromAddress(address: Address): Promise<Place>;
  getLocationFromZipCode(zipCode: string): Promise<Place>;
  getLocationFromGeolocation(position: Coordinates): Promise<Place>;
  /** Every place in the United States that fits a free text. */
  searchLocation(address: string): Promise<Place[]>;
  searchAllLocations(query: string): Promise<PlaceSuggestion[]>;
}

/** Asks for the permission and gives the device's position. Rejects with "Permission Not Granted!" without it. */
export type GetGeolocation = (timeout?: number) => Promise<Coordinates>;
