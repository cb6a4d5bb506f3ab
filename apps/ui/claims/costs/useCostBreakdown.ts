/*
 * Decides which cost columns exist and shapes the headers and row data for them. The order is
 * fixed here, the labels come from content, and the headers, showColumn and
 * hasCostBreakdownColumns all derive from the one list availableColumns, so they agree with each
 * other. Row data is not filtered by that list: it carries the amounts of a line even for columns
 * that have no header.
 */
import { Feature, type ServiceLine } from '@models/lib/claims';
import { PATIENT_VIEW_ONLY } from '@models/lib/common';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { type Column, type ColumnKey, isAmount, type ServiceCode, toAmounts } from './columns';

/**
 * A key missing here never becomes a column, whatever label content holds for it;
 * serviceDescription and billedByProvider are such keys.
 */
const ORDER: ColumnKey[] = [
  'service',
  'code',
  'amountBilled',
  'planDiscount',
  'allowedByPlan',
  'planPaid',
  'amountNotCovered',
  'whatYouPay',
];

/** What is told of each service. A column whose label the back end has emptied is left out. */
export function useCostBreakdown() {
  const { content, features } = useClaimsMicroappContext('costBreakdownSection');
  const labels: Partial<Record<ColumnKey, string>> = content.columns;
  const availableColumns: Column[] = ORDER.flatMap((key) => {
    const label = labels[key];
    return label ? [[key, label]] : [];
  });
  const showCostBreakdownServiceDescription = features.has(Feature.DETAILS_COST_BREAKDOWN_SERVICE_DESCRIPTION);

  /** With a description below it, a service is told by its code, unless that is for the patient alone. */
  const getRenderType = (procedure: ServiceCode = {}) =>
    showCostBreakdownServiceDescription && procedure.code && procedure.code !== PATIENT_VIEW_ONLY
      ? ('code' as const)
      : ('display' as const);

  return {
    availableColumns,
    // With all eight columns the flex values add up to 8.3, of which service takes 1.3.
    generateCostBreakdownHeaders: () =>
      availableColumns.map(([fieldKey, text]) => ({
        align: isAmount(fieldKey) ? ('right' as const) : ('left' as const),
        fieldKey,
        flex: fieldKey === 'service' ? 1.3 : 1,
        text,
      })),
    // Explanation codes are always asked for as codes, whereas the procedure follows getRenderType
    // and shows its words when the description feature is off.
    generateServiceRowData: (line: ServiceLine) => ({
      codes: { items: line.explanationCodes, renderType: 'code' as const },
      financialData: toAmounts(line),
      service: { procedure: line.procedure, renderType: getRenderType(line.procedure) },
      tier: line.tier,
    }),
    hasCostBreakdownColumns: availableColumns.length > 0,
    showColumn: (wanted: ColumnKey) => availableColumns.some(([key]) => key === wanted),
    showCostBreakdownServiceDescription,
  };
}

export type ServiceRowData = ReturnType<ReturnType<typeof useCostBreakdown>['generateServiceRowData']>;
