import { DateTime } from 'luxon';

import { DateFormat, type Locale, LuxonDateFormat } from '../models';

const LEADING_DATE = /^\s*(\d{4})(?:[-/.]?(\d{1,2})(?:[-/.]?(\d{1,2}))?)?/;

// A timestamp counts by the date it names, whatever the phone's time zone.
function readDate(value: string | Date | DateTime): DateTime | undefined {
  if (value instanceof Date) return DateTime.fromJSDate(value);
  if (typeof value !== 'string') return value;
  const [, year, month = 1, day = 1] = LEADING_DATE.exec(value) ?? [];
  return year ? DateTime.local(Number(year), Number(month), Number(day)) : undefined;
}

function ordinalDay({ day, locale }: DateTime): string {
  if (!locale?.startsWith('en')) return String(day);
  const suffix = day >= 11 && day <= 13 ? 'th' : (['th', 'st', 'nd', 'rd'][day % 10] ?? 'th');
  return `${day}${suffix}`;
}

const LUXON_TOKENS: Record<string, string> = { YYYY: 'yyyy', YY: 'yy', DD: 'dd', ddd: 'ccc' };

function writeToken(date: DateTime, token: string): string {
  if (token === 'Do') return ordinalDay(date);
  if (token === 'a') return date.hour < 12 ? 'am' : 'pm';
  return date.toFormat(LUXON_TOKENS[token] ?? token);
}

/** Writes a date, or a text that starts with one as "YYYY-MM-DD". Anything else gives the empty text. */
export function formatDate(
  value: string | Date | DateTime | null | undefined,
  pattern: DateFormat = DateFormat.MM_DD_YYYY,
  locale: Locale = 'en-US',
): string {
  const date = value ? readDate(value)?.setLocale(locale) : undefined;
  return date?.isValid ? pattern.replace(/[a-z]+/gi, (token) => writeToken(date, token)) : '';
}

/** Writes "8:30 AM" as the language does: in Spanish "8:30 a.m.". Any other text stays as it is. */
export function formatTimeOfDay(text: string, locale: Locale): string {
  // In UTC, where no hour is ever skipped.
  const time = DateTime.fromFormat(text, LuxonDateFormat.H_MM_A, { locale: 'en-US', zone: 'utc' });
  return time.isValid ? time.setLocale(locale).toFormat(LuxonDateFormat.H_MM_A) : text;
}

const SPANISH_MONTHS = ['ene', 'feb', 'mar', 'abr', 'may', 'jun', 'jul', 'ago', 'sept', 'oct', 'nov', 'dic'];

/** "Jan. 2024", "March 2024" or "ene. de 2024", by the locale of the value. */
export function getAbbreviatedMonthPlusYear(dateTime: DateTime): string {
  if (!dateTime.isValid) return '';
  if (dateTime.locale?.startsWith('es')) return `${SPANISH_MONTHS[dateTime.month - 1]}. de ${dateTime.year}`;
  const fullName = dateTime.toFormat(LuxonDateFormat.MMMM);
  return `${fullName.length <= 5 ? fullName : dateTime.toFormat(LuxonDateFormat.MMM)} ${dateTime.year}`;
}

/** Reads a day as the back ends send it, "YYYY-MM-DD". Anything else gives an invalid date. */
export const parseWireDate = (text: string): DateTime => DateTime.fromFormat(text, LuxonDateFormat.YYYY_MM_DD);

/** Reads a date with a time, which counts by the day it names, whatever the phone's time zone. */
export const parseTimestamp = (text: string): DateTime => DateTime.fromISO(text, { setZone: true });

/** Reads a date as the forms hold it, "MM/DD/YYYY". */
export const parseFormDate = (text: string): DateTime => DateTime.fromFormat(text, LuxonDateFormat.MM_DD_YYYY);
