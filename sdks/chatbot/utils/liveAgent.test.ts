/*
 * Plays conversations through `applyStateUpdate` as a chain of states: each partial change is laid
 * over the state before it, and the result is the start of the next step. Ending an agent's chat
 * takes two steps, because an update merely leaves a command in the state and `endSession` has to
 * carry it out. The last tests call `closeTurn` and `getChatEndedMessage` directly.
 */
import { Features } from '@core/features';
import { Chat } from '@core/models';
import { testMember } from '@testing/service';

import { defaultContent } from '../content';
import { ChatbotFeatures, type StateUpdate } from '../contract';
import type { LiveAgentInitiationDirective, MessageNode } from '../services/types';
import {
  type ChatbotState,
  DEFAULT_LIVE_AGENT_STATE,
  initialChatbotState,
  LiveAgentEndSessionInitiator,
  LiveAgentStep,
} from '../state';
import { applyStateUpdate } from './applyStateUpdate';
import { getChatEndedMessage } from './getChatEndedMessage';
import { endSession, isInputReady } from './liveAgent';
import { blockKitFactory, closeTurn } from './nodes';

const { BlockKitDirective } = Chat;
const context = { content: defaultContent.EN, features: new Features(ChatbotFeatures, []) };

const calm: ChatbotState = {
  ...initialChatbotState,
  chatbotDelayPopup: 0,
  directiveBasedNavigationDelay: 0,
  disconnectLiveAgentOnLogout: true,
  fileSizeUploadLimit: 6,
  inputTypingTimeoutDelay: 0,
  maxLoadTime: 0,
  maxUnansweredPolls: 15,
  memberContext: testMember,
};
/**
 * The text doubles as the node's id, so texts should differ within a test.
 */
const bubble = (text: string) => blockKitFactory.buildBotChatBubble(text, text);
/**
 * A key that is present but `undefined` overwrites too, which is how a change removes `liveAgent`.
 */
const after = (state: ChatbotState, update: StateUpdate): ChatbotState => ({
  ...state,
  ...applyStateUpdate(context, update)(state),
});
/**
 * Blocks without a text show up as their type, so the expected lists mix words with type names.
 */
const textsOf = (messages: MessageNode[]) =>
  messages.flatMap(({ uiBlocks }) => uiBlocks.map((block) => ('text' in block ? block.text : block.type)));

const metadata = { agentName: 'Riley', conversationId: 'live-1', conversationTopic: 'Claims', nextPosition: 0 };
const initiation: LiveAgentInitiationDirective = {
  metadata,
  previousMessages: [],
  type: BlockKitDirective.LIVE_AGENT_INITIATION,
};
const joined = {
  metadata: { agentName: 'Riley', conversationState: 'AGENT_JOINED', firstAgent: true as const },
  type: Chat.BlockKitDirective.LIVE_AGENT_UPDATE as const,
};

test('a hand-over waits, greets the agent before their first words, and goes on to the survey', () => {
  const waiting = after({ ...calm, loading: true }, { newDirective: initiation, newMessages: [bubble('One moment')] });
  // The answer alone would stop the polling, as nothing more is awaited. The directive's change is
  // merged last and keeps it going for the agent.
  expect(waiting).toMatchObject({ loading: false, polling: true });
  // The directive already carries a name and position 0, yet the name stays empty until the agent
  // joins, and the position is stored as 1.
  expect(waiting.liveAgent).toMatchObject({
    agentName: '',
    currentStep: LiveAgentStep.WAITING_TO_START,
    nextPosition: 1,
  });
  expect(isInputReady(waiting)).toBe(false);

  const met = after(waiting, { newDirective: joined, newMessages: [bubble('Hello')] });
  // The handler gets the old messages and the new ones separately, so it can put the marker and
  // the profile between them.
  expect(textsOf(met.messages)).toEqual(['One moment', 'chatMarker', 'inlineAgentProfile', 'Hello']);
  // With an agent, `loading` does not block the input.
  expect(isInputReady({ ...met, loading: true })).toBe(true);

  const left = after(met, {
    newDirective: { metadata: { conversationState: 'AGENT_LEFT' }, type: BlockKitDirective.LIVE_AGENT_UPDATE },
    newMessages: [bubble('Bye')],
  });
  expect(left.liveAgent?.endSessionCommand).toBe(LiveAgentEndSessionInitiator.DIRECTIVE);
  const ended = { ...left, ...endSession({ ...context, state: left }) };
  expect(ended.liveAgent).toMatchObject({ currentStep: LiveAgentStep.SURVEY_ACTIVE, endSessionCommand: undefined });
  // The notice carries the current time, so the pattern stops just before it.
  expect(textsOf(ended.messages).slice(-2)).toEqual(['Bye', expect.stringMatching(/^Riley left the chat at /)]);

  const question = { question: 'How was it?', responses: [], type: Chat.BlockKitItemType.SURVEY_QUESTION as const };
  const asked = after(ended, { newMessages: [{ id: 'q', uiBlocks: [question] }] });
  // The first survey question brings the profile along.
  expect(textsOf(asked.messages).slice(-2)).toEqual(['inlineSurveyProfile', 'surveyQuestion']);
  // A message without a further question closes the survey.
  expect(after(asked, { newMessages: [bubble('Thanks')] }).liveAgent).toBeUndefined();
});

test('a message that came before the answer to the last one is still awaited', () => {
  // Two answers are due. The first lowers `awaited` to 1 and polling goes on, the second lowers it
  // to 0 and polling stops.
  const asked = { ...calm, awaited: 2, loading: true, polling: true };
  const first = after(asked, { newMessages: [bubble('One')] });
  expect(first).toMatchObject({ loading: false, polling: true });
  expect(after(first, { newMessages: [bubble('Two')] })).toMatchObject({ polling: false });
  // One answer may have been for both.
  expect(first.enableRefreshTimeoutMessage).toBe(false);
  // Silence clears the whole count at once and adds no message.
  expect(after(first, {})).toMatchObject({ awaited: 0, messages: first.messages, polling: false });
});

test('without a word from the bot after an agent’s chat there is no survey', () => {
  const liveAgent = { ...DEFAULT_LIVE_AGENT_STATE, currentStep: LiveAgentStep.SURVEY_ACTIVE };
  expect(after({ ...calm, liveAgent }, {}).liveAgent).toBeUndefined();
  // Whoever is thinking about a question keeps it.
  expect(after({ ...calm, liveAgent: { ...liveAgent, surveyStarted: true } }, {}).liveAgent).toBeDefined();
});

test('giving up the wait leads straight back to the bot', () => {
  const liveAgent = { ...DEFAULT_LIVE_AGENT_STATE, endSessionCommand: LiveAgentEndSessionInitiator.USER };
  // No survey step comes between, unlike when the agent leaves.
  expect(endSession({ ...context, state: { ...calm, liveAgent } })).toMatchObject({ liveAgent: undefined });
});

test('what comes with an offer of help is not shown, and ends the wait', () => {
  const state = { ...calm, loading: true, messages: [bubble('Hi')] };
  const newDirective = { type: Chat.BlockKitDirective.INTERVENTION as const, value: 'Help?' };
  const next = after(state, { newDirective, newMessages: [bubble('unseen')] });
  // Array lengths must match here, so an appended "unseen" bubble would fail the test.
  expect(next).toMatchObject({ loading: false, messages: state.messages });
});

test('the choices of earlier turns go, and a survey question stays as words', () => {
  const responses = [{ text: 'Yes', value: 'Yes' }];
  const question = { question: 'Solved?', responses, type: Chat.BlockKitItemType.SURVEY_QUESTION as const };
  const nodes = [blockKitFactory.buildChatButton('a', [], 1), { id: 'b', uiBlocks: [question] }];
  // Node `a` held nothing but choices and goes entirely, while `b` keeps its id and turns into a
  // bubble from the bot, without its responses.
  expect(closeTurn(nodes)).toMatchObject([{ id: 'b', uiBlocks: [{ isUser: false, text: 'Solved?' }] }]);
});

// Midnight and noon both read as 12 on this clock. An empty name selects the waiting-room text,
// and the `$` shows that no transcript sentence follows it, even though a transcript exists.
test.each([
  [0, 5, 'Riley', /^You left .* at 12:05 am\. You will find/],
  [12, 30, 'Riley', /12:30 pm/],
  [13, 7, '', /^You stopped waiting at 1:07 pm\.$/],
])('the chat that ends at %i:%i says so', (hour, minute, name, expected) => {
  // Built from local parts and formatted in the local zone, so the result does not depend on where
  // the test runs.
  const now = new Date(2026, 0, 5, hour, minute);
  expect(getChatEndedMessage(name, defaultContent.EN, true, now)).toMatch(expected);
  // The time keeps its English form within the Spanish text, here in brackets.
  expect(getChatEndedMessage(name, defaultContent.ES, true, now)).toMatch(hour === 13 ? /\(1:07 pm\)/ : /\(12:/);
});
