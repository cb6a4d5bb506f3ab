/*
 * Checks the My Health page: the ways into it, who sees which parts, how its texts follow the
 * language, and that nothing of one member or screen turns up on another. Several tests delay an
 * answer, move on while it is under way, and then look for traces of it on the next screen. Others
 * compare the sandbox's request log before and after a step to show that something was kept or
 * that nothing was written.
 */
import { settle } from './support/activity';
import type { App } from './support/App';
import { switchTo } from './support/family';
import { expect, test } from './support/test';

/**
 * Serves as the operation's name in the sandbox, both to make this document fail and to count how
 * often it was asked for.
 */
const DOCUMENT = '/api/commercial-content/member/public/api/tcp/utility/content/ENGAGE_SELF_REPORTING_V1';
const INVITATION = 'Ready to make a change?';

// Makes one test per member. `as const` keeps the pairs as tuples, so the second value is typed as
// a boolean and not as a string or boolean.
for (const [member, canAskDentist] of [
  ['walter.brandt', true],
  ['tanya.brooks', false],
] as const) {
  test(`${member} opens My Health from its tab, the menu, the home card and a link`, async ({ app }) => {
    const ways: Record<string, (app: App) => Promise<void>> = {
      tab: () => app.tab('My Health'),
      menu: () => app.menu('My Health'),
      card: () => app.pressId('myHealthDashboardWidget.goToMyHealthDashboardButton'),
      link: () => app.link('/healthdashboard'),
    };
    await app.signIn(member);
    for (const [way, open] of Object.entries(ways)) {
      await test.step(way, async () => {
        // Each way starts from the home, and the invitation must be gone first; otherwise the page
        // left by the previous way would satisfy the check.
        await app.pressId('app.tab.DASHBOARD_TAB');
        await expect(app.text(INVITATION)).toHaveCount(0);
        await open(app);
        await app.sees(INVITATION);
      });
    }
    await expect(app.control('Ask a Dentist')).toHaveCount(canAskDentist ? 1 : 0);
  });
}

test('a member whom the wellness services do not know yet is told so', async ({ app, sandbox }) => {
  await sandbox.setFlags('nia.carver', { ORGAN_DONOR_REGISTRY: false });
  await app.signIn('nia.carver');
  await app.tab('My Health');
  await app.sees('My Health isn’t ready yet');
  await app.press('Contact Us');
  await app.doesNotSee('My Health isn’t ready yet');
});

test('"Move To Top" leads back up a long page', async ({ app, page }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  // A low window makes the page longer than the screen, so there is something to scroll.
  await page.setViewportSize({ width: 390, height: 420 });
  const button = app.control('Move To Top');
  // Measured from the top of the window, so the value grows as the page scrolls up and the button
  // moves down.
  const position = () =>
    button.evaluate((element) => {
      return element.getBoundingClientRect().top;
    });
  await button.scrollIntoViewIfNeeded();
  const atEnd = await position();
  await button.click();
  // With the button at 300 when the page is at its end, it must pass 400. The position is polled
  // because scrolling may take a while.
  await expect.poll(position).toBeGreaterThan(atEnd + 100);
});

test('the texts follow the language', async ({ app }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.sees('Dental Health Risk Assessment');
  await app.link('/applanguage');
  await app.press('Español');
  await app.link('/healthdashboard');
  await app.sees('Mi Panel de salud');
  await app.sees('Evaluación de riesgos para la salud dental');
  await app.doesNotSee('Ask a Dentist');
});

test('a loaded document follows the language too, and what was typed stays', async ({ app }) => {
  const form = '/engagement/selfReported?activityId=SLEEP';
  await app.signIn('ruth.okafor', form);
  await app.sees('Report your sleep');
  await app.byId('engagement.activityTracking.hours').fill('7');
  await app.link('/applanguage');
  await app.press('Español');
  await app.link(form);
  await app.sees('Registre su sueño');
  await app.doesNotSee('Report your sleep');
  // The form was left for the language page and loaded again in Spanish, yet the typed 7 is still
  // there.
  await expect(app.byId('engagement.activityTracking.hours')).toHaveValue('7');
});

test('a title that comes late stays off the screen that the member went back to', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/engagement/activityTracking');
  await sandbox.fail({ delayMs: 3000, kind: 'slow', operation: DOCUMENT });
  // The wait is set up before the press but awaited after going back, so the answer is sure to
  // arrive on the wrong screen.
  const answer = app.page.waitForResponse(/ENGAGE_SELF_REPORTING_V1/);
  await app.pressId('engagement.activityTracking.report');
  await app.back();
  await answer;
  // Gives the late title time to do its harm before the heading is checked.
  await settle(app.page);
  await expect(app.page.getByRole('heading', { name: 'Activity Tracking' })).toBeVisible();
});

test('a document that fails to load can be read again, and is then kept', async ({ app, sandbox }) => {
  const form = '/engagement/selfReported?activityId=SLEEP';
  await app.signIn('ruth.okafor');
  await sandbox.fail({ kind: 'status', operation: DOCUMENT, status: 500 });
  await app.link(form);
  await expect(app.control(/^Try Again$/)).toBeVisible();
  await sandbox.heal();
  await app.press('Try Again');
  await app.sees('Report your sleep');

  const asked = (await sandbox.requests(DOCUMENT)).length;
  // At least the failed request and the one that succeeded. The exact number does not matter; it
  // is the mark that the second visit must not exceed.
  expect(asked).toBeGreaterThan(1);
  await app.back();
  await app.link(form);
  await app.sees('Report your sleep');
  expect(await sandbox.requests(DOCUMENT)).toHaveLength(asked);
});

test('the dental assessment opens in the browser, for its brand alone, and a dentist can be asked', async ({ app }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  const [assessment] = await Promise.all([app.page.waitForEvent('popup'), app.press('Start the Assessment')]);
  expect(assessment.url()).toContain('dental-assessment');
  await assessment.close();

  await app.press('Ask a Dentist');
  await app.sees('Ask the hygienist');

  await app.signOut();
  await app.logInAs('walter.brandt');
  await app.isSignedIn();
  await app.link('/healthdashboard');
  await app.sees('Ask a Dentist');
  await app.doesNotSee('Dental Health Risk Assessment');
});

test('a representative sees My Health and changes nothing by opening it', async ({ app, sandbox }) => {
  await app.signIn('grace.whitlock');
  // Requests that belong to signing in must be over before the log is measured, or they would
  // count as caused by My Health.
  await settle(app.page);
  const before = (await sandbox.requests()).length;
  await app.tab('My Health');
  await app.sees('Ask a Dentist');
  await settle(app.page);
  const writes = (await sandbox.requests()).slice(before).filter(({ method }) => method !== 'GET');
  // Compares operation names and not just a count, so a failure tells what was written.
  expect(writes.flatMap(({ operations }) => operations)).toEqual([]);
  await expect(app.page.getByRole('dialog')).toHaveCount(0);
});

test('an answer for one member does not reach the next, after a family switch or a sign-out', async ({
  app,
  sandbox,
}) => {
  // The path differs from member to member, so the number of distinct paths tells for how many
  // members interests were asked.
  const interests = async () => (await sandbox.requests('GET_HEALTH_INTERESTS')).map(({ path }) => path);
  await app.signIn('tanya.brooks');
  await sandbox.fail({ delayMs: 4000, kind: 'slow', operation: 'GET_HEALTH_INTERESTS', times: 1 });
  await app.tab('My Health');
  // The slow request must be under way before the switch, so that its answer falls due while the
  // next member is shown.
  await expect.poll(interests).toHaveLength(1);
  await switchTo(app, 'Jaden Brooks');
  await app.tab('My Health');
  await app.sees('Ready to make a change?');
  // A set, because asking twice for the same member is no fault here. It grows from one path to
  // two after the switch and to three after the new login.
  expect(new Set(await interests()).size).toBe(2);

  await app.signOut();
  await app.logInAs('ruth.okafor');
  await app.isSignedIn();
  await app.tab('My Health');
  await app.sees('Dental Health Risk Assessment');
  await app.sees('Ready to make a change?');
  expect(new Set(await interests()).size).toBe(3);
});

test('a member names their interests, and is not asked again', async ({ app, sandbox }) => {
  await app.signIn('ruth.okafor', '/healthdashboard');
  await app.press('Add your interests');
  await app.page.getByRole('dialog').getByRole('checkbox').first().click();
  // The first save fails and its message is dismissed. The second press must succeed without
  // ticking the interest again, so the dialog has to keep the choice.
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_HEALTH_INTERESTS', status: 500, times: 1 });
  await app.press(/^Save$/);
  await app.press('Okay');
  await app.press(/^Save$/);
  await app.doesNotSee('Ready to make a change?');
  await app.sees('Ask a Dentist');
});
