import { DateTime } from 'luxon';

import { LuxonDateFormat } from '@core/models';

import { type ProgramOffice, WEEKDAYS } from '../../contract';

const DAY = 24 * 60;

/** Luxon counts the days from Monday as 1. */
export const weekdayOf = ({ weekday }: DateTime) => WEEKDAYS[weekday % 7] ?? 'sunday';

const minuteOfDay = ({ hour, minute }: DateTime) => hour * 60 + minute;

const readTime = (text: string) =>
  minuteOfDay(DateTime.fromFormat(text, LuxonDateFormat.H_MM_A, { locale: 'en-US', zone: 'utc' }));

/** By the phone's clock. Hours that end at or before their start run on into the next day. */
export function isOpenAt(timings: ProgramOffice['timings'], now: DateTime): boolean {
  return [0, 1].some((daysAgo) => {
    const { closeTime, open, openTime } = timings[weekdayOf(now.minus({ days: daysAgo }))];
    const [start, end] = [readTime(openTime), readTime(closeTime)];
    const minute = minuteOfDay(now) + daysAgo * DAY;
    return open && minute >= start && minute < (end > start ? end : end + DAY);
  });
}
