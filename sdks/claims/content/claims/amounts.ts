/*
 * Labels the amounts of a claim with names taken from the shared billing terms, so a change of
 * wording there shows up here. financialSummary puts its own title and breakdown text beside those
 * same labels.
 */
import { billingTerms, type Translate } from '@core/content';

/** The label of each amount of a claim. */
export function amounts(t: Translate) {
  const terms = billingTerms(t);
  return {
    allowedAmount: terms.allowed.name,
    coinsuranceAmount: terms.coinsurance.name,
    copayAmount: terms.copay.name,
    deductibleAmount: terms.deductible.name,
    memberResponsibilityAmount: terms.whatYouPay.name,
    notCoveredAmount: terms.notCovered.name,
    paidAmount: terms.planPaid.name,
    planDiscountAmount: terms.discount.name,
    totalChargeAmount: terms.billed.name,
  };
}

export const financialSummary = (t: Translate) => ({
  ...amounts(t),
  breakdown: t('See what makes up your share', 'Ver el desglose de su parte'),
  title: t('This Year So Far', 'En lo que va del año'),
});
