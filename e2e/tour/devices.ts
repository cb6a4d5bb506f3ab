import { HEALTH_STORE } from '../support/phone';
import type { TourWalk } from './types';

const addDevice = 'engagement.activityTracking.manageDevices';

const spokenWhole = {
  finding: /label-content-name-mismatch.*engagement\./,
  reason: 'A line or a day is spoken as a sentence, with the unit after its value.',
};

export const devices: TourWalk[] = [
  {
    name: 'devices, tracking',
    member: 'walter.brandt',
    exceptions: [spokenWhole],
    stops: [
      { screen: 'Activity tracker', go: (app) => app.link('/healthdashboard') },
      { screen: 'Sleep', go: (app) => app.pressId('engagement.activityTracking.sleep') },
      { screen: 'Sleep by year', go: (app) => app.pressId('engagement.activityTracking.year') },
      {
        screen: 'Weight by month',
        async go(app) {
          await app.pressId('engagement.activityTracking.tab.weight');
          await app.pressId('engagement.activityTracking.month');
        },
      },
      { screen: 'Steps without a device', go: (app) => app.pressId('engagement.activityTracking.tab.steps') },
    ],
  },
  {
    name: 'devices, connecting',
    member: 'walter.brandt',
    exceptions: [
      spokenWhole,
      {
        finding: /button "(Connect|Conectar) (Apple Health|Health Connect)": does not stop loading/,
        reason: 'It waits for the answer to the phone’s own question, which the tour leaves open.',
      },
      {
        finding: /cut off: "devices\.example"/,
        reason: 'The browser’s bar has one line for a host, as every browser’s has.',
      },
    ],
    stops: [
      {
        screen: 'Devices and apps',
        async go(app) {
          await app.link('/healthdashboard');
          await app.pressId(addDevice);
        },
      },
      { screen: 'Connect the phone', go: (app) => app.pressId(`engagement.devices.${HEALTH_STORE}`) },
      {
        screen: 'Connecting in the browser',
        async go(app) {
          await app.back();
          await app.pressId('engagement.devices.fitbit');
        },
      },
      {
        screen: 'Vendor’s page',
        async go(app) {
          await app.press(app.say('Cancel', 'Cancelar'));
          await app.pressId('engagement.devices.garmin');
        },
      },
      {
        screen: 'What the new device tracks',
        async go(app) {
          await app.page.frameLocator('iframe').getByRole('link', { name: 'Allow' }).click();
          await app.sees(app.say('Choose what Garmin keeps track of.', 'Elija qué registra Garmin.'));
        },
      },
    ],
  },
  {
    name: 'devices, reports',
    member: 'ruth.okafor',
    exceptions: [
      spokenWhole,
      { finding: /^Day of the activity: button "Select Date".*does nothing/, reason: 'No day has been chosen yet.' },
      {
        finding: /bhrControllerGetBhrIncentives failed: offers no retry/,
        pass: 'shape faults',
        reason: 'An answer without programs is how the back end says that there are none.',
      },
    ],
    stops: [
      {
        screen: 'Add a device',
        go: (app) => app.link('/healthdashboard'),
      },
      {
        screen: 'Nutrition',
        async go(app) {
          await app.link('/engagement/activityTracking');
          await app.pressId('engagement.activityTracking.tab.nutrition');
        },
      },
      { screen: 'Dental', go: (app) => app.pressId('engagement.activityTracking.tab.dental') },
      {
        screen: 'Report an activity',
        async go(app) {
          await app.pressId('engagement.activityTracking.tab.steps');
          await app.pressId('engagement.activityTracking.report');
        },
      },
      { screen: 'Day of the activity', go: (app) => app.press(/^(Calendar|Calendario), /) },
      {
        screen: 'Report with errors',
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('engagement.activityTracking.submit');
        },
      },
      { screen: 'Report sleep', go: (app) => app.link('/engagement/selfReported?activityId=SLEEP') },
    ],
  },
];
