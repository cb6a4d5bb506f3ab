import { renderHook } from '@testing-library/react-native';

import { ChatbotEvent, eventBus } from '@core/events';
import { Features } from '@core/features';
import { buildService } from '@testing/service';

import type { ChatbotContextValue } from '../../ChatbotContext';
import { defaultContent } from '../../content';
import { ChatbotFeatures, type StateUpdate } from '../../contract';
import { CommercialChatbotService } from '../../services/CommercialChatbotService';
import { type ChatbotState, initialChatbotState } from '../../state';
import { useConversationPolling } from './useConversationPolling';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a question that is asked in the moment of an answer gets its own', async () => {
  const { service } = buildService(CommercialChatbotService, { answers: {} });
  const newNodes = [{ type: 'BOT_CHAT_BUBBLE' }] as never;
  const refresh = jest.spyOn(service, 'refreshConversation').mockResolvedValue({ newNodes });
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
  const answers: StateUpdate[] = [];
  const subscription = eventBus.on(ChatbotEvent.STATE_UPDATE, (update) => answers.push(update));
  await jest.advanceTimersByTimeAsync(10_000);
  expect(refresh).toHaveBeenCalledTimes(1);

  await hook.rerender({ messages: answers[0]?.newMessages, polling: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(refresh).toHaveBeenCalledTimes(2);
  subscription.remove();

  // The next member has a conversation of their own.
  await hook.rerender({ messages: [], polling: true });
  await hook.unmount();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(refresh.mock.calls.length).toBeLessThanOrEqual(3);
});
