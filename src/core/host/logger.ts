export const logLevelMap = { error: 1, warn: 2, info: 3, debug: 4 } as const;

export type LogLevel = keyof typeof logLevelMap;

export function isLogLevel(value: unknown): value is LogLevel {
  return typeof value === 'string' && Object.hasOwn(logLevelMap, value);
}

export interface LogData {
  error?: unknown;
  /** Asks for delivery to the back end's log as well. */
  remote?: boolean;
  [field: string]: unknown;
}

export type Logger = Record<LogLevel, (message: string, data?: LogData) => void>;
