import { useChatbotContextOnly } from '../../ChatbotContext';

/** What waits to be read comes from the member's coordinator, so no other agent has it on their icon. */
export function useUnreadCount(): number {
  const { liveAgent, unreadMessages } = useChatbotContextOnly().state;
  const { topic, unreadMessageCount } = unreadMessages;
  return topic && topic !== liveAgent?.conversationTopic ? 0 : unreadMessageCount;
}
