/*
 * Keeps the typed text as a draft of its own and passes it on only when the member submits it,
 * with the keyboard's search key or the magnifier icon. The parent owns the search that is in
 * force and hands it in as value. When value changes from outside, for instance through a reset,
 * the draft is replaced by it.
 */
import { useMetrics } from '@microapps/runtime';
import { Text, TextInput } from '@microapps/ui';
import { useState } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

interface EobSearchClaimProps {
  onSearch: (text: string) => void;
  value: string;
}

/** Searches when the member says so. An emptied field ends the search at once. */
export function EobSearchClaim({ onSearch, value }: EobSearchClaimProps) {
  const { analyticsId, content, styles, testId } = useClaimsMicroappContext('eobSearchClaim');
  const { trackAction } = useMetrics('eobSearchClaim');
  const [text, setText] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  // Setting state while rendering makes React render again at once, before the old draft is
  // painted. lastValue has to move along with the text, or the condition would stay true and the
  // renders would never end.
  if (value !== lastValue) {
    setLastValue(value);
    setText(value);
  }

  function change(next: string) {
    setText(next);
    // Blanks count as empty, so a field holding two spaces also ends the search, while the draft
    // keeps the spaces.
    if (!next.trim()) onSearch('');
  }
  function submit() {
    void trackAction(analyticsId`search-icon-click`);
    onSearch(text.trim());
  }
  return (
    <View style={styles.container} testID={testId`eob-search-container`}>
      <Text heading={3} testID={testId`search-title`} variant="titleMedium">
        {content.title}
      </Text>
      <View testID={testId`search-input-container`}>
        <TextInput
          accessibilityLabel={content.searchAccessibilityLabel}
          allowFontScaling
          autoCorrect={false}
          mode="outlined"
          onChangeText={change}
          onSubmitEditing={submit}
          placeholder={content.placeholder}
          returnKeyType="search"
          right={
            <TextInput.Icon
              accessibilityLabel={content.searchButtonAccessibilityLabel}
              icon="magnify"
              onPress={submit}
              testID={testId`search-icon`}
            />
          }
          role="searchbox"
          testID={testId`search-input`}
          value={text}
        />
      </View>
    </View>
  );
}
