import type { LogLevel } from '@core/host';

/** The caller's data together with what the logger adds to it. */
export interface LogRecord {
  level: LogLevel;
  timestamp?: Date;
  remote?: boolean;
  [field: string]: unknown;
}

export interface Transport {
  readonly level: LogLevel;
  shouldLog(level: string, data?: Record<string, unknown>): boolean;
  write(message: string, data: LogRecord): Promise<void>;
  writeError(error: Error, data: LogRecord): Promise<void>;
}

/** An entry of the in-memory log that the debug menu shows. */
export interface LogEntry {
  message: unknown;
  level: LogLevel;
  timestamp: number;
  optionalParams: unknown[];
}

/** An entry on its way to the back end. It survives being written as JSON, so it can wait in storage. */
export interface RemoteLogEntry {
  message: string;
  level: LogLevel;
  /** Milliseconds since the epoch. */
  timestamp: number;
  [field: string]: unknown;
}

export interface LogService {
  log(entries: RemoteLogEntry[]): Promise<unknown>;
}
