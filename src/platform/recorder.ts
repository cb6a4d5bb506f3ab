import { settings } from './settings';

export interface RecordedCall {
  vendor: string;
  method: string;
  args: unknown[];
}

const MAX_CALLS = 500;

/** The latest calls to the services that have only a local implementation, oldest first. */
export const recordedCalls: RecordedCall[] = [];

export function recordCall(vendor: string, method: string, ...args: unknown[]): void {
  // The calls describe the member, and nothing in a store build reads them.
  if (settings.isReleaseBuild) return;
  recordedCalls.push({ vendor, method, args });
  if (recordedCalls.length > MAX_CALLS) recordedCalls.shift();
}
