import type { Translate } from '@core/content';
import { outsideUrl } from '@platform/settings';

export const coveredServices = (t: Translate) => ({
  findCoveredServices: {
    benefitDetails: {
      additionalBenefits: t('Related Benefits', 'Beneficios relacionados'),

      approvalRequired: t('Prior approval required', 'Requiere aprobación previa'),
      costSharesFiltered: t(
        'Some costs of this benefit can’t be shown here. You can find them in your plan documents.',
        'Algunos costos de este beneficio no se pueden mostrar aquí. Puede consultarlos en los documentos de su plan.',
      ),
      serviceLimitDisclaimer: t(
        'Amounts include processed claims only, so recent care may not show yet.',
        'Los montos solo incluyen las reclamaciones procesadas, por lo que la atención reciente podría no aparecer aún.',
      ),
      surnelDisclaimer: t(
        'Dental amounts are updated once a day and are not a guarantee of payment.',
        'Los montos dentales se actualizan una vez al día y no son una garantía de pago.',
      ),
    },
    contactUs: t('Contact Us', 'Contáctenos'),
    /** Heads the services whose names do not start with a letter. */
    otherSectionTitle: '#',
    subText: t('See costs and limits from A to Z.', 'Costos y límites, de la A a la Z.'),
    title: t('Covered Services', 'Servicios cubiertos'),
  },
  nonStrategicSourceSystemsBenefits: {
    benefitDeniedMessage: t(
      'We couldn’t confirm that you qualify for this benefit. Contact us if you think this is a mistake.',
      'No pudimos confirmar que usted califica para este beneficio. Contáctenos si cree que es un error.',
    ),
    benefitDeniedTitle: t('Your request was denied', 'Su solicitud fue denegada'),
    benefitGroups: {
      overTheCounter: {
        linkText: t('Shop for over-the-counter items', 'Comprar artículos de venta libre'),
        storeLink: outsideUrl('https://www.pharmacy-store.example/otchs'),
      },
    },
    benefitInitiatedMessage: t(
      'We received your confirmation and will review it within five business days.',
      'Recibimos su confirmación y la revisaremos en un plazo de cinco días hábiles.',
    ),
    benefitInitiatedTitle: t('Your request was submitted', 'Su solicitud fue enviada'),
    benefitPendingMessage: t(
      'We are checking your eligibility. You don’t need to do anything.',
      'Estamos verificando su elegibilidad. No necesita hacer nada.',
    ),
    benefitPendingTitle: t('Your request is in review', 'Su solicitud está en revisión'),
    inNetwork: t('In Network', 'Dentro de la red'),
    nationsBenefitsBalanceData: {
      amountSpent: t('Spent', 'Gastado'),
      benefitsAvailable: t('Available', 'Disponible'),
      depositAmount: t('Last deposit', 'Último depósito'),
      depositDate: t('Deposited on', 'Fecha del depósito'),
      info: t(
        'Your plan loads this allowance onto your benefits card. Purchases can take up to two days to show, and what you don’t spend ends with the benefit period.',
        'Su plan carga esta asignación en su tarjeta de beneficios. Las compras pueden tardar hasta dos días en aparecer, y lo que no gaste vence al terminar el período de beneficios.',
      ),
      title: t('Spending Allowance', 'Asignación para gastos'),
    },
    outOfNetwork: t('Out of Network', 'Fuera de la red'),
    status: {
      active: t('Active', 'Activo'),
      denied: t('Denied', 'Denegado'),
      pending: t('Pending', 'Pendiente'),
      submitted: t('Submitted', 'Enviado'),
    },
  },
});
