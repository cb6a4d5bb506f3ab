/*
 * Flattens data into the map of texts that events carry. Null and undefined become an empty text,
 * so their keys stay in the result.
 */
import { toLogText } from '../logging';

export enum UserAuthenticationStatus {
  AUTHENTICATED = 'authenticated',
  UNAUTHENTICATED = 'unauthenticated',
}

/** The vendors take nothing but texts. */
export type AnalyticsData = Record<string, string>;

export function getStringValue(value: unknown): string {
  return value == null ? '' : toLogText(value);
}

export function toAnalyticsData(data: object = {}): AnalyticsData {
  return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, getStringValue(value)]));
}
