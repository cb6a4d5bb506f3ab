/*
 * Defines four log levels and a schema accepting just their lower-case values.
 */
import { z } from 'zod';

export enum LogLevel {
  Debug = 'debug',
  Error = 'error',
  Info = 'info',
  Warn = 'warn',
}

export const LogLevelSchema = z.enum(LogLevel);
