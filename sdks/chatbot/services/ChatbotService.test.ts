/*
 * Runs CommercialChatbotService with prepared answers, keyed by endpoint name, and a given state.
 * The tests look at the recorded calls, to see which conversation and member a request names, or
 * at what a method resolves or rejects with.
 */
import { buildService } from '@testing/service';

import { ChatbotFeatures } from '../contract';
import { DEFAULT_LIVE_AGENT_STATE, LiveAgentStep } from '../state';
import { LiveAgentClosureOrigin } from './ChatbotService';
import { CommercialChatbotService } from './CommercialChatbotService';
import { BlockKitTypeDTO } from './wire';

const sent = { conversationMetadata: { conversationId: 'bot-1' } };
const message = { isLiveChatConversation: false, messages: [{ text: 'Hi', value: 'Hi' }] };
const liveAgent = { ...DEFAULT_LIVE_AGENT_STATE, conversationId: 'live-1' };

// The survey still has live-1 in its state, yet the message must go to bot-1: the step decides,
// not the mere presence of an agent's id.
test.each([
  ['the bot', undefined, 'bot-1'],
  ['an agent who is awaited', liveAgent, 'live-1'],
  ['the bot during the survey', { ...liveAgent, currentStep: LiveAgentStep.SURVEY_ACTIVE }, 'bot-1'],
])('a message reaches %s', async (_case, agent, conversationId) => {
  const { calls, service } = buildService(CommercialChatbotService, {
    answers: { SEND_MESSAGE: sent },
    state: { conversationId: 'bot-1', liveAgent: agent },
  });
  await service.sendMessage(message);
  expect(calls).toMatchObject([{ params: { conversationId, mbrUid: 'member-1' } }]);
});

// Neither a missing nor an empty body may make sendMessage reject, as the caller would take a
// message that went out for a failed one.
test.each([undefined, {}])('a message that is answered with %j has been sent', async (answer) => {
  const { service } = buildService(CommercialChatbotService, { answers: { SEND_MESSAGE: answer } });
  await expect(service.sendMessage(message)).resolves.toBeDefined();
});

// The answer carries metadata of the bot's conversation next to a hand-over block. The block has
// to become the directive, or the member would not get from the survey to live-2.
test('during the survey the bot can call another agent, whatever it tells of the conversation', async () => {
  const { service } = buildService(CommercialChatbotService, {
    answers: {
      REFRESH_CONVERSATION: {
        conversationMetadata: { conversationState: 'ACTIVE', nextPosition: 7 },
        uiBlocks: [
          {
            metadata: { conversationId: 'live-2', conversationTopic: 'Claims' },
            type: BlockKitTypeDTO.PANEL_LIVE_AGENT,
          },
        ],
      },
    },
    state: { conversationId: 'bot-1', liveAgent: { ...liveAgent, currentStep: LiveAgentStep.SURVEY_ACTIVE } },
  });
  const { newDirectives } = await service.refreshConversation({ isLiveChatConversation: false });
  expect(newDirectives).toMatchObject({ metadata: { conversationId: 'live-2' } });
});

test('the migrated operations name no member, except for closing', async () => {
  const { calls, service } = buildService(CommercialChatbotService, {
    answers: { CLOSE_CHAT_V2: {}, SEND_MESSAGE_V2: sent },
    features: [ChatbotFeatures.MEDBOT_FED_MIGRATION],
    state: { conversationId: 'bot-1', liveAgent },
  });
  await service.sendMessage(message);
  await service.closeChat(LiveAgentClosureOrigin.USER);
  // The calls are compared in order, the message first. toEqual also fails on an mbrUid that is
  // present in the first one, which toMatchObject would let through.
  expect(calls.map(({ params }) => params)).toEqual([
    { conversationId: 'live-1' },
    { conversationId: 'live-1', mbrUid: 'member-1' },
  ]);
});

test('an upload without its file, or refused in the answer, fails', async () => {
  const { calls, service } = buildService(CommercialChatbotService, {
    answers: { UPLOAD_CHAT_ATTACHMENT: '{"code":"TOO_BIG","message":"No"}' },
  });
  const file = { id: 1, name: 'a (1).pdf', type: 'application/pdf' };
  // This file has no fileCopyUri, so the request is refused before anything is sent, and the list
  // of calls stays empty.
  await expect(service.uploadChatAttachment({ conversationId: 'live-1', file })).rejects.toThrow();
  expect(calls).toEqual([]);
  const upload = { conversationId: 'live-1', file: { ...file, fileCopyUri: 'file:///a.pdf' } };
  // The refusal arrives as JSON text rather than as an object, and still has to end in a
  // rejection.
  await expect(service.uploadChatAttachment(upload)).rejects.toThrow('Failed to uploadChatAttachment');
});
