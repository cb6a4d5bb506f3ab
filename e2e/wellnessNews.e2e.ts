/*
 * Runs the wellness news as a member meets it: saving and removing, searching, reading, playing a
 * video, and what happens when the back end fails or the user may not write. The sandbox stands in
 * for the back end, so a test can make one operation fail or read which requests were sent.
 * Bookmarks are judged by aria-pressed, the state that a screen reader is told.
 */
import { Engagement } from '@core/models';
import { activityIdOf, taskIdOf } from '@sdks/myhealthdashboard/content/planCatalog';

import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

const NEWS = '/healthdashboard/newsfeed';
const SALT = 'How much salt is too much?';

/**
 * An article can stand on a screen more than once, as a recommendation and in its category, so the
 * first match is taken.
 */
const bookmarkOf = (app: App, title: string) => app.control(`Save for later: ${title}`).first();

async function search(app: App, query: string) {
  const field = app.byId('healthNews.searchInput');
  await field.fill(query);
  await field.press('Enter');
}

test('what is saved shows as saved everywhere, and leaves the list only after a question', async ({ app }) => {
  await app.signIn('ruth.okafor', NEWS);
  await app.press('More Healthy Eating');
  // Pressed by key rather than by click, because the test goes on to ask where the keyboard focus
  // is after loading.
  await app.control('Load More').press('Enter');
  await settle(app.page);
  await expect(app.control('Load More')).toBeFocused();
  await bookmarkOf(app, SALT).click();
  await app.press(SALT);
  await expect(app.control('Save for later').first()).toHaveAttribute('aria-pressed', 'true');

  // Opens the feed anew, to see that the state set on the topic page and read in the article has
  // arrived here too.
  await app.link(NEWS);
  await expect(bookmarkOf(app, SALT)).toHaveAttribute('aria-pressed', 'true');
  await app.tab('Saved');
  await bookmarkOf(app, SALT).press('Enter');
  await app.sees(/^Remove this from your saved items/);
  // Still meant for the bookmark.
  await app.page.keyboard.press('Enter');
  // Can be pressed only if the second Enter left the question open. Had that key answered it, this
  // step would fail.
  await app.press('No');
  await app.sees(SALT);
  await bookmarkOf(app, SALT).click();
  await app.press('Yes');
  await app.doesNotSee(SALT);
  // With the salt article gone, this removes what was saved besides it, so that the list becomes
  // empty.
  await app.press(/^Save for later/);
  await app.press('Yes');
  // The pressed bookmark has vanished with its item, so the focus has to land on the text of the
  // empty list and not get lost.
  await expect(app.page.locator(':focus')).toContainText('find it here');
  await app.tab('For You');
  await expect(bookmarkOf(app, SALT)).toHaveAttribute('aria-pressed', 'false');
});

test('a bookmark that the back end refuses is taken back', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  const bookmark = app.control(/^Save for later: /).first();
  // Fails a single time: the first press is refused and reverts to "false", the second goes
  // through and stays "true".
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_HEALTH_NEWS_ITEM', status: 503, times: 1 });
  await bookmark.click();
  await app.press('Okay');
  await expect(bookmark).toHaveAttribute('aria-pressed', 'false');
  await bookmark.click();
  await expect(bookmark).toHaveAttribute('aria-pressed', 'true');
});

test('a search finds articles and videos, and a topic leads to a recipe', async ({ app }) => {
  await app.signIn('tanya.brooks', NEWS);
  await app.press('Search');
  await search(app, 'zebra');
  await app.sees('We found nothing for these words');
  await search(app, 'salt');
  await app.press(SALT);
  await expect(app.byId('healthNews.article')).toBeVisible();

  await app.link('/engagement/healthNews/search');
  await app.press(/^Healthy eating/i);
  await app.press('Overnight oats with berries');
  await app.sees('1 1/2');
  await app.press('Nutrition Information');
  await app.sees('% Daily Value');

  // Back to an open search, since the recipe has no search field to fill.
  await app.link('/engagement/healthNews/search');
  await search(app, 'stretch');
  await app.press('Stretch at your desk');
  await app.press('Play');
  // Reads the property of the video element itself, so a player that merely appears without
  // playing does not pass.
  await expect(app.page.locator('video')).toHaveJSProperty('paused', false);
  await app.press('close Icon');
  // Closing has to remove the element, not just hide or pause it.
  await expect(app.page.locator('video')).toHaveCount(0);
});

// The buttons reach into the text below them.
for (const [button, member, open] of [
  ['Helpful', 'maria.alvarez', (app: App) => app.press('Overnight oats with berries')],
  [
    'What this activity earns',
    'ruth.okafor',
    async (app: App) => {
      // The ids are worked out by the catalogue's own functions, so the test finds the step and
      // its activity without spelling them out.
      const stepId = taskIdOf(Engagement.ActionPlanId.REDUCE_STRESS, 2);
      await app.link('/engagement/actionPlans/progress');
      await app.pressId(`engagement.actionPlans.step.${stepId}`);
      await app.pressId(`engagement.actionPlans.activity.${activityIdOf(stepId, 2)}`);
    },
  ],
] as const) {
  test(`"${button}" on the edge of a picture reacts down to its own lower edge`, async ({ app }) => {
    await app.signIn(member, NEWS);
    await open(app);
    const control = app.control(button).first();
    const { height = 0, width = 0 } = (await control.boundingBox()) ?? {};
    // A button 40 wide and 30 high is clicked at 20, 26. Playwright waits until the element itself
    // receives the click at that point, so a text lying over the lower edge makes this step fail;
    // no further check is needed.
    await control.click({ position: { x: width / 2, y: height - 4 } });
  });
}

test('a care manager’s article opens, and a partner’s on the web', async ({ app }) => {
  await app.signIn('ruth.okafor', NEWS);
  await app.press('After your hospital stay');
  await app.sees('What you can do');
  await app.link('/engagement/healthNews/search');
  await app.press(/^Quellan/);
  // Set up before the press that opens the window, so that the event is not missed.
  const popup = app.page.waitForEvent('popup');
  await app.press('Quellan’s guide to supplements');
  expect((await popup).url()).toContain('quellan.example/articles');
});

test('without its service the feed offers a retry, and the rest of the dashboard works', async ({ app, sandbox }) => {
  // Just the first request for the topics fails, so "Try Again" can succeed.
  await sandbox.fail({ kind: 'status', operation: 'GET_HEALTH_NEWS_TOPICS', status: 503, times: 1 });
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.sees('Dental Health Risk Assessment');
  await app.press('Try Again');
  await expect(app.control(/^Save for later: /).first()).toBeVisible();
});

test('a representative reads the news and changes nothing', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock', NEWS);
  const bookmark = app.control(/^Save for later: /).first();
  await bookmark.click();
  // Gives a wrongly sent update time to show, both in the bookmark and in the list of requests.
  await settle(app.page);
  await expect(bookmark).toHaveAttribute('aria-pressed', 'false');
  // One request can carry several operations, so they are flattened into a single list of names.
  const writes = (await sandbox.requests()).flatMap(({ operations }) => operations);
  expect(writes).not.toContain('UPDATE_HEALTH_NEWS_ITEM');
});
