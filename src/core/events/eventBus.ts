import type { EventArg, NavigationAction } from '@react-navigation/native';

import type { Business, Debug, Environment, Language, MemberContext, MemberProfile } from '../models';
import type { CommonModalConfig } from './commonModal';
import { Emitter } from './Emitter';
import type {
  AppEvent,
  AuthEvent,
  ChatbotEvent,
  CommonModalEvent,
  DebugEvent,
  IDCardEvent,
  MessageCenterEvent,
  NavigationEvent,
  SearchEvent,
} from './eventNames';

export interface LogoutRequest {
  userInteraction: boolean;
  changeBusiness?: Business;
}

/**
 * What each event carries. A feature adds the events whose payloads are its own types (the chatbot's `STATE_UPDATE`
 * and `HIDDEN_ELEMENT`, the message center's `SUMMARY_UPDATED`) in its contract:
 *
 *     declare module '@core/events/eventBus' { interface EventPayloads { … } }
 */
export interface EventPayloads {
  [AuthEvent.EXIT_INTERMEDIATE_AUTH_FLOW]: undefined;
  [AuthEvent.LOGIN_SUCCESSFUL]: MemberContext;
  [AuthEvent.LOGOUT]: LogoutRequest;
  [AppEvent.CHANGE_LANGUAGE]: Language;
  [AppEvent.CONTEXT_UPDATE]: undefined;
  /** What the profile says since a change, in place of what the login said. */
  [AppEvent.PROFILE_UPDATE]: Partial<MemberProfile>;
  [AppEvent.UPDATE_APP]: undefined;
  [CommonModalEvent.SHOW]: CommonModalConfig;
  [CommonModalEvent.HIDE]: undefined;
  [ChatbotEvent.AGENT_VISIBILITY]: undefined;
  [ChatbotEvent.CHAT_ATTACHMENT_UPLOAD]: { isUploading: boolean };
  [ChatbotEvent.HIDDEN_ELEMENT_PROCESSED]: undefined;
  [ChatbotEvent.OVERRIDE_BACK]: { backOverride: string };
  [ChatbotEvent.QUEUE]: { queueEnabled: boolean };
  [ChatbotEvent.SCROLL]: { scrollToTop: boolean };
  [ChatbotEvent.UNREAD_CARE_COORDINATOR_MESSAGE_COUNT]: { unreadMessageCount: number };
  [DebugEvent.TOAST]: string;
  [DebugEvent.ENVIRONMENT_CHANGED]: Environment;
  [DebugEvent.RECORD_PLAY_MODE_CHANGE]: Debug.RecordPlayOptions | undefined;
  [NavigationEvent.SET_INITIAL_URL]: { appUrl: string };
  [NavigationEvent.GO_HOME]: undefined;
  [NavigationEvent.BEFORE_REMOVE]: {
    event: EventArg<'beforeRemove', true, { action: NavigationAction }>;
    unsubscribe: () => void;
  };
  [MessageCenterEvent.UNREAD_COUNT]: { unreadCount: number };
  [IDCardEvent.ID_CARD_DOWNLOADED]: undefined;
  [SearchEvent.GENAI_CONVERSATION_ID]: { conversationId: string };
}

export const eventBus = new Emitter<EventPayloads>();
