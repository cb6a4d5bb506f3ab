import type { App } from '../support/App';
import type { TourWalk } from './types';

const search = (app: App, text: string) => app.page.getByPlaceholder(/\?$/).filter({ visible: true }).fill(text);
const close = (app: App) => app.press(app.say('Close', 'Cerrar'));

export const communityResources: TourWalk[] = [
  {
    name: 'community resources',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Community resources', go: (app) => app.menu(app.say('Community Resources', 'Recursos comunitarios')) },
      {
        screen: 'Categories',
        async go(app) {
          await app.press(app.say('Find programs', 'Buscar programas'));
          await app.sees(app.say('Housing', 'Vivienda'));
        },
      },
      { screen: 'No suggestions', go: (app) => search(app, 'piano') },
      { screen: 'Suggestions', go: (app) => search(app, app.say('help', 'ayuda')) },
      {
        screen: 'Filter programs',
        async go(app) {
          await app.press(app.say('View all', 'Ver todo'));
          await app.press(app.say('Filter', 'Filtrar'));
          await app.press(app.say('Children', 'Niños'));
          await app.press(app.say('Adults', 'Adultos'));
        },
      },
      { screen: 'Programs', go: (app) => app.pressId('communityResources.filterResources.submitButton') },
      { screen: 'Program details', go: (app) => app.pressId('communityResources.result') },
      { screen: 'Hours', go: (app) => app.press(app.say('Hours', 'Horario')) },
      {
        screen: 'Location',
        async go(app) {
          await close(app);
          await app.press(app.say(/^Location$/, /^Ubicación$/));
        },
      },
    ],
  },
];
