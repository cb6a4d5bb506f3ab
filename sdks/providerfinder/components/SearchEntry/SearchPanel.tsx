/*
 * Shows the answers that belong under the search box, from the same entry the box writes to. With
 * free-text search on, the entry's error, loading state and suggestions go to the free-text
 * content; otherwise the lookup gets the query.
 */
import { FreeTextSearchContent } from '../FreeTextSearch/FreeTextSearchContent';
import { LookupSearch } from '../LookupSearch/LookupSearch';
import type { SearchEntry } from './useSearchEntry';

/** What the typed words may mean. Its screen has an `InformationDrawer`. */
export function SearchPanel({ entry }: { entry: SearchEntry }) {
  const { freeTextError, isFreeTextSearchEnabled, isSearching, loadingSearch, onAlternateSuggestionPress, query } =
    entry;
  // Tested before `isSearching`, so the free-text content is drawn even while the query is still
  // empty.
  if (isFreeTextSearchEnabled) {
    return (
      <FreeTextSearchContent
        freeTextError={freeTextError}
        loadingSearch={loadingSearch}
        onSuggestionPress={(suggestion, place) => void onAlternateSuggestionPress(suggestion, true, place)}
        query={query}
      />
    );
  }
  // `isSearching` looks at the trimmed query, so a query of spaces alone draws nothing.
  return isSearching ? <LookupSearch query={query} /> : null;
}
