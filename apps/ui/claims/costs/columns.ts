import type { ClaimSubType, ServiceLine } from '@models/lib/claims';
import type { Code } from '@models/lib/common';

import { mapValues } from '@core/utils';

/** A code that may lack its number or its words. */
export type ServiceCode = Partial<Code>;

export type OnCodePress = (codes: readonly ServiceCode[], index: number) => void;

/** Where the amount of each column comes from. */
const SOURCES = {
  allowedByPlan: 'allowedInPlan',
  amountBilled: 'billedByProvider',
  amountNotCovered: 'notCoveredInPlan',
  billedByProvider: 'billedByProvider',
  planDiscount: 'planDiscount',
  planPaid: 'coveredInPlan',
  whatYouPay: 'patientResponsibility',
} as const satisfies Record<string, keyof ServiceLine['financialSummary']>;

export type AmountKey = keyof typeof SOURCES;
export type ColumnKey = AmountKey | 'code' | 'service' | 'serviceDescription';

/** A column and its label. */
export type Column = readonly [key: ColumnKey, label: string];

export type Amounts = Record<AmountKey, number | undefined>;

export const isAmount = (key: ColumnKey): key is AmountKey => key in SOURCES;

/** How an amount of the totals is signed. */
export const signOf = (key: ColumnKey, amount?: number) => (isReduction(key) && amount !== 0 ? 'minus' : undefined);

/** What the plan takes off. */
export const isReduction = (key: ColumnKey) => key === 'planDiscount' || key === 'planPaid';

export const toAmounts = ({ financialSummary }: ServiceLine): Amounts =>
  mapValues(SOURCES, (source) => financialSummary[source]);

/** A sum is known when one line tells its part, that of a reduction only when every line does. */
export const sumAmounts = (lines: readonly ServiceLine[]): Amounts =>
  mapValues(SOURCES, (source, key) => {
    const known = lines.flatMap(({ financialSummary }) => financialSummary[source] ?? []);
    const isKnown = known.length > 0 && (known.length === lines.length || !isReduction(key));
    return isKnown ? known.reduce((sum, amount) => sum + amount) : undefined;
  });

export type LineDescription = Pick<ServiceLine, 'procedure' | 'revenue'> & { claimSubType?: ClaimSubType };
