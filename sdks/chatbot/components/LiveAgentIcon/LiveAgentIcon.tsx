/*
 * Draws the agent's icon, which doubles as the button that scrolls the chat down. Until there is a
 * name it shows a spinner in the bot's styles, then the name's first character, or moving dots
 * while the agent types. The unread count is read here for the spoken label and once more inside
 * the badge, both through useUnreadCount, so the two agree.
 */
import { View } from 'react-native';

import { ChatbotEvent, eventBus } from '@core/events';
import { LoadingIndicator, Text, Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { LoadingDots } from './LoadingDots';
import { UnreadMessageCounter } from './UnreadMessageCounter';
import { useUnreadCount } from './useUnreadCount';

interface LiveAgentIconProps {
  /** Part of a text: it neither counts nor leads anywhere. */
  inlineFormat?: boolean;
  /** Empty until an agent has joined. */
  name?: string;
  sizeOverride?: number;
}

export function LiveAgentIcon({ inlineFormat = false, name, sizeOverride }: LiveAgentIconProps) {
  const { content, state, styles: allStyles } = useChatbotContextOnly();
  const unreadCount = useUnreadCount();
  const { agentStyleSheet, botStyleSheet } = allStyles.liveAgent.footer.icon;
  // An empty name counts as none, so the initial below has a character to show. The hooks stand
  // above this return because they must run on each render.
  if (!name) {
    return (
      <View style={botStyleSheet.inner} testID="chatbot.liveAgent.agentIcon.loading">
        <View style={botStyleSheet.spinner}>
          <LoadingIndicator darkBackground size="small" />
        </View>
      </View>
    );
  }

  const styles = agentStyleSheet(sizeOverride);
  const { scrollToBottom, typingIndicator, unread } = content.liveAgent.footer.agent;
  const isTyping = !inlineFormat && Boolean(state.liveAgent?.isAgentTyping);
  // Nothing is put between number and text, so a space has to come from the content.
  const unreadText = unreadCount > 0 ? `${unreadCount}${unread}` : '';

  // Array.from splits by code point, so an initial made of two UTF-16 units is not cut in half.
  return (
    <Touchable
      aria-label={`${unreadText}${isTyping ? typingIndicator : scrollToBottom}`}
      disabled={inlineFormat}
      onPress={() => eventBus.emit(ChatbotEvent.SCROLL, { scrollToTop: false })}
      style={styles.outer}
      testID="chatbot.liveAgent.agentIcon.agent"
    >
      <View style={styles.inner}>
        {isTyping ? (
          <LoadingDots containerStyleOverride={styles.loadingDotsOverride} />
        ) : (
          <Text allowFontScaling={false} style={styles.initialText}>
            {Array.from(name)[0]}
          </Text>
        )}
      </View>
      {!inlineFormat && <UnreadMessageCounter />}
    </Touchable>
  );
}
