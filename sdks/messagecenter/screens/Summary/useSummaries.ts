import { useCallback, useRef, useState } from 'react';

import { getErrorMessage } from '@core/errors';
import { MessageCenterEvent, showErrorModal } from '@core/events';
import { useEventBus, useFocus } from '@core/hooks';
import { MessageCenter } from '@core/models';

import type { Summaries } from '../../contract';
import { useMessageCenterContextOnly } from '../../MessageCenterContext';

export type LoadError = 'errorNoEmail' | 'errorNoEmailText' | 'errorSummaryFail';

const missingContactErrors = new Map<string | undefined, LoadError>([
  [MessageCenter.MessageSummaryErrors.NO_EMAIL_ON_FILE, 'errorNoEmail'],
  [MessageCenter.MessageSummaryErrors.NO_EMAIL_OR_TEXT, 'errorNoEmailText'],
]);

/** The member's folders, fetched afresh each time the inbox is shown. */
export function useSummaries() {
  const { logger, messageCenterService } = useMessageCenterContextOnly();
  const [{ loadError, summaries }, setOutcome] = useState<{ loadError?: LoadError; summaries?: Summaries }>({});
  const messagesLoaded = useRef(false);

  // Every summary is announced, also one that another screen asked for after changing a message.
  useEventBus(
    MessageCenterEvent.SUMMARY_UPDATED,
    useCallback((update: { summaries: Summaries }) => {
      messagesLoaded.current = true;
      setOutcome(update);
    }, []),
  );

  const loadSummary = useCallback(async () => {
    setOutcome((outcome) => ({ summaries: outcome.summaries }));
    try {
      await messageCenterService.getSummary(undefined, { clearCache: true });
    } catch (error) {
      const missingContact = missingContactErrors.get(getErrorMessage(error));
      if (!missingContact) logger.error('Failed to load the message folders', { error });
      if (!missingContact && messagesLoaded.current) {
        showErrorModal();
        return;
      }
      messagesLoaded.current = false;
      setOutcome({ loadError: missingContact ?? 'errorSummaryFail' });
    }
  }, [logger, messageCenterService]);
  useFocus(() => void loadSummary(), undefined, [messageCenterService]);

  return { loadError, loadSummary, summaries };
}
