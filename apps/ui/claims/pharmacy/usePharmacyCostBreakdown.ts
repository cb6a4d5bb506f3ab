import type { ClaimFinancialSummary } from '@models/lib/claims';

import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { BreakdownRowData } from './BreakdownRow';

type PharmacyColumn = readonly [key: string, label: string];

const ORDER = [
  'amountBilled',
  'ourDiscountedPrice',
  'amountCovered',
  'insurancePays',
  'amountPlanPaid',
  'additionalSavings',
  'amountNotCovered',
  'coinsurance',
  'copayment',
  'whatYouPay',
];

const SOURCES: Partial<Record<string, keyof ClaimFinancialSummary>> = {
  additionalSavings: 'totalDiscount',
  amountBilled: 'totalBilledByProvider',
  amountCovered: 'allowedInPlan',
  amountNotCovered: 'notCoveredInPlan',
  amountPlanPaid: 'coveredInPlan',
  coinsurance: 'coinsurance',
  coinsuranceAmount: 'coinsurance',
  copayAmount: 'copay',
  copayment: 'copay',
  insurancePays: 'coveredInPlan',
  ourDiscountedPrice: 'allowedInPlan',
  whatYouPay: 'patientResponsibility',
};

/** The columns that are known in their order, then the others. The back end can add some, and empty their labels. */
export function reorderColumns(columns: Readonly<Record<string, unknown>>, order: readonly string[]): PharmacyColumn[] {
  const keys = [
    ...order.filter((key) => key in columns),
    ...Object.keys(columns).filter((key) => !order.includes(key)),
  ];
  return keys.flatMap((key): PharmacyColumn[] => {
    const label = columns[key];
    return typeof label === 'string' ? [[key, label]] : [];
  });
}

/** What a prescription cost: a row of values on a wide window, or a row for each on a phone. */
export function usePharmacyCostBreakdown(financialSummary: ClaimFinancialSummary) {
  const { content } = useClaimsMicroappContext('pharmacyCostBreakdown');
  const formatCurrencySafe = useFormatCurrencySafe();
  const availableColumns = reorderColumns(content.columns, ORDER);
  const amountOf = (key: string) => {
    const source = SOURCES[key];
    return source && financialSummary[source];
  };

  const isTotal = ([key]: PharmacyColumn) => key === 'whatYouPay';
  const mobileRows: BreakdownRowData[] = [
    ...availableColumns
      .filter(isTotal)
      .map(([key, label]) => ({ amount: amountOf(key), label, primary: true, showBorder: true })),
    ...availableColumns
      .filter((column) => !isTotal(column) && column[0] !== 'service')
      .map(([key, label]) => ({ amount: amountOf(key), label })),
  ];
  return {
    availableColumns,
    generateWhatYouPayValues: () => [
      availableColumns.map(([key]) => (key in SOURCES ? formatCurrencySafe(amountOf(key)) : '')),
    ],
    mobileRows,
  };
}
