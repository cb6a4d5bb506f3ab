import type { App } from '../support/App';
import type { TourWalk } from './types';

const loaded = (app: App) => app.byId('dashboard.actionItems').waitFor();

const scrollBy = (distance: number) => (app: App) =>
  app.byId('dashboard.homeScreen.scrollView').evaluate((view, by) => void (view.scrollTop += by), distance);

const scrollTo = (testID: string) => (app: App) =>
  app
    .byId(testID)
    .first()
    .evaluate((view) => view.scrollIntoView());

const guideStep = (screen: string) => ({
  screen,
  go: (app: App) =>
    app
      .byId('dashboard.digitalCareGuideDrawer')
      .getByTestId(/nextButton$/)
      .click(),
});

async function answerShown(app: App): Promise<void> {
  const drawer = app.byId('dashboard.genAiQueryResultDrawer');
  await drawer.frameLocator('iframe').getByRole('heading').waitFor();
  await app.byId('dashboard.genAiQueryResultDrawer.loading').waitFor({ state: 'detached' });
}

export const dashboard: TourWalk[] = [
  {
    name: 'home, commercial',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Home', go: loaded },
      { screen: 'Sections', go: scrollBy(700) },
      { screen: 'Pharmacy and rewards', go: scrollTo('kestrovarx.dashboard.header') },
      { screen: 'Action items', go: (app) => app.pressId('dashboard.actionItems.viewAll') },
      { screen: 'Remove an item', go: (app) => app.press(app.say(/^Remove:/, /^Quitar:/)) },
      {
        screen: 'No past items',
        async go(app) {
          await app.pressId('dashboard.actionItem.cancel');
          await app.tab(app.say('Past', 'Pasadas'));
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
  {
    name: 'assistant home',
    member: 'june.abara',
    exceptions: [
      { finding: /opens WELLNESS_TAB.*next step/, reason: 'Her action plan is idle, which My Health asks about.' },
    ],
    stops: [
      { screen: 'Introduction', go: (app) => app.byId('dashboard.genAiWelcomeDrawer').waitFor() },
      { screen: 'Assistant', go: (app) => app.press(app.say('Explore now', 'Explorar ahora')) },
      { screen: 'History', go: (app) => app.pressId('dashboard.genAiMostRecent.viewAll') },
      {
        screen: 'Answer',
        async go(app) {
          await app.press(app.say(/urgent care/, /urgencia/));
          await answerShown(app);
        },
      },
      {
        screen: 'Floating button',
        async go(app) {
          await app.pressId('dashboard.genAiQueryResultDrawer.closeButton');
          await app.menu();
          await app.byId('app.genAiButton').waitFor();
        },
      },
    ],
  },
  {
    name: 'assistant section',
    member: 'maria.alvarez',
    flags: { ACTIVE_CHALLENGES: true, GENERATIVE_AI: true, GENERATIVE_AI_LANDING_PAGE_REDESIGN: true },
    exceptions: [
      {
        finding: /^Minimised: \d are called alike/,
        reason: 'The buttons that have scrolled away stand in the header.',
      },
      {
        finding: /^Minimised: button "(ID Card|Messages).*: does nothing/,
        pass: 'presses',
        reason: 'To press the one that has scrolled away, the pass brings it back, and the header goes.',
      },
    ],
    stops: [
      { screen: 'Home', go: loaded },
      { screen: 'Minimised', go: scrollBy(400) },
    ],
  },
  {
    name: 'assistant banner, maintenance',
    member: 'devon.pike',
    flags: { GENERATIVE_AI_MAINTENANCE: true },
    stops: [
      { screen: 'Banner', go: loaded },
      { screen: 'Maintenance', go: (app) => app.pressId('dashboard.homeScreen.genAiBanner') },
    ],
  },
  {
    name: 'assistant web page',
    member: 'devon.pike',
    flags: { GENERATIVE_AI_LANDING_PAGE_TILE_LAYOUT: true },
    stops: [
      {
        screen: 'Landing page',
        async go(app) {
          await app.pressId('dashboard.homeScreen.genAiBanner');
          await app
            .byId('dashboard.genAiWebView')
            .frameLocator('iframe')
            .getByRole('button', { name: app.say('Send', 'Enviar') })
            .waitFor();
        },
      },
    ],
  },
  {
    name: 'care guide',
    member: 'nora.lindqvist',
    stops: [
      { screen: 'Medicare home', go: loaded },
      { screen: 'Welcome', go: (app) => app.pressId('dashboard.onboardingGuideAlert.link') },
      ...['Primary care', 'Preventive care', 'Extras', 'Prescriptions', 'Summary'].map(guideStep),
    ],
  },
  {
    name: 'legacy home',
    member: 'ruth.okafor',
    flags: { MANAGED_LONG_TERM_CARE_BANNER: true, MARKET_DECOMMISSION: true },
    stops: [
      {
        screen: 'Plan has ended',
        go: (app) =>
          app.sees(app.say('Your long-term care plan has ended', 'Su plan de atención a largo plazo terminó')),
      },
      { screen: 'Home', go: (app) => app.press(app.say('Close', 'Cerrar')) },
      { screen: 'Plan usage', go: scrollTo('dashboard.planProgressSwiper') },
      { screen: 'Claims and pharmacy', go: scrollTo('dashboard.claims.title') },
      { screen: 'Action items', go: (app) => app.pressId('dashboard.actionItems.manageAllActions') },
    ],
  },
];
