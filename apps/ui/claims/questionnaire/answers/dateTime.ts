import type { TimeValue } from '@microapps/ui';
import { DateTime } from 'luxon';

const DATE_PATTERN = 'MM/dd/yyyy';
const NOON: TimeValue = { hour: 12, minute: 0, period: 'PM' };
const TWELVE_HOURS = /^(\d{1,2}):(\d{2})\s*(AM|PM)?$/i;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** What the time picker shows for an answer. */
export function parseTimeString(text: unknown): TimeValue {
  const [, hour, minute, period] = (typeof text === 'string' && TWELVE_HOURS.exec(text)) || [];
  if (!hour || !minute) return NOON;
  return {
    hour: Number(hour) % 12 || 12,
    minute: Number(minute),
    period: period?.toUpperCase() === 'AM' ? 'AM' : 'PM',
  };
}

/** The picker's time as the form keeps it: with its period, or it would be read back as another one. */
export const writeTime = ({ hour, minute, period }: TimeValue) => `${hour}:${twoDigits(minute)} ${period}`;

/** An answered time as HH:mm:ss. */
export function formatTime(text: string | undefined): string | undefined {
  if (!text) return undefined;
  if (/^\d{2}:\d{2}:\d{2}$/.test(text)) return text;
  if (/^\d{2}:\d{2}$/.test(text)) return `${text}:00`;
  if (!/[ap]m$/i.test(text) || !TWELVE_HOURS.test(text)) return undefined;
  const { hour, minute, period } = parseTimeString(text);
  return `${twoDigits((hour % 12) + (period === 'PM' ? 12 : 0))}:${twoDigits(minute)}:00`;
}

/** An ISO time as the picker writes it. */
export function rewriteTime(value: unknown): string | undefined {
  const [hour, minute] = (formatTime(typeof value === 'string' ? value : undefined) ?? '').split(':').map(Number);
  if (hour === undefined || minute === undefined) return undefined;
  return writeTime({ hour: hour % 12 || 12, minute, period: hour < 12 ? 'AM' : 'PM' });
}

/** Reads an answered date, which a form may also begin with. */
export function createDateValue(value: unknown): Date | undefined {
  if (typeof value !== 'string' || !value) return undefined;
  const date = [DateTime.fromFormat(value, DATE_PATTERN), DateTime.fromISO(value)].find(({ isValid }) => isValid);
  return date?.toJSDate();
}

export const writeDate = (date: Date) => DateTime.fromJSDate(date).toFormat(DATE_PATTERN);

/** An ISO date as a member types it. */
export function rewriteDate(value: unknown): string | undefined {
  const date = createDateValue(value);
  return date && writeDate(date);
}

/** Whether a typed date is finished, exists and is one that the picker takes. */
export function isDate(text: string): boolean {
  const { isValid, year } = DateTime.fromFormat(text, DATE_PATTERN);
  return isValid && year >= 1900 && year <= 2100;
}
