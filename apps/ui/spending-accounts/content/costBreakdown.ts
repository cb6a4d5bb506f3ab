import type { Translate } from '@core/content';

type Labels = Partial<Record<string, string>>;

const columns = (t: Translate) => ({
  amountBilled: t('Amount billed', 'Cantidad facturada'),
  amountCovered: t('Amount covered', 'Cantidad cubierta'),
  amountNotCovered: t('Not covered', 'No cubierto'),
  amountPlanPaid: t('Plan paid', 'Pagó el plan'),
  coinsurance: t('Coinsurance', 'Coseguro'),
  copayment: t('Copay', 'Copago'),
  code: t('Codes', 'Códigos'),
  service: t('Service', 'Servicio'),
  whatYouPay: t('What you pay', 'Lo que paga'),
});

function costBreakdown(t: Translate) {
  const { amountBilled, amountCovered, amountNotCovered, amountPlanPaid, ...common } = columns(t);
  const { code, coinsurance, copayment, service, whatYouPay } = common;
  const planDiscount = t('Plan discount', 'Descuento del plan');
  const allowedByPlan = t('Allowed by plan', 'Permitido por el plan');
  const planPaid = amountPlanPaid;
  const dental: Labels = { service, code, amountBilled, amountCovered, amountPlanPaid, amountNotCovered, whatYouPay };
  return {
    costBreakdownColumns: {
      service,
      code,
      billedByProvider: t('Billed by provider', 'Facturado por el proveedor'),
      planDiscount,
      allowedByPlan,
      planPaid,
      whatYouPay,
    } as Labels,
    dentalCostBreakdownColumns: dental,
    medicalCostBreakdownColumns: {
      service,
      code,
      amountBilled,
      planDiscount,
      allowedByPlan,
      planPaid,
      amountNotCovered,
      whatYouPay,
    } as Labels,
    pharmacyCostBreakdownColumns: {
      service: t('Medicine', 'Medicamento'),
      totalBilledByProvider: t('Pharmacy price', 'Precio de la farmacia'),
      ourDiscountedPrice: t('Our discounted price', 'Nuestro precio con descuento'),
      insurancePays: t('Insurance pays', 'Paga el seguro'),
      coinsurance,
      copayment,
      whatYouPay,
    } as Labels,
    total: t('Total', 'Total'),
    visionCostBreakdownColumns: dental,
  };
}

const billingTerms = (t: Translate) => ({
  allowed: {
    name: t('Allowed by plan', 'Permitido por el plan'),
    description: t(
      'The most that ${brand} accepts as the price of a service.',
      'Lo máximo que ${brand} acepta como precio de un servicio.',
    ),
  },
  billed: {
    name: t('Amount billed', 'Cantidad facturada'),
    description: t('What your provider charged for the service.', 'Lo que su proveedor cobró por el servicio.'),
  },
  coinsurance: {
    name: t('Coinsurance', 'Coseguro'),
    description: t(
      'Your share of the price, as a percentage, once you have met your deductible.',
      'Su parte del precio, como porcentaje, una vez que ha alcanzado su deducible.',
    ),
  },
  copay: {
    name: t('Copay', 'Copago'),
    description: t('A fixed amount that you pay for a service.', 'Una cantidad fija que paga por un servicio.'),
  },
  discount: {
    name: t('Plan discount', 'Descuento del plan'),
    description: t(
      'What you save because ${brand} has agreed on a lower price with your provider.',
      'Lo que ahorra porque ${brand} acordó un precio más bajo con su proveedor.',
    ),
  },
  notCovered: {
    name: t('Not covered', 'No cubierto'),
    description: t('The part of the price that your plan leaves to you.', 'La parte del precio que su plan le deja.'),
  },
  planPaid: {
    name: t('Plan paid', 'Pagó el plan'),
    description: t('What ${brand} paid to your provider.', 'Lo que ${brand} pagó a su proveedor.'),
  },
  whatYouPay: {
    name: t('What you pay', 'Lo que paga'),
    description: t(
      'What is left for you, with payments from your spending account taken off.',
      'Lo que queda para usted, después de restar los pagos de su cuenta de gastos.',
    ),
  },
});

const codeLink = (t: Translate) => ({
  code: t('Code', 'Código'),
  notAvailable: t('Not available', 'No disponible'),
  patientViewOnly: t('Only the patient can see this', 'Solo el paciente puede ver esto'),
  tapToViewDetails: t('Opens its explanation', 'Abre su explicación'),
});

/** The cost breakdown's texts, by component. */
export function costBreakdownTexts(t: Translate) {
  const { allowed, billed, coinsurance, copay, discount, notCovered, planPaid, whatYouPay } = billingTerms(t);
  const code = codeLink(t);
  return {
    costBreakdown: { ...costBreakdown(t), ...code },
    transactionAccordionItem: code,
    transactionCodeDialog: {
      close: t('Close', 'Cerrar'),
      title: t('What the codes mean', 'Qué significan los códigos'),
    },
    transactionServiceItem: code,
    transactionServiceItemCode: code,
    transactionServiceItemsList: code,
    transactionSummary: {
      ...code,
      costBreakdownTitle: t('Cost breakdown', 'Desglose de costos'),
      service: t('Service', 'Servicio'),
      visionSubtitle: t(
        'Your vision plan shares these costs with you.',
        'Su plan de la vista comparte estos costos con usted.',
      ),
      whatYouPay: t('What you pay', 'Lo que paga'),
    },
    transactionTermsData: {
      brand: t('your plan', 'su plan'),
      genericTitle: t('Billing terms', 'Términos de facturación'),
      medicalTerms: [billed, discount, allowed, planPaid, notCovered, whatYouPay],
      pharmacyTerms: [
        { ...billed, name: t('Pharmacy price', 'Precio de la farmacia') },
        { ...allowed, name: t('Our discounted price', 'Nuestro precio con descuento') },
        { ...planPaid, name: t('Insurance pays', 'Paga el seguro') },
        coinsurance,
        copay,
        whatYouPay,
      ],
    },
    transactionTermsDialog: { closeButton: t('Close', 'Cerrar') },
    transactionTotalsSection: { total: t('Total', 'Total') },
  };
}
