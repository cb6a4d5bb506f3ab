/*
 * Derives an account's id, its closed state and its date text from the record. The date functions
 * share getAccountPeriod, so the text and the check on it work from the same two dates.
 */
import { createDateTime, formatDate } from '@microapps/ui';
import { AccountIdentifierType, AccountStatus, type SpendingAccount } from '@models/lib/spending-accounts';

export function getAccountId({ identifier }: SpendingAccount): string | undefined {
  return (identifier.find(({ type }) => type === AccountIdentifierType.AccountId) ?? identifier[0])?.value;
}

export const isClosed = ({ status }: SpendingAccount): boolean => status.code === AccountStatus.Closed;

/**
 * Each date falls back by itself, so the start may come from the effective period and the end from
 * the service period.
 */
export function getAccountPeriod({ effectivePeriod, servicePeriod }: SpendingAccount) {
  return {
    end: effectivePeriod?.end ?? servicePeriod?.end,
    start: effectivePeriod?.start ?? servicePeriod?.start,
  };
}

const toText = (date: string | undefined) => (date ? formatDate(date, 'SHORT_WITH_LEADING_ZEROS') : '');

export function formatAccountDate(account: SpendingAccount): string {
  const { end, start } = getAccountPeriod(account);
  // Measured against the start of today, so an account is still running on its last day.
  const hasEnded = end !== undefined && createDateTime(end) < createDateTime().startOf('day');
  // An open account needs a start as well, or its last day would stand alone and read like a first
  // day.
  const isOver = isClosed(account) || (account.status.code === AccountStatus.Open && start && hasEnded);
  return (isOver ? [start, end] : [start]).map(toText).filter(Boolean).join(' - ');
}

/** Whether that text is the first day alone. A closed account may have nothing but its last. */
export const showsStartOnly = (account: SpendingAccount): boolean =>
  formatAccountDate(account) === toText(getAccountPeriod(account).start);
