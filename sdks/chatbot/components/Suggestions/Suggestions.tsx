/*
 * Lays out the list from useSuggestions as one row of chips that scrolls sideways. The hook
 * decides what is offered and what a press does, while this component adds only looks and width.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ChipButton } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { MAX_TEXT_SCALE } from '../../styles/shared';
import { useSuggestions } from './useSuggestions';

/**
 * Pads the row on both sides and is taken off the chip width twice, so the widest chip just fits:
 * 336 in a window of 360.
 */
const MARGIN = 12;

/** What the member may want to ask next, in one row above the input. */
export function Suggestions() {
  const { content, theme } = useChatbotContextOnly();
  const { primary, white } = theme.colorScheme;
  const chip = {
    container: { backgroundColor: white, paddingVertical: 4 },
    label: { color: primary, maxFontSizeMultiplier: MAX_TEXT_SCALE },
  };
  const suggestions = useSuggestions();
  // A longer one wraps.
  const maxWidth = useWindowDimensions().width - 2 * MARGIN;
  if (suggestions.length === 0) return null;
  // With "handled", a tap reaches the chip while the keyboard is open, instead of only closing the
  // keyboard.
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
          <ChipButton label={label} onPress={onPress} styles={chip} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  container: { flexGrow: 0 },
  row: { alignItems: 'center', gap: 8, paddingHorizontal: MARGIN, paddingVertical: 4 },
});
