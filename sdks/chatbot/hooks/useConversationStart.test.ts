/*
 * Runs the hook against a recorded service that already holds the conversation 'old' and hands out
 * 'new' when asked to create one. The tests read the recorded calls to see what was sent, in which
 * order and to which conversation. Each test supplies its own answers to SEND_MESSAGE.
 */
import { renderHook } from '@testing-library/react-native';

import { Features } from '@core/features';
import { buildService, httpError, type RecordedCall } from '@testing/service';

import { ChatbotFeatures } from '../contract';
import { CommercialChatbotService } from '../services/CommercialChatbotService';
import { useConversationStart } from './useConversationStart';

const saying = (text: string) => ({ isLiveChatConversation: false, messages: [{ text, value: text }] });

async function renderStart(send: (call: RecordedCall) => unknown) {
  const answers = { CREATE_CONVERSATION_ID: { conversationMetadata: { conversationId: 'new' } }, SEND_MESSAGE: send };
  const { calls, service } = buildService(CommercialChatbotService, { answers, state: { conversationId: 'old' } });
  const features = new Features(ChatbotFeatures, []);
  const { result } = await renderHook(() =>
    useConversationStart({ chatbotService: service, features, setState: jest.fn() }),
  );
  return { calls, ...result.current };
}

test('what is said arrives in the order in which it was said, and a failure holds nothing up', async () => {
  // Held open by the test, so that the first message is still under way when the second is handed
  // in.
  const first = Promise.withResolvers<Error>();
  const { calls, sendMessage } = await renderStart(jest.fn().mockReturnValueOnce(first.promise).mockReturnValue({}));
  const cancel = sendMessage(saying('Please cancel my claim'));
  const keep = sendMessage(saying('Do not cancel it'));
  await Promise.resolve();
  // The first answer is still pending here, so a second call would mean that the queue had not
  // waited.
  expect(calls).toHaveLength(1);
  first.resolve(httpError(500));
  await expect(cancel).rejects.toThrow();
  await keep;
  expect(calls.map(({ body }) => body)).toEqual([saying('Please cancel my claim'), saying('Do not cancel it')]);
});

test('a bot that has forgotten the conversation hears the message in a new one, and an agent’s chat stays over', async () => {
  // Any conversation but 'new' is answered with 404, which drives the path from failure to
  // creation to a second attempt.
  const { calls, sendMessage } = await renderStart(({ params }) =>
    params.conversationId === 'new' ? {} : httpError(404),
  );
  await sendMessage(saying('Hello?'));
  expect(calls.map(({ key, params }) => [key, params.conversationId])).toEqual([
    ['SEND_MESSAGE', 'old'],
    ['CREATE_CONVERSATION_ID', undefined],
    ['SEND_MESSAGE', 'new'],
  ]);
  // With an agent's chat given, the 404 goes straight to the caller, and no new conversation is
  // made.
  await expect(sendMessage(saying('Hello?'), 'live')).rejects.toMatchObject({ status: 404 });
});
