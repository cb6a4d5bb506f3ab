import { Engagement } from '@core/models';
import { taskIdOf } from '@sdks/myhealthdashboard/content/planCatalog';

import type { App } from '../support/App';
import type { TourWalk } from './types';

const { EAT_HEALTHY, GET_ACTIVE, INCREASE_ENERGY, SLEEP_BETTER } = Engagement.ActionPlanId;

/** Whichever generation of screens the member has otherwise. */
export const dashboardFlags = { MIGRATION_ACTION_PLANS: true, MIGRATION_MY_HEALTH_DASHBOARD_LANDING: true };

const dashboard = async (app: App) => {
  await app.link('/healthdashboard');
  await app.sees(app.say('Your next step', 'Su próximo paso'));
};

const step = (planId: string, order: number) => (app: App) =>
  app.pressId(`stepSummaryCard.button.${taskIdOf(planId, order)}`);

export const actionPlans: TourWalk[] = [
  {
    name: 'action plans, a new one',
    member: 'maria.alvarez',
    flags: dashboardFlags,
    stops: [
      { screen: 'Dashboard', go: dashboard },
      { screen: 'All plans', go: (app) => app.pressId('actionPlansModule.viewAll') },
      { screen: 'Steps of a plan', go: (app) => app.pressId(`actionPlanCard.preview.${EAT_HEALTHY}`) },
      {
        screen: 'Start',
        async go(app) {
          await app.systemBack();
          await app.pressId(`actionPlanCard.start.${EAT_HEALTHY}`);
        },
      },
      { screen: 'Switch plans', go: (app) => app.pressId('actionPlanStart.start') },
      { screen: 'Link a device', go: (app) => app.pressId('actionPlanStart.switch') },
      { screen: 'Plan without a device', go: (app) => app.pressId('linkDeviceScreen.skip') },
    ],
  },
  {
    name: 'action plans, under way',
    member: 'maria.alvarez',
    flags: dashboardFlags,
    stops: [
      {
        screen: 'Plan',
        async go(app) {
          await dashboard(app);
          await app.pressId('activeActionPlan.nextStep');
        },
      },
      { screen: 'Step', go: step(GET_ACTIVE, 2) },
      { screen: 'Challenge', go: (app) => app.press(app.say(/^Walk after lunch/, /^Camine después del almuerzo/)) },
      { screen: 'What it earns', go: (app) => app.pressId('challengeRewardsTooltip.button') },
      {
        screen: 'Rate activity',
        async go(app) {
          await app.systemBack();
          await app.pressId('actionPlanActivityCommon.finish');
        },
      },
      {
        screen: 'Badge',
        async go(app) {
          await app.pressId('actionPlanRateActivity.helpful');
          await app.pressId('actionPlanRateActivity.submitButton');
        },
      },
    ],
  },
  {
    name: 'action plans, Tolva',
    member: 'tanya.brooks',
    flags: dashboardFlags,
    stops: [
      {
        screen: 'Meal plan',
        async go(app) {
          await dashboard(app);
          await app.pressId('activeActionPlan.nextStep');
          await step(INCREASE_ENERGY, 3)(app);
          await app.press(app.say(/^A week of steady/, /^Una semana de energía/));
        },
      },
    ],
  },
  {
    name: 'action plans, the last step',
    member: 'walter.brandt',
    flags: dashboardFlags,
    stops: [
      {
        screen: 'Last step',
        async go(app) {
          await dashboard(app);
          await app.pressId('activeActionPlan.nextStep');
          await step(SLEEP_BETTER, 3)(app);
        },
      },
      {
        screen: 'Rate plan',
        async go(app) {
          await app.press(app.say(/^Five evenings/, /^Cinco noches/));
          await app.pressId('actionPlanActivityCommon.finish');
          await app.pressId('actionPlanRateActivity.helpful');
          await app.pressId('actionPlanRateActivity.submitButton');
          await app.pressId('actionPlanRewardBadgeAlert.close');
        },
      },
    ],
  },
];
