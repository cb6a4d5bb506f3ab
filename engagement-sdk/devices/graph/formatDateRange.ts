/*
 * Writes a range in the locale's own words by trying the cases in turn: one date, a full year, two
 * years, one month, two months. Each case relies on the ones above it having been ruled out.
 */
import type { DateTimeFormatOptions } from 'luxon';

import { capitalize } from '@core/format';

import { sprintf } from '../../utils/sprintf';
import type { LocalDate } from '../data/localDates';
import type { DeviceLabels } from '../data/metrics';

const LONG: DateTimeFormatOptions = { day: 'numeric', month: 'long', year: 'numeric' };
const SHORT: DateTimeFormatOptions = { day: 'numeric', month: 'short', year: 'numeric' };

/** "March 2024", "March 3-9, 2024" or "Mar 30 - Apr 5, 2024", as short as the range allows. */
export function formatDateRange(
  locale: string,
  labels: Pick<DeviceLabels, 'dateRangeFormatSpanningMonths'>,
  start?: LocalDate,
  end?: LocalDate,
): string {
  const write = (date: LocalDate, format: DateTimeFormatOptions) => date.setLocale(locale).toLocaleString(format);
  if (!start || !end) {
    // With only one date given, that one is written in full; with none, the text is empty.
    const only = start ?? end;
    return only ? write(only, LONG) : '';
  }
  if (start.month === 1 && end.month === 12) return String(start.year);
  // In English, December 30, 2024 to January 5, 2025 gives "Dec 30, 2024 - Jan 5, 2025". When both
  // dates are the first of a month, the days are left out.
  if (start.year !== end.year) {
    const format: DateTimeFormatOptions =
      start.day === 1 && end.day === 1 ? { month: 'short', year: 'numeric' } : SHORT;
    return `${write(start, format)} - ${write(end, format)}`;
  }
  if (start.month === end.month) {
    if (start.day === 1 && end.day === end.daysInMonth) {
      return capitalize(write(start, { month: 'long', year: 'numeric' }));
    }
    // The word boundaries keep a start day of 2 from matching inside 2024, and only the first
    // match is replaced.
    return write(start, LONG).replace(new RegExp(`\\b${start.day}\\b`), `${start.day}-${end.day}`);
  }
  const monthOf = (date: LocalDate) => write(date, { month: 'short' });
  return sprintf(labels.dateRangeFormatSpanningMonths, monthOf(start), start.day, monthOf(end), end.day, end.year);
}
