/*
 * Puts the logger's entries into the in-memory log, except in a store build.
 */
import { IS_RELEASE_BUILD } from '../../environment/build';
import { passesLevel } from '../format';
import { writeLog } from '../memoryLog';
import type { LogRecord, Transport } from '../types';

export class DebugMenuTransport implements Transport {
  readonly level = 'debug';

  shouldLog(level: string): boolean {
    return !IS_RELEASE_BUILD && passesLevel(level, this.level);
  }

  async write(message: string, { level, timestamp = new Date(), ...rest }: LogRecord): Promise<void> {
    if (!this.shouldLog(level)) return;
    writeLog({ message, level, timestamp: timestamp.getTime(), optionalParams: [rest] });
  }

  writeError({ message, stack }: Error, data: LogRecord): Promise<void> {
    // The entry is listed under the error's message. The logger's text stays in the data, so it
    // ends up in optionalParams beside the stack.
    return this.write(message, { ...data, errorStack: stack });
  }
}
