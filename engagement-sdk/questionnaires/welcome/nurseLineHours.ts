import { DateTime } from 'luxon';

import type { HoursLabels } from '../../documents/types/programs';
import type { ScheduleEntry } from '../../programs/data/types';
import { formatDay } from '../../programs/services/hours';
import { getWeekDayIndex } from '../../utils/openingHours';

const TIME = /^\s*(\d{1,2})(?::(\d{2}))?\s*([ap])\.?\s*m/i;

/** "8 a.m." or "08:00 AM", today on the device's own clock. */
function timeOfToday(text: string): DateTime {
  const [, hour = '', minute = '0', half = ''] = TIME.exec(text) ?? [];
  if (!hour) return DateTime.invalid('no time');
  const hourOfDay = (Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0);
  return DateTime.now()
    .startOf('day')
    .set({ hour: hourOfDay, minute: Number(minute) });
}

/** A line that closes at midnight closes at the end of the day. */
export function openNow(openTime: string, closeTime: string): boolean {
  const closing = timeOfToday(closeTime);
  const end = closing.equals(closing.startOf('day')) ? closing.plus({ days: 1 }) : closing;
  const now = DateTime.now();
  return now > timeOfToday(openTime) && now < end;
}

const rewrite = (time: string) => {
  const read = timeOfToday(time);
  return read.isValid ? read.toFormat('hh:mm a', { locale: 'en-US' }).toLowerCase() : time;
};

/** Whether today's entry keeps the line closed. Without an entry for today there is no answer. */
export function isClosedToday(schedule: readonly ScheduleEntry[]): boolean | undefined {
  const today = DateTime.now().weekday;
  const entry = schedule.findLast(({ scheduleDay = '' }) => {
    const [first = '', last = first] = scheduleDay.split('-').map((day) => day.trim());
    return getWeekDayIndex(first) <= today && today <= getWeekDayIndex(last);
  });
  return entry && !openNow(entry.openTime ?? '', entry.closeTime ?? '');
}

/** A line for each entry, such as "Monday to Friday 08:00 am-08:00 pm ET". */
export function describeHours(schedule: readonly ScheduleEntry[], labels: Pick<HoursLabels, 'days' | 'to'>): string {
  // The back end names the days in English.
  const nameDays = (days: string) => {
    const names = days.split('-').map((day) => formatDay(day, labels));
    return names.join(` ${labels.to} `);
  };
  const lines = schedule.map(({ closeTime = '', openTime = '', scheduleDay = '', timeZone = '' }) =>
    [nameDays(scheduleDay), `${rewrite(openTime)}-${rewrite(closeTime)}`, timeZone].join(' '),
  );
  return [...new Set(lines)].join('\n');
}
