import { useEffect, useEffectEvent, useRef } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { consoleLog } from '@core/utils';

import { type ChatbotContextValue, useChatbotContextOnly } from '../../ChatbotContext';
import { ChatbotFeatures } from '../../contract';
import { useChatbotIntervention } from './useChatbotIntervention';
import { useConversationPolling } from './useConversationPolling';
import { useLiveAgentDisconnectOnLogout, useLiveAgentSession } from './useLiveAgentSession';

/** So that the menu stands in the chat when it is first opened. A failure is made good by opening the chat. */
function useConversationCreation({ features, startConversation, state }: ChatbotContextValue) {
  // A representative may look at the account, but not speak for the member.
  const isWanted = features.isEnabled(ChatbotFeatures.CHATBOT) && !state.memberContext.emulation;
  useEffect(() => {
    if (isWanted)
      startConversation().catch((error: unknown) => consoleLog.warn('The chat could not be started', error));
    // oxlint-disable-next-line react/exhaustive-deps -- once for each login
  }, [isWanted]);
}

function useInitialMessage({ chatbotService, sendOpeningMessage, state }: ChatbotContextValue) {
  const isDue = state.initializationComplete && chatbotService.hasConversationId();
  useEffect(() => {
    if (isDue)
      sendOpeningMessage().catch((error: unknown) => consoleLog.warn('The menu could not be asked for', error));
    // oxlint-disable-next-line react/exhaustive-deps -- once for each conversation
  }, [isDue]);
}

/** The bot's words are in the language in which they were asked for. */
function useLanguage({ language, renewConversation, state }: ChatbotContextValue) {
  const spoken = useRef(language);
  const isAtRest = state.messages.length > 0 && !state.polling && !state.initializedWithError;
  const isWithSomebody = state.liveAgent !== undefined;
  const renew = useEffectEvent(() => {
    if (spoken.current === language) return;
    spoken.current = language;
    // After an agent the menu comes by itself.
    if (!isWithSomebody) void renewConversation(state.conversationId);
  });
  useEffect(() => {
    if (isAtRest || isWithSomebody) renew();
  }, [isAtRest, isWithSomebody, language]);
}

function useCareCoordinatorUnreadMessages({ state: { unreadMessages } }: ChatbotContextValue) {
  useEffect(() => {
    const { unreadMessageCount } = unreadMessages;
    eventBus.emit(ChatbotEvent.UNREAD_CARE_COORDINATOR_MESSAGE_COUNT, { unreadMessageCount });
  }, [unreadMessages]);
}

/** The conversation goes on wherever the member is in the app. */
export function ChatbotBackground(): null {
  const context = useChatbotContextOnly();
  useConversationCreation(context);
  useLiveAgentDisconnectOnLogout(context);
  useConversationPolling(context);
  useInitialMessage(context);
  useLanguage(context);
  useLiveAgentSession(context);
  useChatbotIntervention(context);
  useCareCoordinatorUnreadMessages(context);
  return null;
}
