/*
 * Maps between the back end's shapes and those of the app. Both list adapters replace lists that
 * were left out with empty ones, and the pending one also copies the available messages field by
 * field. The update adapter renames fields for the request. None of them keeps state, so the
 * service can share one instance of each between calls.
 */
import { AbstractAdapter } from '@core/service';
import type { PersonalizationSession } from '@sdks/dashboard/contract';

import type { CareGapMessage, CareGapMessages, CareGapMessageUpdate, CareGapResponse } from './types';

/** Without `messageInfo` the answer is refused, so that a retry asks again. */
function transformMessageInfo({
  archivedMessages = [],
  availableMessages = [],
  completedMessages = [],
}: CareGapResponse['messageInfo']): CareGapMessages['messageInfo'] {
  // A list left out arrives here as `[]`, so the screens can filter and map without a check. The
  // defaults stand in for `undefined`, not for `null`.
  return { archivedMessages, availableMessages, completedMessages };
}

export class CommercialCareGapAdapter extends AbstractAdapter {
  /**
   * The messages themselves pass through as they came; only the fields around them are picked.
   */
  transformResponse({ firstName, lastName, messageInfo, personId }: CareGapResponse): CareGapMessages {
    return { firstName, lastName, messageInfo: transformMessageInfo(messageInfo), personId };
  }
}

/**
 * Works as a list of permitted fields: whatever is not named here is dropped from a pending
 * message. A new optional field of `CareGapMessage` must be added here as well, and the type check
 * will not point out that it is absent.
 */
function toMessage(message: CareGapMessage): CareGapMessage {
  return {
    altText: message.altText,
    archiveAnalyticTag: message.archiveAnalyticTag,
    body: message.body,
    bookmarkAnalyticTag: message.bookmarkAnalyticTag,
    ctaAnalyticTag: message.ctaAnalyticTag,
    ctaText: message.ctaText,
    icon: message.icon,
    lastUpdatedDate: message.lastUpdatedDate,
    linkType: message.linkType,
    messageId: message.messageId,
    messageStatus: message.messageStatus,
    mobileIcon: message.mobileIcon,
    mobileUrl: message.mobileUrl,
    rank: message.rank,
    ruleId: message.ruleId,
    ssoInfo: message.ssoInfo,
    status: message.status,
    title: message.title,
    webUrl: message.webUrl,
  };
}

export class CommercialPendingCareGapAdapter extends AbstractAdapter {
  transformResponse({ firstName, lastName, messageInfo, personId }: CareGapResponse): CareGapMessages {
    const lists = transformMessageInfo(messageInfo);
    // Only the available messages go through `toMessage`, the list that the landing screen reads.
    // The other two keep their messages as they came.
    return {
      firstName,
      lastName,
      messageInfo: { ...lists, availableMessages: lists.availableMessages.map(toMessage) },
      personId,
    };
  }
}

export class CommercialPersonalizationAdapter extends AbstractAdapter {
  transformResponse({ personalizedSessionId }: PersonalizationSession): PersonalizationSession {
    return { personalizedSessionId };
  }
}

export class CommercialUpdateCareGapAdapter extends AbstractAdapter {
  /**
   * `feedback` is shortened to `fdbk` in two names and `ruleId` becomes `ruleID`; the other names
   * stay. A new field of the update is sent only once it is listed here.
   */
  transformRequest(update: CareGapMessageUpdate) {
    return {
      actionTaken: update.actionTaken,
      fdbkCustomMessage: update.feedbackCustomMessage,
      fdbkResponseId: update.feedbackResponseId,
      messageId: update.messageId,
      personalizedSessionId: update.personalizedSessionId,
      ruleID: update.ruleId,
      sourceType: update.sourceType,
      timestampMessageSent: update.timestampMessageSent,
    };
  }
}
