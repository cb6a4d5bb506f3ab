import type { CareGapStatus } from '@core/models';

export interface CareGapMessage {
  altText?: string;
  archiveAnalyticTag?: string;
  body: string;
  bookmarkAnalyticTag?: string;
  ctaAnalyticTag?: string;
  ctaText?: string;
  icon?: string;
  /** Ready to show. */
  lastUpdatedDate?: string;
  linkType?: string;
  messageId: string;
  /** The rules engine's own status. */
  messageStatus?: string;
  /** The name of an `Icon`. */
  mobileIcon?: string;
  mobileUrl?: string;
  rank: number;
  ruleId: string;
  ssoInfo?: { ssoSubType?: string; url?: string };
  status: CareGapStatus;
  title: string;
  webUrl?: string;
}

export interface CareGapMessages {
  firstName: string;
  lastName: string;
  messageInfo: Record<'archivedMessages' | 'availableMessages' | 'completedMessages', CareGapMessage[]>;
  personId: string;
}

export enum CareGapFeedBackID {
  ACKNOWLEDGED_RESPONSE_ID = '131',
  ARCHIVED_RESPONSE_ID = '3',
  BOOKMARKED_RESPONSE_ID = '1',
}

export enum CareGapFeedBackDescription {
  DO_THIS_NOW = 'Do This Now',
  I_WILL_DO_THIS = 'I Will Do This',
  NO_THANKYOU = 'No Thank You',
}

export interface CareGapMessageUpdate {
  actionTaken: CareGapStatus;
  feedbackCustomMessage?: string;
  feedbackResponseId: CareGapFeedBackID;
  messageId: string;
  personalizedSessionId: string;
  ruleId: string;
  sourceType: string;
  timestampMessageSent: string;
}
