/*
 * Decides which columns a claim's breakdown has, in what order and under which labels. getColumns
 * picks a label table and a matching order by claim type, or by service type through chooseLabels,
 * and processColumnContent joins the two. A column appears only if its key is in the order list
 * and has a label in the chosen table, so the content decides what is shown and the lists decide
 * where.
 */
import { ClaimType } from '@models/lib/claims';
import { type ClaimServiceDetails, ServiceType } from '@models/lib/spending-accounts';

import type { Column, ColumnKey } from './types';

/**
 * Holds every ColumnKey once. The type does not enforce this: a new key left out here is never
 * shown, even with a label, so it has to be added to both order lists.
 */
const TRANSACTION_COST_BREAKDOWN_COLUMN_ORDER: ColumnKey[] = [
  'service',
  'serviceDescription',
  'code',
  'amountBilled',
  'billedByProvider',
  'totalBilledByProvider',
  'planDiscount',
  'allowedByPlan',
  'ourDiscountedPrice',
  'amountCovered',
  'planPaid',
  'insurancePays',
  'amountPlanPaid',
  'planSavings',
  'additionalSavings',
  'amountNotCovered',
  'coinsurance',
  'copayment',
  'whatYouPay',
];

/**
 * The same keys as above in another sequence: the billed total leads the billing columns, and the
 * discounted, allowed and covered amounts come before the plan discount.
 */
const PHARMACY_COST_BREAKDOWN_COLUMN_ORDER: ColumnKey[] = [
  'service',
  'serviceDescription',
  'code',
  'totalBilledByProvider',
  'billedByProvider',
  'amountBilled',
  'ourDiscountedPrice',
  'allowedByPlan',
  'amountCovered',
  'planDiscount',
  'insurancePays',
  'planPaid',
  'amountPlanPaid',
  'planSavings',
  'additionalSavings',
  'amountNotCovered',
  'coinsurance',
  'copayment',
  'whatYouPay',
];

/**
 * Partial, so that a lookup may give undefined and the missing label has to be handled.
 */
type Labels = Partial<Record<string, string>>;

export interface LabelTables {
  costBreakdownColumns: Labels;
  dentalCostBreakdownColumns: Labels;
  medicalCostBreakdownColumns: Labels;
  pharmacyCostBreakdownColumns: Labels;
  visionCostBreakdownColumns: Labels;
}

function chooseLabels(claim: ClaimServiceDetails | undefined, tables: LabelTables): Labels {
  switch (claim?.serviceType) {
    case ServiceType.Medical:
      return tables.medicalCostBreakdownColumns;
    case ServiceType.Dental:
      return tables.dentalCostBreakdownColumns;
    case ServiceType.Vision:
      return tables.visionCostBreakdownColumns;
    // Also reached without a claim, without a service type, and for a pharmacy service whose claim
    // is not typed as pharmacy.
    default:
      return tables.costBreakdownColumns;
  }
}

/**
 * Walks the order, not the labels. With labels for whatYouPay and service, in that sequence, the
 * result still has service first and whatYouPay last.
 */
const processColumnContent = (labels: Labels, order: readonly ColumnKey[]): Column[] =>
  order.flatMap((key) => {
    // An absent or empty label drops the column. The pair sits inside another array because
    // flatMap removes one level; a bare pair would be split into two loose entries.
    const label = labels[key];
    return label ? [[key, label]] : [];
  });

/** What a claim shows of each service. A pharmacy's claim goes by its type, whatever service it is called. */
export function getColumns(claim: ClaimServiceDetails | undefined, tables: LabelTables): Column[] {
  return claim?.type?.code === ClaimType.Pharmacy
    ? processColumnContent(tables.pharmacyCostBreakdownColumns, PHARMACY_COST_BREAKDOWN_COLUMN_ORDER)
    : processColumnContent(chooseLabels(claim, tables), TRANSACTION_COST_BREAKDOWN_COLUMN_ORDER);
}
