/*
 * Describes a walk through the screens about the app, from its landing page to the questions and a
 * portal page. The stops depend on their order: some press a row of the page that the previous
 * stop left open, some first go back, and those that follow a link start afresh.
 */
import type { App } from '../support/App';
import type { TourWalk } from './types';

/**
 * Goes back once before pressing, so it fits a stop that follows a screen one step below the
 * landing page.
 */
const row = (id: string) => async (app: App) => {
  await app.back();
  await app.pressId(id);
};

export const about: TourWalk[] = [
  {
    name: 'About',
    member: 'maria.alvarez',
    stops: [
      {
        screen: 'About',
        go: async (app) => {
          await app.menu();
          await app.link('/about');
          await app.sees(app.say('About Us', 'Quiénes somos'));
        },
      },
      { screen: 'Privacy', go: (app) => app.pressId('about.aboutLanding.PrivacyPolicy') },
      { screen: 'Privacy notice', go: (app) => app.press(app.say('Consumer Privacy', 'privacidad del consumidor')) },
      {
        screen: 'Legal',
        go: async (app) => {
          // The privacy notice lies two steps below the landing page: this goes back to the
          // privacy page, and `row` goes back once more.
          await app.back();
          await row('about.aboutLanding.Legal')(app);
        },
      },
      { screen: 'Web page', go: row('about.aboutLanding.WasteFraudAbuse') },
      {
        screen: 'Questions',
        go: async (app) => {
          await app.link('/about/faq');
          await app.sees(app.say('Video Chat FAQs', 'videoconsultas'));
        },
      },
      { screen: 'App questions', go: (app) => app.pressId('about.faqLanding.TavrinFAQs') },
      { screen: 'Questions about a new name', go: (app) => app.link('/about/rebrandfaq') },
      {
        screen: 'Portal page',
        go: async (app) => {
          await app.link('/contactus');
          // Waits for an element inside the frame, since the web view itself may be there before
          // its page has loaded.
          await app.byId('commonui.webview').frameLocator('iframe').locator('#pdf').waitFor();
        },
      },
    ],
  },
];
