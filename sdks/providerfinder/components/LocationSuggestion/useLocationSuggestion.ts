/*
 * Looks up places for a typed text and reports whether any were found. A complete query becomes a
 * request during render, an effect sends it, and the answer is turned into search locations.
 * Answers to a replaced request are ignored.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { PlaceSuggestion } from '@core/host';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchLocation } from '../../services/types';

const ZIP_LENGTH = 5;
const SHORTEST_QUERY = 3;
const LONGEST_QUERY = 100;

export interface LocationQuery {
  /** Hears whether the query leads to no place. Where it could not be asked, `retry` asks again. */
  onLocationError?: (isError: boolean, retry?: () => void) => void;
  query: string;
}

/**
 * Digits alone must be a full ZIP code: "0710" waits, "07102" is asked for. Other text needs 3 to
 * 100 characters.
 */
const isComplete = (query: string) =>
  /^\d+$/.test(query) ? query.length === ZIP_LENGTH : query.length >= SHORTEST_QUERY && query.length <= LONGEST_QUERY;

/**
 * The ZIP code wins; without one the name reads like "Newark, NJ".
 */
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
  const [seen, setSeen] = useState<string>();
  // Wrapped in an object so that a retry can make a new one. The same text then still counts as a
  // change and runs the effect again.
  const [request, setRequest] = useState<{ query: string }>();
  // State is set during render, and remembering the query in `seen` keeps this from looping. An
  // incomplete query starts no request.
  if (query !== seen) {
    setSeen(query);
    if (isComplete(query)) {
      setRequest({ query });
      setLocations([]);
    }
  }

  // An effect event calls the latest `onLocationError` without being a dependency, so a new
  // callback from the parent does not send the request again.
  const reportError = useEffectEvent((isError: boolean, retry?: () => void) => onLocationError?.(isError, retry));
  useEffect(() => {
    if (!request) return undefined;
    let isNewest = true;
    locationService.searchAllLocations(request.query.trim()).then(
      (places) => {
        if (!isNewest) return;
        setLocations(places.map(toLocation));
        reportError(places.length === 0);
      },
      () => isNewest && reportError(true, () => setRequest({ ...request })),
    );
    // Runs before the next request and on unmount, after which a late answer or failure changes
    // nothing.
    return () => {
      isNewest = false;
    };
  }, [locationService, request]);

  return { locationsLookUp, styles };
}
