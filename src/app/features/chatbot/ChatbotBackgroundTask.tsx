import { use } from 'react';

import { ChatbotBackground, ChatbotContext } from '@sdks/chatbot';

/** Draws nothing on the line that has no bot. */
export function ChatbotBackgroundTask() {
  return use(ChatbotContext) ? <ChatbotBackground /> : null;
}
