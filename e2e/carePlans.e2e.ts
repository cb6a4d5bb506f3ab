import { settle } from './support/activity';
import { expect, test } from './support/test';

const DONE = 'engagement.carePlans.done';
const STEPS = [
  'Prepare for your follow-up visit',
  'Take your medicines as planned',
  'Keep an eye on your blood pressure',
];

test('a plan leads from its card over an article and its links to "Done", which stays done', async ({
  app,
  sandbox,
}) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.press('View your post-discharge plan');
  await app.pressId('engagement.carePlans.start');
  await app.press(/^Prepare for your follow-up/);

  await app.press('Take your medicines on time');
  await app.sees('Living with high blood pressure');
  await app.press('What our partner writes about it');
  await app.byId('webViewContainer').waitFor();
  await app.systemBack();

  await sandbox.fail({ kind: 'status', operation: 'careplanControllerCarePlanUpdate', status: 500, times: 1 });
  await app.pressId(DONE);
  await app.sees(/couldn’t save that you are done/);
  await app.pressId(DONE);
  await expect(app.byId('engagement.carePlans.completed')).toBeDisabled();
  await app.back();
  await expect(app.control(`${STEPS[0]}, Completed`)).toBeVisible();

  for (const step of STEPS.slice(1)) {
    await app.press(step);
    await app.pressId(DONE);
    if (step !== STEPS[2]) {
      await expect(app.byId('engagement.carePlans.completed')).toBeVisible();
      await app.back();
    }
  }
  await app.sees('Great Job!');
  await app.press('Care Plans');
  await expect(app.control(/, Completed$/)).toHaveCount(3);
  await app.back();
  await app.press('View your post-discharge plan');
  await expect(app.control(/, Completed$/)).toHaveCount(3);
});

test('a plan or an article that fails to load is asked for again', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.press('View your post-discharge plan');
  await sandbox.fail({ kind: 'status', operation: 'careplanControllerEligibleCareplan', status: 500, times: 1 });
  await app.pressId('engagement.carePlans.start');
  await app.sees("Couldn't load Care Plans");
  await app.press('Try Again');
  await sandbox.fail({ kind: 'status', operation: 'contentHubControllerGetItem', status: 500, times: 1 });
  await app.press(STEPS[0] ?? '');
  await app.press('Try Again');
  await app.sees('What you can do');
});

test('a representative reads the plan and changes nothing', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock', '/engagement/carePlans/goals');
  await app.press(STEPS[0] ?? '');
  await expect(app.byId(DONE)).toBeDisabled();
  await settle(app.page);
  const operations = (await sandbox.requests()).flatMap((request) => request.operations);
  expect(operations).not.toContain('careplanControllerCarePlanUpdate');
});
