/*
 * Small text helpers for account numbers, typed amounts and dates.
 */
import { DateTime } from 'luxon';

import { parseFormDate } from '@core/format';

/** No screen shows more of an account number than these. */
export const lastAccountNumberDigits = (accountNumber: string) => accountNumber.slice(-4);

export function maskAccountNumber(accountNumber: string, prefix: string): string {
  // With the prefix "..." the number 123456789 becomes "...6789".
  return prefix + lastAccountNumberDigits(accountNumber);
}

export function getAccountNumber(text: string, accountNumber: string, prefix: string): string {
  return text + maskAccountNumber(accountNumber, prefix);
}

export function trimLeadingZeroAndTrailingDot(text: string): string {
  // Zeros go only before a digit from 1 to 9: "007." gives "7", while "0.5" and "0" stay.
  return text.replace(/^0+(?=[1-9])/, '').replace(/\.$/, '');
}

export const todayIso = () => DateTime.now().toISODate();

export function toIsoDate(formDate: string): string | undefined {
  // Luxon gives null for an invalid date, which callers get as undefined.
  return parseFormDate(formDate).toISODate() ?? undefined;
}
