import { useState } from 'react';

import { useAction } from '@core/hooks';
import { UnsettledWriteError } from '@core/service';

import { useMessageCenterContextOnly } from '../MessageCenterContext';

/** Runs one write at a time, so that a double press sends once. `send` tells whether it went through. */
export function useSend(failureLog: string) {
  const { logger } = useMessageCenterContextOnly();
  const [isSent, setIsSent] = useState(false);
  const { error, loading, run } = useAction(
    async (write: () => Promise<unknown>) => {
      setIsSent(false);
      await write();
      setIsSent(true);
    },
    (failure) => logger.error(failureLog, { error: failure }),
  );

  const outcome = isSent ? 'sent' : 'idle';
  const failure = error instanceof UnsettledWriteError ? 'unsettled' : 'failed';
  const result = error === undefined ? outcome : failure;
  return { send: run, status: loading ? 'sending' : result };
}
