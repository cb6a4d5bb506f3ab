import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../ChatbotContext';
import type { StateUpdate } from '../contract';
import type { ChatbotState } from '../state';
import { followSurvey, handleDirective, isWithAgent, leaveSurvey } from './liveAgent';

const { INTERVENTION, LIVE_AGENT_UPDATE } = Chat.BlockKitDirective;

/** Ends one wait. The answer may also have been that to what was said meanwhile, so the next wait is a quiet one. */
function endWait({ awaited }: ChatbotState) {
  const left = Math.max(0, awaited - 1);
  return { awaited: left, enableRefreshTimeoutMessage: left === 0, loading: false, polling: left > 0 };
}

function endInSilence(state: ChatbotState): Partial<ChatbotState> {
  const { liveAgent, messages } = state;
  const isSurveyMissing = liveAgent && !isWithAgent(liveAgent) && !liveAgent.surveyStarted;
  return {
    ...(isSurveyMissing && leaveSurvey(state)),
    awaited: 0,
    // Before the first message the menu is still to come.
    enableRefreshTimeoutMessage: messages.length > 0,
    loading: false,
    polling: false,
  };
}

/** What a poll's news change in the state that holds when they are merged. Without any, the wait is over. */
export const applyStateUpdate =
  (context: Pick<ChatbotContextValue, 'content' | 'features'>, { newDirective, newMessages, newModal }: StateUpdate) =>
  (state: ChatbotState): Partial<ChatbotState> => {
    if (!newDirective && !newMessages && !newModal) return endInSilence(state);
    const isAnswer = Boolean(newMessages ?? newModal) || newDirective?.type !== LIVE_AGENT_UPDATE;
    let update: Partial<ChatbotState> = { ...(isAnswer && endWait(state)), ...(newModal && { modal: newModal }) };
    if (newMessages) {
      const { liveAgent, messages } = state;
      const isSurvey = liveAgent && !isWithAgent(liveAgent);
      update = {
        ...update,
        // An agent who has written is no longer typing.
        ...(liveAgent && { liveAgent: { ...liveAgent, isAgentTyping: false } }),
        ...(isSurvey ? followSurvey(state, newMessages) : { messages: [...messages, ...newMessages] }),
      };
    }
    if (!newDirective) return update;

    const current = { ...state, liveAgent: 'liveAgent' in update ? update.liveAgent : state.liveAgent };
    const change = handleDirective({ ...context, state: current }, newDirective, newMessages);
    if (!change) return update;
    // What came with an offer of help is not part of the talk.
    if (newDirective.type === INTERVENTION) update.messages = state.messages;
    return { ...update, ...change };
  };
