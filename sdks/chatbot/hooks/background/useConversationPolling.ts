import { useCallback, useEffect, useRef, useState } from 'react';

import { ChatbotEvent, eventBus } from '@core/events';
import { useEventBus } from '@core/hooks';

import type { ChatbotContextValue } from '../../ChatbotContext';
import type { StateUpdate } from '../../contract';
import { LiveAgentStep } from '../../state';
import { applyStateUpdate } from '../../utils/applyStateUpdate';
import { isWithAgent } from '../../utils/liveAgent';
import { PollingManager } from '../../utils/PollingManager';

/** Leaves the back end time to end an agent's chat before the bot is asked again. */
const RESTART_DELAY = 2100;

/** Starts, stops and restarts the poller, and merges what it brings. */
export function useConversationPolling(context: ChatbotContextValue): void {
  const { chatbotService, content, features, renewConversation, setState, state } = context;
  const { awaited, conversationId, enableRefreshTimeoutMessage, liveAgent, messages, polling } = state;
  const [poller] = useState(() => new PollingManager(chatbotService, content, state.maxUnansweredPolls));
  const followed = useRef(liveAgent);
  const restart = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () => poller.updateEnableRefreshTimeoutMessage(enableRefreshTimeoutMessage),
    [enableRefreshTimeoutMessage, poller],
  );

  useEffect(() => {
    poller.updateService({ chatbotService });
    poller.updateContent({ content });
    const command = liveAgent?.endSessionCommand;
    if (command && command !== followed.current?.endSessionCommand) {
      poller.stopPolling();
      poller.resetNextPosition();
      clearTimeout(restart.current);
      restart.current = setTimeout(() => poller.startPolling({ maxAttemptsEnabled: true }), RESTART_DELAY);
      return;
    }
    if (!polling) return;
    // A restart that is still to come would turn the wait for the next agent into one for the bot.
    if (isWithAgent(liveAgent)) clearTimeout(restart.current);
    poller.startPolling({ maxAttemptsEnabled: !isWithAgent(liveAgent) });
    followed.current = liveAgent;
    // An answer ends the polling, also where the next question was asked in the same moment and `polling` stays on.
  }, [awaited, chatbotService, content, liveAgent, messages, poller, polling]);

  useEffect(
    () => () => {
      clearTimeout(restart.current);
      poller.stopPolling();
    },
    [poller],
  );

  const isInQueue = liveAgent?.currentStep === LiveAgentStep.WAITING_TO_START;
  useEventBus(
    ChatbotEvent.QUEUE,
    useCallback(({ queueEnabled }) => poller.setQueueUsage(queueEnabled), [poller]),
  );
  useEffect(() => eventBus.emit(ChatbotEvent.QUEUE, { queueEnabled: isInQueue }), [isInQueue]);

  useEventBus(
    ChatbotEvent.STATE_UPDATE,
    useCallback(
      (update: StateUpdate) => {
        if (update.isForgotten) void renewConversation(conversationId);
        else setState(applyStateUpdate({ content, features }, update));
      },
      [content, conversationId, features, renewConversation, setState],
    ),
  );
}
