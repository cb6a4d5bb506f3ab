import { isAnswerLost } from '@core/errors';
import { consoleLog } from '@core/utils';

import type { ChatbotContextValue } from '../ChatbotContext';
import type { MessageNode } from '../services/types';
import type { ChatMessageDTO } from '../services/wire';
import type { ChatbotState } from '../state';
import { hearsBot } from './hearsBot';
import { isWithAgent, leaveSurvey } from './liveAgent';
import { blockKitFactory, closeTurn, ErrorTypes, generateNodeID, nodeFactory } from './nodes';

type InputContext = Pick<ChatbotContextValue, 'content' | 'sendMessage' | 'setState' | 'state'>;

interface BotInput {
  botMessage?: string;
  /** A node that has waited for the member's return. */
  hiddenElement?: MessageNode;
  sendInput?: { text: string; value: string };
  shouldBeLoading?: boolean;
  userMessage?: string;
}

/** Has the bot offer its topics. */
export const MENU = { text: 'menu', value: 'menu' };

interface UserInput {
  metaData?: ChatMessageDTO['metadata'];
  /** What the member reads, where the bot needs other words. */
  shownText?: string;
  userText: string;
}

/** New nodes join whatever the conversation holds by then, so what comes in during a send is kept. */
const say =
  (nodes: MessageNode[]) =>
  ({ messages }: { messages: MessageNode[] }) => [...closeTurn(messages), ...nodes];

function waitForAnswer({ awaited, liveAgent }: ChatbotState): Partial<ChatbotState> {
  if (isWithAgent(liveAgent)) return { loading: false, polling: true };
  // A slow back end may have answered before it confirms the message.
  return awaited > 0 ? { enableRefreshTimeoutMessage: true, loading: true, polling: true } : {};
}

/** Shows the nodes at once, sends the message and has its answer polled for. `words` come back if that fails. */
async function converse(nodes: MessageNode[], message: ChatMessageDTO, words: string, context: InputContext) {
  const { content, sendMessage, setState, state } = context;
  const join = say(nodes);
  const agentChat = isWithAgent(state.liveAgent) ? state.liveAgent?.conversationId : undefined;
  // An agent may take their time: only the bot keeps the member waiting.
  const answers = agentChat ? 0 : 1;
  setState((current) => ({
    awaited: current.awaited + answers,
    draft: '',
    loading: !isWithAgent(current.liveAgent),
    messages: join(current),
    unsent: undefined,
  }));
  try {
    await sendMessage({ isLiveChatConversation: Boolean(state.liveAgent), messages: [message] }, agentChat);
    setState(waitForAnswer);
  } catch (error) {
    consoleLog.warn('Encountered Error!', error);
    const isDoubtful = isAnswerLost(error);
    // With two questions open nobody knows which one the next answer is for, and an agent may take their time.
    if (isDoubtful && !agentChat && state.awaited === 0) {
      const answer = hearsBot();
      setState({ enableRefreshTimeoutMessage: false, polling: true });
      if (await answer) return;
    }
    const errorType = isDoubtful ? ErrorTypes.UNSETTLED : ErrorTypes.DEFAULT;
    const errorNode = nodeFactory.buildErrorNode(content, generateNodeID(), errorType);
    setState(({ awaited, draft, messages }) => ({
      awaited: Math.max(0, awaited - answers),
      draft: draft || words,
      loading: false,
      messages: [...messages, errorNode],
      unsent: { message, words },
    }));
  }
}

/** For what concerns the bot, whose survey is over once the member turns to something else. */
export function leaveSurveyFor(context: InputContext): InputContext {
  const { setState, state } = context;
  if (!state.liveAgent) return context;
  setState(leaveSurvey);
  return { ...context, state: { ...state, liveAgent: undefined } };
}

/** What the app itself puts into the chat. */
export async function handleBotInput(input: BotInput, context: InputContext): Promise<void> {
  const { botMessage, hiddenElement, sendInput, shouldBeLoading = false, userMessage } = input;
  if (!context.state.initializationComplete) {
    consoleLog.warn('Chatbot is still initalizing, unable to handle bot input yet!');
    return;
  }
  if (botMessage === undefined && !sendInput && userMessage === undefined && !hiddenElement) {
    consoleLog.warn('Unable to handle empty handleBotInput params!');
    return;
  }

  const nodes = [
    ...(botMessage === undefined ? [] : [blockKitFactory.buildBotChatBubble(generateNodeID(), botMessage)]),
    ...(userMessage === undefined ? [] : [blockKitFactory.buildUserChatBubble(generateNodeID(), userMessage)]),
    ...(hiddenElement ? [hiddenElement] : []),
  ];
  if (sendInput) {
    const message = { text: sendInput.text.trim(), value: sendInput.value.trim() };
    await converse(nodes, message, userMessage ?? '', context);
  } else {
    const join = say(nodes);
    context.setState((current) => ({ loading: shouldBeLoading, messages: join(current), polling: false }));
  }
}

/** What the member says. */
export async function handleUserInput(input: UserInput, context: InputContext): Promise<void> {
  const { metaData, shownText, userText } = input;
  if (!context.state.initializationComplete) {
    consoleLog.warn('Chatbot is still initalizing, unable to handle bot input yet!');
    return;
  }
  const text = userText.trim();
  const words = shownText ?? text;
  const bubble = blockKitFactory.buildUserChatBubble(generateNodeID(), words);
  // A choice that comes back into the input still means what it meant.
  const { unsent } = context.state;
  const isUnsent = !metaData && unsent?.words === words;
  const message = isUnsent ? unsent.message : { metadata: metaData, text, value: text };
  await converse([bubble], message, words, context);
}
