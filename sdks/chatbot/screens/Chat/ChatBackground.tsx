/*
 * Paints the backdrop of the chat in three layers: a gradient, the blobs and a plain colour for
 * the talk with an agent. The opacity passed in fades that last layer over the other two.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { LinearGradient } from '@platform/gradient';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { ChatbotImageAsset } from '../../illustrations';

const START = { x: 0, y: 0 };
const GRADIENT_END = { x: 0.66, y: 0.64 };

export function ChatBackground({ agentOpacity }: { agentOpacity: Animated.Value }) {
  const { getImage, styles } = useChatbotContextOnly();
  const { agentChatBackgroundColor: backgroundColor, backgroundGradient } = styles.chat;

  return (
    <View aria-hidden style={sheet.layer} testID="backgroundFader">
      <LinearGradient
        colors={backgroundGradient}
        end={GRADIENT_END}
        start={START}
        style={StyleSheet.absoluteFill}
        testID="chatbot.background"
      />
      {getImage(ChatbotImageAsset.BLOB, { style: sheet.blobs })}
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor, opacity: agentOpacity }]} />
    </View>
  );
}

/**
 * Without pointerEvents 'none' the layer could take touches, and overflow 'hidden' cuts off blobs
 * that are larger than the screen.
 */
const sheet = StyleSheet.create({
  blobs: { position: 'absolute' },
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
