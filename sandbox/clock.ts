import { DateTime } from 'luxon';

/** An ISO date relative to today, so that demo data never grows stale. Negative is the past. */
export function dayFromNow(days: number): string {
  return DateTime.now().plus({ days }).toISODate();
}

/** An ISO UTC timestamp relative to now. */
export function timeFromNow(days: number): string {
  return DateTime.utc().plus({ days }).toISO();
}

export function currentYear(): number {
  return DateTime.now().year;
}

/** A date of birth that keeps a demo child the same age. */
export function bornYearsAgo(years: number): string {
  return DateTime.now().minus({ years, days: 100 }).toISODate();
}
