/*
 * Walks through the programs in a browser: the list, a program's own page, and the app screens,
 * dialer, mail and partner pages its links lead to. A test signs a member in, either on the home
 * screen or straight at a path, and `link` opens further paths in the same session. The expected
 * texts depend on who is signed in, so a member can't be swapped without checking them. Partner
 * pages arrive as popups or inside an iframe, and a popup has to be awaited before the press that
 * opens it.
 */
import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

const landing = '/programs/landing';
/**
 * The id goes into the query unencoded, so `details('HCP')` gives
 * `/programs/details?programId=HCP`; an id with `&` or `#` would break the path.
 */
const details = (programId: string) => `/programs/details?programId=${programId}`;

/** Opens a select box by what it shows. */
const choose = (app: App, shown: string) =>
  app.page.getByRole('spinbutton').filter({ hasText: shown, visible: true }).click();

/**
 * Reads the tiles that are there at this moment without waiting, and gives an empty list when none
 * has been drawn yet.
 */
const titles = (app: App) => app.byId('programs.tile').allInnerTexts();

test('home shows programs right after login: one opens its page, and "view all" the whole list', async ({ app }) => {
  await app.signIn('walter.brandt');
  await app.press(/^Weight Management|^Your Care Plan/);
  await app.pressId('app.tab.DASHBOARD_TAB');
  await app.pressId('dashboard.programs.viewAll');
  await app.sees('Featured Programs');
  await app.pressId('app.tab.DASHBOARD_TAB');
  await app.menu('Health & Wellness Center');
  // Polling makes up for `titles` not waiting. Once one tile is known to be there, the next line
  // can read the first title; read too early, it would be undefined.
  await expect.poll(() => titles(app)).toContainEqual(expect.stringContaining('Condition Care'));
  expect((await titles(app))[0]).toContain('Weight Management');
});

test('a program without its flag is absent, and what is there fits state and plan', async ({ app }) => {
  await app.signIn('tanya.brooks', landing);
  await app.sees('Rides to Care');
  // Absence is checked after another program has appeared, because on a list still loading this
  // would pass at once.
  await app.doesNotSee('Dental Care');

  await app.press(/^Condition Care/);
  await app.sees('Help for members in Texas who live with a long-term condition.');
  await app.sees('Members in Texas need no referral.');
  await app.sees('8:00 a.m. to 8:00 p.m.');
  await app.back();
  await app.press(/^Future Moms/);
  // The promise is kept without `await`: awaited here it would block the press that causes the
  // popup, and created after the press it could miss the event.
  const book = app.page.waitForEvent('popup');
  await app.press('Read the book');
  expect((await book).url()).toContain('texas-star');

  await app.link(details('HCP'));
  const partner = app.page.waitForEvent('popup');
  await app.press('Plan a visit');
  expect((await partner).url()).toContain('wellhearth');
});

test('the links of programs open the app, the chat, the dialer, the mail and a partner’s page', async ({ app }) => {
  await app.signIn('ruth.okafor', details('247NRSLN'));
  await app.press('Call a nurse');
  // Both `tel:` and `telprompt:` are accepted before the number.
  await app.sees(/A phone would now open tel(prompt)?:8005550124/);
  await app.press('Close');
  await app.link(details('CSMNGT'));
  await app.press('Write to a care manager');
  await app.sees('A phone would now open mailto:care-managers@tavrin.example');
  await app.press('Close');

  await app.link(details('CNDCR'));
  await app.press('See Your Care Options');
  await expect(app.byId('app.tab.CARE_TAB')).toHaveAttribute('aria-selected', 'true');
  // The press before has moved to another tab, so the program is opened again for its second link.
  await app.link(details('CNDCR'));
  await app.press('Chat With Us');
  await app.sees(/Condition Care/);
});

test('a vendor’s program goes through its drawer to the partner, and back', async ({ app }) => {
  await app.signIn('walter.brandt', landing);
  await app.press(/^Healthy Benefits Card/);
  await app.press('Continue');
  await expect(app.page.locator('iframe[src*="partners/benefits-card"]')).toBeVisible();
  await app.back();
  await expect(app.byId('app.tab.PROGRAMS_TAB')).toHaveAttribute('aria-selected', 'true');
});

test('the health risk assessment is a partner’s form or a questionnaire, by the plan', async ({ app }) => {
  await app.signIn('walter.brandt', landing);
  await app.press(/^Health Risk Assessment/);
  await expect(app.page.locator('iframe[src*="member/hraform"]')).toBeVisible();
  // The second member's link waits for `isSignedIn`, so that it opens in the new session and shows
  // the other kind of assessment.
  await app.signOut();
  await app.logInAs('frank.dillard');
  await app.isSignedIn();
  await app.link(landing);
  await app.press(/^Health Risk Assessment/);
  await app.sees('How would you describe your health?');
});

test('students are told of their school before a video visit', async ({ app }) => {
  await app.signIn('june.abara', details('PVO'));
  await app.press('Start a Visit');
  // Cancelling has to close the question and leave the visit unstarted; the next press then asks
  // again, and "Continue" goes on.
  await app.press('Cancel');
  await app.doesNotSee('Are you a student?');
  await app.press('Start a Visit');
  await app.press('Continue');
  await expect(app.text('Start a Visit')).toHaveCount(0);
});

test('the health check-in opens its questionnaire, and going back leads to the programs', async ({ app }) => {
  await app.signIn('walter.brandt', landing);
  await app.press(/^Health Check-in/);
  await expect(app.byId('app.tab.WELLNESS_TAB')).toHaveAttribute('aria-selected', 'true');
  await app.sees('Hi Walter,');
  await app.back();
  await app.sees('Additional Programs');
});

test('the cancer page opens the chosen link and its tips, and going back leads to the programs', async ({ app }) => {
  await app.signIn('ruth.okafor', landing);
  await app.press(/^Cancer Care/);
  await expect(app.control('View')).toBeDisabled();
  // `choose` finds a box by its current text, so this wording works only until a kind has been
  // picked.
  await choose(app, 'Choose a kind of cancer');
  await app.press('Colon cancer');
  const page = app.page.waitForEvent('popup');
  await app.press('View');
  expect((await page).url()).toContain('cancer/colon');
  await app.press('Test results');
  await app.sees(/ask when the result will be there/);
  await app.back();
  await app.sees('More tips');
  await app.back();
  await app.sees('Additional Programs');
});

test('the guidelines follow age and gender, and their tips open', async ({ app }) => {
  await app.signIn('ruth.okafor', '/engagement/preventiveHealthGuidelines');
  await app.sees('If you are pregnant');
  await app.sees('Cervical cancer screening');
  await app.press(/^Male/);
  await app.doesNotSee('If you are pregnant');
  await choose(app, '18 to 29 years');
  await app.press('50 to 64 years');
  await app.sees('Prostate screening');
  await app.press(/^A hospital stay/);
  await app.sees(/whom to call and when your next visit is/);
  await app.back();
  // The list for the chosen gender and age must still be there after the tip is closed.
  await app.sees('Prostate screening');
});

test('a link to the well-being coach opens the member’s own', async ({ app }) => {
  await app.signIn('ruth.okafor', '/app/wbc');
  await app.sees('Talk to a coach by phone or chat.');
  await app.doesNotSee('Open the coaching app');
});

test('when the programs fail to load, the tab offers a retry and the rest of My Health works', async ({
  app,
  sandbox,
}) => {
  // Set before the sign-in so that the first request already fails. It lasts until `heal`, which
  // is why returning to the tab shows the error again.
  await sandbox.fail({ kind: 'status', operation: 'GET_PROGRAMS_V1', status: 500 });
  await app.signIn('ruth.okafor', landing);
  await app.sees(/encountered an error/);
  await app.tab('My Health');
  await app.sees('Have questions about your oral health?');
  await app.tab('Programs');
  await app.sees(/encountered an error/);
  await sandbox.heal();
  await app.press('Try Again');
  await app.sees('Additional Programs');
});

test('a representative reads the programs and changes nothing', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock', landing);
  await app.press(/^Condition Care/);
  await app.sees('Hours of Operation');
  // Requests still under way would be missing from the list read next.
  await settle(app.page);
  const refused = (await sandbox.requests()).filter(({ status }) => status === 403);
  // Comparing with an empty list, rather than a length, prints the refused requests when the test
  // fails.
  expect(refused).toEqual([]);
});
