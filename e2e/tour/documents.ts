import type { App } from '../support/App';
import type { TourWalk } from './types';

/** Opens a card of the landing, from the landing or from another card's screen. */
const card = (english: string, spanish: string) => async (app: App) => {
  await app.link('/documents');
  await app.press(app.say(english, spanish));
};

const filter = (app: App) => app.press(app.say('Filter', 'Filtrar'));
const apply = (app: App) => app.press(app.say('Apply', 'Aplicar'));

export const documents: TourWalk[] = [
  {
    name: 'documents, commercial',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Documents', go: (app) => app.menu(app.say('Documents', 'Documentos')) },
      { screen: 'Plan documents', go: card('Plan Documents', 'Documentos del plan') },
      { screen: 'General letters', go: card('General Letters', 'Cartas generales') },
      { screen: 'Letter filters', go: filter },
      {
        screen: 'Filtered letters',
        async go(app) {
          await app.press(app.say('Last 3 months', 'Últimos 3 meses'));
          await apply(app);
        },
      },
      { screen: 'Billing letters', go: card('Billing Letters', 'Cartas de facturación') },
      { screen: 'Claims letters', go: card('Claims Letters', 'Cartas de reclamaciones') },
      { screen: 'Grievances and appeals', go: card('Grievances and Appeals', 'Quejas y apelaciones') },
      { screen: 'Authorizations', go: card('Authorizations', 'Autorizaciones') },
      { screen: 'Tax documents', go: card('Tax Documents', 'Documentos de impuestos') },
      { screen: 'Delivery preference', go: (app) => app.pressId('documents.tax.communicationPreferences.link') },
    ],
  },
  {
    name: 'documents, Tolva',
    member: 'tanya.brooks',
    exceptions: [
      {
        finding: /are called alike: button "(Notice (date|type)|Provider|Reference)"/,
        reason: 'Each explains the same line of another notice.',
      },
    ],
    stops: [
      { screen: 'Documents', go: (app) => app.menu(app.say('Documents', 'Documentos')) },
      { screen: 'Plan documents', go: card('Plan Documents', 'Documentos del plan') },
      { screen: 'Forms', go: (app) => app.link('/forms') },
      { screen: 'Notices of action', go: card('Notices of Action', 'Avisos de acción') },
      { screen: 'Notice filters', go: filter },
      {
        screen: 'Notice tooltip',
        async go(app) {
          await apply(app);
          await app.press(app.say('Notice date', 'Fecha del aviso'));
        },
      },
    ],
  },
  {
    name: 'documents, none yet',
    member: 'maria.alvarez',
    stops: [
      {
        screen: 'No letters',
        async go(app) {
          await app.sandbox.answer('GET_GENERAL_NOTIFICATION_DOCUMENTS', { data: [] });
          await app.menu(app.say('Documents', 'Documentos'));
          await app.press(app.say('General Letters', 'Cartas generales'));
        },
      },
      {
        screen: 'No tax documents',
        async go(app) {
          await app.sandbox.answer('GET_TAX_DOCUMENTS', { topics: [] });
          await card('Tax Documents', 'Documentos de impuestos')(app);
        },
      },
    ],
  },
];
