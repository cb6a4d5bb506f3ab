import { useDefaultLocation } from '../../hooks/useDefaultLocation';
import { useProviderFinderContext } from '../../ProviderFinderContext';

/** The longest question. */
export const FREE_TEXT_MAX_QUERY_LENGTH = 150;

/** How the header's search field takes a question in the member's own words. */
export function useFreeTextSearch(onSubmitEditing: () => void) {
  const { content } = useProviderFinderContext('searchHeader');
  useDefaultLocation();

  return {
    betaSearchProps: {
      autoCorrect: false,
      // A browser knows no `submitBehavior`.
      blurOnSubmit: true,
      maxLength: FREE_TEXT_MAX_QUERY_LENGTH,
      multiline: true,
      onSubmitEditing,
      placeholder: content.freeTextSearch.placeholder,
      scrollEnabled: true,
      textAlignVertical: 'center',
    } as const,
  };
}
