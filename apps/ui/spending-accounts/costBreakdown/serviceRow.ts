/*
 * Converts service lines from the claim model into what the breakdown draws. toServiceRow prepares
 * one line: it replaces the marker for hidden values, merges repeated codes, picks how the
 * procedure is shown and renames the amounts. sumAmounts adds the same amounts over many lines.
 * Both read SOURCES, so a column's line value and its total come from the same model field.
 */
import type { ServiceLine } from '@models/lib/claims';
import { PATIENT_VIEW_ONLY } from '@models/lib/common';

import { mapValues } from '@core/utils';

import type { Amounts, FinancialKey, ServiceCode } from './types';

type Summary = ServiceLine['financialSummary'];

/**
 * Maps each column key to the summary field it shows. Several keys share a field: allowedByPlan,
 * amountCovered and ourDiscountedPrice all read allowedInPlan, so adding columns together could
 * count the same money twice. The Record type requires an entry for each new financial key.
 */
const SOURCES: Record<FinancialKey, keyof Summary> = {
  additionalSavings: 'planSavings',
  allowedByPlan: 'allowedInPlan',
  amountBilled: 'billedByProvider',
  amountCovered: 'allowedInPlan',
  amountNotCovered: 'notCoveredInPlan',
  amountPlanPaid: 'coveredInPlan',
  billedByProvider: 'billedByProvider',
  coinsurance: 'coinsurance',
  copayment: 'copay',
  insurancePays: 'coveredInPlan',
  ourDiscountedPrice: 'allowedInPlan',
  planDiscount: 'planDiscount',
  planPaid: 'coveredInPlan',
  planSavings: 'planSavings',
  totalBilledByProvider: 'totalBilledByProvider',
  whatYouPay: 'patientResponsibility',
};

/**
 * A field the summary lacks stays undefined under its key and does not become zero.
 */
const toAmounts = (summary: Summary): Amounts => mapValues(SOURCES, (source) => summary[source]);

/** A total is known as soon as one line tells its part. */
export function sumAmounts(lines: readonly ServiceLine[]): Amounts {
  return mapValues(SOURCES, (source) => {
    // Replacing a missing amount by an empty array removes it, while a real 0 stays in the list.
    const known = lines.flatMap(({ financialSummary }) => financialSummary[source] ?? []);
    // reduce has no starting value and would throw on an empty list, so the length is tested
    // first. With no lines at all, every total is undefined.
    return known.length > 0 ? known.reduce((sum, amount) => sum + amount) : undefined;
  });
}

/**
 * Only a value equal to the marker is replaced; a longer text that contains it is left alone.
 */
const getDisplayValue = <T extends string | undefined>(value: T, patientViewOnly: string) =>
  value === PATIENT_VIEW_ONLY ? patientViewOnly : value;

/**
 * Never changes the procedure it is given: without a marker the same object is returned, otherwise
 * a new one. The text key is added only when there is a text.
 */
function unmask(procedure: ServiceCode, patientViewOnly: string): ServiceCode {
  const { code, display, text } = procedure;
  if (![code, display, text].includes(PATIENT_VIEW_ONLY)) return procedure;
  return {
    code: getDisplayValue(code, patientViewOnly),
    display: getDisplayValue(display, patientViewOnly),
    ...(text && { text: getDisplayValue(text, patientViewOnly) }),
  };
}

/** Of codes that repeat, the first that is explained. */
function uniqueExplanationCodesByCode(codes: readonly ServiceCode[]): ServiceCode[] {
  // A Map keeps the place of a key's first insertion, even when its value is replaced later.
  // Entries without a code share the undefined key, so one of them remains.
  const byCode = new Map<string | undefined, ServiceCode>();
  for (const code of codes) {
    // An entry is replaced until one with a display is stored: for C1 without words, C1 "one", C1
    // "two", the result is "one". If none has a display, the last one stays.
    if (!byCode.get(code.code)?.display) byCode.set(code.code, code);
  }
  return [...byCode.values()];
}

/**
 * Words win over the code, and the code over the free text. The empty default covers a line
 * without a procedure, which gives text. The const assertions keep the literal types that the
 * renderType props expect.
 */
function getRenderType({ code, display }: ServiceCode = {}) {
  if (display) return 'display' as const;
  return code ? ('code' as const) : ('text' as const);
}

/** A service line as both views of the breakdown show it. */
export function toServiceRow(
  { explanationCodes, financialSummary, procedure, tier }: ServiceLine,
  patientViewOnly: string,
) {
  // Has to come before getRenderType, which must judge the values that will really be shown.
  const shownProcedure = procedure && unmask(procedure, patientViewOnly);
  const codes = uniqueExplanationCodesByCode(explanationCodes);
  // An empty code list becomes undefined, which TransactionServiceItemsList takes as the sign to
  // show its not available text.
  return {
    codes: { items: codes.length > 0 ? codes : undefined, renderType: 'code' as const },
    financialData: toAmounts(financialSummary),
    service: { procedure: shownProcedure, renderType: getRenderType(shownProcedure) },
    tier,
  };
}

/**
 * Derived from the function, so a field added to its result reaches the table view's types without
 * a second declaration.
 */
export type ServiceRow = ReturnType<typeof toServiceRow>;
