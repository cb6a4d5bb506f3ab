import type { Translate } from '@core/content';
import { Claims } from '@core/models';

import type { FinancialSummaryKey } from '../../services/types';
import { amounts } from './amounts';

export function billingTerms(t: Translate) {
  const names = amounts(t);
  const term = (financialSummaryKey: FinancialSummaryKey, english: string, spanish: string) => ({
    description: t(english, spanish),
    financialSummaryKey,
    name: names[financialSummaryKey],
  });

  return {
    genericClaimTitle: t('Billing Terms', 'Términos de facturación'),
    medicalBillingTerms: [
      term(
        'totalChargeAmount',
        'What your provider charged for the care.',
        'Lo que su proveedor cobró por la atención.',
      ),
      term(
        'planDiscountAmount',
        'What you save because your provider agreed on lower prices with us.',
        'Lo que usted ahorra porque su proveedor acordó precios más bajos con nosotros.',
      ),
      term(
        'allowedAmount',
        'The amount billed less the discount. You and your plan share it.',
        'El monto facturado menos el descuento. Lo comparten usted y su plan.',
      ),
      term(
        'paidAmount',
        'What your plan paid to your provider or to you.',
        'Lo que su plan le pagó a su proveedor o a usted.',
      ),
    ],
    pharmacyBillingTerms: [
      term(
        'totalChargeAmount',
        'The pharmacy’s full price for the drug.',
        'El precio completo del medicamento en la farmacia.',
      ),
      term(
        'planDiscountAmount',
        'What you save because the pharmacy agreed on lower prices with us.',
        'Lo que usted ahorra porque la farmacia acordó precios más bajos con nosotros.',
      ),
      term(
        'allowedAmount',
        'The price of the drug after the discount.',
        'El precio del medicamento después del descuento.',
      ),
      term('paidAmount', 'What your plan paid to the pharmacy.', 'Lo que su plan le pagó a la farmacia.'),
    ],
    title: {
      [Claims.ClaimTypeCode.DENTAL]: t('Dental Billing Terms', 'Términos de facturación dental'),
      [Claims.ClaimTypeCode.MEDICAL]: t('Medical Billing Terms', 'Términos de facturación médica'),
      [Claims.ClaimTypeCode.PHARMACY]: t('Pharmacy Billing Terms', 'Términos de farmacia'),
      [Claims.ClaimTypeCode.VISION]: t('Vision Billing Terms', 'Términos de la vista'),
    },
    whatYouPayBillingTerms: [
      term(
        'memberResponsibilityAmount',
        'Your share of the cost. You may have paid some or all of it already.',
        'Su parte del costo. Es posible que ya la haya pagado total o parcialmente.',
      ),
      term(
        'deductibleAmount',
        'What you pay each plan year before your plan starts to pay.',
        'Lo que usted paga cada año del plan antes de que su plan empiece a pagar.',
      ),
      term(
        'copayAmount',
        'A fixed amount that you pay for a visit or a prescription.',
        'Un monto fijo que usted paga por una consulta o una receta.',
      ),
      term(
        'coinsuranceAmount',
        'The percentage of the cost that you pay after your deductible.',
        'El porcentaje del costo que usted paga después del deducible.',
      ),
      term(
        'notCoveredAmount',
        'Charges that your plan doesn’t cover. You may be billed for them.',
        'Cargos que su plan no cubre. Es posible que se los facturen.',
      ),
    ],
  };
}
