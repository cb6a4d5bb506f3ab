/*
 * Checks which typing notices go out as the text and the agent's step change. The mocked pause of
 * 60 seconds keeps the timer from interfering.
 */
import { renderHook } from '@testing-library/react-native';

import { LiveAgentStep } from '../../state';
import { useTypingNotices } from './useTypingNotices';

const mockSendMessage = jest.fn().mockResolvedValue(undefined);
let mockStep = LiveAgentStep.AGENT_CHAT_ACTIVE;
jest.mock('../../ChatbotContext', () => ({
  useChatbotContextOnly: () => ({
    chatbotService: { sendMessage: mockSendMessage },
    state: { inputTypingTimeoutDelay: 60_000, liveAgent: { currentStep: mockStep } },
  }),
}));

/**
 * Takes the recorded calls out of the mock, so each check sees only what was sent since the last.
 */
const takeNotices = () => mockSendMessage.mock.calls.splice(0).map(([{ messages }]) => messages[0].text);

test('an agent hears when the member begins and stops to write, and the bot hears nothing', async () => {
  const { rerender, unmount } = await renderHook(useTypingNotices, { initialProps: 'Hel' });
  expect(takeNotices()).toEqual(['TypingStarted']);
  await rerender('');
  expect(takeNotices()).toEqual(['TypingStopped']);

  await rerender('One more');
  expect(takeNotices()).toEqual(['TypingStarted']);
  mockStep = LiveAgentStep.SURVEY_ACTIVE;
  // The text is the same; only the step has changed, which ends the typing without a notice.
  await rerender('One more');
  await unmount();
  expect(takeNotices()).toEqual([]);
});
