import type { App } from '../support/App';
import type { TourWalk } from './types';

const loaded = (app: App) => app.byId('dashboard.actionItems').waitFor();

const scrollBy = (distance: number) => (app: App) =>
  app.byId('dashboard.homeScreen.scrollView').evaluate((view, by) => void (view.scrollTop += by), distance);

export const dashboard: TourWalk[] = [
  {
    name: 'home, commercial',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Home', go: loaded },
      { screen: 'Sections', go: scrollBy(700) },
      { screen: 'Pharmacy and rewards', go: scrollBy(700) },
      { screen: 'Action items', go: (app) => app.pressId('dashboard.actionItems.viewAll') },
      { screen: 'Remove an item', go: (app) => app.press(app.say(/^Remove:/, /^Quitar:/)) },
      {
        screen: 'No past items',
        async go(app) {
          await app.pressId('dashboard.actionItem.cancel');
          await app.tab(app.say('Past', 'Anteriores'));
        },
      },
    ],
  },
  {
    name: 'home, Tolva',
    member: 'tanya.brooks',
    stops: [
      { screen: 'Home', go: loaded },
      { screen: 'Sections', go: scrollBy(700) },
      { screen: 'Action items', go: (app) => app.pressId('dashboard.actionItems.viewAll') },
    ],
  },
  {
    name: 'home, notifications and alerts',
    member: 'owen.castell',
    flags: { NATIONS_BENEFITS_DISCLAIMER: true },
    stops: [
      { screen: 'First notification', go: (app) => app.byId('dashboard.inAppNotification').waitFor() },
      { screen: 'Second notification', go: (app) => app.press(app.say('Got it', 'Entendido')) },
      {
        screen: 'Alerts',
        async go(app) {
          await app.press(app.say('No, thanks', 'No, gracias'));
          await app.press(app.say('Show more', 'Mostrar más'));
        },
      },
      {
        screen: 'Seeded card',
        go: (app) => app.byId('dashboard.sectioncard.PRESCRIPTION_ORDERS').scrollIntoViewIfNeeded(),
      },
    ],
  },
  {
    name: 'home, plan has ended',
    member: 'hector.salas',
    stops: [
      { screen: 'Home', go: (app) => app.pressId('switcherMessage.stayHere') },
      { screen: 'All caught up', go: scrollBy(500) },
    ],
  },
];
