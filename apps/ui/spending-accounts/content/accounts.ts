import type { Translate } from '@core/content';

/** The accounts' own texts, by component. */
export const accounts = (t: Translate) => ({
  navigator: {
    AccountDetails: t('Account Details', 'Detalles de la cuenta'),
    AccountOverview: t('Spending Accounts', 'Cuentas de gastos'),
  },
  accountDetails: {
    financialInstitution: t('Held by', 'Depositada en'),
    termsButton: t('What do these terms mean?', '¿Qué significan estos términos?'),
    timelineGracePeriodEnd: t('Grace period ends', 'Fin del período de gracia'),
    timelinePlanStartDate: t('Plan year starts', 'Comienzo del año del plan'),
    timelineSpendingDeadline: t('Last day to spend', 'Último día para gastar'),
    timelineSubmitClaimDeadline: t('Last day to submit claims', 'Último día para presentar reclamaciones'),
    timelineTitle: t('Plan dates', 'Fechas del plan'),
    timelineToday: t('Today', 'Hoy'),
  },
  accountDetailTermsData: {
    termDefinitions: {
      annualElectionAmount: t(
        'The amount that goes into your account over the plan year.',
        'La cantidad que se deposita en su cuenta durante el año del plan.',
      ),
      availableBalance: t('The money that you can still spend.', 'El dinero que todavía puede gastar.'),
      employeeAnnualElection: t(
        'The amount that you chose to put into your account over the plan year.',
        'La cantidad que eligió depositar en su cuenta durante el año del plan.',
      ),
      investmentBalance: t(
        'The part of your savings that is invested. It can rise or fall in value.',
        'La parte de sus ahorros que está invertida. Su valor puede subir o bajar.',
      ),
      planYearContribution: t(
        'What you and your employer have agreed to put in over the plan year.',
        'Lo que usted y su empleador acordaron depositar durante el año del plan.',
      ),
      rolloverBalance: t(
        'Money from last year that you may still spend this year.',
        'Dinero del año pasado que todavía puede gastar este año.',
      ),
      totalYtdDistributions: t(
        'What your account has paid since the plan year began.',
        'Lo que su cuenta ha pagado desde que comenzó el año del plan.',
      ),
    },
  },
  accountDetailTermsDialog: { closeButton: t('Close', 'Cerrar'), title: t('Account terms', 'Términos de la cuenta') },
  accountOverview: {},
  accountOverviewMobile: {},
  accountOverviewToggle: {
    noAccountsMessage: t(
      'When your plan or your employer opens one for you, you’ll find it here.',
      'Cuando su plan o su empleador le abra una, la encontrará aquí.',
    ),
    noAccountsTitle: t('You have no spending accounts', 'No tiene cuentas de gastos'),
    title: t('Account Summary', 'Resumen de la cuenta'),
  },
  accountSelection: {
    accountNavItemAccessibilityActionDesktop: t('Select to view this account.', 'Seleccione para ver esta cuenta.'),
    accountNavItemAccessibilityActionMobile: t('Opens this account.', 'Abre esta cuenta.'),
    accountNavItemAccessibilityAvailableBalance: t('Available balance {amount}.', 'Saldo disponible {amount}.'),
    accountNavItemAccessibilityDateRange: t('dated {dateRange}', 'con fecha {dateRange}'),
    accountNavItemAccessibilityName: t('{type} account', 'cuenta {type}'),
    /** A type that holds this word is not called an account twice. */
    accountWord: t('account', 'cuenta'),
    availableBalance: t('Available balance', 'Saldo disponible'),
    currentTab: t('Current', 'Actuales'),
    fromDate: t('From {date}', 'Desde el {date}'),
    noCurrentAccounts: t('You have no current accounts.', 'No tiene cuentas actuales.'),
    noPastAccounts: t('You have no past accounts.', 'No tiene cuentas anteriores.'),
    pastTab: t('Past', 'Anteriores'),
    tabsLabel: t('Spending accounts', 'Cuentas de gastos'),
  },
  accountSelectionMobile: {
    defaultAccountType: t('Spending Account', 'Cuenta de gastos'),
    descriptionByAccountType: {
      CMT: t('Tax-free money for your way to work.', 'Dinero libre de impuestos para ir al trabajo.'),
      DCFSA: t(
        'Tax-free money for the care of your children or other dependents while you work.',
        'Dinero libre de impuestos para el cuidado de sus hijos u otros dependientes mientras trabaja.',
      ),
      FSA: t(
        'Tax-free money that you set aside for eligible health care costs of the plan year.',
        'Dinero libre de impuestos que aparta para costos de atención médica elegibles del año del plan.',
      ),
      HRA: t(
        'Money from your employer that pays you back for eligible health care costs.',
        'Dinero de su empleador que le reembolsa costos de atención médica elegibles.',
      ),
      LPFSA: t(
        'Tax-free money that you set aside for eligible dental and vision costs.',
        'Dinero libre de impuestos que aparta para costos dentales y de la vista elegibles.',
      ),
    } as Partial<Record<string, string>>,
    security: t('Secure login to our trusted partner', 'Inicio de sesión seguro con nuestro socio de confianza'),
  },
  accountSummary: {
    availableBalance: t('Available balance', 'Saldo disponible'),
    availableOnGraph: t('Available', 'Disponible'),
    viewTransactionsButton: t('View All Transactions', 'Ver todas las transacciones'),
  },
  accountTypeDisplay: {
    accountTypeCodeDisplay: {
      DCFSA: t('Dependent Care FSA', 'FSA para el cuidado de dependientes'),
      FSA: t('Flexible Spending Account', 'Cuenta de gastos flexibles'),
      HRA: t('Health Reimbursement Arrangement', 'Cuenta de reembolso de gastos médicos'),
      HSA: t('Health Savings Account', 'Cuenta de ahorros para la salud'),
      LPFSA: t('Limited Purpose FSA', 'FSA de propósito limitado'),
    } as Partial<Record<string, string>>,
    /** Puts codes that come in small letters into capitals. */
    accountTypeCodeTransform: { DCFSA: 'DCFSA', FSA: 'FSA', HRA: 'HRA', HSA: 'HSA', LPFSA: 'LPFSA' } as Partial<
      Record<string, string>
    >,
    /** For vendors that give a name in place of a code. */
    accountTypeNameDisplay: {
      'DEPENDENT CARE': t('Dependent Care FSA', 'FSA para el cuidado de dependientes'),
      'HEALTH SAVINGS': t('Health Savings Account', 'Cuenta de ahorros para la salud'),
    } as Partial<Record<string, string>>,
    defaultAccountType: t('Spending Account', 'Cuenta de gastos'),
  },
  integratedOverview: {},
  needHelpCard: {},
  nonIntegratedOverview: {},
  spendingAccountsLayout: {},
});
