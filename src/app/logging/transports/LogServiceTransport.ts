import { toLogText } from '../format';
import type { RemoteLogQueue } from '../RemoteLogQueue';
import type { LogRecord } from '../types';
import { RemoteTransport, type RemoteTransportConfig, type RemoteTransportHost } from './RemoteTransport';

// Reporting that a batch could not be delivered would feed the queue with its own failures for ever.
const OWN_FAILURE = 'error in service call LOG';

/** Hands entries to the queue of the line's log service. */
export class LogServiceTransport extends RemoteTransport {
  private readonly queue: RemoteLogQueue;

  constructor(businessContext: RemoteTransportHost, config: RemoteTransportConfig, queue: RemoteLogQueue) {
    super(businessContext, config);
    this.queue = queue;
  }

  async write(message: string, data: LogRecord): Promise<void> {
    if (message === OWN_FAILURE || !this.shouldLog(data.level, data)) return;
    this.queue.add({ ...data, message, timestamp: (data.timestamp ?? new Date()).getTime() });
  }

  writeError({ message, stack }: Error, { error: _error, ...data }: LogRecord): Promise<void> {
    return this.write(toLogText(data.message ?? message), { ...data, errorMessage: message, errorStack: stack });
  }
}
