/*
 * Shows a short list of suggestions under the search field once the typed words have settled. The
 * outer component debounces and trims the query and mounts the list only when enough characters
 * remain. The list then fetches, ranks, cuts and renders. A press goes back to the parent through
 * `onSuggestionPress`, along with the place that `getNamedPlace` finds in the answer.
 */
import { View } from 'react-native';

import { useDebouncedValue } from '@core/hooks';
import { Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { NavigationLink, Text, useSuggestionCount } from '@ui';

import { useSearchParams } from '../../hooks/useSearchParams';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchLocation, Suggestion } from '../../services/types';
import { getNamedPlace, rankSuggestions } from '../../utils/freeTextSearch';
import { memberCriteriaOf } from '../../utils/searchRequests';

interface FreeTextSearchSuggestionsProps {
  /** With the place, where the words name one. */
  onSuggestionPress: (suggestion: Suggestion, place?: SearchLocation) => void;
  query: string;
}

const TYPING_PAUSE = 500;
const SHORTEST_QUERY = 4;
const MOST_SUGGESTIONS = 6;

function SuggestionList({ onSuggestionPress, query }: FreeTextSearchSuggestionsProps) {
  const { content, getIconNode, providerFinderService, styles, testId } =
    useProviderFinderContext('freeTextSearchSuggestions');
  // The hook stands in the argument and still runs on every render. Of the member's criteria, the
  // request takes only the contract index.
  const { mbrContractIndex } = memberCriteriaOf(useSearchParams());
  const [readSuggestions] = useAsyncResource(providerFinderService.getSuggestions, { mbrContractIndex, query });
  const { location, suggestions } = readSuggestions();
  // Ranking has to come before the cut. Of nine suggestions the six best ranked stay, not the
  // first six of the answer.
  const shown = rankSuggestions(suggestions, query).slice(0, MOST_SUGGESTIONS);
  // Called before the early return, so that the order of hooks stays the same and a count of zero
  // is passed on too.
  useSuggestionCount(shown.length);
  if (shown.length === 0) {
    return (
      <Text aria-live="polite" bodySmall role="status">
        {content.noSuggestions}
      </Text>
    );
  }

  return (
    <View style={styles.list}>
      {shown.map((suggestion, index) => (
        <NavigationLink
          key={suggestion.text}
          accessibilityRole="button"
          icon={getIconNode(Icon.SEARCH_1)}
          label={suggestion.text}
          onPress={() => onSuggestionPress(suggestion, getNamedPlace(location))}
          styles={styles.link}
          testID={testId`suggestion${index}`}
        />
      ))}
    </View>
  );
}

/** What the back end makes of the words so far. It is asked in the pauses of typing. */
export function FreeTextSearchSuggestions({ onSuggestionPress, query }: FreeTextSearchSuggestionsProps) {
  // Trimming follows the pause, so "abc " counts as three characters and shows nothing.
  const settled = useDebouncedValue(query, TYPING_PAUSE).trim();
  if (settled.length < SHORTEST_QUERY) return null;
  // The key mounts a fresh list for each settled text, so no state of the former query is carried
  // into the next.
  return <SuggestionList key={settled} onSuggestionPress={onSuggestionPress} query={settled} />;
}
