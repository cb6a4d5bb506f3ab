/*
 * Runs the real `PollingManager` on fake timers against a service that gives the same answer to
 * each refresh, and collects what the manager emits on the shared event bus. The tests then
 * compare the number of requests with the updates, and one feeds an update on into
 * `applyStateUpdate` to see the wait end in the state.
 */
import { ChatbotEvent, eventBus } from '@core/events';
import { Features } from '@core/features';
import { buildService, httpError } from '@testing/service';

import { defaultContent } from '../content';
import { ChatbotFeatures, type StateUpdate } from '../contract';
import { CommercialChatbotService } from '../services/CommercialChatbotService';
import { type ChatbotState, initialChatbotState } from '../state';
import { applyStateUpdate } from './applyStateUpdate';
import { PollingManager } from './PollingManager';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function buildPoller(answer: unknown) {
  const { calls, service } = buildService(CommercialChatbotService, {
    answers: { REFRESH_CONVERSATION: () => answer },
  });
  const poller = new PollingManager(service, defaultContent.EN, 3);
  const updates: StateUpdate[] = [];
  const subscription = eventBus.on(ChatbotEvent.STATE_UPDATE, (update) => updates.push(update));
  // Good for one call per poller, since it also cleans up: the bus outlives the test, and a loop
  // with an agent has no limit of its own. At one poll every two seconds a minute has room for far
  // more than three, so a count of three proves the limit.
  async function passMinute() {
    await jest.advanceTimersByTimeAsync(60_000);
    subscription.remove();
    poller.stopPolling();
  }
  return { calls, passMinute, poller, updates };
}

test.each([
  ['silently', false, 0],
  ['with a message', true, 1],
])('polls that stay without an answer end %s, and the input is free again', async (_case, isTold, messageCount) => {
  const { calls, passMinute, poller, updates } = buildPoller({});
  poller.updateEnableRefreshTimeoutMessage(isTold);
  poller.startPolling({ maxAttemptsEnabled: true });
  await passMinute();

  expect(calls).toHaveLength(3);
  expect(updates).toHaveLength(1);
  const state = { ...initialChatbotState, loading: true, polling: true } as ChatbotState;
  const context = { content: defaultContent.EN, features: new Features(ChatbotFeatures, []) };
  // A silent end emits `{}`, which sets no `messages` at all, hence the fallback to an empty list
  // below.
  const update = applyStateUpdate(context, updates[0] ?? {})(state);
  expect(update).toMatchObject({ loading: false, polling: false });
  expect(update.messages ?? []).toHaveLength(messageCount);
});

const left = { newDirective: { metadata: { conversationState: 'AGENT_LEFT' } } };
test.each([
  ['an agent’s chat that is no more ends', 'agent', 404, [left]],
  ['an agent is awaited through an outage', 'agent', 503, []],
  ['a conversation that the bot has forgotten begins anew', 'bot', 404, [{ isForgotten: true }]],
])('%s', async (_case, partner, status, expected) => {
  const { passMinute, poller, updates } = buildPoller(httpError(status));
  poller.startPolling({ maxAttemptsEnabled: partner === 'bot' });
  await passMinute();
  // With an agent the loop goes on after a 404 and emits the same news at each poll, so just the
  // first update is compared. An empty expectation means that nothing was emitted.
  expect(updates.slice(0, 1)).toMatchObject(expected);
});

test('a back end that forgets each conversation at once is asked for no third one', async () => {
  const { calls, passMinute, poller, updates } = buildPoller(httpError(404));
  poller.startPolling({ maxAttemptsEnabled: true });
  // Lets the first request settle and clear the loop. Otherwise the second start would find a loop
  // running and return early.
  await jest.advanceTimersByTimeAsync(0);
  poller.startPolling({ maxAttemptsEnabled: true });
  await passMinute();
  // One request finds the conversation forgotten. The next three count as unanswered and reach the
  // limit: 1 + 3 = 4.
  expect(calls).toHaveLength(4);
  expect(updates).toEqual([{ isForgotten: true }, {}]);
});
