import type { Translate } from '@core/content';

/** The label of each amount of a claim. */
export const amounts = (t: Translate) => ({
  allowedAmount: t('Allowed amount', 'Monto permitido'),
  coinsuranceAmount: t('Coinsurance', 'Coseguro'),
  copayAmount: t('Copay', 'Copago'),
  deductibleAmount: t('Deductible', 'Deducible'),
  memberResponsibilityAmount: t('What you pay', 'Lo que usted paga'),
  notCoveredAmount: t('Not covered', 'No cubierto'),
  paidAmount: t('Plan paid', 'Pagado por el plan'),
  planDiscountAmount: t('Plan discount', 'Descuento del plan'),
  totalChargeAmount: t('Amount billed', 'Monto facturado'),
});

export const financialSummary = (t: Translate) => ({
  ...amounts(t),
  breakdown: t('See what makes up your share', 'Ver el desglose de su parte'),
  title: t('This Year So Far', 'En lo que va del año'),
});
