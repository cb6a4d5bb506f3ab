/*
 * Names the ranges that a member can pick for the statements, and filters EOBs by the one picked,
 * counting back in calendar months.
 */
import { createDateTime } from '@microapps/ui';
import type { EobSummary } from '@models/lib/claims';

/** How many months each range keeps. */
const MONTHS = { last3Months: 3, last6Months: 6, last12Months: 12, last24Months: 24, last36Months: 36 } as const;

export type StatementRange = keyof typeof MONTHS;

export const STATEMENT_RANGES: StatementRange[] = [
  'last3Months',
  'last6Months',
  'last12Months',
  'last24Months',
  'last36Months',
];

export function filterStatements(eobData: readonly EobSummary[], range: StatementRange): EobSummary[] {
  const start = createDateTime().minus({ months: MONTHS[range] });
  // An EOB without a creation date is dropped, and one created exactly at the start stays.
  return eobData.filter(({ created }) => created && createDateTime(created) >= start);
}
