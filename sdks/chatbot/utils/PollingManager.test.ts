import { ChatbotEvent, eventBus } from '@core/events';
import { Features } from '@core/features';
import { buildService } from '@testing/service';

import { defaultContent } from '../content';
import { ChatbotFeatures, type StateUpdate } from '../contract';
import { CommercialChatbotService } from '../services/CommercialChatbotService';
import { type ChatbotState, initialChatbotState } from '../state';
import { applyStateUpdate } from './applyStateUpdate';
import { PollingManager } from './PollingManager';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['silently', false, 0],
  ['with a message', true, 1],
])('polls that stay without an answer end %s, and the input is free again', async (_case, isTold, messageCount) => {
  const { service } = buildService(CommercialChatbotService, { answers: {} });
  const refresh = jest.spyOn(service, 'refreshConversation').mockResolvedValue({});
  const content = defaultContent.EN;
  const updates: StateUpdate[] = [];
  const subscription = eventBus.on(ChatbotEvent.STATE_UPDATE, (update) => updates.push(update));
  const poller = new PollingManager(service, content, 3);
  poller.updateEnableRefreshTimeoutMessage(isTold);
  poller.startPolling({ maxAttemptsEnabled: true });
  await jest.advanceTimersByTimeAsync(60_000);
  subscription.remove();

  expect(refresh).toHaveBeenCalledTimes(3);
  expect(updates).toHaveLength(1);
  const state = { ...initialChatbotState, loading: true, polling: true } as ChatbotState;
  const update = applyStateUpdate({ content, features: new Features(ChatbotFeatures, []) }, updates[0] ?? {})(state);
  expect(update).toMatchObject({ loading: false, polling: false });
  expect(update.messages ?? []).toHaveLength(messageCount);
});
