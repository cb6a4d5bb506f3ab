import type { MessageCenterEvent } from '@core/events';

import type { Summaries } from './services/types';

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
