/*
 * Drives the rewards pages as demo members whose data differ: dollars, points, milestones, badges,
 * or a representative's view. Tests reach a page by its tile or by a link and then check its
 * texts. Some also steer the sandbox, by setting flags before a login or by making one operation
 * fail and healing it, and the order of those steps matters.
 */
import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

/**
 * The partner's page sits in an iframe, which locators of the outer page do not reach into.
 */
const rewardsView = (app: App) => app.byId('rewards.view').frameLocator('iframe');

test('the tiles follow the flags, and smart rewards lead to the partner', async ({ app, sandbox }) => {
  await app.signIn('walter.brandt', '/healthdashboard');
  await app.sees('Your Rewards');
  await app.press(/^My Rewards/);
  await expect(rewardsView(app).getByRole('heading', { name: 'My Rewards' })).toBeVisible();
  // The second tile is on the dashboard, so the test has to return there from the partner's page.
  await app.link('/healthdashboard');
  await app.press(/^Redeem Rewards/);
  await expect(rewardsView(app).getByRole('heading', { name: 'Redeem Rewards' })).toBeVisible();
  await app.signOut();

  // Becomes { BADGES: false, CHALLENGES: false, MYREWARDS: false } once the pairs are joined.
  const none = ['BADGES', 'CHALLENGES', 'MYREWARDS'].map((flag) => [flag, false]);
  // Set while nobody is signed in, so the member's first load already meets these flags.
  await sandbox.setFlags('ruth.okafor', Object.fromEntries(none));
  await app.logInAs('ruth.okafor');
  await app.isSignedIn();
  await app.link('/healthdashboard');
  // Seeing another tile first shows that the dashboard is drawn; otherwise the absence below could
  // just mean that it is still loading.
  await app.sees('Ask a Dentist');
  await app.doesNotSee('Your Health');
});

test('dollars: the key activity, the parts of a way to earn, the history and the cash incentives', async ({ app }) => {
  await app.signIn('walter.brandt', '/healthdashboard');
  await app.press(/^EARN REWARDS DOLLARS/);
  await expect(app.byId('engagement.rewards.earned')).toHaveText('$85 collected');
  await app.sees('Complete your health check-in is required to redeeem your dollars.');
  await app.press(/^Follow an action plan/);
  await app.sees(/^First step of a plan · \$5 · Completed on/);

  await app.press('View Activity');
  await app.sees('Have your wellness exam');
  await app.sees('$50');
  await app.back();
  await app.press('Cash Incentives');
  await app.sees('Blood pressure');
  // Checked after an incentive of the same page has shown, so the list is there to be judged.
  await app.doesNotSee('Cholesterol');
  await app.back();

  await app.pressId('engagement.rewards.keyActivity');
  await app.sees('Hi Walter,');
});

test('points: a report is confirmed on the rewards page and counts at once', async ({ app }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.press(/^My Rewards/);
  await expect(app.byId('engagement.rewards.earned')).toHaveText('80 points collected');
  // A member who collects points must meet no dollar amount anywhere on the page.
  await app.doesNotSee(/\$/);

  await app.press('Report Activity: Sleep well');
  await app.byId('engagement.activityTracking.hours').fill('7');
  await app.press('Choose a date');
  await app.page.getByRole('dialog').getByRole('radio').first().click();
  await app.press('Select Date');
  await app.pressId('engagement.activityTracking.submit');
  await expect(app.page.getByRole('alert')).toContainText('Sleep');
  // The report adds 5 to the 80 points seen above, and the total changes without the page being
  // opened again.
  await expect(app.byId('engagement.rewards.earned')).toHaveText('85 points collected');
});

test('milestones: one completed, one open, one locked, with what has earned their points', async ({ app }) => {
  await app.signIn('frank.dillard', '/healthdashboard');
  await app.sees('Ready for a change?');
  await app.press('No');
  await app.press(/^Collect Rewards Points/);
  await app.sees('Well done! This one is yours.');
  await app.sees('Locked: Finish the milestone before it first.');
  // Two of the three milestones in the title, so one has no such control.
  await expect(app.control(/^View Activity/)).toHaveCount(2);
  await app.press(/^View Activity: Milestone 2/);
  await app.sees('Walk 200,000 steps in a month');
  await app.sees('40 points');
  await app.back();

  await app.press(/^How to Earn Points/);
  await app.sees('2 of 4 check-ins completed');
  await app.press('View Activity: Keep walking');
  await expect(app.page.getByRole('heading', { name: 'Activity Tracking' })).toBeVisible();
  await app.back();
  // Going back must lead to the page the activity was opened from, not to the dashboard.
  await app.sees('2 of 4 check-ins completed');

  await app.signOut();
  await app.logInAs('tanya.brooks');
  await app.isSignedIn();
  await app.link('/engagement/collectRewardsPoints');
  await app.sees(/You completed all the milestones for this year/);
});

test('a badge opens the list at that badge', async ({ app, page }) => {
  await app.signIn('ruth.okafor', '/engagement/badges');
  // The window is made too low for the whole list. The chosen badge being in view while another is
  // not then proves that the list has scrolled.
  await page.setViewportSize({ width: 390, height: 460 });
  await app.pressId('engagement.badges.IMPROVE_MY_SMILE');
  await expect(app.byId('engagement.aboutBadges.IMPROVE_MY_SMILE')).toBeInViewport({ ratio: 0.9 });
  await expect(app.byId('engagement.aboutBadges.ACHIEVE')).not.toBeInViewport();
});

test('each page offers a retry when its service fails', async ({ app, sandbox }) => {
  await app.signIn('walter.brandt', '/healthdashboard');
  await app.sees('Your Rewards');
  // Each row holds the operation to break, the page that needs it and a text that shows once the
  // page has loaded. Two pages rest on the same operation, so it appears twice.
  for (const [operation, path, content] of [
    ['bhrControllerGetBhrIncentives', 'earnRewardsDollars', 'Ways to Earn'],
    ['bhrControllerGetBhrIncentives', 'cashIncentives', 'Blood pressure'],
    ['bhrControllerGetBhrActivities', 'rewardsDollarsActivities', 'Stay tobacco-free'],
    ['rewardsControllerGetRewardsMilestones', 'collectRewardsPoints', 'How to Earn Points'],
    ['rewardsControllerGetRewardsPrograms', 'howToEarnRewardsPoints', 'Keep walking'],
    ['GET_BADGES', 'badges', 'Take Action'],
  ] as const) {
    await test.step(path, async () => {
      // The failure must be in place before the page is opened, and healed before Reload is
      // pressed, or the retry would fail as well.
      await sandbox.fail({ kind: 'status', operation, status: 500 });
      await app.link(`/engagement/${path}`);
      // A page may offer more than one Reload, and a click needs a single target, hence the first.
      await expect(app.control('Reload').first()).toBeVisible();
      await sandbox.heal();
      await app.control('Reload').first().click();
      await app.sees(content);
    });
  }
});

test('a representative can spend no rewards, reads the badges and changes nothing', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock', '/healthdashboard');
  await settle(app.page);
  // Requests up to here belong to the sign-in. With 40 of them, `slice(40)` below leaves just what
  // the representative's own steps caused.
  const before = (await sandbox.requests()).length;
  await app.press(/^My Rewards/);
  await app.sees(/^Only the member can open their rewards/);
  await app.link('/engagement/badges');
  await app.sees('Take Action');
  await settle(app.page);
  const writes = (await sandbox.requests()).slice(before).filter(({ method }) => method !== 'GET');
  // Comparing names instead of a count makes a failure tell which operation was called.
  expect(writes.flatMap(({ operations }) => operations)).toEqual([]);

  // A look at the claims earns a member something.
  await app.link('/claims/landing');
  await app.sees('Claims');
  // A refused call could show its message late, so the app must settle before its absence counts.
  await settle(app.page);
  await app.doesNotSee('Only GET calls for emulated users!');
});
