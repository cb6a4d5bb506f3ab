import { DateTime } from 'luxon';

import { capitalize } from '@core/format';
import type { Locale } from '@core/models';

import type { Slot } from './appointments';

/** "Monday, January 5, 2026" */
export const formatDay = (date: string, locale: Locale): string =>
  capitalize(DateTime.fromISO(date, { locale }).toLocaleString(DateTime.DATE_HUGE));

/** "9:00 AM" in the member's language. */
export function formatTime({ startTime }: Slot, locale: Locale): string {
  const time = DateTime.fromFormat(startTime, 'h:mm a', { locale: 'en-US' });
  return time.isValid ? time.setLocale(locale).toLocaleString(DateTime.TIME_SIMPLE) : startTime;
}
