import { DateTime } from 'luxon';

import { LuxonDateFormat } from '@core/models';

import type { ClaimPerson } from '../services/types';

export function getFullName({ firstName, lastName }: Pick<ClaimPerson, 'firstName' | 'lastName'> = {}): string {
  return [firstName, lastName].filter(Boolean).join(' ');
}

/** No screen shows more of an account number than these. */
export const lastAccountNumberDigits = (accountNumber: string) => accountNumber.slice(-4);

export function maskAccountNumber(accountNumber: string, prefix: string): string {
  return prefix + lastAccountNumberDigits(accountNumber);
}

export function getAccountNumber(text: string, accountNumber: string, prefix: string): string {
  return text + maskAccountNumber(accountNumber, prefix);
}

export function trimLeadingZeroAndTrailingDot(text: string): string {
  return text.replace(/^0+(?=[1-9])/, '').replace(/\.$/, '');
}

/** Reads a date as the forms hold it: month/day/year. */
export function parseFormDate(text: string): DateTime {
  return DateTime.fromFormat(text, LuxonDateFormat.MM_DD_YYYY);
}

export const todayIso = () => DateTime.now().toISODate();

export function toIsoDate(formDate: string): string | undefined {
  return parseFormDate(formDate).toISODate() ?? undefined;
}
