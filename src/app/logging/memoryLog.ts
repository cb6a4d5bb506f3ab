/*
 * Holds the in-memory log in one module-level array, which the console capture and the debug menu
 * transport both fill; in a store build nothing is added.
 */
import { IS_RELEASE_BUILD } from '../environment/build';
import type { LogEntry } from './types';

const MAX_ENTRIES = 10_000;
const DROPPED_WHEN_FULL = 100;

/** Warnings that come from our libraries and that we can do nothing about. */
export const ignoreLogs = [
  'Non-serializable values were found in the navigation state',
  'Sending `onAnimatedValueUpdate` with no listeners registered',
  '`new NativeEventEmitter()` was called with a non-null argument',
];

const entries: LogEntry[] = [];

export function writeLog(entry: LogEntry): void {
  if (IS_RELEASE_BUILD) return;
  const { message } = entry;
  if (typeof message === 'string' && ignoreLogs.some((prefix) => message.startsWith(prefix))) return;

  entries.push(entry);
  // Removing a hundred at once means that the array is not shifted again for each new entry.
  if (entries.length > MAX_ENTRIES) entries.splice(0, DROPPED_WHEN_FULL);
}

export function getPersistedLogs(): LogEntry[] {
  // A copy of the list, so later writes and deletions do not change what a reader holds.
  return [...entries];
}

export function deleteLogs(): void {
  entries.length = 0;
}
