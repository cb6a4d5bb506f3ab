/*
 * Lists similar searches as links in a drawer that the caller opens and closes. The text of a
 * suggestion serves as both label and key, so the texts must differ within one list.
 */
import { Drawer, Link, Stack } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Suggestion } from '../../services/types';

interface FreeTextSearchSimilarSearchesProps {
  onDismiss: () => void;
  onSuggestionPress: (suggestion: Suggestion) => void;
  suggestions: readonly Suggestion[];
  visible: boolean;
}

export function FreeTextSearchSimilarSearches({
  onDismiss,
  onSuggestionPress,
  suggestions,
  visible,
}: FreeTextSearchSimilarSearchesProps) {
  const { content, styles } = useProviderFinderContext('freeTextSearchSimilarSearches');
  return (
    <Drawer onRequestClose={onDismiss} title={content.title} visible={visible}>
      <Stack>
        {suggestions.map((suggestion, index) => (
          <Link
            key={suggestion.text}
            label={suggestion.text}
            onPress={() => {
              // The choice is handed over first and the drawer dismissed right after, without
              // waiting for a search that the choice may start.
              onSuggestionPress(suggestion);
              onDismiss();
            }}
            small
            styles={styles.link}
            testID={String(index)}
          />
        ))}
      </Stack>
    </Drawer>
  );
}
