/*
 * Prints the logger's entries on the console, without the metadata that would clutter each line.
 * It uses originalConsole because a captured method would also store the entry in the in-memory
 * log, where DebugMenuTransport already puts it.
 */
import { ServiceError } from '@core/errors';

import { CONSOLE_LEVEL, originalConsole } from '../consoleCapture';
import { passesLevel } from '../format';
import type { LogRecord, Transport } from '../types';

const METADATA_FIELDS = new Set(['applicationState', 'business', 'level', 'logId', 'mbrUid', 'remote', 'timestamp']);

function withoutMetadata(data: LogRecord): Record<string, unknown> {
  return Object.fromEntries(Object.entries(data).filter(([field]) => !METADATA_FIELDS.has(field)));
}

export class ConsoleTransport implements Transport {
  readonly level = CONSOLE_LEVEL;

  shouldLog(level: string): boolean {
    return passesLevel(level, this.level);
  }

  async write(message: string, data: LogRecord): Promise<void> {
    if (!this.shouldLog(data.level)) return;
    originalConsole[data.level](message, withoutMetadata(data));
  }

  async writeError(error: Error, data: LogRecord): Promise<void> {
    if (!this.shouldLog(data.level)) return;
    // The error arrives as an argument of its own, so the copy in the data would print it twice.
    const { error: _error, ...fields } = withoutMetadata(data);
    // A ServiceError has fields beyond its message, which are printed as a plain object; other
    // errors add nothing here.
    const errorFields = error instanceof ServiceError ? ['\n', Object.fromEntries(Object.entries(error))] : [];
    originalConsole[data.level](error.message, ...errorFields, '\n', fields, '\n', error.stack);
  }
}
