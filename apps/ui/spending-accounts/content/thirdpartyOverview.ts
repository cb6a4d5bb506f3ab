import type { Translate } from '@core/content';

/** Read by every component of the accounts' overviews. */
export const thirdpartyOverview = (t: Translate) => ({
  common: {
    error: t('Error loading account data', 'Error al cargar los datos de la cuenta'),
    futureActiveMessage: t(
      'Your spending account information will become available once your account effective date begins.',
      'La información de su cuenta de gastos estará disponible una vez que comience la fecha efectiva de su cuenta.',
    ),
    loadingMessage: t('Loading account data…', 'Cargando datos de la cuenta…'),
    retry: t('Retry', 'Reintentar'),
    technicalDifficulty: t(
      'We’re experiencing technical difficulties. Please try again later.',
      'Estamos experimentando dificultades técnicas. Por favor, inténtelo de nuevo más tarde.',
    ),
  },
  integrated: {
    accountDetailsTitle: t('Account details', 'Detalles de la cuenta'),
    fieldLabels: {
      annualElectionAmount: t('Annual Election Amount', 'Monto de elección anual'),
      availableBalance: t('Available balance as of', 'Saldo disponible al'),
      employeeAnnualElection: t('Annual Election Amount', 'Monto de elección anual'),
      investmentBalance: t('Investment Balance', 'Saldo de Inversión'),
      planYearContribution: t('Annual Elected Contribution', 'Contribución Anual Elegida'),
      totalYtdDistributions: t('Total Spent YTD', 'Total gastado del año hasta la fecha'),
    },
    rolloverBalance: t('Rollover Balance', 'Saldo de Traspaso'),
    totalSpent: t('Total Spent', 'Total Gastado'),
    totalYtd: t('Total Spent', 'Total Gastado'),
    trustedPartner: t('For more information, visit our', 'Para más información, visite nuestro'),
    trustedPartnerButton: t('trusted partner', 'socio de confianza'),
    trustedPartnerNoDisplayData: t(
      'To view details about your spending account including claim deadlines,available balances and more, visit our',
      'Para ver los detalles de su cuenta de gastos anterior, incluidos los plazos para reclamos, los saldos disponibles y más, visite nuestro',
    ),
  },
  sso: {
    accountVerbiage: t(
      'Please follow the link below to access your account.',
      'Por favor, siga el enlace a continuación para acceder a su cuenta.',
    ),
    contactUsButton: t('Contact Us', 'Contáctenos'),
    description: t(
      'Bank account that you or your employer contribute tax-free money into. Money can be used to pay for eligible health care costs.',
      'Cuenta bancaria en la que usted o su empleador contribuyen dinero libre de impuestos. El dinero se puede usar para pagar costos de atención médica elegibles.',
    ),
    disclaimer: t(
      'Your account is managed by one of our trusted partners. We do not manage this information and cannot guarantee its accuracy.',
      'Su cuenta está administrada por uno de nuestros socios de confianza. No administramos esta información y no podemos garantizar su precisión.',
    ),
    help: t('Need Help? We’re here to assist. Contact Us', '¿Necesita ayuda? Estamos aquí para ayudar. Contáctenos'),
    manageAccountButton: t('Manage My Account', 'Administrar Mi Cuenta'),
    managingAccountIcon: t('Manage account', 'Administrar cuenta'),
    managingAccountSubtitle: t(
      'Your account is managed by one of our trusted partners. We do not manage this information and cannot guarantee its accuracy. Please follow the link below to access your account.',
      'Su cuenta está administrada por uno de nuestros socios de confianza. No administramos esta información y no podemos garantizar su precisión. Por favor, siga el enlace a continuación para acceder a su cuenta.',
    ),
    managingAccountTitle: t('Managing Your Account', 'Administrando Su Cuenta'),
    needHelpIcon: t('Support', 'Soporte'),
    needHelpSubtitle: t(
      'Have a question about your spending account? We’re here to assist.',
      '¿Tiene una pregunta sobre su cuenta de gastos? Estamos aquí para ayudar.',
    ),
    needHelpTitle: t('Need Help?', '¿Necesita Ayuda?'),
  },
});
