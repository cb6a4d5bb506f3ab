import type { TourWalk } from './types';

export const incentives: TourWalk[] = [
  {
    name: 'incentives and the pharmacy tab',
    member: 'devon.pike',
    stops: [
      {
        screen: 'Pharmacy',
        go: (app) => app.tab(app.say('Pharmacy', 'Farmacia')).then(() => app.page.locator('iframe').waitFor()),
      },
      {
        screen: 'Coming soon',
        go: (app) => app.link('/incentives/challenges').then(() => app.sees(app.say('soon', 'pronto'))),
      },
      {
        screen: 'Plan selection',
        async go(app) {
          await app.back();
          await app.link('/incentives/landing');
          await app.pressId('incentives.incentivesPlanSelection.planType');
          await app.press('National Dental Plus');
          await app.press(app.say('Done', 'Listo'));
        },
      },
      {
        screen: 'Rewards failed',
        async go(app) {
          await app.sandbox.fail({ kind: 'status', operation: 'GET_INCENTIVE_TOKEN', status: 503, times: 1 });
          await app.pressId('incentives.incentivesPlanSelection.nextButton');
          await app.byId('incentives.error').waitFor();
        },
      },
      {
        screen: 'Rewards',
        async go(app) {
          await app.press(app.say('Please try again', 'Vuelve a intentarlo'));
          await app.byId('rewards.view').frameLocator('iframe').getByRole('button').waitFor();
        },
      },
      {
        screen: 'Profile prompt',
        go: (app) => app.byId('rewards.view').frameLocator('iframe').getByRole('button').click(),
      },
    ],
  },
];
