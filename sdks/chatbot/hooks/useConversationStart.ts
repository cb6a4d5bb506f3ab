import { type RefObject, useMemo, useRef } from 'react';

import { ChatbotFeatures } from '../contract';
import type { ChatbotService, CreatedConversation } from '../services/ChatbotService';
import type { ChatbotServiceContext } from '../services/ChatbotServiceContext';
import { closeTurn, hasSpoken } from '../utils/nodes';

type Attempt = RefObject<Promise<void> | undefined>;

/** Runs until it has succeeded once. Whoever asks meanwhile shares the attempt. */
function attempt(held: Attempt, task: () => Promise<void>): Promise<void> {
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

/** The two steps that open a conversation, each taken once, however often the chat is opened. */
export function useConversationStart({ chatbotService, features, setState }: StartContext) {
  const creation: Attempt = useRef(undefined);
  const greeting: Attempt = useRef(undefined);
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
      });
    return {
      startConversation,
      /** Has the bot show its menu. It is asked once more if nothing has come of the first request. */
      sendOpeningMessage(isUnanswered = false) {
        if (isUnanswered && isMenuRequested.current) greeting.current = undefined;
        return attempt(greeting, async () => {
          isMenuRequested.current = false;
          const messages = [{ text: 'menu', value: 'menu' }];
          await chatbotService.sendMessage({ isLiveChatConversation: false, messages });
          isMenuRequested.current = true;
          // Before the first menu nobody may be looking.
          setState(({ messages: held }) => ({ enableRefreshTimeoutMessage: held.length > 0, polling: true }));
        });
      },
      /** For a new language. The new menu takes the place of the old one, or goes below what has been said. */
      async renewConversation(conversationId: string) {
        creation.current = undefined;
        greeting.current = undefined;
        setState(({ messages }) => ({
          conversationId: '',
          loading: true,
          messages: hasSpoken(messages) ? closeTurn(messages) : [],
          skills: [],
        }));
        // The old conversation can go on in the new language too.
        await startConversation().catch(() => setState({ conversationId }));
      },
    };
  }, [chatbotService, features, setState]);
}
