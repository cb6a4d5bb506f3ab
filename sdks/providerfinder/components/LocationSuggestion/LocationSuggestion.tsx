/*
 * Lists the places that fit a typed query and hands the pressed one to the parent. The lookup and
 * its error reports are left to `useLocationSuggestion`, which gets the query props unchanged.
 */
import { SearchSuggestions, type SearchSuggestionsProps } from '@ui';

import type { SearchLocation } from '../../services/types';
import { type LocationQuery, useLocationSuggestion } from './useLocationSuggestion';

interface LocationSuggestionProps extends LocationQuery, Pick<SearchSuggestionsProps<never>, 'leadsTo'> {
  /** All of them unless given. */
  maxLocations?: number;
  onLocationLookupPress: (location: SearchLocation) => void;
}

export function LocationSuggestion({
  leadsTo,
  maxLocations,
  onLocationLookupPress,
  ...query
}: LocationSuggestionProps) {
  const { locationsLookUp, styles } = useLocationSuggestion(query);
  // A limit of 3 keeps the first three; none, or 0, keeps them all. Each row carries its whole
  // location, so a press needs no search by name.
  const suggestions = locationsLookUp
    .slice(0, maxLocations || undefined)
    .map((location) => ({ location, text: location.name ?? '' }));

  return (
    <SearchSuggestions
      leadsTo={leadsTo}
      onSuggestionPress={({ location }) => onLocationLookupPress(location)}
      styles={styles.searchSuggestions}
      suggestions={suggestions}
    />
  );
}
