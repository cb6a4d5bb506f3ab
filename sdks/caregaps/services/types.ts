/*
 * The shapes that pass between adapters, hooks and screens: a message, a member's three lists, the
 * looser form in which the back end sends them, and the update sent when a message is answered.
 */
import type { CareGapStatus } from '@core/models';

import type { CareGapFeedBackID } from '../contract';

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
  /**
   * Does not decide what the button opens; `findCallToAction` goes by the urls and `ssoInfo`.
   */
  linkType?: string;
  messageId: string;
  /** The rules engine's own status. */
  messageStatus?: string;
  /** The name of an `Icon`. */
  mobileIcon?: string;
  mobileUrl?: string;
  /**
   * The landing screen shows lower ranks first.
   */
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
  /**
   * Each key is a tab's name plus `Messages`, which is how the tabs screen finds its list.
   */
  messageInfo: Record<'archivedMessages' | 'availableMessages' | 'completedMessages', CareGapMessage[]>;
  personId: string;
}

/** An empty list may be left out. */
export interface CareGapResponse extends Omit<CareGapMessages, 'messageInfo'> {
  messageInfo: Partial<CareGapMessages['messageInfo']>;
}

export interface CareGapMessageUpdate {
  actionTaken: CareGapStatus;
  feedbackCustomMessage?: string;
  feedbackResponseId: CareGapFeedBackID;
  messageId: string;
  personalizedSessionId: string;
  ruleId: string;
  sourceType: string;
  /**
   * In UTC, as `toISOString` writes it.
   */
  timestampMessageSent: string;
}
