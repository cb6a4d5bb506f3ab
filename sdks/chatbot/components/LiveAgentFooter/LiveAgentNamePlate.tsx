/*
 * Shows the agent's name and the topic, with texts from the content for whichever is missing.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';

/** The agent's name, or that one is being looked for, over the topic. */
export function LiveAgentNamePlate() {
  const { content, state, styles } = useChatbotContextOnly();
  const { agentTextColor, styleSheet } = styles.liveAgent.footer.namePlate;
  // The empty object keeps this from throwing without a live agent. Below, `||` makes an empty
  // name or topic fall back as well.
  const { agentName, conversationTopic } = state.liveAgent ?? {};
  const { memberServices, waitingText } = content.liveAgent.footer.loading;
  return (
    <View style={styleSheet.textContainer} testID="chatbot.liveAgent.agentNamePlate">
      <Text
        allowFontScaling={false}
        aria-live="polite"
        style={[styleSheet.waitingText, agentName ? { color: agentTextColor } : undefined]}
      >
        {agentName || waitingText}
      </Text>
      <Text allowFontScaling={false} style={styleSheet.conversationTopicText}>
        {conversationTopic || memberServices}
      </Text>
    </View>
  );
}
