import { DateTime } from 'luxon';

import { DateFormat, type Locale, LuxonDateFormat } from '../models';

const LEADING_DATE = /^\s*(\d{4})(?:[-/.]?(\d{1,2})(?:[-/.]?(\d{1,2}))?)?/;

/**
 * The day that a text begins with, such as "2024-03-05" or "2024-03-05T00:00:00Z". It is the same day everywhere: the
 * time after it and the phone's time zone don't count. Anything else gives an invalid date.
 */
export function readDay(text: string | null | undefined): DateTime {
  const [, year, month = 1, day = 1] = LEADING_DATE.exec(text ?? '') ?? [];
  return year ? DateTime.local(Number(year), Number(month), Number(day)) : DateTime.invalid('not a day');
}

/** The same, or nothing where `readDay` gives an invalid date. */
export function findDay(text: string | null | undefined): DateTime | undefined {
  const day = readDay(text);
  return day.isValid ? day : undefined;
}

/** For a day that stays a text, in a form or in what is sent back: "2024-03-05T00:00:00Z" becomes "2024-03-05". */
export function withoutTime(text: number | string): string;
export function withoutTime(text: number | string | undefined): string | undefined;
export function withoutTime(text: number | string | undefined): string | undefined {
  return text?.toString().replace(/^(\d{4}-\d\d-\d\d)[T ].*$/, '$1');
}

/** The moment that a text such as "2024-03-05T18:30:00Z" names, by the clock of the phone. */
export const readMoment = (text: string | null | undefined): DateTime => DateTime.fromISO(text ?? '');

function toDateTime(value: string | Date | DateTime): DateTime {
  if (value instanceof Date) return DateTime.fromJSDate(value);
  return typeof value === 'string' ? readDay(value) : value;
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
  const date = value ? toDateTime(value).setLocale(locale) : undefined;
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

/** Reads a date as the forms hold it, "MM/DD/YYYY". */
export const parseFormDate = (text: string): DateTime => DateTime.fromFormat(text, LuxonDateFormat.MM_DD_YYYY);
