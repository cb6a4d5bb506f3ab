/*
 * Supplies the wording for starting a search from ready-made links, for asking whether a
 * suggestion fits, and for the offer of a live chat.
 */
import type { Translate } from '@core/content';

/**
 * The feedback texts cover both answers: whyInterested goes with a yes and whyNotInterested with a
 * no. The name placeholder stands in the question and in the title, so “MRI” gives “Is MRI right
 * for you?” and “About MRI”. The alert says “below”, which holds as long as it is shown above the
 * links.
 */
export const quickLinks = (t: Translate) => ({
  quickLinks: {
    procedureTooltip: t(
      'Choose a procedure to see who performs it near you and what it may cost you.',
      'Elija un procedimiento para ver quién lo realiza cerca de usted y cuánto podría costarle.',
    ),
    providerTooltip: t(
      'Choose a kind of care provider to see who is near you and in your plan’s network.',
      'Elija un tipo de proveedor para ver quién está cerca de usted y en la red de su plan.',
    ),
    searchByCareProvider: t('Search by Care Provider', 'Buscar por proveedor'),
    searchByProcedure: t('Search by Procedure', 'Buscar por procedimiento'),
  },
  quickLinksAlert: {
    close: t('Close', 'Cerrar'),
    description: t(
      'New: start a search with one press, below.',
      'Nuevo: inicie una búsqueda con un solo toque, aquí abajo.',
    ),
  },
  quickLinksCategory: {
    feedback: t('Is ${name} right for you?', '¿Le interesa ${name}?'),
    viewMore: t('View More', 'Ver más'),
  },
  quickLinksFeedback: {
    areYouInterested: t('Are you interested in this suggestion?', '¿Le interesa esta sugerencia?'),
    cancel: t('Cancel', 'Cancelar'),
    enterReason: t('Enter your reason', 'Escriba su motivo'),
    feedbackTitle: t('About ${name}', 'Sobre ${name}'),
    no: 'No',
    send: t('Send', 'Enviar'),
    whyInterested: t('Why does it interest you?', '¿Por qué le interesa?'),
    whyNotInterested: t('Why does it not interest you?', '¿Por qué no le interesa?'),
    yes: t('Yes', 'Sí'),
  },
  reroRaroLiveChat: {
    liveAgent: t('Chat With a Live Agent', 'Chatear con una persona'),
    needHelp: t('Need help with your search?', '¿Necesita ayuda con su búsqueda?'),
  },
});
