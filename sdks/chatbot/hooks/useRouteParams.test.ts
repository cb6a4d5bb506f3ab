/*
 * Checks when a request for an agent in the route parameters is sent, and that it is sent no more
 * than once. The mocked route reads mockParams, and the mocked setParams writes to it, so whatever
 * the hook clears is gone at the next render, as with real navigation.
 */
import { renderHook } from '@testing-library/react-native';

import { defaultContent } from '../content';
import type { ChatbotRouteParams } from '../contract';
import { type ChatbotState, DEFAULT_LIVE_AGENT_STATE, initialChatbotState, LiveAgentStep } from '../state';
import { blockKitFactory } from '../utils/nodes';
import { useRouteParams } from './useRouteParams';

let mockParams: ChatbotRouteParams;
jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ params: mockParams }) }));

const withAgent = { ...DEFAULT_LIVE_AGENT_STATE, currentStep: LiveAgentStep.AGENT_CHAT_ACTIVE };
const inSurvey = { ...DEFAULT_LIVE_AGENT_STATE, currentStep: LiveAgentStep.SURVEY_ACTIVE };

// The numbers count the messages sent after the first render and after the chat has come to rest.
// A request made while loading waits, hence 0 and then 1. One made during an agent's chat is
// dropped, hence 0 and 0.
test.each<[string, Partial<ChatbotState>, now: number, later: number]>([
  ['at rest', {}, 1, 1],
  ['while the last request is unanswered', { loading: true }, 0, 1],
  ['during a chat with an agent', { liveAgent: withAgent }, 0, 0],
  ['while the survey about an agent is open', { liveAgent: inSurvey }, 1, 1],
])('"Chat with us" %s', async (_case, situation, now, later) => {
  mockParams = { livePerson: true };
  const sendMessage = jest.fn().mockResolvedValue(undefined);
  // Changes nothing, so the state moves on only through the rerender.
  const setState = jest.fn();
  const messages = [blockKitFactory.buildBotChatBubble('menu', 'Hi')];
  const calm = { ...initialChatbotState, initializationComplete: true, messages };
  const contextOf = (state: Partial<ChatbotState>) =>
    ({
      content: defaultContent.EN,
      logger: { debug: jest.fn() },
      navigation: { setParams: (params: ChatbotRouteParams) => (mockParams = { ...mockParams, ...params }) },
      sendMessage,
      setState,
      state: { ...calm, ...state },
    }) as unknown as Parameters<typeof useRouteParams>[0];
  const { rerender } = await renderHook((state: Partial<ChatbotState>) => useRouteParams(contextOf(state)), {
    initialProps: situation,
  });
  expect(sendMessage).toHaveBeenCalledTimes(now);
  // An empty state falls back to the calm one. A request already used has been cleared from
  // mockParams and is not sent again.
  await rerender({});
  expect(sendMessage).toHaveBeenCalledTimes(later);
});
