import { ServiceError } from '@core/errors';
import { isLogLevel, type LogLevel, logLevelMap } from '@core/host';
import { maskSecrets } from '@core/safety';
import { isPlainObject } from '@core/utils';

export function passesLevel(level: unknown, threshold: LogLevel): boolean {
  return isLogLevel(level) && logLevelMap[level] <= logLevelMap[threshold];
}

/** A text as it is, anything else as JSON. Never throws: logging must not break its caller. */
export function toLogText(value: unknown, indent?: number): string {
  if (typeof value === 'string') return value;
  // An error's message is not enumerable, so JSON would reduce it to "{}".
  if (value instanceof Error) return `${value.name}: ${value.message}`;
  try {
    return JSON.stringify(value, undefined, indent) ?? String(value);
  } catch {
    return '[unserializable]';
  }
}

/** Whatever was thrown, as an error that is safe to log. */
export function maskError(thrown: unknown): Error {
  if (!(thrown instanceof Error)) return new Error(toLogText(maskSecrets(thrown)));
  const masked = maskSecrets(thrown);
  const { cause: _cause, message, name: _name, stack, ...fields } = isPlainObject(masked) ? masked : {};
  const copy = thrown instanceof ServiceError ? new ServiceError({ ...fields, message }) : new Error(String(message));
  return Object.assign(copy, { name: thrown.name, stack });
}
