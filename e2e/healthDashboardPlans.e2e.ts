/*
 * Tests action plans and connected devices from the dashboard on: working through a step, starting
 * a plan, finishing one, and connecting or removing a source of activity data. Plan tests find a
 * step by an id built from its plan and number, and read progress from which steps can be pressed.
 * Device tests go through a consent page and compare the switch, and in one case the requests
 * sent, with what was allowed. Flags and the simulated system are set before sign-in.
 */
import { Engagement } from '@core/models';
import { taskIdOf } from '@sdks/myhealthdashboard/content/planCatalog';

import { expect, test } from './support/test';
import { dashboardFlags } from './tour/actionPlans';

/**
 * Uses the catalogue's own task ids, so the selectors follow the plan content. Steps count from 1.
 */
const stepOf = (planId: string, order: number) => `stepSummaryCard.button.${taskIdOf(planId, order)}`;

test('a member reads what a step asks for, rates it, earns a badge and finds the next step open', async ({
  app,
  sandbox,
}) => {
  const { GET_ACTIVE } = Engagement.ActionPlanId;
  await app.signIn('maria.alvarez', '/healthdashboard');
  await app.pressId('activeActionPlan.nextStep');
  // Step 3 is locked while step 2 is open. Without this check, finding it enabled at the end would
  // not show that finishing step 2 opened it.
  await expect(app.byId(stepOf(GET_ACTIVE, 3))).toBeDisabled();

  await app.pressId(stepOf(GET_ACTIVE, 2));
  await app.press(/^Choose shoes that fit/);
  await app.press('Next step');

  await app.pressId('actionPlanRateActivity.helpful');
  // Only the first rating fails. The second submit follows without choosing "helpful" again, so
  // the form has to keep the answer.
  await sandbox.fail({ kind: 'status', operation: 'RATE_ACTION_PLAN_ACTIVITY', status: 503, times: 1 });
  await app.pressId('actionPlanRateActivity.submitButton');
  await app.sees(/couldn’t save your answer/);
  await app.pressId('actionPlanRateActivity.submitButton');
  await app.sees('You earned the Silver badge!');
  // The badge has to be dismissed before the list of steps can be checked.
  await app.press('Continue');

  await expect(app.byId(stepOf(GET_ACTIVE, 3))).toBeEnabled();
});

test('a plan that a member starts is the one under way, with its first step open', async ({ app }) => {
  const { REDUCE_STRESS } = Engagement.ActionPlanId;
  await app.signIn('felix.duarte', '/healthdashboard');
  // No plan is under way at the start, so the next step found at the end can only belong to the
  // plan started here.
  await expect(app.byId('activeActionPlan.nextStep')).toHaveCount(0);
  await app.pressId('actionPlansModule.viewAll');
  await app.pressId(`actionPlanCard.start.${REDUCE_STRESS}`);
  await app.pressId('actionPlanStart.start');
  await expect(app.byId(stepOf(REDUCE_STRESS, 1))).toBeEnabled();
  await expect(app.byId(stepOf(REDUCE_STRESS, 2))).toBeDisabled();
  // Going back through the dashboard shows that it has picked up the new plan, not just the page
  // where the plan was started.
  await app.link('/healthdashboard');
  await app.pressId('activeActionPlan.nextStep');
  await expect(app.byId(stepOf(REDUCE_STRESS, 1))).toBeEnabled();
});

test('the last step leads to the stars, which end the plan', async ({ app, sandbox }) => {
  await sandbox.setFlags('walter.brandt', dashboardFlags);
  await app.signIn('walter.brandt', '/healthdashboard');
  await app.pressId('activeActionPlan.nextStep');
  await app.pressId(stepOf(Engagement.ActionPlanId.SLEEP_BETTER, 3));
  await app.press(/^Five evenings/);
  await app.press('Try this');
  // The button has gone, and would take a screen reader's place with it.
  await expect(app.page.locator(':focus')).toContainText('You are on it.');
  await app.press('I’ve done this');
  await app.pressId('actionPlanRateActivity.notHelpful');
  await app.pressId('actionPlanRateActivity.submitButton');
  await app.press('Continue');

  // Anchored to the number and a space, this picks the choice of four stars.
  await app.press(/^4 /);
  await app.press('Go to my dashboard');
  await app.sees('You earned a reward!');
  await app.press('Continue');
  await app.sees('Healthy habits in small steps');
  // The rating ends the plan, so the dashboard must no longer offer a next step.
  await expect(app.byId('activeActionPlan.nextStep')).toHaveCount(0);
});

test('a member connects a device, settles which one counts, and is told of a refused removal', async ({ app }) => {
  await app.signIn('maria.alvarez', '/healthdashboard');
  await app.pressId('activityTrackingModule.link');
  await app.pressId('connectedIntegrations.addDevice');

  // The partner's consent page appears in an iframe. The frame is looked up at each use, so this
  // one locator serves the cancelled visit and the allowed one.
  const partner = app.page.frameLocator('iframe');
  await app.press('Fitbit');
  await partner.getByRole('link', { name: 'Cancel' }).click();
  // The switch can be used again once the cancelled attempt is over, and checking that first keeps
  // the next line from passing too early.
  await expect(app.control('Fitbit')).toBeEnabled();
  await expect(app.control('Fitbit')).not.toBeChecked();

  await app.press('Fitbit');
  await partner.getByRole('link', { name: 'Allow' }).click();
  await app.sees('Which device counts?');
  // The same device can be offered in more than one group of choices, and the first is enough
  // here.
  await app.page.getByRole('radio', { name: 'Fitbit' }).first().click();
  await app.press('Save');
  await app.sees('Fitbit is connected.');
  await expect(app.control('Fitbit')).toBeChecked();

  // The refusal is made in the browser and applies to one request. The second removal goes through
  // to the usual answer.
  await app.page.route('**/disconnect/fitbit*', (route) => route.fulfill({ status: 500 }), { times: 1 });
  await app.press('Fitbit');
  await app.sees(/couldn’t remove Fitbit/);
  // A refused removal must leave the switch on, since the device is still connected.
  await expect(app.control('Fitbit')).toBeChecked();
  await app.press('Fitbit');
  await app.sees('Fitbit was removed.');
  await expect(app.control('Fitbit')).not.toBeChecked();
});

test('Health Connect feeds what the member allows, until it is removed', async ({ app, sandbox }) => {
  // The integration belongs to Android, so the system is simulated before the app starts.
  await app.simulate({ os: 'android' });
  await sandbox.setFlags('ruth.okafor', dashboardFlags);
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.pressId('activityTrackingModule.link');
  await app.pressId('connectedIntegrations.addDevice');
  await app.pressId('integrationItem.switch.android_health_connect');
  await app.press('Connect');
  // Weight is refused here, which is why the first update below lists only calories, sleep and
  // steps.
  await app.page.getByRole('checkbox', { name: 'weight' }).uncheck();
  await app.page.getByRole('button', { name: 'Allow', exact: true }).click();
  await app.sees('Health Connect is connected.');

  await app.pressId('integrationItem.switch.android_health_connect');
  await app.sees('Health Connect was removed.');
  // Matching an array also checks its length, so exactly two updates are expected: one for
  // connecting, one for removing. The first must name the three allowed metrics in that order,
  // while the second only has to include steps.
  const updates = await sandbox.requests('UPDATE_METRIC_INTEGRATIONS');
  expect(updates.map(({ body }) => body)).toMatchObject([
    { metrics: ['calories', 'sleep', 'steps'].map((name) => ({ name, selectedDeviceType: 'android_health_connect' })) },
    { metrics: expect.arrayContaining([{ name: 'steps', selectedDeviceType: '' }]) },
  ]);
});
