import { DateTime } from 'luxon';

import type { ChatHours } from '../core/types';

const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** "8:00 AM" as "08:00 am". */
export const getConvertedTime = (time: string): string =>
  DateTime.fromFormat(time.trim(), 'h:mm a', { locale: 'en-US' })
    .toFormat('hh:mm a', { locale: 'en-US' })
    .toLowerCase();

export const convertHoursOfOperation = ({ closeTime, openTime, scheduleDay, timeZone }: ChatHours): string[] => [
  scheduleDay.replace('-', ' to '),
  getConvertedTime(openTime),
  getConvertedTime(closeTime),
  timeZone,
];

/** From 1 for Monday to 7; 0 for anything else. */
export const getWeekDayIndex = (dayName: string): number => DAYS.indexOf(dayName) + 1;
