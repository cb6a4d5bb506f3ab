import { useState } from 'react';

import { useAction, useIsMounted } from '@core/hooks';
import { UnsettledWriteError } from '@core/service';

import type { InboxBanner } from '../contract';
import { useMessageCenterContextOnly } from '../MessageCenterContext';

type Notice = Omit<InboxBanner, 'alertType'>;

const kindOf = (failure: unknown) => (failure instanceof UnsettledWriteError ? 'unsettled' : 'failed');

/**
 * Runs one write at a time, so that a double press sends once. `send` tells whether it went through. The inbox gives the
 * `lateNotices` to whoever has left the screen before it failed.
 */
export function useSend(failureLog: string, lateNotices?: Record<ReturnType<typeof kindOf>, Notice>) {
  const { logger, setState } = useMessageCenterContextOnly();
  const isMounted = useIsMounted();
  const [isSent, setIsSent] = useState(false);
  const { error, loading, run } = useAction(
    async (write: () => Promise<unknown>) => {
      setIsSent(false);
      await write();
      setIsSent(true);
    },
    (failure) => {
      logger.error(failureLog, { error: failure });
      if (lateNotices && !isMounted.current)
        setState({ lateOutcome: { alertType: 'error', ...lateNotices[kindOf(failure)] } });
    },
  );

  const outcome = isSent ? 'sent' : 'idle';
  const result = error === undefined ? outcome : kindOf(error);
  return { send: run, status: loading ? 'sending' : result };
}
