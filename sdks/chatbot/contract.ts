import type { ChatbotEvent } from '@core/events';
import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

import type { ChatDirective, ChatModal, MessageNode } from './services/types';

/** What a poll has brought. */
export interface StateUpdate {
  /** The back end knows the bot's conversation no longer. */
  isForgotten?: boolean;
  newDirective?: ChatDirective;
  newMessages?: MessageNode[];
  newModal?: ChatModal;
}

declare module '@core/events/eventBus' {
  interface EventPayloads {
    [ChatbotEvent.HIDDEN_ELEMENT]: MessageNode;
    [ChatbotEvent.STATE_UPDATE]: StateUpdate;
  }
}

export enum ChatbotFeatures {
  ADVOCATE_DETAILS = 'ADVOCATE_DETAILS',
  BENEFITS = 'BENEFITS',
  BENEFIT_DENTAL = 'BENEFIT_DENTAL',
  BENEFIT_MEDICAL = 'BENEFIT_MEDICAL',
  BENEFIT_PHARMACY = 'BENEFIT_PHAR',
  BENEFIT_VISION = 'BENEFIT_VISION',
  CHAT = 'CHAT',
  CHATBOT = 'CHATBOT',
  CHAT_CARE_COORDINATOR = 'CHAT_CARE_COORDINATOR',
  CHAT_CHANGE_PCP = 'CHAT_CHANGE_PCP',
  CHAT_ELIGIBILITY = 'CHAT_ELIGIBILITY',
  CHAT_FIND_CARE = 'CHAT_FIND_CARE',
  CHAT_ID_CARD = 'CHAT_ID_CARD',
  CHAT_REDESIGN = 'CHAT_REDESIGN',
  CHAT_TRANSCRIPT = 'CHAT_TRANSCRIPT',
  CLAIMS = 'CLAIMS',
  CLAIMS_SUBMIT = 'CLAIMS_SUBMIT',
  CLAIMS_SUMMARY = 'CLAIMS_SUMMARY',
  GENERATIVE_AI = 'GENERATIVE_AI',
  GENERATIVE_AI_LIVE_CHAT_MOBILE = 'GENERATIVE_AI_LIVE_CHAT_MOBILE',
  HEALTH_ADVOCACY = 'HEALTH_ADVOCACY',
  IDCARD = 'IDCARD',
  MEDBOT_FED_MIGRATION = 'MEDBOT_FED_MIGRATION',
  PHARMACY_COVID = 'PHARMACYCOVID',
  TEMP_CHAT_SPLASH_SCREEN = 'temp-chat-splash-screen',
}

/** The offer to carry on with a live agent. */
export interface ChatbotIntervention {
  agentID: string;
  /** Where the member was when the offer came. */
  appUrl: string;
  message: string;
}

/** How an agent learns that the member is writing. */
export enum TypingActivity {
  TYPING_STARTED = 'TypingStarted',
  TYPING_STOPPED = 'TypingStopped',
}

export enum Screen {
  CHATBOT_LANDING = 'CHATBOT_LANDING',
}

/** Any other parameter tells a live agent what the member was doing. */
export interface ChatbotRouteParams {
  agentId?: string;
  /** Where the back button leads instead. */
  backOverride?: string;
  /** With `livePerson`: asks for the member's own coordinator, whose topic the chat knows. */
  careCoordinator?: boolean;
  /** What a link suggests to say. */
  draft?: string;
  /** What the member asks the agent first. */
  initialQuery?: string;
  /** What the member says to the bot. */
  intentText?: string;
  livePerson?: boolean;
  topic?: string;
  topicCode?: string;
  [detail: string]: unknown;
}

export type ChatbotParamList = { [Screen.CHATBOT_LANDING]: ChatbotRouteParams | undefined };

export const chatbotNavConfig: NavConfig = {
  initialRouteName: Screen.CHATBOT_LANDING,
  screens: {
    [Screen.CHATBOT_LANDING]: { path: AppUrl.CHATBOT, parse: { livePerson: (value) => value === 'true' } },
  },
};
