import { ClaimStatus } from '@models/lib/claims';

import { billingTerms, type Translate } from '@core/content';
import { ownUrl } from '@platform/settings';

const statusDescriptions = (t: Translate) => ({
  [ClaimStatus.Approved]: t(
    'We have processed this claim, and your plan covers it. What you pay is below.',
    'Procesamos esta reclamación y su plan la cubre. Abajo está lo que usted paga.',
  ),
  [ClaimStatus.Denied]: t(
    'Your plan does not cover this claim. The reasons are below, with what you can do about it.',
    'Su plan no cubre esta reclamación. Abajo están los motivos y lo que puede hacer.',
  ),
  [ClaimStatus.InReview]: t(
    'We are taking a closer look at this claim. Its amounts may still change.',
    'Estamos revisando esta reclamación con más detalle. Sus montos todavía pueden cambiar.',
  ),
  [ClaimStatus.PartiallyApproved]: t(
    'Your plan covers a part of this claim. The cost breakdown shows what is left.',
    'Su plan cubre una parte de esta reclamación. El desglose de costos muestra lo que queda.',
  ),
  [ClaimStatus.Pending]: t(
    'We have received this claim and are working on it. Most are processed within 30 days.',
    'Recibimos esta reclamación y la estamos procesando. La mayoría se procesa en 30 días.',
  ),
});

function amounts(t: Translate) {
  const terms = billingTerms(t);
  return {
    allowedByPlan: terms.allowed.name,
    amountBilled: terms.billed.name,
    amountNotCovered: terms.notCovered.name,
    coinsurance: terms.coinsurance.name,
    copay: t('Copayment', 'Copago'),
    deductible: terms.deductible.name,
    planDiscount: terms.discount.name,
    planPaid: terms.planPaid.name,
    whatYouPay: terms.whatYouPay.name,
  };
}

/** The costs of a claim. */
export function claimCosts(t: Translate) {
  const labels = amounts(t);
  const { whatYouPay } = labels;
  const notAvailable = t('Not available', 'No disponible');
  const patientViewOnly = t('Only the patient can see this', 'Solo el paciente puede ver esto');
  const service = t('Service', 'Servicio');
  const titles = {
    costBreakdownTitle: t('Cost breakdown', 'Desglose de costos'),
    visionCostBreakdownSubTitle: t(
      'Your vision plan shares these costs with you.',
      'Su plan de la vista comparte estos costos con usted.',
    ),
  };
  const prices = {
    additionalSavings: t('Additional savings', 'Ahorro adicional'),
    amountPlanPaid: labels.planPaid,
    appliedToDeductible: t('Applied to your deductible', 'Aplicado a su deducible'),
    averageRetailPrice: t('Average retail price', 'Precio promedio al público'),
    coinsurance: labels.coinsurance,
    copayment: labels.copay,
    insurancePays: t('Insurance pays', 'Paga el seguro'),
    lastPricePaid: t('Last price paid', 'Último precio pagado'),
    ourDiscountedPrice: t('Our discounted price', 'Nuestro precio con descuento'),
    planSavings: t('Plan savings', 'Ahorro del plan'),
    whatYouPay,
  };
  return {
    accordionItem: { notAvailable, patientViewOnly, serviceCode: t('Service code', 'Código del servicio') },
    breakdownRow: {},
    claimsTotalCard: { title: t('How we worked it out', 'Cómo lo calculamos') },
    claimSummaryCard: { ...titles, service, whatYouPay },
    commonDataTable: {},
    costBreakdownSection: {
      ...titles,
      columns: {
        allowedByPlan: labels.allowedByPlan,
        amountBilled: labels.amountBilled,
        amountNotCovered: labels.amountNotCovered,
        code: t('Codes', 'Códigos'),
        planDiscount: labels.planDiscount,
        planPaid: labels.planPaid,
        service,
        whatYouPay,
      },
      total: t('Total', 'Total'),
    },
    pharmacyCostBreakdown: {
      columns: {
        amountBilled: t('Pharmacy price', 'Precio de la farmacia'),
        ourDiscountedPrice: prices.ourDiscountedPrice,
        insurancePays: prices.insurancePays,
        additionalSavings: prices.additionalSavings,
        coinsurance: prices.coinsurance,
        copayment: prices.copayment,
        whatYouPay,
      },
      lastPricePaid: prices.lastPricePaid,
      lastPricePaidMissing: t(
        'Your pharmacy has not reported a price yet.',
        'Su farmacia todavía no ha informado ningún precio.',
      ),
      title: t('Cost of your prescription', 'Costo de su receta'),
      whatYouPayMessage: t(
        'What you paid at the pharmacy may differ if you used a coupon or a discount card.',
        'Lo que pagó en la farmacia puede ser diferente si usó un cupón o una tarjeta de descuento.',
      ),
    },
    planSavingsSection: prices,
    prescriptionDetails: {
      days: t('${count} days', '${count} días'),
      daysSupply: t('Supply', 'Suministro'),
      drugName: t('Medicine', 'Medicamento'),
      quantity: t('Quantity', 'Cantidad'),
      refillNumber: t('Refill', 'Resurtido'),
      rxNumber: t('Prescription number', 'Número de receta'),
      title: t('Prescription details', 'Detalles de la receta'),
    },
    serviceDescription: { patientViewOnly, serviceDescription: t('Service description', 'Descripción del servicio') },
    serviceItemCode: {
      patientViewOnly,
      selectForDetailsAccessibilityLabel: t('Explain the code', 'Explicar el código'),
    },
    serviceItemsList: { notAvailable },
    specialityLastPricePaid: { viewLastPricePaid: t('View last price paid', 'Ver el último precio pagado') },
    specialitySection: {
      ...prices,
      whatYouPayMessage: t(
        'Help from the drug’s maker can lower this amount.',
        'La ayuda del fabricante del medicamento puede reducir este monto.',
      ),
    },
    totalsSection: { total: t('Total', 'Total') },
    whatYouPaySection: prices,
  };
}

/** An open claim. */
export function claimDetails(t: Translate) {
  const claimStatusDescriptions = statusDescriptions(t);
  const { amountBilled, amountNotCovered, coinsurance, copay, deductible, whatYouPay } = amounts(t);
  const patientViewOnly = t('Only the patient can see this', 'Solo el paciente puede ver esto');
  const providerNotAvailable = t('Provider not available', 'Proveedor no disponible');
  const close = t('Close', 'Cerrar');
  const contactUs = t('Contact us', 'Contáctenos');
  return {
    claimDetailsGrid: {
      billed: amountBilled,
      notAvailable: t('Not available', 'No disponible'),
      patient: t('Patient', 'Paciente'),
      provider: t('Provider', 'Proveedor'),
      receivedDate: t('Received', 'Recibida'),
      serviceDate: t('Date of service', 'Fecha del servicio'),
    },
    claimEobDetails: {
      description: t('The explanation of benefits is not a bill.', 'La explicación de beneficios no es una factura.'),
      download: t('Explanation of benefits', 'Explicación de beneficios'),
      email: t('Email it', 'Enviarla por correo electrónico'),
      loadError: t(
        'We couldn’t find the documents of this claim.',
        'No pudimos encontrar los documentos de esta reclamación.',
      ),
      pending: t(
        'You get an explanation of benefits once the claim is processed.',
        'Recibirá una explicación de beneficios cuando la reclamación se haya procesado.',
      ),
    },
    claimInfoFeedback: {
      appealContact: t(
        'If you need help with your appeal, contact us.',
        'Si necesita ayuda con su apelación, contáctenos.',
      ),
      appealDescription: t(
        'We answer in writing. If you still disagree, you can ask for an independent review.',
        'Respondemos por escrito. Si sigue en desacuerdo, puede pedir una revisión independiente.',
      ),
      appealSteps: [
        t(
          'Read the letter about this claim. It says how long you have.',
          'Lea la carta sobre esta reclamación. Indica de cuánto tiempo dispone.',
        ),
        t(
          'Ask your provider for records that support your case.',
          'Pida a su proveedor documentos que respalden su caso.',
        ),
        t(
          'Send us your reasons to the address in the letter.',
          'Envíenos sus motivos a la dirección que aparece en la carta.',
        ),
      ],
      chatWithAgent: t('Chat with an agent', 'Chatear con una persona'),
      close,
      contactUs,
      csrInformation: t(
        'A program that lowers what members pay for care has paid a part of your share.',
        'Un programa que reduce lo que pagan los miembros por su atención pagó una parte de lo que le corresponde.',
      ),
      deniedTitle: t('Why this claim was denied', 'Por qué se denegó esta reclamación'),
      discountInformation: t(
        'Providers in your network have agreed on lower prices with your plan. That is your plan discount.',
        'Los proveedores de su red acordaron precios más bajos con su plan. Ese es su descuento del plan.',
      ),
      howToAppeal: t('How to appeal', 'Cómo apelar'),
      notificationsTitle: t('Letters about this claim', 'Cartas sobre esta reclamación'),
      patientViewOnly,
      title: t('More about this claim', 'Más sobre esta reclamación'),
      viewNotification: t('View the letter', 'Ver la carta'),
      viewNotifications: t('View the letters', 'Ver las cartas'),
    },
    claimItemSummary: {
      claimNumber: t('Claim ${claimNumber}', 'Reclamación ${claimNumber}'),
      hideDetails: t('Hide details', 'Ocultar detalles'),
      notKnownYet: t('Not known yet', 'Aún no se sabe'),
      showDetails: t('Show details', 'Mostrar detalles'),
      whatYouPay,
    },
    claimsHistorySummary: {
      amountNotCovered,
      calculationTitle: t('How we worked out what you pay', 'Cómo calculamos lo que paga'),
      claimStatusDescriptions,
      claimSubmit: t('View what you submitted', 'Ver lo que envió'),
      close,
      codesTitle: t('What the codes mean', 'Qué significan los códigos'),
      coinsurance,
      copay,
      csrProgramPaid: t('Cost sharing program paid', 'Pagó el programa de costos compartidos'),
      deductible,
      goToSpendingAccount: t('Go to your spending account', 'Ir a su cuenta de gastos'),
      loadError: t('We couldn’t load this claim.', 'No pudimos cargar esta reclamación.'),
      patientViewOnly,
      pendingMean: t('What does pending mean?', '¿Qué significa pendiente?'),
      processDate: t('Claim ${status}', 'Reclamación ${status}'),
      receivedDate: t('Claim received', 'Reclamación recibida'),
      seeInDetail: t('See the cost breakdown', 'Vea el desglose de costos'),
      serviceDate: t('Date of service', 'Fecha del servicio'),
      spendingAccountPaid: t('Spending account paid', 'Pagó su cuenta de gastos'),
      timelineTitle: t('Claim timeline', 'Cronología de la reclamación'),
      viewClaimBillingTerms: t('View billing terms', 'Ver términos de facturación'),
      whatYouPay,
    },
    claimStatusSection: {
      claimStatusDescriptions,
      whatDoesClaimStatusMean: t('What this status means', 'Qué significa este estado'),
    },
    detailColumn: {},
    previousNotification: {
      description: t(
        'Earlier letters about your claims are in your',
        'Las cartas anteriores sobre sus reclamaciones están en sus',
      ),
      inbox: t('(Inbox).', '(Recibidos).'),
      messageCenterLink: t('messages', 'mensajes'),
      title: t('Looking for an earlier letter?', '¿Busca una carta anterior?'),
    },
    printButton: {
      costs: t('Cost of your prescription', 'Costo de su receta'),
      patientViewOnly,
      printAccessibilityLabel: t('Print claim ${claimNumber}', 'Imprimir la reclamación ${claimNumber}'),
      printDetails: t('Print', 'Imprimir'),
      providerNotAvailable,
      status: t('Status', 'Estado'),
      title: t('Claim ${claimNumber}', 'Reclamación ${claimNumber}'),
      total: t('Total', 'Total'),
    },
    sensitiveClaimNoticeForMinor: {
      californiaLaw: t(
        'Under California law, minors can get some kinds of care without their parents, and decide who sees it.',
        'Según la ley de California, los menores pueden recibir algunos tipos de atención sin sus padres y decidir quién la ve.',
      ),
      californiaLawContact: t('If you have questions, ${contactUsLink}.', 'Si tiene preguntas, ${contactUsLink}.'),
      californiaLawLearnMore: t('${learnMoreLink} about these rights.', '${learnMoreLink} sobre estos derechos.'),
      close,
      closeAccessibilityLabel: t('Close this notice', 'Cerrar este aviso'),
      contactUsLink: t('contact us', 'contáctenos'),
      learnMoreLink: t('Learn more', 'Más información'),
      learnMoreLinkAccessibilityLabel: t(
        'Learn more about the privacy of minors',
        'Más información sobre la privacidad de los menores',
      ),
      learnMoreLinkUrl: ownUrl('/privacy/minors'),
    },
  };
}
