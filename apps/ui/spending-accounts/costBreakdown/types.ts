import type { Code } from '@models/lib/common';

/** A code that may lack its number or its words. */
export type ServiceCode = Partial<Code>;

export type OnCodePress = (codes: ServiceCode[], index: number) => void;

const FINANCIAL_KEYS = [
  'billedByProvider',
  'totalBilledByProvider',
  'planDiscount',
  'planSavings',
  'allowedByPlan',
  'planPaid',
  'whatYouPay',
  'amountBilled',
  'amountNotCovered',
  'coinsurance',
  'copayment',
  'insurancePays',
  'ourDiscountedPrice',
  'additionalSavings',
  'amountCovered',
  'amountPlanPaid',
] as const;

export type FinancialKey = (typeof FINANCIAL_KEYS)[number];
export type ColumnKey = FinancialKey | 'code' | 'service' | 'serviceDescription';

const financialKeys: ReadonlySet<string> = new Set(FINANCIAL_KEYS);
export const isFinancialField = (key: string): key is FinancialKey => financialKeys.has(key);

/** A column and its label. */
export type Column = readonly [key: ColumnKey, label: string];

export type Amounts = Record<FinancialKey, number | undefined>;

/** Drawn apart from what the member owes. */
export const isReduction = (key: string) => ['planDiscount', 'planPaid', 'planSavings'].includes(key);
