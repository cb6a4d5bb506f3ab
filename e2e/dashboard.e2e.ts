/*
 * Drives the home screen in a browser and checks it from two sides: what is shown, and which
 * requests the sandbox recorded. Each test signs in as a seeded member, whose data decides which
 * cards, items and notices appear, so the expected counts and texts belong to that member. The
 * screen is worked through `app`, while `sandbox` lists requests and makes an operation fail or
 * answer differently. Such a change must be made before the step that triggers the request.
 * Recorded bodies are compared in order, so the order of presses in a test is part of what it
 * checks.
 */
import { AppUrl, MessageType } from '@core/models';

import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

const home = (app: App) => app.byId('dashboard.homeScreen');
/**
 * Reads the log afresh at each call, so it can sit inside `expect.poll` and wait for a report that
 * is sent after the screen has changed.
 */
const bodiesOf = async (app: App, operation: string) => (await app.sandbox.requests(operation)).map(({ body }) => body);

/**
 * Needs the home on screen when called and leaves it there again, so calls can follow one another.
 * The press comes in as a function because the cards are clicked by locator and the buttons by id.
 */
async function leadsAway(app: App, press: () => Promise<void>): Promise<void> {
  await press();
  await expect(home(app)).toHaveCount(0);
  // Either a back button or a selected tab counts as having arrived. Both may be there at once,
  // and `toBeVisible` fails on several matches, hence `first()`.
  await expect(
    app
      .byId('app.screen.back')
      .or(app.page.getByRole('tab', { selected: true }))
      .first(),
  ).toBeVisible();
  // A page that failed to load could still have a back button and pass the check above, so an
  // offered retry is ruled out separately.
  await app.doesNotSee('Try again');
  await app.pressId('app.tab.DASHBOARD_TAB');
  await expect(home(app)).toBeVisible();
}

test('home greets the member, asks for nothing twice, and every card leads somewhere', async ({ app, sandbox }) => {
  // Triples the timeout, since the loop below opens and leaves more than eight cards in turn.
  test.slow();
  await app.signIn('maria.alvarez');
  await expect(app.byId('dashboard.homeScreen.welcomeMessage')).toHaveText('Welcome back');
  await expect(app.byId('dashboard.welcome.fullName')).toHaveText('Maria Alvarez');
  await expect(app.byId('dashboard.brandLogo.logo')).toHaveAccessibleName(/\w/);
  await expect(app.byId('app.dashboard.notificationBadge')).toHaveText('3');
  await expect(app.byId('dashboard.actionItem')).toHaveCount(3);
  await app.sees('You could save with home delivery');

  const reads = (await sandbox.requests()).filter(({ method, path }) => method === 'GET' && path.startsWith('/api/'));
  const urls = reads.map(({ path, query }) => `${path} ${JSON.stringify(query)}`);
  // Keeps a read whose first occurrence lies further up: for [a, b, a] the third has index 2 but
  // `indexOf` 0, so [a] is left and the failure names the repeat. The query is part of the key, so
  // one path with two different queries is no repeat.
  expect(urls.filter((url, index) => urls.indexOf(url) < index)).toEqual([]);

  // The provider search first asks a family whom it is for.
  const forWhom = app.text('Whom are you looking for care for?');
  // Playwright runs this whenever the question turns up in the way of an action or a waiting
  // assertion, so the loop need not know which card raises it.
  await app.page.addLocatorHandler(forWhom, () => app.press(/Maria Alvarez/));
  // The `$` keeps out ids that merely begin like a card's, and the lookahead skips the incentives
  // widget's ids that start with `title`.
  const cards = home(app).getByTestId(/^dashboard\.(cardsWidget\.card$|sectioncard\.|incentivesWidget\.(?!title))/);
  // `all()` does not wait and may return an empty list, in which case the loop would pass without
  // opening a card.
  expect(await cards.count()).toBeGreaterThan(8);
  // The locators go by position and are looked up again after each return, so the cards must come
  // back in the same order.
  for (const card of await cards.all()) await leadsAway(app, () => card.click());
  await leadsAway(app, () => app.pressId('dashboard.homeScreen.idCardButton'));
  await leadsAway(app, () => app.pressId('dashboard.header.messageCenterButton'));
});

test('action items come ten at a time from one fetch, and a removed one moves to the past list', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez');
  await app.pressId('dashboard.actionItems.viewAll');
  const rows = app.byId('dashboard.actionItemsDrawer').getByTestId('dashboard.actionItem');
  await expect(rows).toHaveCount(10);
  await app.press('Load more');
  await expect(rows).toHaveCount(12);
  await app.doesNotSee('Load more');
  // Twelve rows from one request: the last two came from the list already held.
  expect(await sandbox.requests('GET_RECOMMENDED_ACTION_ITEMS')).toHaveLength(1);
  // Waiting for this report before the removal fixes the order of the two events compared at the
  // end.
  await expect.poll(() => bodiesOf(app, 'PUBLISH_ACTION_ITEM_EVENT')).toHaveLength(1);

  await app.press('Remove: Go paperless');
  await app.pressId('dashboard.actionItem.remove');
  await expect(rows).toHaveCount(11);
  await app.tab('Past');
  await expect(rows).toHaveText([/Go paperless/]);

  // The array must have exactly these two entries, but each entry may carry more fields than are
  // named.
  expect(await bodiesOf(app, 'PUBLISH_ACTION_ITEM_EVENT')).toMatchObject([
    { actionId: 'slideout-1', actionTaken: 'acknowledged', nbaSubDestination: 'loadmore' },
    { actionId: 'go-paperless', actionTaken: 'archived', nbaDestination: 'homepage' },
  ]);
});

test('a screen reader is led to the action items after a removal, but not by what was done elsewhere', async ({
  app,
  sandbox,
}) => {
  await app.simulate({ screenReader: true });
  await app.signIn('maria.alvarez');
  const items = app.byId('dashboard.actionItems');
  await app.press('Remove: Go paperless');
  await app.pressId('dashboard.actionItem.remove');
  await expect(items.locator(':focus')).toContainText('A prescription is ready to refill');

  await app.tab(/claims/i);
  // The list is emptied while another tab is open, so the home finds its items gone without a
  // removal made there.
  await sandbox.answer('GET_RECOMMENDED_ACTION_ITEMS', { actionList: [] });
  await app.tab(/home/i);
  await expect(items).toContainText("You're all caught up");
  // A check that nothing has focus passes at once, so a late move of focus must first get its
  // chance.
  await settle(app.page);
  await expect(items.locator(':focus')).toHaveCount(0);
});

test('two notifications show in turn, and a seeded card reports one impression', async ({ app }) => {
  // There the second must wait until the first has slid away.
  await app.simulate({ os: 'ios' });
  await app.signIn('owen.castell');
  await app.sees('Open enrollment starts soon');
  await app.press('Got it');
  await app.sees('Would you like a call from a nurse?');
  await app.press('No, thanks');
  await expect(app.byId('dashboard.inAppNotification')).toHaveCount(0);
  await expect
    .poll(() => bodiesOf(app, 'POST_NOTIFICATIONS_FEEDBACK'))
    .toEqual([
      { intent: 'employerMessage', isLinkClicked: false, msgId: 'open-enrollment', triggerStatus: 'IAActUpn' },
      { intent: 'intervention_action', isLinkClicked: false, msgId: 'nurse-call', triggerStatus: 'InterventionNo' },
    ]);

  const impressions = () => bodiesOf(app, 'PUBLISH_IMPRESSION_ACTION_ITEMS_EVENT');
  const card = app.byId('dashboard.sectioncard.PRESCRIPTION_REFILLS');
  // The data must have arrived before the empty impression list means anything.
  await expect(app.text('A prescription is ready to refill')).toHaveCount(2);
  expect(await impressions()).toEqual([]);
  await card.scrollIntoViewIfNeeded();
  await expect.poll(impressions).toHaveLength(1);

  // Scrolling away and clicking brings the card into view a second time, yet the list below still
  // holds one impression.
  await app.byId('dashboard.welcome.fullName').scrollIntoViewIfNeeded();
  await card.click();
  await expect(home(app)).toHaveCount(0);
  expect(await impressions()).toMatchObject([
    { actions: [{ actionList: [{ id: 'refill-due', uiDisplayOrder: '1' }], nbaSubDestination: 'SUB_CARD' }] },
  ]);
});

test('the next member, on the other line, sees nothing of the first', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.sees('Go paperless');
  await app.signOut();

  await app.logInAs('tanya.brooks');
  await expect(app.byId('dashboard.welcome.fullName')).toHaveText('Tanya Brooks');
  await app.sees('Update profile settings');
  // The next member's own content is awaited first, because a negated check would also pass on an
  // empty page.
  await expect(app.page.locator('body')).not.toContainText(/Maria|Alvarez|paperless|atorvastatin/);
});

test('the care guide can be walked to its end, also after it was closed on its summary', async ({ app, sandbox }) => {
  const guide = app.byId('dashboard.digitalCareGuideDrawer');
  // Starts from the home and ends on step 5, waiting for each step before the next press. It runs
  // twice, so the guide has to begin anew after it was closed.
  async function walkToSummary() {
    await app.pressId('dashboard.onboardingGuideAlert.link');
    await app.press('Get started');
    await app.sees('Priya Raman');
    for (const step of [2, 3, 4, 5]) {
      await app.press('Next');
      await app.sees(`Step ${step} of 5`);
    }
  }
  // Marks the first `reviewed` questions: `report(6)` has WC001 to WC006 true and WC007 false,
  // which is what closing on the summary sends; finishing sends all seven as true.
  const report = (reviewed: number) => ({
    questionnaire: [1, 2, 3, 4, 5, 6, 7].map((n) => ({ isReviewed: n <= reviewed, questionId: `WC00${n}` })),
  });

  await app.signIn('nora.lindqvist');
  await walkToSummary();
  await app.press('Close');
  await expect(guide).toHaveCount(0);
  await expect.poll(() => bodiesOf(app, 'SUBMIT_CARE_GUIDE')).toEqual([report(6)]);

  await walkToSummary();
  // Just the first Finish fails. The second press must work without walking the steps again.
  await sandbox.fail({ kind: 'status', operation: 'SUBMIT_CARE_GUIDE', status: 500, times: 1 });
  await app.press('Finish');
  await expect(app.byId('digitalCareGuide.submitError')).toBeInViewport();
  await app.press('Finish');
  await expect(guide).toHaveCount(0);
  expect((await bodiesOf(app, 'SUBMIT_CARE_GUIDE')).at(-1)).toEqual(report(7));
});

test('an assistant suggestion opens its answer, and so does a typed question', async ({ app }) => {
  // Looked up at each use, so the same locator serves the second answer after the first drawer was
  // closed.
  const answer = app.byId('dashboard.genAiQueryResultDrawer').frameLocator('iframe');
  await app.signIn('june.abara');
  await app.press('Explore now');
  await expect.poll(() => bodiesOf(app, 'UPDATE_GENAI_WELCOME_MODAL_DETAILS')).toHaveLength(1);
  await app.sees('Is my flu shot covered?');
  await app.doesNotSee('Find primary care in my network.');

  await app.press('Have I met my deductible?');
  await expect(answer.getByText(/Your deductible is what you pay/)).toBeVisible();
  await expect
    .poll(() => bodiesOf(app, 'PUBLISH_ACTION_ITEM_EVENT'))
    .toMatchObject([{ nbaDestination: 'genui', nbaSubDestination: 'preprompt' }]);
  await app.press('Close the answer');

  await app.fill('Ask about your plan', 'Claims & <b>bills</b>?');
  await app.press('Send your question');
  // The text is compared literally: had the tags been taken as markup, they would be missing from
  // the heading.
  await expect(answer.getByRole('heading')).toHaveText('Claims & <b>bills</b>?');
  // Only the page in the frame may steer the app: had this been heard, the answer would be gone.
  const stray = JSON.stringify({ payload: { action: AppUrl.BENEFITS_LANDING }, type: MessageType.MOBILE_NAVIGATION });
  // The message has the page's own origin and the app's own constants; what marks it as stray is
  // its source, the app window instead of the frame.
  await app.page.evaluate(
    (data) => window.dispatchEvent(new MessageEvent('message', { data, origin, source: window })),
    stray,
  );
  await settle(app.page);
  // The button can be pressed only if the answer is still open, and it shows that a request from
  // inside the frame does navigate.
  await answer.getByRole('button', { name: 'Go to my claims' }).click();
  await expect(home(app)).toHaveCount(0);
  await app.pressId('app.genAiButton');
  await expect(app.byId('dashboard.genAiGreeting.greetingText')).toHaveText('Hello, June');
});

test('on the legacy home a claims 500 fails that card alone, and retry mends it', async ({ app, sandbox }) => {
  // No `times` is given, so both operations keep failing until `heal()`.
  for (const operation of ['GET_CLAIMS_SUMMARY', 'GET_CLAIMS_SUMMARY_FED'])
    await sandbox.fail({ kind: 'status', operation, status: 500 });
  await app.signIn('ruth.okafor');
  await expect(app.byId('dashboard.actionItem')).toHaveCount(3);
  await expect(app.byId('dashboard.planProgressSwiper')).toContainText('remaining');
  await expect(app.byId('widgetError')).toHaveCount(1);
  await app.sees('Recent claims');

  await sandbox.heal();
  await app.press('Try again');
  await expect(app.byId('dashboard.claims.item')).toHaveCount(3);
  await leadsAway(app, () => app.pressId('dashboard.claims.item'));
});
