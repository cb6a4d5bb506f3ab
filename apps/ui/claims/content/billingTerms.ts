import { ClaimType } from '@models/lib/claims';

import type { Translate } from '@core/content';

export function billingTerms(t: Translate) {
  const billed = t('Amount billed', 'Cantidad facturada');
  const planPaid = t('Plan paid', 'Pagó el plan');
  const whatYouPay = {
    name: t('What you pay', 'Lo que paga'),
    description: t(
      'What is left for you. You may have paid some or all of it already.',
      'Lo que queda para usted. Es posible que ya haya pagado una parte o todo.',
    ),
  };
  const spendingAccount = {
    name: t('Spending account paid', 'Cuenta de gastos pagada'),
    description: t(
      'What your spending account paid toward your share.',
      'Lo que su cuenta de gastos pagó de la parte que le corresponde.',
    ),
  };
  const coinsurance = {
    name: t('Coinsurance', 'Coseguro'),
    description: t(
      'The percentage of the cost that you pay after your deductible.',
      'El porcentaje del costo que usted paga después del deducible.',
    ),
  };
  const copay = {
    name: t('Copayment', 'Copago'),
    description: t(
      'A fixed amount that you pay for a visit or a prescription.',
      'Un monto fijo que usted paga por una consulta o una receta.',
    ),
  };
  const deductible = {
    name: t('Deductible', 'Deducible'),
    description: t(
      'What you pay each plan year before ${brand} starts to pay.',
      'Lo que usted paga cada año del plan antes de que ${brand} empiece a pagar.',
    ),
  };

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
      medicalBillingTerms: [
        {
          name: billed,
          description: t('What your provider charged for the care.', 'Lo que su proveedor cobró por la atención.'),
        },
        {
          name: t('Plan discount', 'Descuento del plan'),
          description: t(
            'What you save because ${brand} has agreed on a lower price with your provider.',
            'Lo que ahorra porque ${brand} acordó un precio más bajo con su proveedor.',
          ),
        },
        {
          name: t('Allowed by plan', 'Permitido por el plan'),
          description: t(
            'The amount billed less the discount. You and ${brand} share it.',
            'La cantidad facturada menos el descuento. La comparten usted y ${brand}.',
          ),
        },
        {
          name: planPaid,
          description: t('What ${brand} paid to your provider.', 'Lo que ${brand} pagó a su proveedor.'),
        },
      ],
      whatYouPayBillingTerms: [
        deductible,
        coinsurance,
        copay,
        {
          name: t('Not covered', 'No cubierto'),
          description: t(
            'The part of the price that ${brand} leaves to you.',
            'La parte del precio que ${brand} le deja a usted.',
          ),
        },
        spendingAccount,
        whatYouPay,
      ],
      pharmacyBillingTerms: [
        {
          name: billed,
          description: t(
            'The pharmacy’s full price for the drug.',
            'El precio completo del medicamento en la farmacia.',
          ),
        },
        {
          name: t('Last price paid', 'Último precio pagado'),
          description: t(
            'What you paid at the counter when you last filled this prescription.',
            'Lo que pagó en el mostrador la última vez que surtió esta receta.',
          ),
        },
        {
          name: planPaid,
          description: t('What ${brand} paid to the pharmacy.', 'Lo que ${brand} pagó a la farmacia.'),
        },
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
