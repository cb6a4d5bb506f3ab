import { useState, useTransition } from 'react';

import { showErrorModal } from '@core/events';
import { useRefocusEffect } from '@core/hooks';
import { CareGapStatus } from '@core/models';
import { resourceCache, useAsyncResource } from '@core/sdk';

import { useCareGapContext } from '../CareGapContext';
import {
  CareGapFeedBackDescription,
  CareGapFeedBackID,
  type CareGapMessage,
  type CareGapMessages,
} from '../services/types';
import { followCallToAction } from '../utils/messages';

const ACTIONS = {
  [CareGapStatus.ACKNOWLEDGED]: {
    feedbackCustomMessage: CareGapFeedBackDescription.DO_THIS_NOW,
    feedbackResponseId: CareGapFeedBackID.ACKNOWLEDGED_RESPONSE_ID,
    tag: 'ctaAnalyticTag',
  },
  [CareGapStatus.ARCHIVED]: {
    feedbackCustomMessage: CareGapFeedBackDescription.NO_THANKYOU,
    feedbackResponseId: CareGapFeedBackID.ARCHIVED_RESPONSE_ID,
    tag: 'archiveAnalyticTag',
  },
  [CareGapStatus.BOOKMARKED]: {
    feedbackCustomMessage: CareGapFeedBackDescription.I_WILL_DO_THIS,
    feedbackResponseId: CareGapFeedBackID.BOOKMARKED_RESPONSE_ID,
    tag: 'bookmarkAnalyticTag',
  },
} as const;

export type CareGapAction = keyof typeof ACTIONS;

/** The messages that `load` gives, and the member's answer to one of them. */
export function useCareGapResults(load: () => Promise<CareGapMessages>) {
  const { careGapService, logger, metrics, navigationHandler } = useCareGapContext();
  const [readMessages, updateMessages] = useAsyncResource(load);
  const [readSession] = useAsyncResource(careGapService.getPersonalizationSessionID);
  const [isSending, setIsSending] = useState(false);
  // In a transition the old list stays on screen until the new one is there.
  const [isReloading, startReload] = useTransition();
  const reload = () => startReload(() => updateMessages());
  useRefocusEffect(reload);

  const careGapMessages = readMessages();
  const { personalizedSessionId } = readSession();

  async function onItemPress(message: CareGapMessage, action: CareGapAction) {
    const { tag, ...feedback } = ACTIONS[action];
    const isCallToAction = action === CareGapStatus.ACKNOWLEDGED;
    if (message[tag]) metrics.trackAction(message[tag]);
    if (isCallToAction) followCallToAction(navigationHandler, message);

    setIsSending(true);
    try {
      await careGapService.updateCareGapMessage({
        ...feedback,
        actionTaken: action,
        messageId: message.messageId,
        personalizedSessionId,
        ruleId: message.ruleId,
        sourceType: 'MOBILE',
        timestampMessageSent: new Date().toISOString(),
      });
      resourceCache(careGapService.getCareGapMessages).clear();
      resourceCache(careGapService.getPendingCareGapMessages).clear();
      reload();
    } catch (error) {
      logger.error('Care gap update failed', { error, remote: true });
      // After a call to action the member is where they wanted to be, and the card simply stays.
      if (!isCallToAction) showErrorModal();
    } finally {
      setIsSending(false);
    }
  }

  return { careGapMessages, isBusy: isSending || isReloading, onItemPress };
}
