import { DateTime } from 'luxon';

export interface AskHistory {
  /** ISO time. */
  lastAskedDate?: string;
  pagesViewed: number;
  timesAsked: number;
}

const MIN_PAGES_VIEWED = 4;

/** The pause before the first, second and third ask. There is no fourth. */
const PAUSE_IN_DAYS = [0, 14, 30];

function canAskByDate({ lastAskedDate, timesAsked }: AskHistory): boolean {
  const days = PAUSE_IN_DAYS[timesAsked];
  if (days === undefined) return false;
  return timesAsked === 0 || !lastAskedDate || DateTime.fromISO(lastAskedDate).plus({ days }) < DateTime.now();
}

function canAskByPages({ pagesViewed, timesAsked }: AskHistory): boolean {
  return timesAsked < PAUSE_IN_DAYS.length && pagesViewed >= MIN_PAGES_VIEWED;
}

/** "denied" stands for a permission that is not granted and can still be asked for. */
export function shouldShowPopup({
  permissionsStatus,
  ...history
}: AskHistory & { permissionsStatus: string }): boolean {
  return permissionsStatus === 'denied' && canAskByPages(history) && canAskByDate(history);
}
