import { InlineAlert, LoadingIndicator } from '@ui';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { SearchCriteriaSuggestions } from './SearchCriteriaSuggestions';
import { useFreeTextSearch } from './useFreeTextSearch';

/** The notice of a search in the member's own words, for the top of its results. */
export function FreeTextSearchNotice({ query }: { query: string }) {
  const { searchCriteriaSuggestions } = useProviderFinderContextOnly().state;
  const { freeTextError, loadingSearch, onAlternateSuggestionPress } = useFreeTextSearch({ query });

  if (loadingSearch) return <LoadingIndicator />;
  return (
    <>
      {freeTextError && <InlineAlert type="error">{freeTextError}</InlineAlert>}
      <SearchCriteriaSuggestions
        // The list of similar searches closes with the search that it was for.
        key={query}
        onSuggestionPress={(suggestion) => void onAlternateSuggestionPress(suggestion, true)}
        suggestions={searchCriteriaSuggestions}
      />
    </>
  );
}
