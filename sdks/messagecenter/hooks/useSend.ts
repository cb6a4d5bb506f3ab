import { useRef, useState } from 'react';

import { useMessageCenterContextOnly } from '../MessageCenterContext';

/** Runs one write at a time, so that a double press sends once. `send` tells whether it went through. */
export function useSend(failureLog: string) {
  const { logger } = useMessageCenterContextOnly();
  const [status, setStatus] = useState<'failed' | 'idle' | 'sending' | 'sent'>('idle');
  const isRunning = useRef(false);

  async function send(write: () => Promise<unknown>): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    setStatus('sending');
    try {
      await write();
      setStatus('sent');
      return true;
    } catch (error) {
      logger.error(failureLog, { error });
      setStatus('failed');
      return false;
    } finally {
      isRunning.current = false;
    }
  }

  return { send, status };
}
