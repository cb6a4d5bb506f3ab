import type { FinancialSummary, FinancialSummaryKey } from '../contract';

/** Taken off the amount billed, these leave what the member pays. */
export const DEDUCTIONS = ['planDiscountAmount', 'paidAmount'] as const;

/** These add up to what the member pays. */
export const MEMBER_PARTS = ['deductibleAmount', 'copayAmount', 'coinsuranceAmount', 'notCoveredAmount'] as const;

export function getFinancialSummaryKeys(summary: FinancialSummary): FinancialSummaryKey[] {
  const keys = [
    'totalChargeAmount',
    'allowedAmount',
    ...DEDUCTIONS,
    ...MEMBER_PARTS,
    'memberResponsibilityAmount',
  ] as const;
  return keys.filter((key) => summary[key] !== undefined);
}
