import type { MessageCenterEvent } from '@core/events';
import type { NavConfig } from '@core/host';
import { AppUrl, type MessageCenter } from '@core/models';

import type { MessageReference, Summaries } from './services/types';

export type * from './services/types';

declare module '@core/events/eventBus' {
  interface EventPayloads {
    [MessageCenterEvent.SUMMARY_UPDATED]: { summaries: Summaries };
  }
}

export enum MessageCenterFeatures {
  ARCHIVED = 'ARCHIVED',
  CHAT_TRANSCRIPT = 'CHAT_TRANSCRIPT',
  DELETED = 'DELETED',
  IDCARD = 'IDCARD',
  INBOX = 'INBOX',
  MESSAGE_CENTER = 'MESSAGE_CENTER',
  MESSAGE_CENTER_IMPORTANT = 'MESSAGE_CENTER_IMPORTANT',
  SENT = 'SENT',
  VIRTUAL_PRIMARY_CARE_ACCESS = 'VIRTUAL_PRIMARY_CARE_ACCESS',
}

export enum MessageCenterUrlConfig {
  PVO_DODUZE = 'PVO DoDuze',
}

export enum Screen {
  COMPOSE_MESSAGE = 'COMPOSE_MESSAGE',
  GRIEVANCE_APPEAL_CONTACT_INFO = 'GRIEVANCE_APPEAL_CONTACT_INFO',
  GRIEVANCE_APPEAL_MORE_DETAILS = 'GRIEVANCE_APPEAL_MORE_DETAILS',
  GRIEVANCE_APPEAL_OVERVIEW = 'GRIEVANCE_APPEAL_OVERVIEW',
  GRIEVANCE_APPEAL_PREVIEW = 'GRIEVANCE_APPEAL_PREVIEW',
  MESSAGE_DETAIL = 'MESSAGE_DETAIL',
  SUMMARY = 'SUMMARY',
}

export interface ComposeParams {
  /** This and `subcategoryId` are `MessageCenter.MessageSubjectID` values. */
  categoryId?: string;
  /** The expired message that the new one follows up. */
  messageId?: string;
  subcategoryId?: string;
}

/** What the inbox says above the messages. */
export interface InboxBanner {
  alertType: 'error' | 'success';
  body: string;
  title: string;
}

export type MessageCenterParamList = {
  [Screen.COMPOSE_MESSAGE]: ComposeParams | undefined;
  [Screen.GRIEVANCE_APPEAL_CONTACT_INFO]: undefined;
  [Screen.GRIEVANCE_APPEAL_MORE_DETAILS]: undefined;
  [Screen.GRIEVANCE_APPEAL_OVERVIEW]: { requestType?: MessageCenter.GrievancesAppealsType } | undefined;
  [Screen.GRIEVANCE_APPEAL_PREVIEW]: undefined;
  [Screen.MESSAGE_DETAIL]: { folderType: MessageCenter.FolderType; messageSummary: MessageReference };
  [Screen.SUMMARY]: { banner?: InboxBanner } | undefined;
};

export const messageCenterNavConfig: NavConfig = {
  initialRouteName: Screen.SUMMARY,
  screens: { [Screen.SUMMARY]: AppUrl.MESSAGE_CENTER_SUMMARY, [Screen.COMPOSE_MESSAGE]: AppUrl.MESSAGE_COMPOSE },
};
