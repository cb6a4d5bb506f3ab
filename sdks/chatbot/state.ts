import type { MemberContext } from '@core/models';

import type { BlockKitItem, ChatModal, MessageNode, PendingAttachment, Skill, UnreadMessages } from './services/types';
import type { ChatMessageDTO } from './services/wire';

export enum ChatbotFormat {
  AGENT = 'agent',
  BOT = 'bot',
}

export enum LiveAgentStep {
  WAITING_TO_START = 'waitingToStart',
  TRANSITIONING_TO_CHAT = 'transitioningToChat',
  AGENT_CHAT_ACTIVE = 'agentChatActive',
  SURVEY_ACTIVE = 'surveyActive',
}

export enum LiveAgentEndSessionInitiator {
  DIRECTIVE = 'Directive',
  USER = 'User',
}

/** A hand-over to a live agent, from the wait to the survey. */
export interface LiveAgentState {
  /** Empty until an agent has joined. */
  agentName: string;
  channelProvider: string;
  closeResponse?: string;
  conversationId: string;
  conversationState?: string;
  conversationTopic: string;
  currentStep: LiveAgentStep;
  /** Set once the session is to end. */
  endSessionCommand?: LiveAgentEndSessionInitiator;
  isAgentTyping: boolean;
  /** The place in the transcript of the next entry to fetch. */
  nextPosition: number;
  previousMessages: BlockKitItem[];
  surveyStarted: boolean;
  unreadMessagesCount: number;
}

export const DEFAULT_LIVE_AGENT_STATE: LiveAgentState = {
  agentName: '',
  channelProvider: '',
  conversationId: '',
  conversationTopic: '',
  currentStep: LiveAgentStep.WAITING_TO_START,
  isAgentTyping: false,
  nextPosition: 1,
  previousMessages: [],
  surveyStarted: false,
  unreadMessagesCount: 0,
};

/** What the host sets. Times are in milliseconds. */
export interface ChatbotHostState {
  chatbotDelayPopup: number;
  directiveBasedNavigationDelay: number;
  disconnectLiveAgentOnLogout: boolean;
  /** In megabytes, for the member to read. */
  fileSizeUploadLimit: number;
  inputTypingTimeoutDelay: number;
  maxLoadTime: number;
  maxUnansweredPolls: number;
  memberContext: MemberContext;
}

export interface ChatbotState extends ChatbotHostState {
  attachment?: PendingAttachment;
  /** How many of the member's messages the bot has still to answer. */
  awaited: number;
  conversationId: string;
  /** What the member has typed and not sent. */
  draft: string;
  /** Whether a long silence of the bot may end in a message. */
  enableRefreshTimeoutMessage: boolean;
  format: ChatbotFormat;
  /** Waits for the member's return to the chat. */
  hiddenElement?: MessageNode;
  initializationComplete: boolean;
  initializedWithError: boolean;
  /** Present while the member waits for an agent, talks to one or answers the survey. */
  liveAgent?: LiveAgentState;
  /** The bot's answer is awaited. */
  loading: boolean;
  /** Oldest first. */
  messages: MessageNode[];
  modal?: ChatModal;
  polling: boolean;
  skills: Skill[];
  unreadMessages: UnreadMessages;
  /** What could not be sent, and the words by which the member knows it. */
  unsent?: { message: ChatMessageDTO; words: string };
}

export const initialChatbotState: Omit<ChatbotState, keyof ChatbotHostState> = {
  awaited: 0,
  conversationId: '',
  draft: '',
  enableRefreshTimeoutMessage: false,
  format: ChatbotFormat.BOT,
  initializationComplete: false,
  initializedWithError: false,
  loading: false,
  messages: [],
  polling: false,
  skills: [],
  unreadMessages: { unreadMessageCount: 0 },
};
