/*
 * Turns schedule entries into pairs of labels, one for the days and one for the times.
 * transformHours splits the raw strings and hands the parts to formatDays and formatHours, which
 * take their wording from one set of labels. That set comes from getHoursLabels, where the
 * editors' words win over the app's own.
 */
import { getEngagement } from '../../core/Engagement';
import type { HoursLabels, ProgramsCmsContent } from '../../documents/types/programs';
import type { ProgramHoursLabel, ScheduleEntry } from '../data/types';

/** The editors' labels, with the app's own words for what these need not have. */
export const getHoursLabels = (cmsContent?: Pick<ProgramsCmsContent, 'hours'>): HoursLabels | undefined =>
  cmsContent?.hours && { ...getEngagement().content.getValue().programs.hours, ...cmsContent.hours };

export const formatDay = (day: string, { days }: Pick<HoursLabels, 'days'>): string => days[day.trim()] ?? day;

/** The times come in parts: the hour, then "a.m." or "p.m.". */
export function formatHours(closed: boolean, open: string[], close: string[], labels: HoursLabels): string {
  if (closed) return labels.closed;
  // A side without a time joins to an empty string and drops out, so "to" stands only between two
  // times: "8 a.m." and "5 p.m." give "8 a.m. to 5 p.m.", while a lone "8 a.m." stays as it is.
  const times = [open, close].map((parts) => parts.join(' ').trim()).filter(Boolean);
  return times.join(` ${labels.to} `);
}

export function formatDays(
  days: string[],
  openTime: string | undefined,
  closeTime: string | undefined,
  labels: HoursLabels,
  stateLob: string,
): string {
  const [first = '', last] = days;
  if (last === undefined) return `${formatDay(first, labels)}:`;
  const isAlwaysOpen =
    first.toLowerCase() === 'monday' &&
    last.toLowerCase() === 'sunday' &&
    [openTime, closeTime].every((time) => time?.includes('12 a.m'));
  if (isAlwaysOpen) return (stateLob && labels.available247Overrides?.[stateLob]) || labels.available247;
  return `${formatDay(first, labels)} - ${formatDay(last, labels)}:`;
}

/** Nothing without the labels. */
export function transformHours(
  entries: ScheduleEntry[] | undefined,
  stateLob: string,
  labels: HoursLabels | undefined,
): ProgramHoursLabel[] | undefined {
  if (!labels) return undefined;
  return (entries ?? []).map(({ closeTime, openTime, scheduleDay = '' }) => {
    const lblDays = formatDays(scheduleDay.split('-'), openTime, closeTime, labels, stateLob);
    if (lblDays === labels.available247) return { lblDays, lblHours: '' };
    const open = (openTime ?? ' ').split(' ');
    // Only the first word of the opening time decides whether the entry is closed.
    const isClosed = /closed/i.test(open[0] ?? '');
    return { lblDays, lblHours: formatHours(isClosed, open, (closeTime ?? ' ').split(' '), labels) };
  });
}
