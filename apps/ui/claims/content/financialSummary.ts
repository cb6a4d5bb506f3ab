import { ClaimType } from '@models/lib/claims';

import { billingTerms, type Translate } from '@core/content';

const whatYouPay = (t: Translate) => billingTerms(t).whatYouPay.name;

/** What the plan year has cost so far. */
export const financialSummary = (t: Translate) => ({
  financialBreakdownAccordion: {},
  financialSummary: {
    amounts: {
      allowedInPlan: t('Our discounted price', 'Nuestro precio con descuento'),
      coinsurance: t('Coinsurance', 'Coseguro'),
      copay: t('Copayments', 'Copagos'),
      coveredInPlan: t('Your plan paid', 'Su plan pagó'),
      deductible: t('Applied to your deductible', 'Aplicado a su deducible'),
      notCoveredInPlan: t('Not covered', 'No cubierto'),
      patientResponsibility: whatYouPay(t),
      totalDiscount: t('Plan discount', 'Descuento del plan'),
    },
    billedCaption: t(
      'The total that your providers billed for claims processed this plan year.',
      'El total que sus proveedores facturaron por las reclamaciones procesadas en este año del plan.',
    ),
    notAvailable: t('Not available', 'No disponible'),
    period: t('From ${start} to ${end}', 'Del ${start} al ${end}'),
    planTitle: t('Your plan', 'Su plan'),
    planTypes: {
      [ClaimType.Chiropractic]: t('Chiropractic', 'Quiropráctica'),
      [ClaimType.Dental]: t('Dental', 'Dental'),
      [ClaimType.Medical]: t('Medical', 'Médica'),
      [ClaimType.Pharmacy]: t('Pharmacy', 'Farmacia'),
      [ClaimType.Vision]: t('Vision', 'De la vista'),
    },
    savingsTitle: t('What your plan took off', 'Lo que su plan descontó'),
    shareTitle: t('How your share adds up', 'Cómo se compone su parte'),
    subtitle: t('What your care has cost, and who pays for it.', 'Lo que ha costado su atención, y quién la paga.'),
    title: t('Financial summary', 'Resumen financiero'),
    totalBilled: t('Total billed', 'Total facturado'),
    viewBillingTerms: t('View billing terms', 'Ver términos de facturación'),
  },
  financialSummaryCard: {
    button: t('View financial summary', 'Ver el resumen financiero'),
    totalBilled: t('Total billed this plan year', 'Total facturado en este año del plan'),
    whatYouPaid: t('What you pay this plan year', 'Lo que usted paga en este año del plan'),
  },
  financialSummaryErrorFallback: {
    contactUsLink: t('contact us', 'contáctenos'),
    errorMessage: t(
      'Please try again. If it keeps happening, ${contactUsLink}.',
      'Inténtelo de nuevo. Si sigue ocurriendo, ${contactUsLink}.',
    ),
    errorTitle: t('We couldn’t load your financial summary', 'No pudimos cargar su resumen financiero'),
  },
  financialSummaryProgressBar: {},
});
