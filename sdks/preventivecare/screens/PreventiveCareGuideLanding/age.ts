import { DateTime } from 'luxon';

/** Whole years; absent for a text that is no ISO date. */
export function getYearsFromDateTimeUntilNow(dateTime: string, now: DateTime = DateTime.now()): number | undefined {
  const from = DateTime.fromISO(dateTime);
  return from.isValid ? Math.trunc(now.diff(from, 'years').years) : undefined;
}
