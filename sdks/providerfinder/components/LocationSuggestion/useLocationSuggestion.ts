import { useEffect, useEffectEvent, useState } from 'react';

import type { PlaceSuggestion } from '@core/host';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchLocation } from '../../services/types';

const ZIP_LENGTH = 5;
const SHORTEST_QUERY = 3;
const LONGEST_QUERY = 100;

export interface LocationQuery {
  /** Hears whether the query leads to no place. */
  onLocationError?: (isError: boolean) => void;
  query: string;
}

const isComplete = (query: string) =>
  /^\d+$/.test(query) ? query.length === ZIP_LENGTH : query.length >= SHORTEST_QUERY && query.length <= LONGEST_QUERY;

export const getPlaceName = ({ city, state, zipCode }: Pick<SearchLocation, 'city' | 'state' | 'zipCode'>) =>
  zipCode || `${city}, ${state}`;

const toLocation = (place: PlaceSuggestion): SearchLocation => ({
  ...place,
  name: getPlaceName(place),
  stateCode: place.state,
});

/** The places that a typed text may mean. */
export function useLocationSuggestion({ onLocationError, query }: LocationQuery) {
  const { locationService, styles } = useProviderFinderContext('locationSuggestion');
  const [locationsLookUp, setLocations] = useState<SearchLocation[]>([]);
  const [asked, setAsked] = useState<string>();
  if (isComplete(query) && query !== asked) {
    setAsked(query);
    setLocations([]);
  }

  const settle = useEffectEvent((places: PlaceSuggestion[]) => {
    setLocations(places.map(toLocation));
    onLocationError?.(places.length === 0);
  });
  useEffect(() => {
    if (asked === undefined) return undefined;
    let isNewest = true;
    locationService.searchAllLocations(asked.trim()).then(
      (places) => isNewest && settle(places),
      () => isNewest && settle([]),
    );
    return () => {
      isNewest = false;
    };
  }, [asked, locationService]);

  return { locationsLookUp, styles };
}
