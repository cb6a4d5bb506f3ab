/*
 * Reads values of a known type out of a questionnaire's untyped answers, by question id. An answer
 * of another kind counts as not given: it comes back as undefined, false, an empty text or an
 * empty list. The text reader trims first, and the date and time readers build on it and on one
 * another.
 */
import { DateTime } from 'luxon';

import { isPlainObject } from '@core/utils';

import { createDateValue, formatTime } from '../../questionnaire/answers/dateTime';
import type { Answers } from '../../questionnaire/answers/visibility';

export function getOptionalStringValue(id: string, values: Answers): string | undefined {
  const value = values[id];
  return typeof value === 'string' ? value.trim() || undefined : undefined;
}

export const getStringValue = (id: string, values: Answers): string => getOptionalStringValue(id, values) ?? '';

export function getNumberValue(id: string, values: Answers): number | undefined {
  const value = values[id];
  // Number(' ') is 0, so blank text stays text here and the next line drops it.
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** The entries of a list. */
export function entriesOf(id: string, values: Answers): Answers[] {
  const entries = values[id];
  return Array.isArray(entries) ? entries.filter(isPlainObject) : [];
}

/**
 * An unanswered question is neither yes nor no, so isNo is not the opposite of isYes.
 */
export const isYes = (id: string, values: Answers): boolean => values[id] === 'YES';
export const isNo = (id: string, values: Answers): boolean => values[id] === 'NO';

export function getDateValue(id: string, values: Answers): string | undefined {
  const date = createDateValue(values[id]);
  // Luxon gives null for an invalid date, which becomes undefined like a missing one.
  return date && (DateTime.fromJSDate(date).toISODate() ?? undefined);
}

/** The moment in the phone's time zone. A day without a time is its start. */
export function combineDateTime(dateId: string, timeId: string, values: Answers): string | undefined {
  const date = getDateValue(dateId, values);
  const time = formatTime(getOptionalStringValue(timeId, values)) ?? '00:00:00';
  return date && (DateTime.fromISO(`${date}T${time}`).toISO({ suppressMilliseconds: true }) ?? undefined);
}
