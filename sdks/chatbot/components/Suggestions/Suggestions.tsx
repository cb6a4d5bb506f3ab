import { ScrollView, StyleSheet } from 'react-native';

import { ChipButton } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { useSuggestions } from './useSuggestions';

/** What the member may want to ask next, in one row above the input. */
export function Suggestions() {
  const { content } = useChatbotContextOnly();
  const suggestions = useSuggestions();
  if (suggestions.length === 0) return null;
  return (
    <ScrollView
      aria-label={content.chat.suggestions}
      contentContainerStyle={styles.row}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.container}
      tabIndex={0}
      testID="chatbot.suggestions"
    >
      {suggestions.map(({ label, onPress }) => (
        <ChipButton key={label} label={label} onPress={onPress} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 0 },
  // The assistant's button lies over the end of the row.
  row: { gap: 8, paddingLeft: 12, paddingRight: 84, paddingVertical: 4 },
});
