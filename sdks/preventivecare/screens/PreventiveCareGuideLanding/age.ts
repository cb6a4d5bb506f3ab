import { DateTime } from 'luxon';

import { readDay } from '@core/format';

/** Whole years; absent for a text that is no ISO date. A birth with a time counts by the day it names. */
export function getYearsFromDateTimeUntilNow(dateTime: string, now: DateTime = DateTime.now()): number | undefined {
  const from = readDay(dateTime).setZone(now.zone, { keepLocalTime: true });
  return from.isValid ? Math.trunc(now.diff(from, 'years').years) : undefined;
}
