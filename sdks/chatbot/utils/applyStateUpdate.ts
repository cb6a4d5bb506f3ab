import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../ChatbotContext';
import type { StateUpdate } from '../contract';
import type { ChatbotState } from '../state';
import { followSurvey, handleDirective, isWithAgent } from './liveAgent';

const answered = { enableRefreshTimeoutMessage: true, loading: false, polling: false };

/** What a poll's news change in the state that holds when they are merged. Without any, the wait is over. */
export const applyStateUpdate =
  (context: Pick<ChatbotContextValue, 'content' | 'features'>, { newDirective, newMessages, newModal }: StateUpdate) =>
  (state: ChatbotState): Partial<ChatbotState> => {
    // Before the first message the menu is still to come.
    if (!newDirective && !newMessages && !newModal)
      return { ...answered, enableRefreshTimeoutMessage: state.messages.length > 0 };
    let update: Partial<ChatbotState> = {};
    if (newMessages) {
      const { liveAgent, messages } = state;
      const isSurvey = liveAgent && !isWithAgent(liveAgent);
      update = {
        ...answered,
        // An agent who has written is no longer typing.
        ...(liveAgent && { liveAgent: { ...liveAgent, isAgentTyping: false } }),
        ...(isSurvey ? followSurvey(state, newMessages) : { messages: [...messages, ...newMessages] }),
      };
    }
    if (newModal) update = { ...update, ...answered, modal: newModal };
    if (!newDirective) return update;

    const current = { ...state, liveAgent: 'liveAgent' in update ? update.liveAgent : state.liveAgent };
    const change = handleDirective({ ...context, state: current }, newDirective, newMessages);
    if (!change) return update;
    // What came with an offer of help is not part of the talk.
    if (newDirective.type === Chat.BlockKitDirective.INTERVENTION) update.messages = state.messages;
    return { ...update, ...change };
  };
