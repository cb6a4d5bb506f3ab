/*
 * Ties shared billing terms to the financial summary keys they explain, and groups them into
 * lists. planTerms builds the plan's side twice, from the general and from the pharmacy wording,
 * while the member's side is one list for both. Titles are found by claim type code.
 */
import { billingTerms as sharedTerms, type Translate } from '@core/content';
import { Claims } from '@core/models';

import type { FinancialSummaryKey } from '../../services/types';

/**
 * The shape is taken from the billed entry, so the other terms passed along must fit it.
 */
type Term = ReturnType<typeof sharedTerms>['billed'];

const term = (financialSummaryKey: FinancialSummaryKey, texts: Term) => ({ ...texts, financialSummaryKey });

/**
 * The list runs billed, discount, allowed, plan paid, whatever the order of the properties in the
 * argument.
 */
const planTerms = ({
  allowed,
  billed,
  discount,
  planPaid,
}: Record<'allowed' | 'billed' | 'discount' | 'planPaid', Term>) => [
  term('totalChargeAmount', billed),
  term('planDiscountAmount', discount),
  term('allowedAmount', allowed),
  term('paidAmount', planPaid),
];

export function billingTerms(t: Translate) {
  const terms = sharedTerms(t);
  return {
    genericClaimTitle: t('Billing Terms', 'Términos de facturación'),
    medicalBillingTerms: planTerms(terms),
    pharmacyBillingTerms: planTerms(terms.pharmacy),
    title: {
      [Claims.ClaimTypeCode.DENTAL]: t('Dental Billing Terms', 'Términos de facturación dental'),
      [Claims.ClaimTypeCode.MEDICAL]: t('Medical Billing Terms', 'Términos de facturación médica'),
      [Claims.ClaimTypeCode.PHARMACY]: t('Pharmacy Billing Terms', 'Términos de farmacia'),
      [Claims.ClaimTypeCode.VISION]: t('Vision Billing Terms', 'Términos de la vista'),
    },
    whatYouPayBillingTerms: [
      term('memberResponsibilityAmount', terms.whatYouPay),
      term('deductibleAmount', terms.deductible),
      term('copayAmount', terms.copay),
      term('coinsuranceAmount', terms.coinsurance),
      term('notCoveredAmount', terms.notCovered),
    ],
  };
}
