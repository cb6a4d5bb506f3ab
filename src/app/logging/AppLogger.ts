import type { LogData, Logger, LogLevel } from '@core/host';
import { maskSecrets } from '@core/safety';

import { maskError, toLogText } from './format';
import type { LogRecord, Transport } from './types';

/** Masks each entry's secrets, adds the metadata and hands it to every transport that wants it. */
export class AppLogger implements Logger {
  constructor(
    private readonly transports: readonly Transport[],
    private readonly getMetadata: () => Record<string, unknown>,
  ) {}

  error = (message: unknown, data?: LogData): void => this.log('error', message, data);
  warn = (message: unknown, data?: LogData): void => this.log('warn', message, data);
  info = (message: unknown, data?: LogData): void => this.log('info', message, data);
  debug = (message: unknown, data?: LogData): void => this.log('debug', message, data);

  private log(level: LogLevel, message: unknown, data: LogData = {}): void {
    // Nothing that goes wrong in here may reach the caller, and there is nowhere left to report it.
    const ignore = () => undefined;
    this.dispatch(level, message, data).catch(ignore);
  }

  private async dispatch(level: LogLevel, message: unknown, data: LogData): Promise<void> {
    // Masking is the costly part, and a store build drops most entries.
    if (!this.transports.some((transport) => transport.shouldLog(level, data))) return;
    const text = message instanceof Error ? maskError(message).message : toLogText(maskSecrets(message), 2);
    const thrown = data.error ?? (message instanceof Error ? message : undefined);
    const error = thrown === undefined ? undefined : maskError(thrown);
    const record: LogRecord = { ...maskSecrets(data), ...this.getMetadata(), level, timestamp: new Date() };

    await Promise.allSettled(
      this.transports.map(async (transport) => {
        if (!transport.shouldLog(level, record)) return;
        // `writeError` takes the error in place of the message, so the message travels in the data.
        await (error ? transport.writeError(error, { ...record, message: text }) : transport.write(text, record));
      }),
    );
  }
}
