import { isIPhone } from '../support/phone';
import type { TourWalk } from './types';

export const afterLogin: TourWalk[] = [
  {
    name: 'Interstitials',
    member: 'lena.voss',
    flags: { ORGAN_DONOR_REGISTRY: true },
    stops: [
      {
        screen: 'Organ donor registry',
        go: (app) => app.sees(app.say('Donate Life Registry', 'Registro de Donar Vida')),
      },
      {
        screen: 'Profile invitation',
        go: (app) => app.pressId('interstitialscreens.organDonorRegistration.skipButton'),
      },
      {
        screen: 'Intervention',
        go: async (app) => {
          await app.pressId('interstitialscreens.lerd.laterButton');
          await app.link('/intervention?interventionId=intv-2041');
          await app.sees(app.say('Following up on your call', 'Seguimiento de su llamada'));
        },
      },
    ],
  },
  {
    name: 'Plan switcher',
    member: 'hector.salas',
    stops: [
      { screen: 'Plan has ended', go: (app) => app.byId('switcherMessage.stayHere').waitFor() },
      {
        screen: 'Notifications question',
        go: async (app) => {
          await app.pressId('switcherMessage.stayHere');
          await app.page.evaluate(`localStorage.removeItem('permissions/notifications')`);
          await app.link('/about');
          await app.pressId('about.aboutLanding.PrivacyPolicy');
          await app.back();
          await app.back();
          await app.byId('pushNotifications.notificationsAskPopup.popup').waitFor();
        },
      },
      {
        screen: 'Inactivity',
        go: async (app) => {
          // Apple wants no way out of this question but its own.
          if (isIPhone) await app.press(app.say('Continue', 'Continuar'));
          else await app.pressId('pushNotifications.notificationsAskPopup.buttonDecline');
          // Playwright's clock stands at 1970 until it is set, and the app may look at it meanwhile.
          await app.page.evaluate(() => {
            const { now } = Date;
            Date.now = () => now() + 13.2 * 60_000;
          });
          await app.byId('activityMonitor.popup').waitFor();
        },
      },
    ],
  },
];
