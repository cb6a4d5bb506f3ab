/*
 * Builds the texts of the cost breakdown, from the column labels to the explanations of billing
 * terms. Most labels take their names from the shared billing terms, so a column and its
 * explanation use the same words. The pharmacy names are the exception: they are written here
 * twice, once for the columns and once for the terms, and must be changed together.
 */
import { billingTerms, type Translate } from '@core/content';

/**
 * Partial makes a lookup by an arbitrary column key give a possibly undefined label, so the reader
 * has to handle a key without one.
 */
type Labels = Partial<Record<string, string>>;

/**
 * Takes only names from the billing terms, so it needs no brand argument, unlike the call in
 * costBreakdownTexts.
 */
function costBreakdown(t: Translate) {
  const terms = billingTerms(t);
  const amountBilled = terms.billed.name;
  const amountNotCovered = terms.notCovered.name;
  const planPaid = terms.planPaid.name;
  const whatYouPay = terms.whatYouPay.name;
  const code = t('Codes', 'Códigos');
  const service = t('Service', 'Servicio');
  // One object serves both the dental and the vision columns, so a change here shows in both. Its
  // key for the plan's share is amountPlanPaid, where the medical columns use planPaid for the
  // same text.
  const dental: Labels = {
    service,
    code,
    amountBilled,
    amountCovered: t('Amount covered', 'Monto cubierto'),
    amountPlanPaid: planPaid,
    amountNotCovered,
    whatYouPay,
  };
  return {
    costBreakdownColumns: {
      service,
      code,
      billedByProvider: t('Billed by provider', 'Facturado por el proveedor'),
      planDiscount: terms.discount.name,
      allowedByPlan: terms.allowed.name,
      planPaid,
      whatYouPay,
    } as Labels,
    dentalCostBreakdownColumns: dental,
    medicalCostBreakdownColumns: {
      service,
      code,
      amountBilled,
      planDiscount: terms.discount.name,
      allowedByPlan: terms.allowed.name,
      planPaid,
      amountNotCovered,
      whatYouPay,
    } as Labels,
    pharmacyCostBreakdownColumns: {
      service: t('Medicine', 'Medicamento'),
      totalBilledByProvider: t('Pharmacy price', 'Precio de la farmacia'),
      ourDiscountedPrice: t('Our discounted price', 'Nuestro precio con descuento'),
      insurancePays: t('Insurance pays', 'Paga el seguro'),
      coinsurance: terms.coinsurance.name,
      copayment: terms.copay.name,
      whatYouPay,
    } as Labels,
    total: t('Total', 'Total'),
    visionCostBreakdownColumns: dental,
  };
}

/**
 * The label here is for one code, 'Code', while the column heading above is the plural 'Codes'.
 */
const codeLink = (t: Translate) => ({
  code: t('Code', 'Código'),
  notAvailable: t('Not available', 'No disponible'),
  patientViewOnly: t('Only the patient can see this', 'Solo el paciente puede ver esto'),
  tapToViewDetails: t('Opens its explanation', 'Abre su explicación'),
});

/** The cost breakdown's texts, by component. */
export function costBreakdownTexts(t: Translate) {
  // The single quotes matter: '${brand}' is passed as these very characters and is not filled in
  // here. Backticks would make it look for a variable called brand.
  const { allowed, billed, coinsurance, copay, discount, notCovered, pharmacy, planPaid, whatYouPay } = billingTerms(
    t,
    '${brand}',
  );
  const code = codeLink(t);
  // Several components get the same code object, so its texts must suit them all. In the pharmacy
  // terms the name follows the spread, which keeps the shared explanation and replaces just the
  // heading: the billed term is headed 'Pharmacy price'.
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
      whatYouPay: whatYouPay.name,
    },
    transactionTermsData: {
      brand: t('your plan', 'su plan'),
      genericTitle: t('Billing terms', 'Términos de facturación'),
      medicalTerms: [billed, discount, allowed, planPaid, notCovered, whatYouPay],
      pharmacyTerms: [
        { ...pharmacy.billed, name: t('Pharmacy price', 'Precio de la farmacia') },
        { ...pharmacy.allowed, name: t('Our discounted price', 'Nuestro precio con descuento') },
        { ...pharmacy.planPaid, name: t('Insurance pays', 'Paga el seguro') },
        coinsurance,
        copay,
        whatYouPay,
      ],
    },
    transactionTermsDialog: { closeButton: t('Close', 'Cerrar') },
    transactionTotalsSection: { total: t('Total', 'Total') },
  };
}
