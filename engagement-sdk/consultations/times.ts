import { DateTime } from 'luxon';

import { capitalize } from '@core/format';
import type { Locale } from '@core/models';

/** "Monday, January 5, 2026" */
export const formatDay = (date: string, locale: Locale): string =>
  capitalize(DateTime.fromISO(date, { locale }).toLocaleString(DateTime.DATE_HUGE));

/** The phone's zone on a day, such as "EST": a call after the clocks change is told in "EDT". */
export const nameZone = (date: string): string =>
  DateTime.fromISO(`${date}T12:00`, { locale: 'en-US' }).toFormat('ZZZZ');
