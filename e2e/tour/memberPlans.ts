/*
 * Walks members through action plans at different points: choosing one, being asked about it,
 * working on a challenge, finishing the last step and planning meals. Links lead to whole screens,
 * while small builders turn a plan, a step and an activity into the test id to press. Those ids
 * come from the plan catalog's own functions, so the walks follow the catalog when its ids change.
 * What a walk can reach depends on the state of its member, so members are not interchangeable.
 */
import { Engagement } from '@core/models';
import { activityIdOf, taskIdOf } from '@sdks/myhealthdashboard/content/planCatalog';

import type { App } from '../support/App';
import type { TourWalk } from './types';

const { EAT_HEALTHY, INCREASE_ENERGY, REDUCE_STRESS, SLEEP_BETTER } = Engagement.ActionPlanId;

/**
 * For example, `id('setup')` gives `engagement.actionPlans.setup`.
 */
const id = (part: string) => `engagement.actionPlans.${part}`;
const plan = (actionPlanId: string) => `/engagement/actionPlanSetup?actionPlanId=${actionPlanId}`;
const progress = (app: App) => app.link('/engagement/actionPlans/progress');
/** Lies beneath the others, and what fails there shows there. */
const dashboard = { screen: 'Dashboard', go: (app: App) => app.link('/healthdashboard') };
/**
 * Presses a step on the progress screen, so that screen has to be open already.
 */
const step = (planId: string, order: number) => (app: App) => app.pressId(id(`step.${taskIdOf(planId, order)}`));
/**
 * An activity's id is built from its step's id. `activity(REDUCE_STRESS, 2, 1)` first finds the
 * task for step 2 and then the activity at position 1 in it, so step 2 has to be opened before.
 */
const activity = (planId: string, order: number, position: number) => (app: App) =>
  app.pressId(id(`activity.${activityIdOf(taskIdOf(planId, order), position)}`));

/**
 * Without a `pass` it is accepted in whichever pass is running. It is shared by the walks that
 * meet the question.
 */
const optionalQuestion = {
  finding: /memberMess\w+ failed: after .* no failure is shown/,
  reason: 'The question about the plan is left out on failure, and nobody waits for its answer to arrive.',
};

/**
 * The "Device prompt" pattern can be anchored at the start because `Walker.judge` puts the name of
 * the stop first in each finding. Renaming that stop would make the exception miss.
 */
export const memberPlans: TourWalk[] = [
  {
    name: 'member plans, choosing',
    member: 'frank.dillard',
    exceptions: [
      optionalQuestion,
      {
        finding: /^Device prompt: /,
        pass: 'presses',
        reason: 'It belongs to the start of the plan, which has begun when the walk is taken again.',
      },
    ],
    stops: [
      {
        screen: 'Invitation',
        async go(app) {
          await app.link('/healthdashboard');
          await app.sees(app.say('Ready for a change?', '¿Quiere un cambio?'));
        },
      },
      { screen: 'Plans', go: (app) => app.press(app.say(/^Yes$/, /^Sí$/)) },
      { screen: 'Start', go: (app) => app.press(app.say(/^Add Eat Healthy/, /^Agregar Comer sano/)) },
      { screen: 'Device prompt', go: (app) => app.pressId(id('setup')) },
      { screen: 'New plan', go: (app) => app.press(app.say('Not Now', 'Ahora no')) },
    ],
  },
  {
    name: 'member plans, at rest',
    member: 'june.abara',
    exceptions: [
      optionalQuestion,
      {
        finding: /second press .* sends CONSUME_ACTION_PLAN_CONTENT/,
        pass: 'presses',
        reason: 'It opens an article that lay beneath the question, which only counts it as opened.',
      },
    ],
    stops: [
      {
        screen: 'Question about the plan',
        async go(app) {
          // Leaves the screen shown after sign-in before the dashboard is opened by its link,
          // where the question is then awaited.
          await app.press(app.say('Explore now', 'Explorar ahora'));
          await app.link('/healthdashboard');
          await app.sees(app.say('Ready for the next step?', '¿Quiere dar el próximo paso?'));
        },
      },
    ],
  },
  {
    name: 'member plans, a challenge',
    member: 'ruth.okafor',
    stops: [
      { screen: 'Dashboard with a plan', go: (app) => app.link('/healthdashboard') },
      { screen: 'Progress', go: progress },
      { screen: 'Step', go: step(REDUCE_STRESS, 2) },
      { screen: 'How is it going', go: activity(REDUCE_STRESS, 2, 1) },
      { screen: 'Challenge under way', go: (app) => app.press(app.say('I need more time', 'Necesito más tiempo')) },
      { screen: 'Rate the activity', go: (app) => app.pressId(id('finish')) },
      {
        screen: 'Reward',
        async go(app) {
          // The answer comes first, and only then is the rating sent on to the reward.
          await app.pressId('engagement.activityRate.yes');
          await app.pressId('engagement.activityRate.continue');
        },
      },
    ],
  },
  {
    name: 'member plans, the last step',
    member: 'walter.brandt',
    stops: [
      dashboard,
      {
        screen: 'New challenge',
        async go(app) {
          // Passes three screens in one stop, in the order in which each offers the next:
          // progress, step 3, then its activity 1. The challenge walk makes a stop of each
          // instead.
          await progress(app);
          await step(SLEEP_BETTER, 3)(app);
          await activity(SLEEP_BETTER, 3, 1)(app);
        },
      },
      { screen: 'Start the challenge', go: (app) => app.press(app.say(/^How much sleep/, /^Cuánto sueño/)) },
      {
        screen: 'What it earns',
        async go(app) {
          // Declines the challenge offered at the stop before, so that the activity beneath can be
          // used again.
          await app.press(app.say("I'll Do It Later", 'Lo haré después'));
          await app.press(app.say('What this activity earns', 'Lo que se gana con esta actividad'));
        },
      },
      {
        screen: 'Another plan',
        async go(app) {
          // Closes what the stop before opened before the link leads away.
          await app.press(app.say('Close', 'Cerrar'));
          await app.link('/engagement/actionPlans/change');
        },
      },
      {
        screen: 'Replace the plan',
        async go(app) {
          // The link carries the id of a plan other than the one under way, so the same button
          // that starts a first plan leads here to replacing one.
          await app.link(plan(EAT_HEALTHY));
          await app.pressId(id('setup'));
        },
      },
      { screen: 'Rate the plan', go: (app) => app.link('/engagement/actionPlans/rate') },
    ],
  },
  {
    name: 'member plans, meals',
    member: 'tanya.brooks',
    stops: [
      dashboard,
      { screen: 'Progress with food', go: progress },
      {
        screen: 'Meals',
        async go(app) {
          // Relies on the stop before having left the progress screen open.
          await step(INCREASE_ENERGY, 3)(app);
          await activity(INCREASE_ENERGY, 3, 1)(app);
          await app.press(app.say('I need more time', 'Necesito más tiempo'));
        },
      },
      { screen: 'Meals of a day', go: (app) => app.press(app.say('Day 1', 'Día 1')) },
    ],
  },
];
