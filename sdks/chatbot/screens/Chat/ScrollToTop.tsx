/*
 * A button with an arrow that calls back when pressed; the scrolling itself is up to the caller.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';

export function ScrollToTop({ onPress }: { onPress: () => void }) {
  const { content, getIcon, styles: allStyles } = useChatbotContextOnly();
  const { stylesheet: styles } = allStyles.generalComponents.scrollToTop;
  // The icon has no words, so the label names the button, and hitSlop accepts touches slightly
  // outside its edge.
  return (
    <View style={styles.container}>
      <Touchable
        activeOpacity={1}
        aria-label={content.chat.scrollToTop}
        hitSlop={10}
        onPress={onPress}
        style={styles.background}
        testID="chatbot.generalComponents.scrollToTop"
      >
        {getIcon(Icon.UP_ARROW, { style: styles.icon })}
      </Touchable>
    </View>
  );
}
