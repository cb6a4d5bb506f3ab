import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { CareGapStatus } from '@core/models';
import { preloadResource, useAsyncResource, waitForAsyncResource } from '@core/sdk';

import { useCareGapContext } from '../CareGapContext';
import { CareGapFeedBackDescription, CareGapFeedBackID } from '../contract';
import type { CareGapMessage, CareGapMessages } from '../services/types';
import { findCallToAction } from '../utils/messages';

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
  const { careGapService, logger, metrics, navigationHandler, state } = useCareGapContext();
  const [readMessages] = useAsyncResource(load);
  const [readSession] = useAsyncResource(careGapService.getPersonalizationSessionID);
  const careGapMessages = readMessages();
  const { personalizedSessionId } = readSession();

  const answer = useAction(async (message: CareGapMessage, action: CareGapAction) => {
    const { tag: _tag, ...feedback } = ACTIONS[action];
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
    } catch (error) {
      logger.error('Care gap update failed', { error, remote: true });
      // After a call to action the member is where they wanted to be, and the card simply stays.
      if (action !== CareGapStatus.ACKNOWLEDGED) showErrorModal();
      return;
    }
    // Busy until the answered card has left the list. The screen shows a failure of that by itself.
    await waitForAsyncResource(preloadResource(load)).catch(() => {});
  });

  function onItemPress(message: CareGapMessage, action: CareGapAction) {
    const { tag } = ACTIONS[action];
    if (message[tag]) metrics.trackAction(message[tag]);
    if (action === CareGapStatus.ACKNOWLEDGED) findCallToAction(navigationHandler, message)?.();
    // A representative may look at where it leads, but not answer.
    if (action !== CareGapStatus.ACKNOWLEDGED || !state.memberContext?.emulation) void answer.run(message, action);
  }

  return { careGapMessages, isBusy: answer.loading, onItemPress };
}
