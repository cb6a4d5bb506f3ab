/*
 * Checks when `useConversationPolling` asks the back end again, using fake timers and a spied
 * `refreshConversation`. State doesn't flow back by itself here, since `setState` is a mock: each
 * test plays the provider and passes the next state through `rerender`.
 */
import { renderHook } from '@testing-library/react-native';

import { ChatbotEvent, eventBus } from '@core/events';
import { Features } from '@core/features';
import { buildService } from '@testing/service';

import type { ChatbotContextValue } from '../../ChatbotContext';
import { defaultContent } from '../../content';
import { ChatbotFeatures, type StateUpdate } from '../../contract';
import type { RefreshResult } from '../../services/ChatbotService';
import { CommercialChatbotService } from '../../services/CommercialChatbotService';
import {
  type ChatbotState,
  DEFAULT_LIVE_AGENT_STATE,
  initialChatbotState,
  LiveAgentEndSessionInitiator,
} from '../../state';
import { useConversationPolling } from './useConversationPolling';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Every refresh resolves to the same answer. The low limit of 3 unanswered polls makes a wrongly
 * limited wait show up quickly.
 */
async function renderPolling(answer: RefreshResult) {
  const { service } = buildService(CommercialChatbotService, { answers: {} });
  const refresh = jest.spyOn(service, 'refreshConversation').mockResolvedValue(answer);
  const contextOf = (state: Partial<ChatbotState>) =>
    ({
      chatbotService: service,
      content: defaultContent.EN,
      features: new Features(ChatbotFeatures, []),
      setState: jest.fn(),
      state: { ...initialChatbotState, maxUnansweredPolls: 3, ...state },
    }) as unknown as ChatbotContextValue;

  const hook = await renderHook((state: Partial<ChatbotState>) => useConversationPolling(contextOf(state)), {
    initialProps: { polling: true },
  });
  return { hook, refresh };
}

test('a question that is asked in the moment of an answer gets its own', async () => {
  const { hook, refresh } = await renderPolling({ newNodes: [{ type: 'BOT_CHAT_BUBBLE' }] as never });
  const answers: StateUpdate[] = [];
  const subscription = eventBus.on(ChatbotEvent.STATE_UPDATE, (update) => answers.push(update));
  await jest.advanceTimersByTimeAsync(10_000);
  // Ten seconds bring a single call, because an answer ends the polling.
  expect(refresh).toHaveBeenCalledTimes(1);

  // `polling` was true before and stays so; the changed `messages` alone make the effect start the
  // poller again.
  await hook.rerender({ messages: answers[0]?.newMessages, polling: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(refresh).toHaveBeenCalledTimes(2);
  subscription.remove();

  // The next member has a conversation of their own.
  await hook.rerender({ messages: [], polling: true });
  await hook.unmount();
  await jest.advanceTimersByTimeAsync(10_000);
  // Two calls were made before, so the last rerender may add one at most, and nothing may follow
  // the unmount.
  expect(refresh.mock.calls.length).toBeLessThanOrEqual(3);
});

test('whoever stops one wait for an agent and asks for another is not given up on', async () => {
  const { hook, refresh } = await renderPolling({});
  const first = { ...DEFAULT_LIVE_AGENT_STATE, conversationId: 'first' };
  await hook.rerender({ liveAgent: first, polling: true });
  // Ending the first chat schedules a restart with limited attempts, 2.1 seconds later. It is
  // still pending when the second agent is asked for, and has to be cancelled there.
  await hook.rerender({
    liveAgent: { ...first, endSessionCommand: LiveAgentEndSessionInitiator.USER },
    polling: true,
  });
  await hook.rerender({ polling: false });
  await hook.rerender({ liveAgent: { ...DEFAULT_LIVE_AGENT_STATE, conversationId: 'second' }, polling: true });

  await jest.advanceTimersByTimeAsync(60_000);
  // A limit of 3 unanswered polls would end the wait long before 20 calls.
  expect(refresh.mock.calls.length).toBeGreaterThan(20);
  expect(refresh).toHaveBeenLastCalledWith(expect.objectContaining({ isLiveChatConversation: true }));
  await hook.unmount();
});
