import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { useFreeTextSearch } from '../FreeTextSearch/useFreeTextSearch';

/** What the member types to search for, for a `SearchField` and the `SearchPanel` that answers under it. */
export function useSearchEntry() {
  const { isFreeTextSearchEnabled } = useProviderFinderContextOnly().state;
  const { params } = useRoute();
  const [typed, setTyped] = useState({ over: params, text: '' });
  // The results stay on screen when another search is started from them, and the words have then done their work.
  const query = typed.over === params ? typed.text : '';
  const freeText = useFreeTextSearch({ query });

  return {
    ...freeText,
    /** The answers take the place of the page. */
    isSearching: query.trim() !== '',
    isFreeTextSearchEnabled,
    query,
    setQuery: (text: string) => setTyped({ over: params, text }),
  };
}

export type SearchEntry = ReturnType<typeof useSearchEntry>;
