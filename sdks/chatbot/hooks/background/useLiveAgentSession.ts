import { useEffect, useEffectEvent } from 'react';

import { onNotFound } from '@core/errors';
import { type CleanUpReason, onMemberChange, watchMember } from '@core/lifecycle';
import { Chat } from '@core/models';
import { consoleLog, retry } from '@core/utils';

import type { ChatbotContextValue } from '../../ChatbotContext';
import { LiveAgentClosureOrigin } from '../../services/ChatbotService';
import { LiveAgentEndSessionInitiator, LiveAgentStep } from '../../state';
import { endSession, isWithAgent } from '../../utils/liveAgent';

/** How long the chat takes to turn from the bot to an agent. */
export const TRANSITION_TIME = 2500;

/** Moves a hand-over on where no answer of the back end does. */
export function useLiveAgentSession({ chatbotService, content, features, setState, state }: ChatbotContextValue): void {
  const { inputTypingTimeoutDelay, liveAgent } = state;
  const { currentStep, endSessionCommand, isAgentTyping } = liveAgent ?? {};

  useEffect(() => {
    if (currentStep !== LiveAgentStep.TRANSITIONING_TO_CHAT) return undefined;
    const arrival = setTimeout(
      () =>
        setState(({ liveAgent: agent, modal }) => ({
          liveAgent: agent && { ...agent, currentStep: LiveAgentStep.AGENT_CHAT_ACTIVE },
          modal: modal?.uiBlock.type === Chat.BlockKitModalType.AGENT_TRANSITION ? undefined : modal,
        })),
      TRANSITION_TIME,
    );
    return () => clearTimeout(arrival);
  }, [currentStep, setState]);

  // The back end only tells when an agent begins to type.
  useEffect(() => {
    if (!isAgentTyping) return undefined;
    const pause = setTimeout(
      () => setState(({ liveAgent: agent }) => ({ liveAgent: agent && { ...agent, isAgentTyping: false } })),
      inputTypingTimeoutDelay,
    );
    return () => clearTimeout(pause);
  }, [inputTypingTimeoutDelay, isAgentTyping, setState]);

  const onEnd = useEffectEvent((initiator: LiveAgentEndSessionInitiator) => {
    if (initiator === LiveAgentEndSessionInitiator.USER) {
      // The state forgets it at once, and a second attempt needs it too.
      const conversationId = liveAgent?.conversationId;
      const hasMemberLeft = watchMember();
      const close = () => chatbotService.closeChat(LiveAgentClosureOrigin.USER, conversationId);
      // For two minutes: until it arrives, a representative waits for the member.
      retry({ exponential: true, maxAttempts: 9 }, async () => {
        if (!hasMemberLeft()) await close().catch(onNotFound(undefined));
      }).catch((error: unknown) => consoleLog.warn('Failed to properly close the session!: ', error));
    }
    setState((current) => endSession({ content, features, state: current }));
  });
  useEffect(() => {
    if (endSessionCommand) onEnd(endSessionCommand);
  }, [endSessionCommand]);
}

/** Closes an agent's chat when the member signs out or another one is chosen, while the credentials are still there. */
export function useLiveAgentDisconnectOnLogout({ chatbotService, state }: ChatbotContextValue): void {
  const onLeave = useEffectEvent(async (reason: CleanUpReason, userInteraction: boolean) => {
    const isWanted = userInteraction || reason === 'familySwitch';
    if (!isWanted || !isWithAgent(state.liveAgent) || !state.disconnectLiveAgentOnLogout) return;
    try {
      await chatbotService.closeChat(LiveAgentClosureOrigin.LOGOUT);
    } catch (error) {
      consoleLog.warn('Failed to properly close the session!: ', error);
    }
  });
  useEffect(() => onMemberChange((reason, userInteraction) => onLeave(reason, userInteraction)), []);
}
