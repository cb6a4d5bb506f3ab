import { createDateTime } from '@microapps/ui';
import type { SpendingAccount } from '@models/lib/spending-accounts';

import { getAccountPeriod } from '../account/accountRecord';

const WINDOW_DAYS = 90;
/** How far back an account goes that does not say when it began. */
const MAX_YEARS = 3;

const dayBefore = (date: string, span: { days?: number; years?: number }) =>
  createDateTime(date).minus(span).toISODate() ?? date;

const earlierOf = (first: string, second: string) => (first < second ? first : second);

/**
 * The dates that so many windows reach back over. They end today or, for an account that is over, with its last
 * deadline, and begin no earlier than the account.
 */
export function getTransactionWindow(account: SpendingAccount, windows: number) {
  const { end, start } = getAccountPeriod(account);
  const today = createDateTime().toISODate() ?? '';
  const deadlines = Object.values(account.timelines ?? {}).filter((date) => date !== undefined);
  const endDate = earlierOf(today, [end ?? today, ...deadlines].sort().at(-1) ?? today);

  const earliest = start ?? dayBefore(endDate, { years: MAX_YEARS });
  const reached = dayBefore(earlierOf(today, end ?? today), { days: windows * WINDOW_DAYS });
  const hasEarlier = reached > earliest;
  return { endDate, hasEarlier, startDate: hasEarlier ? reached : earliest };
}
