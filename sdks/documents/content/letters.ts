import type { Translate } from '@core/content';
import { Documents } from '@core/models';

const { LetterType } = Documents;

/** By the back end's letter type. One that is missing here is shown as it is sent. */
const letterTypes = (t: Translate): Partial<Record<string, string>> => ({
  [LetterType.ADDITIONAL_INSURANCE_POLICIES]: t('Other insurance', 'Otro seguro'),
  [LetterType.APPEAL]: t('Appeal', 'Apelación'),
  [LetterType.BIRTHDAY]: t('Birthday', 'Cumpleaños'),
  [LetterType.CLAIMS]: t('Claim', 'Reclamación'),
  [LetterType.DENIED_CLAIMS]: t('Denied claim', 'Reclamación denegada'),
  [LetterType.GRIEVANCE]: t('Grievance', 'Queja'),
  [LetterType.PLAN_NETWORK_CHANGES]: t('Network changes', 'Cambios en la red'),
  [LetterType.PLAN_STATUS_UPDATES]: t('Plan updates', 'Novedades del plan'),
});

export const letterTexts = (t: Translate) => ({
  letters: {
    caseHeading: t('Case ${caseId}', 'Caso ${caseId}'),
    claim: t('Claim number', 'Número de reclamación'),
    date: t('Date', 'Fecha'),
    downloadCompleteNotification: t('Your letter was downloaded.', 'Su carta se descargó.'),
    letterTypes: letterTypes(t),
    member: t('Member', 'Miembro'),
    new: t('New', 'Nueva'),
    noMatchesBody: t('Try a longer period or remove a filter.', 'Pruebe con un período más largo o quite un filtro.'),
    noMatchesTitle: t('No letters match your filters', 'Ninguna carta coincide con sus filtros'),
    plan: t('Plan', 'Plan'),
    received: t('Case received', 'Caso recibido'),
    type: t('Type', 'Tipo'),
    viewLetter: t('View letter', 'Ver carta'),
    viewLetterAccessibilityLabel: t('View letter: ${subject}', 'Ver carta: ${subject}'),
  },
  notificationsFilter: {
    title: t('Filter letters', 'Filtrar cartas'),
    applyFilter: t('Apply', 'Aplicar'),
    resetSelections: t('Reset', 'Restablecer'),
    dateRange: t('Date range', 'Período'),
    notificationType: t('Letter type', 'Tipo de carta'),
    member: t('Member', 'Miembro'),
    planType: t('Plan', 'Plan'),
    allDates: t('All dates', 'Todas las fechas'),
    allMembers: t('All members', 'Todos los miembros'),
    allPlans: t('All plans', 'Todos los planes'),
    allTypes: t('All types', 'Todos los tipos'),
    lastMonths: t('Last ${months} months', 'Últimos ${months} meses'),
  },
  billingNotificationsEmptyAlert: {
    noBillingNotificationsDocuments: t('You have no billing letters', 'No tiene cartas de facturación'),
    errorMessage: t(
      'Letters about your premiums and payments will appear here.',
      'Aquí aparecerán las cartas sobre sus primas y pagos.',
    ),
  },
  generalNotificationsEmptyAlert: {
    noGeneralNotificationsDocuments: t('There are no letters to show', 'No hay cartas para mostrar'),
    noLettersFound: t('If you were expecting one, please ${contactUs}.', 'Si esperaba alguna, ${contactUs}.'),
    contactUs: t('contact us', 'contáctenos'),
    errorMessage: t(
      'Your letters are not available in the app right now.',
      'Sus cartas no están disponibles en la aplicación en este momento.',
    ),
  },
  grievanceAppealsEmptyAlert: {
    noDocuments: t('You have no grievance or appeal letters', 'No tiene cartas de quejas ni apelaciones'),
    errorMessage: t(
      'If you have just filed a case, its first letter can take a few days.',
      'Si acaba de presentar un caso, la primera carta puede tardar unos días.',
    ),
    contactMemberServices: t('Contact Member Services', 'Contactar a Servicios para Miembros'),
  },
});
