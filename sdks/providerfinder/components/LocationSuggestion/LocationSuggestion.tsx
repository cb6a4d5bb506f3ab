import { SearchSuggestions } from '@ui';

import type { SearchLocation } from '../../services/types';
import { type LocationQuery, useLocationSuggestion } from './useLocationSuggestion';

interface LocationSuggestionProps extends LocationQuery {
  /** All of them unless given. */
  maxLocations?: number;
  onLocationLookupPress: (location: SearchLocation) => void;
}

export function LocationSuggestion({ maxLocations, onLocationLookupPress, ...query }: LocationSuggestionProps) {
  const { locationsLookUp, styles } = useLocationSuggestion(query);
  const suggestions = locationsLookUp
    .slice(0, maxLocations || undefined)
    .map((location) => ({ location, text: location.name ?? '' }));

  return (
    <SearchSuggestions
      onSuggestionPress={({ location }) => onLocationLookupPress(location)}
      styles={styles.searchSuggestions}
      suggestions={suggestions}
    />
  );
}
