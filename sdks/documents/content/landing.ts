import type { Translate } from '@core/content';

import { Screen } from '../contract';

export const landingTexts = (t: Translate) => ({
  screenTitles: {
    [Screen.AUTHORIZATIONS]: t('Authorizations', 'Autorizaciones'),
    [Screen.BILLING_NOTIFICATIONS]: t('Billing Letters', 'Cartas de facturación'),
    [Screen.CLAIMS_NOTIFICATIONS]: t('Claims Letters', 'Cartas de reclamaciones'),
    [Screen.DOCUMENTS_LANDING_SCREEN]: t('Documents', 'Documentos'),
    [Screen.FORMS]: t('Plan Forms', 'Formularios del plan'),
    [Screen.GENERAL_NOTIFICATIONS]: t('General Letters', 'Cartas generales'),
    [Screen.GRIEVANCE_APPEAL_DOCUMENTS]: t('Grievances and Appeals', 'Quejas y apelaciones'),
    [Screen.NOTICES_OF_ACTION]: t('Notices of Action', 'Avisos de acción'),
    [Screen.PLAN_DOCUMENTS]: t('Plan Documents', 'Documentos del plan'),
    [Screen.TAX_DOCUMENTS]: t('Tax Documents', 'Documentos de impuestos'),
  },
  documentsLanding: {
    documents: t('Your documents', 'Sus documentos'),
    forms: t('Forms', 'Formularios'),
    noDocuments: t('There are no documents here', 'Aquí no hay documentos'),
    noDocumentsBody: t('If you need one, contact us.', 'Si necesita alguno, contáctenos.'),
    oneUnread: t('1 new', '1 nueva'),
    unread: t('${count} new', '${count} nuevas'),
    descriptions: {
      [Screen.AUTHORIZATIONS]: t('Requests to approve your care', 'Solicitudes para aprobar su atención'),
      [Screen.BILLING_NOTIFICATIONS]: t('Premiums and payments', 'Primas y pagos'),
      [Screen.CLAIMS_NOTIFICATIONS]: t('Requests and decisions', 'Solicitudes y decisiones'),
      [Screen.FORMS]: t('Print, fill in and send', 'Imprímalos, llénelos y envíelos'),
      [Screen.GENERAL_NOTIFICATIONS]: t('News about your plan', 'Novedades sobre su plan'),
      [Screen.GRIEVANCE_APPEAL_DOCUMENTS]: t('Letters about your cases', 'Cartas sobre sus casos'),
      [Screen.NOTICES_OF_ACTION]: t('Decisions about your services', 'Decisiones sobre sus servicios'),
      [Screen.PLAN_DOCUMENTS]: t('What your plan covers', 'Lo que cubre su plan'),
      [Screen.TAX_DOCUMENTS]: t('Proof of coverage for your taxes', 'Prueba de cobertura para sus impuestos'),
    },
  },
});
