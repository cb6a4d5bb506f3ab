import type { Sandbox } from '@testing/sandbox';

import type { App } from './support/App';
import { expect, test } from './support/test';

const bodies = (sandbox: Sandbox, operation: string) =>
  expect.poll(async () => (await sandbox.requests(operation)).map(({ body }) => body));

const rewards = (app: App) => app.byId('rewards.view').frameLocator('iframe');

test('the rewards view opens, posts its audit and leads on to a program', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/incentives/challenges');
  await expect(rewards(app).getByRole('heading', { name: 'Challenges' })).toBeVisible();
  await bodies(sandbox, 'UPDATE_INCENTIVE_AUDIT').toEqual([
    { groupId: 'G20418', hasError: false, proxyId: 'proxy-c1001', sourceType: 'MOBILE' },
  ]);

  await rewards(app).getByRole('button', { name: 'Start an activity' }).click();
  await app.press('Continue');
  await app.sees('Your Checklist');
});

test('with smart rewards on, opening claims posts its activity', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await app.tab('Claims');
  await bodies(sandbox, 'UPDATE_INCENTIVE_ACTIVITY').toEqual([
    { activityId: 'VIEW_CLAIMS', activityName: 'VIEW_CLAIMS' },
  ]);
});

test('a member whose rewards are pending gets the alert', async ({ app, sandbox }) => {
  await sandbox.answer('GET_INCENTIVE_TOKEN', { memberStatus: 'pending', proxyId: 'proxy', vendorClientId: 'TXMCD01' });
  await app.signIn('tanya.brooks', '/incentives/landing');
  await app.sees('We’re still setting up your rewards');
  await bodies(sandbox, 'UPDATE_INCENTIVE_AUDIT').toMatchObject([{ error: { errorCode: 'TAVRIN_ELIGIBILITY_ERROR' } }]);
});

test('a member with two contracts chooses one first', async ({ app, sandbox }) => {
  await app.signIn('devon.pike', '/incentives/landing');
  await expect(app.control('Next')).toBeDisabled();
  expect(await sandbox.requests('GET_INCENTIVE_TOKEN')).toEqual([]);

  await app.pressId('incentives.incentivesPlanSelection.planType');
  await app.press('Guild Dental Choice');
  await app.press('Done');
  await app.press('Next');
  await expect(rewards(app).getByRole('heading', { name: 'My Rewards' })).toBeVisible();
  expect(await sandbox.requests('GET_INCENTIVE_TOKEN')).toMatchObject([{ query: { groupId: 'N77455' } }]);
});
