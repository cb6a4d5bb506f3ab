/*
 * Runs the action plans end to end: invitation, choice of a plan, its steps and activities,
 * rating, and the end of a plan. Each test signs in as a member whose data already stands at the
 * point it needs, then moves on by controls or links. The ids of steps and activities are computed
 * with the plan catalog's own functions. `sandbox` makes chosen requests fail and lists those that
 * were sent.
 */
import { Engagement } from '@core/models';
import { activityIdOf, taskIdOf } from '@sdks/myhealthdashboard/content/planCatalog';

import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

const { EAT_HEALTHY, INCREASE_ENERGY, REDUCE_STRESS, SLEEP_BETTER } = Engagement.ActionPlanId;

const id = (part: string) => `engagement.actionPlans.${part}`;
/**
 * `order` counts from 1: `stepOf(EAT_HEALTHY, 1)` is `engagement.actionPlans.step.` followed by
 * the task id of the plan's first step.
 */
const stepOf = (planId: string, order: number) => id(`step.${taskIdOf(planId, order)}`);
/**
 * An activity is numbered within its step, so its id is made from the step's task id and its
 * position there.
 */
const activityOf = (planId: string, order: number, position: number) =>
  id(`activity.${activityIdOf(taskIdOf(planId, order), position)}`);

/**
 * Works from the page that lists the plan's steps: the step is pressed first to reach its
 * activity.
 */
async function openActivity(app: App, planId: string, order: number, position: number) {
  await app.pressId(stepOf(planId, order));
  await app.pressId(activityOf(planId, order, position));
}

test('an invitation leads to the plans, does not return, and the chosen plan begins with its first step', async ({
  app,
  sandbox,
}) => {
  await app.signIn('frank.dillard', '/healthdashboard');
  await app.sees('Ready for a change?');
  await app.press('Yes');
  await app.press('Add Eat Healthy');
  // Fails one request only, so the first setup shows the error and `Try Again` goes through.
  await sandbox.fail({ kind: 'status', operation: 'REGISTER_ACTION_PLAN', status: 500, times: 1 });
  await app.pressId(id('setup'));
  await app.sees(/there was an issue updating your plan/);
  await app.press('Try Again');
  // Looks for the heading inside the focused element: what appears after the retry has to take the
  // focus itself.
  await expect(app.page.locator(':focus').getByRole('heading')).toBeVisible();
  await app.press('Not Now');

  await expect(app.byId(stepOf(EAT_HEALTHY, 1))).toBeEnabled();
  await expect(app.byId(stepOf(EAT_HEALTHY, 2))).toBeDisabled();
  await app.back();
  await app.sees('Know your plate');
  // A direct link to step 2 must not unlock it while step 1 is still open.
  await app.link(`/engagement/actionPlans/step?stepId=${taskIdOf(EAT_HEALTHY, 2)}`);
  await expect(app.byId(stepOf(EAT_HEALTHY, 2))).toBeDisabled();

  await app.link('/healthdashboard');
  await app.sees('Know your plate');
  // An absence check could pass while the page is still loading, so the page settles first.
  await settle(app.page);
  await app.doesNotSee('Ready for the next step?');

  await app.pressId(id('nextStep'));
  await app.pressId(activityOf(EAT_HEALTHY, 1, 2));
  await expect(app.control(/^Play/)).toBeVisible();
  await app.pressId('healthNews.nextStep');
  await app.sees('Completed: Step 1');
});

test('without its texts there is no invitation', async ({ app, sandbox }) => {
  await app.signIn('frank.dillard');
  // Set before the dashboard is opened, and without the `times: 1` of the other failures, so it is
  // not limited to one request here.
  await sandbox.fail({
    kind: 'status',
    operation: '/api/commercial-content/member/public/api/tcp/utility/content/RN_EngageMessaging',
    status: 500,
  });
  await app.link('/healthdashboard');
  // Seeing other content first shows that the dashboard did open, so the missing question is not
  // due to an empty page.
  await app.sees('Achieve a Healthy Weight');
  await settle(app.page);
  await app.doesNotSee('Ready for a change?');
});

// Both answers must put the question to rest; they differ in where they lead.
for (const [answer, next] of [
  ['Yes', 'Choose an activity'],
  ['Try a different plan', 'Other plans'],
] as const) {
  test(`asked about a plan without progress, the member answers "${answer}"`, async ({ app }) => {
    await app.signIn('june.abara');
    await app.press('Explore now');
    await app.link('/healthdashboard');
    await app.sees('Ready for the next step?');
    await app.press(answer);
    await app.sees(next);
    // Opens the dashboard a second time: once answered, the question must not return.
    await app.link('/healthdashboard');
    await settle(app.page);
    await app.doesNotSee('Ready for the next step?');
  });
}

test('another plan takes the place of the one under way only after a question', async ({ app }) => {
  await app.signIn('tanya.brooks', '/healthdashboard');
  await app.press('Try a new one');
  await app.press('Add Reduce Stress');
  await app.pressId(id('setup'));
  // Declining must leave the page usable, since the same button has to bring the question up
  // again.
  await app.press('Keep My Plan');
  await app.pressId(id('setup'));
  await app.press('Switch');
  await expect(app.byId(stepOf(REDUCE_STRESS, 1))).toBeEnabled();
});

test('a challenge is finished after its days: rating, reward and the next step', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.press('View Action Plan');
  await openActivity(app, REDUCE_STRESS, 2, 1);
  // The challenge was begun before the test, so opening it asks at once whether it is finished.
  await app.sees(/5 days ago\. Have you finished\?/);
  await app.press('Yes');

  await app.pressId('engagement.activityRate.yes');
  // Placed between the choice and `continue`, which sends the rating. The single failure must not
  // end the flow: after `Try Again` the reward appears.
  await sandbox.fail({ kind: 'status', operation: 'RATE_ACTION_PLAN_ACTIVITY', status: 503, times: 1 });
  await app.pressId('engagement.activityRate.continue');
  await app.sees(/there was an issue updating your plan/);
  await app.press('Try Again');
  await app.sees('Silver badge');
  await app.press('Continue');
  // Finishing the activity in step 2 unlocks step 3.
  await expect(app.byId(stepOf(REDUCE_STRESS, 3))).toBeEnabled();
});

test('a challenge opens its content once begun, and takes the place of another activity after a question', async ({
  app,
}) => {
  await app.signIn('walter.brandt', '/engagement/actionPlans/progress');
  await openActivity(app, SLEEP_BETTER, 3, 1);
  // Before the challenge is begun this press must not lead away, since the next one needs the same
  // page.
  await app.press(/^How much sleep is enough/);
  await app.press('Try This Challenge');
  await app.sees('You are now on the Five evenings without a screen.');
  await expect(app.text('Done!')).toBeFocused();
  await expect(app.page.getByRole('alert')).toHaveCount(0);
  // A challenge that has just begun cannot be finished yet, so its button is absent.
  await expect(app.byId(id('finish'))).toHaveCount(0);
  // The same text that led nowhere before now opens its article.
  await app.press(/^How much sleep is enough/);
  await expect(app.byId('healthNews.article')).toBeVisible();
  await app.back();

  // An article that the member has read, but not rated.
  await app.back();
  await app.pressId(activityOf(SLEEP_BETTER, 3, 2));
  await app.pressId('healthNews.nextStep');
  await app.sees('Was this helpful?');
  // Leaves without rating, so this activity is still under way when the first one is tried again
  // and the question about switching comes up.
  await app.back();
  await app.pressId(activityOf(SLEEP_BETTER, 3, 1));
  await app.pressId(id('tryThis'));
  await app.press('Switch Now');
  await app.sees('You are now on the Five evenings without a screen.');
});

test('the last step leads to the stars, which end the plan; back leads to the dashboard', async ({ app }) => {
  await app.signIn('walter.brandt', '/engagement/actionPlans/progress');
  await openActivity(app, SLEEP_BETTER, 3, 2);
  await app.pressId('healthNews.nextStep');
  await app.pressId('engagement.activityRate.yes');
  await app.pressId('engagement.activityRate.continue');
  // No step follows the third, so after the activity's reward the plan itself is rated.
  await app.press('Continue');

  await app.sees('Great Job!');
  await app.pressId(id('star.4'));
  await app.pressId(id('ratePlan'));
  await app.sees('Reward Points Earned');
  await app.press('Continue');
  await expect(app.control('Completed Sleep Well')).toBeVisible();
  // Back must lead to the dashboard and not into the rating that was just left.
  await app.back();
  await expect(app.byId('app.screen.title')).toHaveText('My Health Dashboard');
});

test('a meal plan shows its days and recipes, and is finished after its days', async ({ app }) => {
  await app.signIn('tanya.brooks', '/engagement/actionPlans/progress');
  await openActivity(app, INCREASE_ENERGY, 3, 1);
  // Putting off the finish keeps the plan open, so its days can be read before the button below
  // ends it.
  await app.press('I need more time');
  await app.press('Day 1');
  await app.press('Overnight oats with berries');
  await app.sees(/Ingredients/);
  await app.back();
  await app.pressId(id('finish'));
  await app.sees('Completed: Step 3');
});

test('a representative sees the plan and changes nothing', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock', '/engagement/actionPlans/progress');
  await settle(app.page);
  // Counts what signing in and loading have already sent, so that only later requests are judged.
  const before = (await sandbox.requests()).length;
  await openActivity(app, REDUCE_STRESS, 2, 1);
  await app.pressId(id('tryThis'));
  await settle(app.page);
  // Reads are expected; a request with another method counts as a write. Comparing the operation
  // names makes a failure tell which write was sent.
  const writes = (await sandbox.requests()).slice(before).filter(({ method }) => method !== 'GET');
  expect(writes.flatMap(({ operations }) => operations)).toEqual([]);
});
