/*
 * Fades in a cover with a message and loading dots while the chat passes from the bot to an agent.
 * The same message is handed to useSpokenText, so it is announced as well as drawn. Nothing here
 * ends the transition; the cover stays until its parent unmounts it.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { Chat } from '@core/models';
import { useSpokenText } from '@platform/accessibility/useSpokenText';
import { hasNativeDriver } from '@platform/animations';
import { LinearGradient } from '@platform/gradient';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { ChatBubble } from '../blocks/ChatBubble';
import { LoadingDots } from '../LiveAgentIcon/LoadingDots';

/**
 * In milliseconds.
 */
const FADE_TIME = 400;

/** Covers the change from the bot to an agent, whose arrival takes it away. */
export function AgentTransition() {
  const { content, styles: allStyles } = useChatbotContextOnly();
  const { gradient, styles } = allStyles.modals.agentTransition;
  useSpokenText(content.liveAgent.transition);
  // The lazy initializer keeps one animated value for the life of the component; a new one on each
  // render would start the fade again.
  const [opacity] = useState(() => new Animated.Value(0));
  // The value never changes identity, so the fade runs once, after mounting.
  useEffect(() => {
    Animated.timing(opacity, { duration: FADE_TIME, toValue: 1, useNativeDriver: hasNativeDriver }).start();
  }, [opacity]);

  return (
    <Animated.View style={[styles.container, { opacity }]} testID="chatbot.modals.agentTransition">
      <LinearGradient colors={gradient} style={styles.topShadow} />
      <Animated.View style={[styles.content, { opacity }]} testID="chatbot.modals.agentTransition.content">
        <ChatBubble
          chatBubble={{
            type: Chat.BlockKitItemType.CHAT_BUBBLE,
            isUser: false,
            text: content.liveAgent.transition,
          }}
          index={0}
        />
        <LoadingDots />
      </Animated.View>
    </Animated.View>
  );
}
