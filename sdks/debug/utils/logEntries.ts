import { DateTime } from 'luxon';

import { hasProp } from '@core/utils';

import type { LogEntry } from '../contract';

export interface NetworkRequestLogData {
  bodyString?: unknown;
  headers?: unknown;
  status: unknown;
  url: unknown;
}

export function isNetworkRequestLogData(value: unknown): value is NetworkRequestLogData {
  return hasProp(value, 'url') && hasProp(value, 'status');
}

export function requestOf({ optionalParams: [record] }: LogEntry): NetworkRequestLogData | undefined {
  return isNetworkRequestLogData(record) ? record : undefined;
}

/** Anything at all can have been logged, also a value that refers to itself. */
export function toText(value: unknown): string {
  if (typeof value === 'string') return value;
  try {
    return JSON.stringify(value, (_key, part: unknown) => (part instanceof Error ? String(part) : part)) ?? '';
  } catch {
    return String(value);
  }
}

export function timeOf({ timestamp }: LogEntry): string {
  return DateTime.fromMillis(timestamp).toFormat('HH:mm:ss.SSS');
}

export function toSharedText(entries: LogEntry[]): string {
  const toLine = ({ level, message, optionalParams, timestamp }: LogEntry) =>
    [new Date(timestamp).toISOString(), level, message, ...optionalParams].map(toText).join(' ');
  return entries.map(toLine).join('\n');
}
