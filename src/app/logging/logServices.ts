/*
 * Delivers batches from RemoteLogQueue to the back end, and tells the queue by its outcome what to
 * do next. A normal return or a LoggingBadRequestError ends the batch; another error keeps it for
 * a later try.
 */
import { hasStatus } from '@core/errors';
import type { ServiceProvider } from '@core/service';
import { consoleLog } from '@core/utils';

import { LOG } from './endpoints';
import { LoggingBadRequestError } from './LoggingBadRequestError';
import type { LogService, RemoteLogEntry } from './types';

function toLogItem(entry: RemoteLogEntry): Record<string, unknown> {
  const { business: _business, error: _error, remote: _remote, errorStack, timestamp, username, ...fields } = entry;
  // Line breaks in a stack become semicolons, so "one\ntwo" goes out as "one;two".
  return {
    ...fields,
    timestamp: new Date(timestamp).toUTCString(),
    ...(typeof errorStack === 'string' && { errorStack: errorStack.replace(/\r\n|\r|\n/g, ';') }),
    ...(username ? { userNm: username } : {}),
  };
}

export class LogServiceCommercial implements LogService {
  private readonly serviceProvider: ServiceProvider;

  constructor(serviceProvider: ServiceProvider) {
    this.serviceProvider = serviceProvider;
  }

  async log(entries: RemoteLogEntry[]): Promise<unknown> {
    try {
      // Without the await, a rejected call would leave this try before the catch could sort it.
      return await this.serviceProvider.callService(LOG, { items: entries.map(toLogItem) });
    } catch (error) {
      throw hasStatus(error, 400) ? new LoggingBadRequestError(error) : error;
    }
  }
}

/** The Tolva back end takes no logs. */
export class LogServiceTolva implements LogService {
  /**
   * Returning normally counts as delivered, so the queue drops these entries and does not retry
   * them.
   */
  async log(entries: RemoteLogEntry[]): Promise<RemoteLogEntry[]> {
    consoleLog.debug('Tolva remote log service not implemented.');
    return entries;
  }
}
