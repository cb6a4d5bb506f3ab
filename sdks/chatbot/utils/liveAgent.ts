import { Chat } from '@core/models';

import type { ChatbotContextValue } from '../ChatbotContext';
import { ChatbotFeatures } from '../contract';
import type { ChatDirective, LiveAgentMetadata, MessageNode } from '../services/types';
import {
  ChatbotFormat,
  type ChatbotState,
  DEFAULT_LIVE_AGENT_STATE,
  LiveAgentEndSessionInitiator,
  type LiveAgentState,
  LiveAgentStep,
} from '../state';
import { getAgentLeftMessage, getChatEndedMessage } from './getChatEndedMessage';
import { blockKitFactory, closeTurn, generateNodeID } from './nodes';

const { BlockKitDirective, BlockKitItemType, BlockKitModalType, ChatMarkerContext, ConversationState } = Chat;

type DirectiveContext = Pick<ChatbotContextValue, 'content' | 'features'> & { state: ChatbotState };

/** Whether the member waits for an agent or talks to one. The survey that follows is the bot's. */
export const isWithAgent = (liveAgent?: LiveAgentState): boolean =>
  liveAgent !== undefined && liveAgent.currentStep !== LiveAgentStep.SURVEY_ACTIVE;

export function isInputReady({ liveAgent, loading }: Pick<ChatbotState, 'liveAgent' | 'loading'>): boolean {
  return liveAgent ? liveAgent.currentStep !== LiveAgentStep.WAITING_TO_START : !loading;
}

/** Another question would get the menu for its answer. */
export const isMenuAwaited = ({ enableRefreshTimeoutMessage, messages, polling }: ChatbotState): boolean =>
  messages.length === 0 && (polling || !enableRefreshTimeoutMessage);

const marker = (context: Chat.ChatMarkerContext) => blockKitFactory.buildChatMarker({ context, id: generateNodeID() });

/** What changes when an agent takes over from the bot. */
function welcomeAgent(liveAgent: LiveAgentState, messages: MessageNode[], newMessages: MessageNode[]) {
  const { agentName: name, conversationTopic: topic } = liveAgent;
  const profile = blockKitFactory.buildInlineAgentProfile({ id: generateNodeID(), name, topic });
  return {
    format: ChatbotFormat.AGENT,
    liveAgent: { ...liveAgent, currentStep: LiveAgentStep.TRANSITIONING_TO_CHAT },
    messages: [...messages, marker(ChatMarkerContext.LiveAgent), profile, ...newMessages],
    modal: { id: generateNodeID(), uiBlock: { type: BlockKitModalType.AGENT_TRANSITION } },
  } satisfies Partial<ChatbotState>;
}

const hasJoined = ({ agentName, conversationState }: Partial<LiveAgentMetadata>) =>
  Boolean(agentName) && conversationState === ConversationState.AGENT_JOINED;

/**
 * What a directive changes in the conversation, or nothing. `newMessages` came with it. Where it leads the member is
 * up to the caller.
 */
export function handleDirective(
  { state }: DirectiveContext,
  directive: ChatDirective,
  newMessages: MessageNode[] = [],
): Partial<ChatbotState> | undefined {
  const { liveAgent, messages, unreadMessages } = state;
  switch (directive.type) {
    case BlockKitDirective.LIVE_AGENT_INITIATION: {
      const { closeResponse, metadata, previousMessages } = directive;
      const started: LiveAgentState = {
        ...DEFAULT_LIVE_AGENT_STATE,
        ...metadata,
        // Whoever is named before they have joined is still awaited.
        agentName: (hasJoined(metadata) && metadata.agentName) || '',
        channelProvider: metadata.channelProvider ?? '',
        closeResponse,
        nextPosition: metadata.nextPosition || DEFAULT_LIVE_AGENT_STATE.nextPosition,
        previousMessages,
      };
      const earlier = previousMessages.length > 0 ? [{ id: generateNodeID(), uiBlocks: previousMessages }] : [];
      const isCoordinator = Boolean(unreadMessages.topic) && unreadMessages.topic === metadata.conversationTopic;
      const wait = {
        awaited: 0,
        loading: false,
        polling: true,
        // The unread ones are among the earlier messages.
        ...(isCoordinator && { unreadMessages: { ...unreadMessages, unreadMessageCount: 0 } }),
      };
      // The bot's choices would reach the agent.
      const talk = closeTurn([...messages, ...newMessages]);
      return hasJoined(metadata)
        ? { ...wait, ...welcomeAgent(started, talk, earlier) }
        : { ...wait, liveAgent: started, messages: [...talk, ...earlier] };
    }

    case BlockKitDirective.LIVE_AGENT_UPDATE: {
      if (!liveAgent || !isWithAgent(liveAgent)) return undefined;
      const { firstAgent, ...changes } = directive.metadata;
      const updated = { ...liveAgent, ...changes };
      if (changes.conversationState === ConversationState.AGENT_LEFT) {
        return { liveAgent: { ...updated, endSessionCommand: LiveAgentEndSessionInitiator.DIRECTIVE } };
      }
      if (firstAgent) return welcomeAgent(updated, messages, newMessages);
      if (!changes.agentName) return { liveAgent: updated };
      // A colleague has taken over.
      const { agentName: name, conversationTopic: topic } = updated;
      const profile = blockKitFactory.buildInlineAgentProfile({ id: generateNodeID(), name, topic });
      return { liveAgent: updated, messages: [...messages, profile, ...newMessages] };
    }

    case BlockKitDirective.INTERVENTION:
    case BlockKitDirective.NAVIGATION:
      return {};
  }
}

/** Back to the bot, for good or until the next hand-over. */
export function leaveSurvey({ messages }: ChatbotState, newMessages: MessageNode[] = []) {
  return {
    attachment: undefined,
    format: ChatbotFormat.BOT,
    liveAgent: undefined,
    messages: [...messages, marker(ChatMarkerContext.MainChat), ...newMessages],
  } satisfies Partial<ChatbotState>;
}

/** The survey lasts for as long as the bot goes on asking. */
export function followSurvey(state: ChatbotState, newMessages: MessageNode[]): Partial<ChatbotState> {
  const { liveAgent, messages } = state;
  const isAsked = newMessages.some(({ uiBlocks }) =>
    uiBlocks.some(({ type }) => type === BlockKitItemType.SURVEY_QUESTION),
  );
  if (!liveAgent || !isAsked) return leaveSurvey(state, newMessages);
  if (liveAgent.surveyStarted) return { messages: [...messages, ...newMessages] };
  const opening: MessageNode = { id: generateNodeID(), uiBlocks: [{ type: BlockKitItemType.INLINE_SURVEY_PROFILE }] };
  return { liveAgent: { ...liveAgent, surveyStarted: true }, messages: [...messages, opening, ...newMessages] };
}

const sessionModals = new Set<string>([BlockKitModalType.AGENT_TRANSITION, BlockKitModalType.CONFIRM_CLOSE]);

/** Carries out an `endSessionCommand`: a notice of who left, then the survey or, if no agent had joined, the bot. */
export function endSession({ content, features, state }: DirectiveContext): Partial<ChatbotState> {
  const { liveAgent, messages, modal } = state;
  if (!liveAgent?.endSessionCommand) return {};
  const { agentName, closeResponse, endSessionCommand } = liveAgent;
  const getNotice = endSessionCommand === LiveAgentEndSessionInitiator.USER ? getChatEndedMessage : getAgentLeftMessage;
  const texts = [
    getNotice(agentName, content, features.isEnabled(ChatbotFeatures.CHAT_TRANSCRIPT)),
    ...(agentName && closeResponse ? [closeResponse] : []),
  ];
  const survey = { ...liveAgent, currentStep: LiveAgentStep.SURVEY_ACTIVE, endSessionCommand: undefined };
  return {
    attachment: undefined,
    awaited: 1,
    // The bot may have nothing to add.
    enableRefreshTimeoutMessage: false,
    liveAgent: agentName ? { ...survey, isAgentTyping: false } : undefined,
    loading: false,
    messages: [...messages, ...texts.map((text) => blockKitFactory.buildBotChatBubble(generateNodeID(), text))],
    modal: modal && sessionModals.has(modal.uiBlock.type) ? undefined : modal,
    polling: false,
  };
}
