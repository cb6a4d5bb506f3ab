/*
 * Registers the chat's one screen and works out its header afresh from the context: the state
 * decides whether it shows and in which color, the content gives the title.
 */
import { Chat } from '@core/models';
import { createFeatureStack } from '@core/navigation';

import { type ChatbotContextValue, useChatbotContextOnly } from './ChatbotContext';
import { type ChatbotParamList, Screen } from './contract';
import { ChatbotLanding } from './screens/ChatbotLanding/ChatbotLanding';
import { ChatbotFormat } from './state';

export const ChatbotNavigator = createFeatureStack<ChatbotContextValue, ChatbotParamList>(useChatbotContextOnly, {
  [Screen.CHATBOT_LANDING]: {
    getComponent: () => ChatbotLanding,
    // With no modal open the type is undefined, which differs from ID_CARD_DISPLAY, so the header
    // shows.
    options: ({ state, theme }) => {
      const { formatAgent, formatBot } = theme.colorScheme.chatbot.chat;
      return {
        // The card takes the whole screen.
        headerShown: state.modal?.uiBlock.type !== Chat.BlockKitModalType.ID_CARD_DISPLAY,
        headerStyle: { backgroundColor: state.format === ChatbotFormat.BOT ? formatBot : formatAgent },
      };
    },
    title: ({ content }) => content.chat.title,
  },
});
