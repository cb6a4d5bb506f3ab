/*
 * Judges a typed date in three steps: its shape, whether the day exists, and whether it lies in
 * the range. The schema reports the first failure as a code, and the plain function turns that
 * into a result object.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';

import { parseDateFormat } from './formatDateInput';

const errorCodes = ['invalidFormat', 'invalidDate', 'dateOutOfRange'] as const;

export type DateInputError = (typeof errorCodes)[number];

/** The start of the typed day, or why there is none. */
function readDate(text: string, pattern: string): Date | 'invalidDate' | 'invalidFormat' {
  const { firstPartLength, secondPartLength, separator, thirdPartLength } = parseDateFormat(pattern);
  const parts = text.split(separator);
  const lengths = [firstPartLength, secondPartLength, thirdPartLength];
  // Each part must have its full length in digits, so '2/3/2024' fails here. '02/30/2024' passes
  // and is only refused as a day that does not exist.
  const hasShape =
    parts.length === lengths.length &&
    parts.every((part, index) => /^[0-9]+$/.test(part) && part.length === lengths[index]);
  if (!hasShape) return 'invalidFormat';
  const date = DateTime.fromFormat(text, pattern);
  return date.isValid ? date.startOf('day').toJSDate() : 'invalidDate';
}

/** Accepts a typed date and gives the day. Its issues are the codes above. */
export const createDateValidationSchema = (pattern: string, minDate: Date, maxDate: Date) =>
  z.string().transform((text, context) => {
    const date = readDate(text, pattern);
    const code = typeof date === 'string' ? date : 'dateOutOfRange';
    // Both limits are inclusive, but compared as moments: the typed day is at its start, so a
    // `minDate` later that day would exclude it.
    if (typeof date !== 'string' && date >= minDate && date <= maxDate) return date;
    context.addIssue({ code: 'custom', message: code });
    return z.NEVER;
  });

interface DateInputResult {
  /** The day that was typed, also when it is out of range. */
  date?: Date;
  error: DateInputError | null;
  isValid: boolean;
}

export function validateDateInput(text: string, pattern: string, minDate: Date, maxDate: Date): DateInputResult {
  const result = createDateValidationSchema(pattern, minDate, maxDate).safeParse(text);
  if (result.success) return { date: result.data, error: null, isValid: true };
  const message = result.error.issues[0]?.message;
  // Finds the code again as one of the union, since an issue's message is a plain string.
  const error = errorCodes.find((code) => code === message) ?? 'invalidFormat';
  // A failed parse carries no data, so the text is read again to return the day, such as 1 January
  // 2025 against a range ending in 2024.
  const date = error === 'dateOutOfRange' ? readDate(text, pattern) : undefined;
  return { error, isValid: false, ...(date instanceof Date && { date }) };
}
