/*
 * Walks from the pharmacy tab through the choice of a plan to the rewards, which are shown in an
 * iframe. The back end is first made to answer that the member is pending and is then healed, so
 * the same button leads to an alert and later to the rewards.
 */
import type { TourWalk } from './types';

/**
 * The exception holds only in the pass "shape faults"; the same finding in another pass is still
 * reported.
 */
export const incentives: TourWalk[] = [
  {
    name: 'incentives and the pharmacy tab',
    member: 'devon.pike',
    exceptions: [
      {
        finding: /GET_INCENTIVE_ELIGIBILITY failed: offers no retry/,
        pass: 'shape faults',
        reason: 'An answer need not list the plans. The rewards then open without a choice.',
      },
    ],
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
        screen: 'List of plans',
        async go(app) {
          await app.back();
          await app.link('/incentives/landing');
          await app.pressId('incentives.incentivesPlanSelection.planType');
        },
      },
      {
        screen: 'Plan selection',
        async go(app) {
          await app.press('Guild Dental Choice');
          await app.press(app.say('Done', 'Listo'));
        },
      },
      {
        screen: 'Rewards pending',
        async go(app) {
          // Has to be set before the button is pressed, or the request would already have its
          // ordinary answer.
          await app.sandbox.answer('GET_INCENTIVE_TOKEN', { memberStatus: 'pending' });
          await app.pressId('incentives.incentivesPlanSelection.nextButton');
          await app.byId('incentives.eligibilityAlert').waitFor();
        },
      },
      {
        screen: 'Rewards',
        async go(app) {
          // Healing comes before the second press, so that the pending answer no longer stands in
          // the way.
          await app.sandbox.heal();
          await app.pressId('incentives.back');
          await app.pressId('incentives.incentivesPlanSelection.nextButton');
          // Waits for a button inside the frame, because the iframe element exists before its
          // content has loaded.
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
