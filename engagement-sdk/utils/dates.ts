import { DateTime } from 'luxon';

import { readDay } from '@core/format';

const DAY = 86_400_000;
const SHOWN = 'MM/dd/yyyy';

/** "1/5/2024" for the fifth of January. */
export const formatDate = (date: Date): string => `${date.getMonth() + 1}/${date.getDate()}/${date.getFullYear()}`;

/** "2024-01-05", with or without a time, as "01/05/2024". */
export const formatApiDate = (text: string): string => readDay(text).toFormat(SHOWN);

/** "01.05.2024" as "01/05/2024". */
export const formatDottedDate = (text: string): string => DateTime.fromFormat(text, 'MM.dd.yyyy').toFormat(SHOWN);

export function formatApiDateOrString(value: Date | string | undefined): string | undefined {
  if (value === undefined) return undefined;
  return typeof value === 'string' ? formatApiDate(value) : formatDate(value);
}

/** The whole days between two instants in milliseconds. */
export const diffDays = (a: number, b: number): number => Math.trunc(Math.abs(a - b) / DAY);
