import { useState } from 'react';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { useFreeTextSearch } from '../FreeTextSearch/useFreeTextSearch';

/** What the member types to search for, for a `SearchField` and the `SearchPanel` that answers under it. */
export function useSearchEntry() {
  const { isFreeTextSearchEnabled } = useProviderFinderContextOnly().state;
  const [query, setQuery] = useState('');
  const freeText = useFreeTextSearch({ query });

  return {
    ...freeText,
    /** The answers take the place of the page. */
    isSearching: query.trim() !== '',
    isFreeTextSearchEnabled,
    query,
    setQuery,
  };
}

export type SearchEntry = ReturnType<typeof useSearchEntry>;
