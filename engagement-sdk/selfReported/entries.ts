import { DateTime } from 'luxon';

import type { ActivityInfo, ReportedActivity } from '../clients/SelfReportedActivityApi';
import type { LocalDate } from '../devices/data/localDates';
import type { DailyLogs } from '../devices/services/DeviceIntegrationService';
import type { SelfReportedActivity } from '../documents/types/plans';
import { ActivityId } from './activityIds';

/** What a monthly activity is reported by. */
export type SelfReportingType = 'Activity' | 'Steps';

/** One day of the form. Amounts are the digits as typed. */
export interface ReportEntry {
  activityCalories: string;
  /** "MM/DD/YYYY" */
  activityDate: string;
  /** The value of the chosen activity; empty until one is chosen. */
  activityHabit: string;
  activityHours: string;
  activityMinutes: string;
  activitySteps: string;
  id: number;
  selectedActivity: SelfReportingType;
}

export type Amount = 'activityCalories' | 'activityHours' | 'activityMinutes' | 'activitySteps';

let lastId = 0;

export const blankEntry = {
  activityCalories: '',
  activityDate: '',
  activityHabit: '',
  activityHours: '',
  activityMinutes: '',
  activitySteps: '',
};

export const newEntry = (): ReportEntry => ({ ...blankEntry, id: ++lastId, selectedActivity: 'Activity' });

export function getEarliestDay(entries: readonly ReportEntry[]): LocalDate | undefined {
  const days = entries.filter(({ activityDate }) => activityDate !== '');
  return DateTime.min(
    ...days.map(({ activityDate }) => DateTime.fromFormat(activityDate, 'MM/dd/yyyy', { zone: 'utc' })),
  );
}

/** The amount that a report of the activity carries. */
export function getAmount(activityId: string, { selectedActivity }: ReportEntry): Amount {
  if (activityId === ActivityId.SLEEP) return 'activityHours';
  if (activityId === ActivityId.NUTRITION) return 'activityCalories';
  return selectedActivity === 'Steps' ? 'activitySteps' : 'activityMinutes';
}

/** What one day can have, earlier reports included. Calories have no limit. */
const limits: Partial<Record<Amount, number>> = { activityHours: 24, activityMinutes: 1440, activitySteps: 30_000 };

const SECONDS_PER_HOUR = 3600;

function getReported(amount: Amount, date: string, { dailyLogs, minutesLogs }: DailyLogs): number {
  if (amount === 'activityMinutes') return minutesLogs.get(date) ?? 0;
  const value = dailyLogs.get(date) ?? 0;
  return amount === 'activityHours' ? value / SECONDS_PER_HOUR : value;
}

/** What the form's entries add up to for the day of one of them. */
function getTyped(activityId: string, { activityDate }: ReportEntry, amount: Amount, entries: readonly ReportEntry[]) {
  return entries
    .filter((other) => other.activityDate === activityDate && getAmount(activityId, other) === amount)
    .reduce((sum, other) => sum + Number(other[amount]), 0);
}

/** Whether the day of an entry would have more than a day can have, with the form's other entries for it. */
export function isOverLimit(
  activityId: string,
  entry: ReportEntry,
  entries: readonly ReportEntry[],
  logs: DailyLogs,
): boolean {
  const amount = getAmount(activityId, entry);
  const typed = getTyped(activityId, entry, amount, entries);
  return typed + getReported(amount, entry.activityDate, logs) > (limits[amount] ?? Infinity);
}

/** Whether the entries have come to count between two readings of the logs, which can tell it of some activities only. */
export const isReported = (
  activityId: string,
  entries: readonly ReportEntry[],
  before: DailyLogs,
  after: DailyLogs,
): boolean =>
  entries.every((entry) => {
    const amount = getAmount(activityId, entry);
    const reported = getReported(amount, entry.activityDate, after);
    // A night is told as a whole, and everything else adds up.
    const earlier = amount === 'activityHours' ? 0 : getReported(amount, entry.activityDate, before);
    return reported - earlier === getTyped(activityId, entry, amount, entries);
  });

/** Whether everything is filled in that a report needs. */
export function isSubmissionAllowed(entries: readonly ReportEntry[], activityId: string): boolean {
  return entries.every((entry) => {
    const amount = getAmount(activityId, entry);
    const needsHabit = amount === 'activityMinutes';
    return entry.activityDate !== '' && Number(entry[amount]) > 0 && (!needsHabit || entry.activityHabit !== '');
  });
}

function getActivityInfo(activityId: string, entry: ReportEntry): ActivityInfo[] {
  const amount = getAmount(activityId, entry);
  const value = Number(entry[amount]);
  switch (amount) {
    case 'activityHours':
      return [{ hours: value }];
    case 'activityCalories':
      return [{ calories: value }];
    case 'activityMinutes':
      return [{ reportedActivityCode: entry.activityHabit }, { minutes: value }];
    default:
      return [{ steps: value }];
  }
}

export const toReport = ({ activity, activityId }: SelfReportedActivity, entry: ReportEntry): ReportedActivity => ({
  activityCode: activityId,
  activityCompletionDate: entry.activityDate,
  activityInfo: getActivityInfo(activityId, entry),
  activityName: activity,
  userIdentifier: '',
});
