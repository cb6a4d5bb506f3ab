import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ChipButton } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { useSuggestions } from './useSuggestions';

const MARGIN = 12;

/** What the member may want to ask next, in one row above the input. */
export function Suggestions() {
  const { content } = useChatbotContextOnly();
  const suggestions = useSuggestions();
  // A longer one wraps.
  const maxWidth = useWindowDimensions().width - 2 * MARGIN;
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
        <View key={label} style={{ maxWidth }}>
          <ChipButton label={label} onPress={onPress} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 0 },
  row: { alignItems: 'center', gap: 8, paddingHorizontal: MARGIN, paddingVertical: 4 },
});
