import { type RefObject, useMemo, useRef, useState } from 'react';

import { hasStatus } from '@core/errors';
import { createQueue } from '@core/utils';

import { ChatbotFeatures } from '../contract';
import type { ChatbotService, CreatedConversation } from '../services/ChatbotService';
import type { ChatbotServiceContext } from '../services/ChatbotServiceContext';
import type { SendMessageRequest } from '../services/wire';
import { MENU } from '../utils/handleInput';
import { closeTurn, hasSpoken } from '../utils/nodes';

type Attempt<T> = RefObject<Promise<T> | undefined>;

/** Runs until it has succeeded once. Whoever asks meanwhile shares the attempt. */
function attempt<T>(held: Attempt<T>, task: () => Promise<T>): Promise<T> {
  held.current ??= task().catch((error: unknown) => {
    held.current = undefined;
    throw error;
  });
  return held.current;
}

export function extractUnreadMessagesBasedOnUserFeatures(
  { unreadMessageCount }: CreatedConversation,
  features: ChatbotServiceContext['features'],
) {
  const isCounted = features.isEnabled(ChatbotFeatures.CHAT_CARE_COORDINATOR);
  return { unreadMessageCount: 0, ...(isCounted && unreadMessageCount) };
}

interface StartContext extends Pick<ChatbotServiceContext, 'features' | 'setState'> {
  chatbotService: ChatbotService;
}

/** The two steps that open a conversation, each taken once, however often the chat is opened, and what is said in it. */
export function useConversationStart({ chatbotService, features, setState }: StartContext) {
  const creation: Attempt<string> = useRef(undefined);
  const greeting: Attempt<void> = useRef(undefined);
  const [inTurn] = useState(createQueue);
  const isMenuRequested = useRef(false);

  return useMemo(() => {
    const startConversation = () =>
      attempt(creation, async () => {
        const created = await chatbotService.createConversationId();
        const { conversationId, seedBasedSkills = [] } = created;
        setState(({ initializedWithError, messages, skills }) => ({
          conversationId,
          initializationComplete: true,
          initializedWithError: false,
          // Only the notice of the failure can stand there.
          messages: initializedWithError ? [] : messages,
          skills: [...skills, ...seedBasedSkills],
          unreadMessages: extractUnreadMessagesBasedOnUserFeatures(created, features),
        }));
        return conversationId;
      });
    const sendMessage = (request: SendMessageRequest, agentChat?: string) =>
      inTurn(async () => {
        try {
          await chatbotService.sendMessage(request, agentChat);
        } catch (error) {
          if (agentChat || !hasStatus(error, 404)) throw error;
          // The bot has forgotten the conversation, and hears it in a new one.
          creation.current = undefined;
          await chatbotService.sendMessage(request, await startConversation());
        }
      });
    return {
      sendMessage,
      startConversation,
      /** Has the bot show its menu. It is asked once more if nothing has come of the first request. */
      sendOpeningMessage(isUnanswered = false) {
        if (isUnanswered && isMenuRequested.current) greeting.current = undefined;
        return attempt(greeting, async () => {
          isMenuRequested.current = false;
          await sendMessage({ isLiveChatConversation: false, messages: [MENU] });
          isMenuRequested.current = true;
          // Before the first menu nobody may be looking.
          setState(({ awaited, messages: held }) => ({
            awaited: awaited + 1,
            enableRefreshTimeoutMessage: held.length > 0,
            polling: true,
          }));
        });
      },
      /**
       * For a new language, or a bot that has forgotten the old one. The new menu takes the place of the old one, or goes
       * below what has been said.
       */
      async renewConversation(conversationId: string) {
        creation.current = undefined;
        greeting.current = undefined;
        setState(({ messages }) => ({
          awaited: 0,
          conversationId: '',
          loading: true,
          messages: hasSpoken(messages) ? closeTurn(messages) : [],
          polling: false,
          skills: [],
        }));
        // The old conversation can go on in the new language too.
        await startConversation().catch(() => setState({ conversationId }));
      },
    };
  }, [chatbotService, features, inTurn, setState]);
}
