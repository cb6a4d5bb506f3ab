import { DateTime, type DateTimeFormatOptions } from 'luxon';

const formats = {
  MONTH_YEAR: { month: 'long', year: 'numeric' },
  SHORT: { day: 'numeric', month: 'numeric', year: 'numeric' },
  SHORT_MONTH_YEAR: { month: 'short', year: 'numeric' },
  SHORT_WITH_LEADING_ZEROS: { day: '2-digit', month: '2-digit', year: 'numeric' },
} satisfies Record<string, DateTimeFormatOptions>;

/** Reads an ISO date in the phone's time zone; without one, now. */
export const createDateTime = (isoText?: string): DateTime => (isoText ? DateTime.fromISO(isoText) : DateTime.now());

/** Writes a date as it is written in the United States: in figures the month comes first, in Spanish too. */
export function formatDate(
  value: DateTime | string,
  format: keyof typeof formats = 'SHORT',
  language: 'en' | 'es' = 'en',
): string {
  const date = typeof value === 'string' ? createDateTime(value) : value;
  return date.isValid
    ? date.setLocale(format.endsWith('MONTH_YEAR') ? `${language}-US` : 'en-US').toLocaleString(formats[format])
    : '';
}
