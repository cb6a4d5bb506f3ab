/*
 * Covers how a session ends and what may happen inside it: inactivity, refused requests, messages
 * from embedded web pages and what greets a member after login. The sandbox supplies failures and
 * flags and records the requests, which lets a test check what was sent as well as what is seen.
 * Time is moved by a fake clock, so minutes of inactivity pass at once.
 */
import { expect, test } from './support/test';

const MINUTE = 60_000;

test('inactivity counts down and signs out, and back at the root asks first', async ({ app, page }) => {
  // The clock has to be in place before the app starts its timers, or fastForward would not reach
  // them.
  await page.clock.install();
  await app.signIn('maria.alvarez');
  await expect(app.byId('app.tab.MENU_TAB')).toBeVisible();

  // The event alone imitates the browser's back button, without a real step in the history.
  await page.evaluate(`dispatchEvent(new PopStateEvent('popstate'))`);
  await app.sees('Are you sure you want to sign out?');
  await app.press(/^No$/);

  // With about 15 minutes allowed, 13.5 leave roughly 1:30 on the countdown. Staying signed in
  // starts the count again, so 14.5 more leave about half a minute, and one further minute passes
  // the limit.
  await page.clock.fastForward(13.5 * MINUTE);
  await app.sees(/sign you out in 1:\d\d minutes/);
  await app.press('Stay Signed In');
  await app.doesNotSee('Are you still there?');

  await page.clock.fastForward(14.5 * MINUTE);
  await app.sees(/sign you out in 0:\d\d seconds/);
  await page.clock.fastForward(MINUTE);
  await app.sees('This is for your privacy');
  await expect(app.byId('app.tab.MENU_TAB')).toHaveCount(0);
});

test('a 401 signs a member out; a 500 or being offline never does', async ({ app, context, sandbox }) => {
  await sandbox.setFlags('maria.alvarez', { AUTO_LOGOUT_UNAUTHORIZED: true });
  await app.signIn('maria.alvarez');
  await expect(app.byId('app.tab.MENU_TAB')).toBeVisible();

  await sandbox.fail({ kind: 'status', operation: 'GET_INTERVENTION', status: 500 });
  await app.link('/intervention?interventionId=intv-2041');
  await app.sees("We couldn't load this message");
  await sandbox.heal();
  await context.setOffline(true);
  // The wait is set up together with the press, so a request that fails at once cannot be missed.
  // Only after that failure does the visible retry button say anything about being offline.
  await Promise.all([app.page.waitForEvent('requestfailed'), app.pressId('widgetError.retry')]);
  await expect(app.byId('widgetError.retry')).toBeVisible();
  await app.doesNotSee('We logged you out');
  await context.setOffline(false);

  await sandbox.fail({ kind: 'status', operation: 'GET_INTERVENTION', status: 401 });
  await app.pressId('widgetError.retry');
  await app.sees('We logged you out');
  await app.press('Okay');
  await expect(app.byId('auth.login')).toBeVisible();
});

test('a portal page navigates the app and downloads a PDF; a foreign page is ignored', async ({
  app,
  page,
  sandbox,
}) => {
  const webPage = app.byId('commonui.webview').frameLocator('iframe');
  await app.signIn('maria.alvarez');
  await app.menu('Contact Us');
  await webPage.getByRole('button', { name: 'Member guide' }).click();
  await expect(webPage.getByRole('status')).toContainText('Downloaded');
  await app.closeDocument('member-guide.pdf');

  await webPage.getByRole('button', { name: 'Frequent questions' }).click();
  await app.sees('Video Chat FAQs');

  const foreign = '/web/www.elsewhere.example/offer';
  await app.link(`/profile?uri=${encodeURIComponent('https://www.elsewhere.example/offer')}`);
  await expect(webPage.getByRole('heading', { name: 'Offer' })).toBeVisible();
  // Listening starts before the message is posted, since an event that has already fired is not
  // delivered later.
  const ignored = page.waitForEvent('console', (message) => message.text().includes('Failed to handle webview event'));
  await webPage.locator('body').evaluate(() => {
    const message = { type: 'MOBILE_NAVIGATION', payload: { action: '/about' } };
    Reflect.get(window, 'ReactNativeWebView').postMessage(JSON.stringify(message));
  });
  await ignored;
  await app.doesNotSee('About the App');
  const requests = await sandbox.requests(foreign);
  // Without this, the comparison below would also pass for an empty list and prove nothing about
  // the authorization header.
  expect(requests).not.toEqual([]);
  expect(requests.map(({ headers }) => headers.authorization)).toEqual(requests.map(() => undefined));
});

test('an unread intervention is shown after login and marked as read', async ({ app, sandbox }) => {
  await sandbox.setFlags('lena.voss', { LERD_POPUP: false });
  await app.signIn('lena.voss');
  await app.sees('Following up on your call');
  await expect
    .poll(async () => (await sandbox.requests('UPDATE_INTERVENTION')).map(({ body }) => body))
    .toContainEqual({ id: 'intv-2041', status: 'READ' });
  await app.pressId('intervention.closeButton');
  await expect(app.byId('app.tab.MENU_TAB')).toBeVisible();
});

test('a member whose Medicaid plan has ended is taken to the commercial login', async ({ app }) => {
  await app.signIn('hector.salas');
  await app.press('Access New Plan');
  await expect(app.byId('auth.loginSelect.commercial')).toBeChecked();
});
