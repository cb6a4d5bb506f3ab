import type { App } from '../support/App';
import { HEALTH_STORE, isIPhone } from '../support/phone';
import { dashboardFlags } from './actionPlans';
import type { TourWalk } from './types';

const tracking = async (app: App) => {
  await app.link('/healthdashboard');
  await app.pressId('activityTrackingModule.link');
};

export const activityTracking: TourWalk[] = [
  {
    name: 'activity tracking',
    member: 'maria.alvarez',
    flags: dashboardFlags,
    stops: [
      { screen: 'Steps', go: tracking },
      { screen: 'Missing data', go: (app) => app.pressId('missingDataLink.link') },
      {
        screen: 'Activities as steps',
        async go(app) {
          await app.systemBack();
          await app.pressId('stepsConversionChart.link');
        },
      },
      {
        screen: 'Dental',
        async go(app) {
          await app.systemBack();
          await app.tab('Dental');
        },
      },
      { screen: 'Badges', go: (app) => app.pressId('activityTrackingLanding.badges') },
      { screen: 'One badge', go: (app) => app.pressId('badgesLanding.badge.LEARN') },
    ],
  },
  {
    name: 'activity tracking, devices',
    member: 'maria.alvarez',
    flags: dashboardFlags,
    exceptions: [
      {
        finding: /^Partner’s site: cut off: "devices\.example"/,
        reason: 'The browser’s bar has one line for a host, as every browser’s has.',
      },
      {
        finding: /^Phone’s health store: button "Connect.*does not stop loading/,
        reason: 'It waits for the answer to the phone’s own question, which the tour leaves open.',
      },
    ],
    stops: [
      {
        screen: 'Devices',
        async go(app) {
          await tracking(app);
          await app.pressId('connectedIntegrations.addDevice');
        },
      },
      // Apple Health needs no explanation.
      ...(isIPhone
        ? []
        : [{ screen: 'Health Connect', go: (app: App) => app.press(/^(How to set up|Cómo configurar)/) }]),
      {
        screen: 'Phone’s health store',
        async go(app) {
          if (!isIPhone) await app.back();
          await app.pressId(`integrationItem.switch.${HEALTH_STORE}`);
        },
      },
      {
        screen: 'Partner’s site',
        async go(app) {
          await app.systemBack();
          await app.pressId('integrationItem.switch.fitbit');
        },
      },
      {
        screen: 'Which device counts',
        async go(app) {
          await app.page.frameLocator('iframe').getByRole('link', { name: 'Allow' }).click();
          await app.sees(app.say('Which device counts?', '¿Qué dispositivo cuenta?'));
        },
      },
    ],
  },
];
