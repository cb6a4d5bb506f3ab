/*
 * Builds the texts for billing terms in the language that `t` picks. Most definitions come from
 * the shared content, and those needed in more than one list are named first and then reused.
 */
import { ClaimType } from '@models/lib/claims';

import { billingTerms as sharedTerms, type Translate } from '@core/content';

export function billingTerms(t: Translate) {
  // Single quotes keep `${brand}` as literal text, so the shared terms receive a placeholder and
  // not a name. The pharmacy wording is split off because its billed and plan paid terms differ
  // from the general ones.
  const { pharmacy, ...terms } = sharedTerms(t, '${brand}');
  const { coinsurance, deductible, whatYouPay } = terms;
  // `selectBillingTerms` knows it by this name.
  const copay = { ...terms.copay, name: t('Copayment', 'Copago') };
  const spendingAccount = {
    name: t('Spending account paid', 'Cuenta de gastos pagada'),
    description: t(
      'What your spending account paid toward your share.',
      'Lo que su cuenta de gastos pagó de la parte que le corresponde.',
    ),
  };

  // Medical terms are split into two lists, up to what the plan paid and then the member's share.
  // Pharmacy has a single list that covers both, without the discount, allowed and not covered
  // terms.
  return {
    billingTerms: {},
    billingTermsData: {
      brand: t('your plan', 'su plan'),
      genericClaimTitle: t('Billing terms', 'Términos de facturación'),
      title: {
        [ClaimType.Chiropractic]: t('Chiropractic billing terms', 'Términos de facturación quiropráctica'),
        [ClaimType.Dental]: t('Dental billing terms', 'Términos de facturación dental'),
        [ClaimType.Medical]: t('Medical billing terms', 'Términos de facturación médica'),
        [ClaimType.Pharmacy]: t('Pharmacy billing terms', 'Términos de facturación de farmacia'),
        [ClaimType.Vision]: t('Vision billing terms', 'Términos de facturación de la vista'),
      },
      medicalBillingTerms: [terms.billed, terms.discount, terms.allowed, terms.planPaid],
      whatYouPayBillingTerms: [deductible, coinsurance, copay, terms.notCovered, spendingAccount, whatYouPay],
      pharmacyBillingTerms: [
        pharmacy.billed,
        {
          name: t('Last price paid', 'Último precio pagado'),
          description: t(
            'What you paid at the counter when you last filled this prescription.',
            'Lo que pagó en el mostrador la última vez que surtió esta receta.',
          ),
        },
        pharmacy.planPaid,
        deductible,
        coinsurance,
        copay,
        spendingAccount,
        whatYouPay,
      ],
    },
    billingTermsDialog: { closeButton: t('Close', 'Cerrar') },
    formatCurrencySafe: { notAvailable: t('Not available', 'No disponible') },
  };
}
