import { AbstractAdapter } from '@core/service';
import type { PersonalizationSession } from '@sdks/dashboard/contract';

import type { CareGapMessage, CareGapMessages, CareGapMessageUpdate } from './types';

export class CommercialCareGapAdapter extends AbstractAdapter {
  transformResponse({ firstName, lastName, messageInfo, personId }: CareGapMessages): CareGapMessages {
    // Refused before it is kept, so that a retry asks again.
    const { archivedMessages, availableMessages, completedMessages } = messageInfo;
    if (![archivedMessages, availableMessages, completedMessages].every(Array.isArray))
      throw new Error('The answer lacks a list of care gaps');
    return { firstName, lastName, messageInfo, personId };
  }
}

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
  transformResponse({ firstName, lastName, messageInfo, personId }: CareGapMessages): CareGapMessages {
    const { archivedMessages, availableMessages, completedMessages } = messageInfo;
    return {
      firstName,
      lastName,
      messageInfo: { archivedMessages, availableMessages: availableMessages.map(toMessage), completedMessages },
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
