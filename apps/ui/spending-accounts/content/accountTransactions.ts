import type { Translate } from '@core/content';

/** Read by every component of the transactions. */
export const accountTransactions = (t: Translate) => ({
  alertActionButton: t('Upload receipt', 'Subir Recibo'),
  alertCloseButton: t('Close', 'Cerrar'),
  alertDeliverySettingsButton: t('Go to Delivery Settings', 'Ir a Configuración de Entrega'),
  alertMessage: t(
    'Account holders receiving paper statements will incur additional account fees. If you would like to change your delivery method, go to Document Delivery Preferences in your Benefit Account Summary.',
    'Los titulares de cuentas que reciban estados de cuenta en papel incurrirán en tarifas adicionales de cuenta. Si desea cambiar su método de entrega, vaya a Preferencias de Entrega de Documentos en su Resumen de Cuenta de Beneficios.',
  ),
  amount: t('Amount', 'Cantidad'),
  benefitAccountSummaryLink: t('Benefit Account Summary', 'Resumen de Cuenta de Beneficios'),
  claimNumber: t('Claim no.', 'Núm. de reclamo'),
  description: t('Description', 'Descripción'),
  detailedInformationButton: t(
    'View detailed information for each transaction',
    'Ver información detallada de cada transacción',
  ),
  error: t(
    'Sorry, looks like something isn’t working. Please give us some time to fix it. Then, Try again or Contact Us.',
    'No se pudieron cargar las transacciones. Por favor, inténtelo de nuevo.',
  ),
  errorLoadingTransactions: t('Error loading transactions', 'Error al cargar transacciones'),
  exportButton: t('Export', 'Exportar'),
  exportError: t(
    'Unable to export transactions. Please try again.',
    'No se pudieron exportar las transacciones. Por favor, inténtelo de nuevo.',
  ),
  hideDetailsButton: t('Hide details', 'Ocultar detalles'),
  loading: t('Loading transactions…', 'Cargando transacciones…'),
  loadMoreButton: t('Load More Transactions', 'Cargar más transacciones'),
  needReview: t('Need review', 'Necesita revisión'),
  noTransactions: t(
    'No transactions available at this point of time.',
    'No hay transacciones disponibles en este momento.',
  ),
  opensInNewWindow: t('Opens in a new window', 'Se abre en una nueva ventana'),
  pageSubtext: t(
    'Transactions shown are for your spending account only and include payments made from your account to a provider, reimbursements you’ve requested or debit card transactions.',
    'Las transacciones mostradas son solo para su cuenta de gastos e incluyen pagos realizados desde su cuenta a un proveedor, reembolsos que ha solicitado o transacciones con tarjeta de débito.',
  ),
  pageTitle: t('Spending Transactions', 'Transacciones de gastos'),
  retry: t('Retry', 'Reintentar'),
  serviceDate: t('Service date', 'Fecha de servicio'),
  showDetailsButton: t('Show details', 'Mostrar detalles'),
  /** Pages of the vendor's site, under its own names. */
  ssoDestination: { alerts: 'Submit for Reimbursements', transactions: 'Transactions' },
  status: t('Status', 'Estado'),
  statusDenied: t('Denied', 'Denegado'),
  statusPaid: t('Paid', 'Pagado'),
  statusPartiallyPaid: t('Partially paid', 'Parcialmente pagado'),
  supporting: t('When you have time, please review these', 'Cuando tengas tiempo, por favor revisa estos'),
  transactionNumber: t('Transaction number', 'Número de Transacción'),
  trustedPartnerButton: t('Items', 'Artículos'),
  uploadReceiptButton: t('Upload receipt', 'Subir Recibo'),
  uploadReceiptMessage: t(
    'Please upload a receipt for this transaction.(If you’ve already done so, it may take a few days before our system updates here.) Your card may be suspended if no receipt is uploaded.',
    'Por favor, suba un recibo para esta transacción. (Si ya lo ha hecho, puede tomar unos días antes de que nuestro sistema se actualice aquí). Su tarjeta puede ser suspendida si no se sube un recibo.',
  ),
  whatYouPay: t('What you pay: ', 'Lo que pagas: '),
});
