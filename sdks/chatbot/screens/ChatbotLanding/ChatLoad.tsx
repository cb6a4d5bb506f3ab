/*
 * Fills the screen with the theme's gradient and a large loading indicator.
 */
import { StyleSheet, View } from 'react-native';

import { LinearGradient } from '@platform/gradient';
import { LoadingIndicator } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';

/**
 * Both points are fractions of the gradient's width and height.
 */
const START = { x: 0, y: 0.25 };
const END = { x: 0.5, y: 1 };

export function ChatLoad() {
  const { styles, theme } = useChatbotContextOnly();
  // The pair is used in reverse below, so the theme's second color stands at START.
  const [first, second] = theme.colorScheme.gradients.default;
  return (
    <View style={styles.chatLoad.stylesheet.container}>
      <LinearGradient colors={[second, first]} end={END} start={START} style={StyleSheet.absoluteFill} />
      <LoadingIndicator darkBackground size="large" />
    </View>
  );
}
