import { consoleLog } from '@core/utils';

import type { ChatbotContextValue } from '../ChatbotContext';
import type { MessageNode } from '../services/types';
import type { ChatMessageDTO } from '../services/wire';
import type { ChatbotState } from '../state';
import { isWithAgent } from './liveAgent';
import { blockKitFactory, closeTurn, ErrorTypes, generateNodeID, nodeFactory } from './nodes';

type InputContext = Pick<ChatbotContextValue, 'chatbotService' | 'content' | 'setState' | 'state'>;

interface BotInput {
  botMessage?: string;
  /** A node that has waited for the member's return. */
  hiddenElement?: MessageNode;
  sendInput?: { text: string; value: string };
  shouldBeLoading?: boolean;
  userMessage?: string;
}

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

/** Shows the nodes at once, sends the message and has its answer polled for. `words` come back if that fails. */
async function converse(nodes: MessageNode[], message: ChatMessageDTO, words: string, context: InputContext) {
  const { chatbotService, content, setState, state } = context;
  const join = say(nodes);
  // An agent may take their time: only the bot keeps the member waiting.
  const wait = ({ liveAgent }: ChatbotState) => ({ loading: !isWithAgent(liveAgent), polling: true });
  setState((current) => ({ draft: '', loading: wait(current).loading, messages: join(current) }));
  try {
    await chatbotService.sendMessage({ isLiveChatConversation: Boolean(state.liveAgent), messages: [message] });
    setState(wait);
  } catch (error) {
    consoleLog.warn('Encountered Error!', error);
    const errorNode = nodeFactory.buildErrorNode(content, generateNodeID(), ErrorTypes.DEFAULT);
    setState(({ draft, messages }) => ({ draft: draft || words, loading: false, messages: [...messages, errorNode] }));
  }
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
  await converse([bubble], { metadata: metaData, text, value: text }, words, context);
}
