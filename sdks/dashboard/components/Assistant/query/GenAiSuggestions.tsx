/*
 * Renders suggested questions as a sideways row of chips and passes the pressed item to the
 * parent. A caption stands above them in the classic layout during onboarding.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { Text, Touchable } from '@ui';

import type { ActionItem } from '../../../contract';
import { isOnboarding } from '../layouts';
import { useAssistant } from '../useAssistant';

interface GenAiSuggestionsProps {
  actionItems: ActionItem[];
  onPrePromptPress: (item: ActionItem) => void;
  /**
   * Read just to decide on the caption; the chips themselves come from actionItems. The caption
   * can therefore show while the chips are still loading.
   */
  staticPrePrompts: ActionItem[];
}

export function GenAiSuggestions({ actionItems, onPrePromptPress, staticPrePrompts }: GenAiSuggestionsProps) {
  const { content, features, isRedesigned, styles, theme } = useAssistant('genAiSuggestions');
  // Grows with the text, whose words would otherwise break.
  const width = 125 * theme.scale * Math.min(useWindowDimensions().fontScale, 2);
  // The font scale counts up to 2. With a theme scale of 1, a font scale of 1.4 gives chips 175
  // wide, while 2 and 3 both give 250, so that one chip does not outgrow the row.
  return (
    <View style={styles.container}>
      {!isRedesigned && isOnboarding(features) && staticPrePrompts.length > 0 && (
        <Text h5 style={styles.caption}>
          {content.virtualAssistantPrePromptSuggestionText}
        </Text>
      )}
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
        testID="dashboard.genAiSuggestions.container"
      >
        {actionItems.map((item, index) => (
          <Touchable
            key={item.id}
            onPress={() => onPrePromptPress(item)}
            role="link"
            style={[styles.chip, { width }]}
            testID={`dashboard.genAiSuggestions.suggestion[${index}]`}
          >
            <Text bodySmall style={styles.chipText}>
              {item.content}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}
