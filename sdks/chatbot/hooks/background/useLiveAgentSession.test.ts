/*
 * Checks how persistently `useLiveAgentSession` closes a chat that the member has ended. The state
 * already holds the end command at the first render, so mounting the hook sets off the closing,
 * and the number of recorded calls tells how often it was tried.
 */
import { renderHook } from '@testing-library/react-native';

import { Features } from '@core/features';
import { buildService, httpError } from '@testing/service';

import type { ChatbotContextValue } from '../../ChatbotContext';
import { defaultContent } from '../../content';
import { ChatbotFeatures } from '../../contract';
import { CommercialChatbotService } from '../../services/CommercialChatbotService';
import { DEFAULT_LIVE_AGENT_STATE, initialChatbotState, LiveAgentEndSessionInitiator } from '../../state';
import { useLiveAgentSession } from './useLiveAgentSession';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['is closed also after half a minute without a connection', httpError(503), 8],
  ['that the back end has closed is left alone', httpError(404), 1],
])('a chat that the member ends %s', async (_case, failure, attempts) => {
  // With 503 the first seven calls fail and the eighth succeeds, one short of the nine attempts
  // allowed. A 404 counts as closed already, so one call is enough.
  const { calls, service } = buildService(CommercialChatbotService, {
    answers: { CLOSE_CHAT: () => (calls.length < 8 ? failure : {}) },
  });
  const liveAgent = {
    ...DEFAULT_LIVE_AGENT_STATE,
    conversationId: 'live',
    endSessionCommand: LiveAgentEndSessionInitiator.USER,
  };
  const context = {
    chatbotService: service,
    content: defaultContent.EN,
    features: new Features(ChatbotFeatures, []),
    setState: jest.fn(),
    state: { ...initialChatbotState, liveAgent },
  } as unknown as ChatbotContextValue;
  await renderHook(() => useLiveAgentSession(context));
  // Long enough for the growing pauses between attempts, and for a surplus call to show.
  await jest.advanceTimersByTimeAsync(200_000);
  expect(calls).toHaveLength(attempts);
});
