import type { Translate } from '@core/content';

/** The transactions' own texts, by component. */
export const transactions = (t: Translate) => ({
  needReviewAlert: {},
  transactionActions: {
    loadMoreError: t(
      'Unable to load more transactions. Please try again.',
      'No se pudieron cargar más transacciones. Por favor, inténtelo de nuevo.',
    ),
  },
  transactionAlerts: {
    noItemsNeedAttention: t('Nothing needs your attention.', 'No hay nada que requiera su atención.'),
    viewItems: t('View items', 'Ver artículos'),
  },
  transactionCard: {
    approved: t('Approved', 'Aprobado'),
    cancelled: t('Cancelled', 'Cancelado'),
    completed: t('Completed', 'Completado'),
    failed: t('Failed', 'Fallido'),
    ineligible: t('Not eligible', 'No elegible'),
    inReview: t('In review', 'En revisión'),
    needReceipt: t('Receipt needed', 'Se necesita recibo'),
    onHold: t('On hold', 'En espera'),
    partiallyApproved: t('Partially approved', 'Parcialmente aprobado'),
    pending: t('Pending', 'Pendiente'),
    processing: t('Processing', 'En proceso'),
    receiptRequired: t('Receipt required', 'Recibo requerido'),
    reversed: t('Reversed', 'Revertido'),
    underReview: t('Under review', 'Bajo revisión'),
    unknown: t('Status not available', 'Estado no disponible'),
    viewOnPartnerSite: t('View on our partner’s site', 'Ver en el sitio de nuestro socio'),
  },
  transactionDeliveryPreference: { deliveryPreferenceTitle: t('Document delivery', 'Entrega de documentos') },
  transactionDetails: {
    viewTermsButton: t('Billing terms', 'Términos de facturación'),
  },
  transactionDetailsError: {
    openTransactionDetailsInNewWindow: t(
      'View detailed information for each transaction. Opens in a new window',
      'Ver información detallada de cada transacción. Se abre en una nueva ventana',
    ),
    openTransactionForClaimInNewWindow: t(
      'View detailed information for each transaction, claim {claimNumber}. Opens in a new window',
      'Ver información detallada de cada transacción, reclamación {claimNumber}. Se abre en una nueva ventana',
    ),
  },
  transactionDetailsSummary: {
    approvedDate: t('Approved', 'Aprobado'),
    approvedRemarks: t(
      'This transaction was approved. The money is on its way.',
      'Esta transacción fue aprobada. El dinero está en camino.',
    ),
    deniedRemarks: t(
      'Your account can’t pay for this. The cost breakdown shows what your plan did.',
      'Su cuenta no puede pagar esto. El desglose de costos muestra lo que hizo su plan.',
    ),
    pendingRemarks: t('This transaction is still being processed.', 'Esta transacción todavía se está procesando.'),
    receivedDate: t('Received', 'Recibido'),
  },
  transactionDocumentButton: {
    explanationOfBenefits: t('Explanation of Benefits', 'Explicación de beneficios'),
    noDocumentsAvailable: t('There are no documents for this transaction.', 'No hay documentos para esta transacción.'),
  },
  transactionEmptyState: {},
  transactionInfo: { yourRefundAmount: t('You get back: ', 'Su reembolso: ') },
  transactionList: {},
  transactionLoadMore: {},
  transactionPrintButton: {
    printDetails: t('Print', 'Imprimir'),
    printList: t('Print the list', 'Imprimir la lista'),
  },
  transactionRow: {},
  transactionStatusSection: {
    accountPays: t('Your account pays {amount} toward this claim.', 'Su cuenta paga {amount} de esta reclamación.'),
    accountPaysMember: t(
      'Your account pays {amount} of this back to you.',
      'De este total, su cuenta le reembolsa {amount}.',
    ),
    accountPaysProvider: t(
      'You paid {amount} from your account. This is what is left.',
      'Usted pagó {amount} con su cuenta. Esto es lo que queda.',
    ),
    planCoveredPartOfCost: t(
      'This is your share after your plan has paid its part.',
      'Esta es su parte después de que su plan pagó la suya.',
    ),
    refundedPart: t('This is the part that comes back to you.', 'Esta es la parte que se le devuelve.'),
    totalRefundedForThisClaim: t('Total refunded for this claim: ', 'Total reembolsado por esta reclamación: '),
    totalYouOweForThisClaim: t('Total you owe for this claim: ', 'Total que debe por esta reclamación: '),
  },
  transactionTimelineSection: { transactionTimeline: t('Claim timeline', 'Cronología de la reclamación') },
  transactionTitle: {},
});
