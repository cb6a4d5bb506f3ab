import { DateTime } from 'luxon';

const DAY_CODES = {
  monday: 'm',
  tuesday: 'tu',
  wednesday: 'w',
  thursday: 'th',
  friday: 'f',
  saturday: 'sa',
  sunday: 'su',
};
const SHORT_DAYS = { fri: 'F', mon: 'M', sat: 'SA', sun: 'SU', thu: 'TH', tue: 'Tu', wed: 'W' };
const UNKNOWN = '00:00 am - 00:00 am';
const ALL_DAY = '12:00 am - 11:59 pm';

type Weekday = keyof typeof DAY_CODES;

export interface OfficeHoursTexts {
  dayPeriods: Record<'am' | 'pm', string>;
  notAvailable: string;
  notOpen: string;
  weekdays: Record<Weekday, string>;
}

export interface DayHours {
  day: string;
  hours: string;
}

/** The back end writes hours in three ways; all become entries that begin with a day's code. */
function getCleanedOfficeHoursData(entries: readonly string[]): readonly string[] {
  const [first, second] = entries;
  if (first !== undefined && second !== undefined && entries.length === 2) {
    return [first, ...second.split(',')].map((entry) =>
      Object.entries(SHORT_DAYS)
        .reduce((text, [day, code]) => text.replace(new RegExp(`\\b${day}\\b`, 'g'), code), entry.trim().toLowerCase())
        .replace(/-/g, ' - '),
    );
  }
  return first?.includes(';') ? entries.map((entry) => entry.replace(/;.*/s, '').trim()) : entries;
}

/** The hours of each day, from Monday on. */
export function formatOfficeHours(
  hours: readonly string[],
  open24Hours: boolean | undefined,
  { dayPeriods, notAvailable, notOpen, weekdays }: OfficeHoursTexts,
) {
  const entries = getCleanedOfficeHoursData(hours).map((entry) => entry.toLowerCase());
  const days = Object.entries(DAY_CODES).map(([day, code]) => {
    const [, ...words] = entries.find((entry) => entry.startsWith(code))?.split(' ') ?? [];
    return { day: weekdays[day as Weekday], text: words.join(' ').replace('to', '-') };
  });
  const inWords = (text: string) => text.replace(/am\b/g, dayPeriods.am).replace(/pm\b/g, dayPeriods.pm);
  const expandedHours = days.map(({ day, text }): DayHours => ({
    day,
    hours: text === UNKNOWN ? notAvailable : inWords(text) || notOpen,
  }));
  return {
    alwaysOpen: open24Hours ?? days.every(({ text }) => text === ALL_DAY),
    available: hours.length > 0,
    expandedHours,
    hours,
    todaysHours: expandedHours[DateTime.now().weekday - 1],
  };
}
