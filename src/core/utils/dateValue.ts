import type { DateTime } from 'luxon';

import { readDay } from '../format/dates';

/** A date in any of the forms that records hold: a text is a day, a number is milliseconds. */
export type DateValue = DateTime | Date | string | number | null | undefined;

/** Not a number for an absent or unreadable date, so that it fails every comparison. */
export function toMillis(value: DateValue): number {
  if (value == null) return Number.NaN;
  return typeof value === 'string' ? readDay(value).toMillis() : value.valueOf();
}
