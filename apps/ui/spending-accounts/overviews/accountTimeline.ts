/*
 * Turns an account's plan dates into the steps of a timeline. The known dates become milestones
 * with a provisional status and are sorted; a second pass then leaves at most one step current,
 * either an inserted step for today or the next open deadline. The dates are formatted last,
 * because sorting and comparing need the date objects.
 */
import { createDateTime, formatDate } from '@microapps/ui';
import type { SpendingAccount } from '@models/lib/spending-accounts';

type Day = ReturnType<typeof createDateTime>;

interface Milestone {
  current?: boolean;
  date: Day;
  /**
   * 'unattended' marks a step that is still to come and is not the current one.
   */
  status: 'completed' | 'current' | 'unattended';
  title: string;
}

export interface TimelineLabels {
  timelineGracePeriodEnd: string;
  timelinePlanStartDate: string;
  timelineSpendingDeadline: string;
  timelineSubmitClaimDeadline: string;
  timelineToday: string;
}

/** A deadline lasts until its day is over. */
function calculateDeadlineStatus(deadline: Day, today: Day): Pick<Milestone, 'current' | 'status'> {
  // Here `current` means no more than "still open", so several deadlines can carry it at once.
  // getAccountTimeline narrows that down to one step.
  return deadline < today ? { current: false, status: 'completed' } : { current: true, status: 'current' };
}

const createTodayItem = (date: Day, title: string): Milestone => ({ current: true, date, status: 'current', title });

/** The account's milestones by date, with today in its place among them. Without it, the next deadline is the current step. */
export function getAccountTimeline({ timelines }: SpendingAccount, labels: TimelineLabels) {
  // Cut to midnight so that a date without a time, if it is today's, compares as equal to today
  // and not as past.
  const today = createDateTime().startOf('day');
  const milestones: Milestone[] = [];
  if (timelines?.planStartDate) {
    const date = createDateTime(timelines.planStartDate);
    milestones.push({ date, status: date <= today ? 'completed' : 'unattended', title: labels.timelinePlanStartDate });
  }
  const deadlines: [date: string | undefined, title: string][] = [
    [timelines?.spendingDeadlineDate, labels.timelineSpendingDeadline],
    [timelines?.submitClaimDeadlineDate, labels.timelineSubmitClaimDeadline],
    [timelines?.gracePeriodEndDate, labels.timelineGracePeriodEnd],
  ];
  for (const [text, title] of deadlines) {
    // A missing date leaves `date` falsy, and that milestone is skipped.
    const date = text && createDateTime(text);
    if (date) milestones.push({ date, title, ...calculateDeadlineStatus(date, today) });
  }
  milestones.sort((a, b) => a.date.toMillis() - b.date.toMillis());

  const [first] = milestones;
  const last = milestones.at(-1);
  // Both ends count as inside. With no milestones this is false and the result is an empty list.
  const isInRange = first !== undefined && last !== undefined && first.date <= today && today <= last.date;
  const next = isInRange ? undefined : milestones.find(({ current }) => current);
  // Demotes the open deadlines other than `next`. In range `next` is undefined, so every open
  // deadline is demoted and today's step is the current one. With the start in 3 days, the claim
  // deadline in 5 and spending in 9, the claim deadline stays current and spending becomes
  // unattended.
  const steps = milestones.map((milestone): Milestone =>
    milestone.current && milestone !== next ? { ...milestone, current: false, status: 'unattended' } : milestone,
  );
  if (isInRange) {
    // Today goes before the first later date: dates at -5, 5 and 9 days give index 1. If the last
    // milestone is today there is no later date, findIndex gives -1, and today goes to the end.
    const following = steps.findIndex(({ date }) => date > today);
    steps.splice(following < 0 ? steps.length : following, 0, createTodayItem(today, labels.timelineToday));
  }
  return steps.map(({ current, date, status, title }) => ({
    current,
    status,
    subtitle: formatDate(date, 'SHORT_WITH_LEADING_ZEROS'),
    title,
  }));
}
