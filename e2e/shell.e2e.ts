/*
 * Tests the frame around the features: branding, tabs and menu, language, remote configuration,
 * incoming links, the back button, the session and the windows that compete after login. Most
 * tests prepare the sandbox first, then sign in, because flags and remote answers are read on the
 * way in. Screens are recognized by the title in the app's header, and home by having none. Checks
 * that something is absent follow a check or a wait that shows the app has caught up, since
 * absence is also true of a screen that has not loaded yet.
 */
import { PharmacyFeatures } from '@sdks/pharmacy/contract';

import { settle } from './support/activity';
import type { App } from './support/App';
import { passNotifications } from './support/chat';
import { openIdCard } from './support/idCard';
import { choose } from './support/messages';
import { expect, test } from './support/test';

const MAINTENANCE = "We're making improvements";
const MINUTE = 60_000;

const seesTitle = (app: App, title: string) => expect(app.byId('app.screen.title')).toHaveText(title);
/**
 * Holds when another title is shown and also when there is none, as on home, so it does not tell
 * where the app went.
 */
const hasLeft = (app: App, title: string) =>
  expect(app.byId('app.screen.title').filter({ hasText: title })).toHaveCount(0);
const seesLogin = (app: App) => expect(app.byId('auth.login')).toBeVisible();

// Each row holds a member, the brand for the test's name, a pattern for the logo's source and the
// primary color. The color is written as rgb() because toHaveCSS compares computed styles.
for (const [member, brand, logo, primary] of [
  ['maria.alvarez', 'QOV', /brevantTarnelLogo/, 'rgb(40, 108, 226)'],
  ['walter.brandt', 'MLV', /melvane/i, 'rgb(46, 92, 192)'],
  ['tanya.brooks', 'Tolva Texas', /melvane/i, 'rgb(46, 92, 192)'],
  ['felix.duarte', 'Tolva Florida', /plimsa/i, 'rgb(0, 45, 116)'],
] as const) {
  test(`a member of ${brand} gets the brand's logo and colors`, async ({ app, sandbox }) => {
    await sandbox.setFlags(member, { PHARMACY: true, [PharmacyFeatures.ENHANCED_MOBILE_VIEW]: true });
    await app.signIn(member, '/pharmacy');
    await expect(app.byId('app.screen.brandLogo').locator('img')).toHaveAttribute('src', logo);
    await app.link('/menu');
    await expect(app.byId('app.moreMenu')).toHaveCSS('background-color', primary);
  });
}

test('flags decide the tabs and the menu, and signing out asks first', async ({ app, page, sandbox }) => {
  await app.signIn('maria.alvarez');
  // A list given to toHaveText fixes the number and the order of the tabs as well as their labels,
  // so an extra tab fails too.
  await expect(page.getByRole('tablist').last().getByRole('tab')).toHaveText([
    'Home',
    'Claims',
    'Care',
    'Pharmacy',
    'My Health',
    'Virtual',
    'More',
  ]);
  await app.menu('Profile');
  await seesTitle(app, 'Profile');
  await app.back();

  await app.pressId('app.signOut');
  await app.sees('Are you sure you want to sign out?');
  await app.press(/^No$/);
  // The flags change while the member is still signed in, and their effect is checked after the
  // next login: both the Claims tab and the Profile entry must be gone.
  await sandbox.setFlags('maria.alvarez', { CLAIMS: false, PROFILE: false });
  await app.signOut();

  await app.logInAs('maria.alvarez');
  await app.menu();
  // Seeing one entry first proves that the menu has been drawn, so the missing Profile below is
  // not just a menu that is still empty.
  await expect(app.byId('app.menuItem.about')).toBeVisible();
  await expect(app.byId('app.menuItem.profile')).toHaveCount(0);
  await expect(page.getByRole('tablist').last().getByRole('tab')).toHaveText([
    'Home',
    'Care',
    'Pharmacy',
    'My Health',
    'Virtual',
    'More',
  ]);
});

for (const member of ['maria.alvarez', 'tanya.brooks']) {
  test(`every entry of ${member}'s menu opens a screen`, async ({ app, page }) => {
    test.slow();
    await app.signIn(member);
    await app.menu();
    // all() does not wait for more entries and returns locators by position. They are looked up
    // again at each use, which is why every round ends by reopening the menu.
    const entries = await app.byId('app.moreMenu').getByRole('link').all();
    // A short or empty list would let the loop finish without testing much.
    expect(entries.length).toBeGreaterThan(10);

    for (const entry of entries) {
      const id = (await entry.getAttribute('data-testid')) ?? '';
      // These open a drawer over the menu, or on Tolva the device's browser, and have journeys of their own.
      if (/family/i.test(id) || (member === 'tanya.brooks' && id.endsWith('virtualVisit'))) continue;
      await test.step(id, async () => {
        await entry.click();
        await expect(app.byId('app.moreMenu')).toHaveCount(0);
        // An error may appear only after its request has failed. Counting zero errors before
        // things settle would pass too early.
        await settle(page);
        await expect(app.byId(/^(screen|widget)Error$/)).toHaveCount(0);
        await app.link('/menu');
      });
    }
  });
}

test('Spanish relabels the app at once and survives a restart', async ({ app, page }) => {
  await app.open('/menu');
  await app.press('App Language');
  await app.press(/Spanish|Español/);
  await app.sees('Idioma de la aplicación');

  // Loading the root starts the app afresh, so the Spanish labels that follow can only come from a
  // choice that was stored.
  await page.goto('/');
  await app.logInAs('maria.alvarez');
  await app.tab('Más');
  await app.sees('Obtener ayuda');
  await app.sees('Cerrar sesión');
});

test('remote content replaces a text without a restart, and a failure leaves the defaults', async ({
  app,
  sandbox,
}) => {
  // With the content request failing, the menu has to fall back on its built-in label, "Sign Out".
  await sandbox.fail({ kind: 'status', status: 500, operation: 'GET_CONTENT' });
  await app.signIn('maria.alvarez');
  await app.menu();
  await app.sees('Sign Out');

  // The new label differs from the default, so seeing it proves that the remote text was applied
  // after the earlier failure.
  await sandbox.answer('GET_CONTENT', { signOut: { label: 'See You Soon' } });
  await app.signIn('maria.alvarez');
  await app.menu();
  await app.sees('See You Soon');
});

test('remote configuration that hangs delays the login screen by its time limit and no more', async ({
  app,
  sandbox,
}) => {
  // The answer takes 60 seconds and the login screen gets 14, so the screen cannot have waited for
  // it. The loading indicator shows that the start was really held up first.
  await sandbox.fail({ kind: 'slow', delayMs: 60_000, operation: '/remote-config' });
  await app.open();
  await expect(app.byId('app.loadingIndicator')).toBeVisible();
  await expect(app.byId('auth.login')).toBeVisible({ timeout: 14_000 });
});

test('a failed start says so, and reloading recovers with the link still waiting', async ({ app, sandbox }) => {
  await sandbox.answer('/remote-config', { minimumAndroidVersion: '99', minimumIosVersion: '99' });
  await app.open('/short/cu');
  await expect(app.text('Your phone needs an update')).toBeVisible();

  // The second failed start also opens a link. Once the sandbox is healed, the reload and the
  // login have to lead to Contact Us without the link being opened again.
  await sandbox.answer('/remote-config', { appUnavailable: true });
  await app.open('/short/cu');
  await expect(app.text("We're having technical difficulties")).toBeVisible();

  await sandbox.heal();
  await app.pressId('coldState.appUnavailable.reload');
  await app.logInAs('maria.alvarez');
  await seesTitle(app, 'Contact Us');
});

test('a new version is announced once, and stays on offer in the menu', async ({ app, sandbox }) => {
  await sandbox.answer('/remote-config', { latestAppVersion: '99.0.0' });
  await app.open();
  await app.press('Not Now');

  // No "Not Now" is pressed after this login, so a repeated announcement would stand in the way of
  // the steps below.
  await app.signIn('maria.alvarez');
  await expect(app.byId('app.tab.MENU_TAB')).toHaveAccessibleName(/notifications/);
  await app.menu('Download Updated App');
  await app.sees('Update Available');
});

test('a short link opened while signed out lands on its screen after sign-in, once', async ({ app, sandbox }) => {
  await sandbox.answer('SHORT_SM_DEEP_LINK', { deeplinkUrl: '/member/contact-us' });
  // The link arrives before anyone is signed in and has to be kept through the login. It must be
  // used up by then, or the second login below would open Contact Us again.
  await app.signIn('maria.alvarez', '/short/sm?id=7');
  await seesTitle(app, 'Contact Us');
  await app.back();
  await hasLeft(app, 'Contact Us');

  await app.signOut();
  await app.logInAs('maria.alvarez');
  // Contact Us is also absent from the login screen, so the tab bar has to be there before its
  // absence means anything.
  await expect(app.byId('app.tab.MENU_TAB')).toBeVisible();
  await hasLeft(app, 'Contact Us');
});

test('a link that fails, is malformed or is unknown leaves the app standing', async ({ app, sandbox }) => {
  await sandbox.fail({ kind: 'status', status: 500, operation: 'SHORT_SM_DEEP_LINK' });
  await app.open('/short/sm?id=7');
  await seesLogin(app);

  await app.logInAs('maria.alvarez');
  await app.menu();
  // These are a broken percent escape, an unknown path, an empty link, a foreign host and a script
  // scheme. None may move the app off the menu.
  for (const link of [
    'tavrin://%E0%A4%A?x=%',
    'tavrin://nowhere',
    'tavrin://',
    'https://evil.test/about',
    'javascript:1',
  ]) {
    await app.link(link);
  }
  await expect(app.byId('app.moreMenu')).toBeVisible();
  // A good link afterwards shows that the bad ones did not stop links from being handled.
  await app.link('tavrin://short/cu');
  await seesTitle(app, 'Contact Us');
});

for (const member of ['maria.alvarez', 'tanya.brooks']) {
  test(`a screen under maintenance is replaced for ${member}`, async ({ app, sandbox }) => {
    await sandbox.setFlags(member, {
      CLAIMS_LANDING_SCREEN_MAINTENANCE: true,
      MAINTENANCE: true,
      PROFILE: true,
      PROFILE_SCREEN_MAINTENANCE: true,
    });
    await app.signIn(member);
    await app.tab('Claims');
    await app.sees(MAINTENANCE);
    await seesTitle(app, 'Claims');
    await app.back();

    await app.menu('Profile');
    await app.sees(MAINTENANCE);
    await seesTitle(app, 'Profile');
    await app.back();
    // The notice has to be gone before the link is opened, or the last check could be reading the
    // one left over from the menu.
    await app.doesNotSee(MAINTENANCE);

    await app.link('/profile');
    await seesTitle(app, 'Profile');
    // Only the commercial line checks incoming links.
    await (member === 'maria.alvarez' ? app.sees(MAINTENANCE) : app.doesNotSee(MAINTENANCE));
  });
}

test('the back button goes back, and at the root asks before signing out', async ({ app, page }) => {
  await app.signIn('maria.alvarez');
  await app.link('/contactus');
  await seesTitle(app, 'Contact Us');
  // One step back leaves the linked screen. The next finds nothing beneath home, and only then is
  // the question asked.
  await app.systemBack();
  await hasLeft(app, 'Contact Us');

  await app.systemBack();
  await app.sees('Are you sure you want to sign out?');
  await page.getByRole('button', { name: 'Yes' }).click();
  await seesLogin(app);
});

test('a tab leaves a feature for good: the next link into it has home beneath it', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.link('/benefits/landing');
  await app.press(/Medical/);
  await seesTitle(app, 'Plan Summary');
  // Leaving by the tab has to drop Plan Summary. If it were kept, going back from the second link
  // would show its title instead of home.
  await app.tab('Home');
  await app.link('/benefits/landing');
  await app.back();
  await expect(app.byId('app.screen.title')).toHaveCount(0);
  await expect(app.byId('dashboard.actionItems')).toBeVisible();
});

test('a link that comes right after a press on the open tab is followed', async ({ app, page }) => {
  const center = app.byId('claims.submissionCenter.SUBMIT_CLAIM');
  await app.signIn('maria.alvarez');
  await app.pressId('app.tab.CLAIMS_TAB');
  await app.link('/claims/submit');
  // Waiting for the submission center puts the app inside the Claims tab, so the press below lands
  // on the tab that is already open.
  await center.waitFor();
  // Both calls run in one script, so the link arrives before the app has had time to finish
  // reacting to the press. Two separate steps would leave a gap between them and miss the
  // collision.
  await page.evaluate(`
    document.querySelector('[data-testid="app.tab.CLAIMS_TAB"]').click();
    __device.openLink('/claims/submit');
  `);
  await settle(page);
  await expect(center).toBeVisible();
});

test('inactivity counts down and signs out; a failed keep-alive does neither', async ({ app, page, sandbox }) => {
  await sandbox.fail({ kind: 'status', operation: 'GET_OKTA_SESSION_TOKEN', status: 500 });
  await page.clock.install();
  await app.signIn('maria.alvarez');
  await expect(app.byId('app.tab.MENU_TAB')).toBeVisible();

  await page.clock.fastForward(13.5 * MINUTE);
  await app.sees(/log you out in 1:\d\d minutes/);
  // This proves that the keep-alive was attempted and met the failure. Without it the test would
  // also pass if no such request were ever made.
  await expect.poll(() => sandbox.requests('GET_OKTA_SESSION_TOKEN')).not.toEqual([]);
  await app.press('Stay Logged In');
  await app.doesNotSee('Are you still there?');

  await page.clock.fastForward(14.5 * MINUTE);
  await app.sees(/log you out in 0:\d\d seconds/);
  await page.clock.fastForward(MINUTE);
  await app.sees('This is for your privacy');
  await expect(app.byId('app.tab.MENU_TAB')).toHaveCount(0);
});

// Each row gives the name for the test, a member, a path to start on, the request to catch and the
// steps up to the Send button. Without a path, signIn is left to its own default.
for (const [what, member, path, request, write] of [
  [
    'a message',
    'maria.alvarez',
    '/messages/summary',
    '**/message-center/messages',
    async (app: App) => {
      await app.press('New message');
      await choose(app, 'messageCenter.compose.subject', 'Pharmacy');
      await app.fill('Message', 'Can I get 90 days?');
    },
  ],
  [
    'a micro app’s e-mail',
    'carla.reyes',
    undefined,
    '**/*idcard.v1.email*',
    async (app: App) => {
      await openIdCard(app);
      await app.pressId('idcard-actionButtons-email-button');
    },
  ],
] as const) {
  test(`whoever sends ${what} and comes back too late hears that it may not have arrived`, async ({ app, page }) => {
    // Puts the app aside for 16 minutes, longer than the roughly 15 that inactivity allows, so the
    // member returns to a session that has ended.
    const comeBackTooLate = async () => {
      await app.putAside();
      await page.clock.fastForward(16 * MINUTE);
      await app.putAside(false);
      await app.sees(/^This is for your privacy/);
    };
    await page.clock.install();
    await app.signIn(member, path);
    await write(app);
    const isSent = Promise.withResolvers<unknown>();
    // The handler only reports that the request was made and never continues or answers it, so the
    // send is still pending when the session ends. It catches a single request, and later ones go
    // through.
    await page.route(request, isSent.resolve, { times: 1 });
    await app.press(/^Send$/);
    await isSent.promise;
    await comeBackTooLate();
    await app.sees(/If you had just sent something, it may not have arrived/);

    await app.press('Okay');
    await app.logInAs(member);
    await app.isSignedIn();
    // The same absence with nothing being sent must not bring the warning, which also shows that
    // the first one was not remembered.
    await comeBackTooLate();
    await app.doesNotSee(/may not have arrived/);
  });
}

test('a long message keeps its writer signed in, and the warning takes no key for its answer', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.signIn('maria.alvarez', '/messages/summary');
  await app.press('New message');
  const message = page.getByRole('textbox', { name: 'Message' });
  await message.click();
  // Four gaps of 6 minutes make 24, well past the limit, while no single gap reaches it. Only the
  // typing can have kept the session alive.
  for (const word of ['My', ' claim', ' was', ' denied']) {
    await page.clock.fastForward(6 * MINUTE);
    await page.keyboard.type(word);
  }
  await app.doesNotSee('Are you still there?');

  await page.clock.fastForward(13.5 * MINUTE);
  await app.sees('Are you still there?');
  // These keys arrive while the warning is open. They must neither dismiss it nor reach the field
  // behind it, so the button can still be pressed and the message stays as it was.
  await page.keyboard.type(' and');
  await page.keyboard.press('Enter');
  await app.press('Stay Logged In');
  await expect(message).toHaveValue('My claim was denied');

  // A press in a drawer counts too.
  await app.pressId('messageCenter.compose.subject');
  // Twelve minutes before the choice and twelve after it make 24, so the warning stays away only
  // if the press on the radio button restarted the count.
  await page.clock.fastForward(12 * MINUTE);
  await page
    .getByRole('radio', { name: /^Pharmacy/ })
    .last()
    .click();
  await page.clock.fastForward(12 * MINUTE);
  await app.pressId('select.done');
  await app.doesNotSee('Are you still there?');
});

test('a form in a web page keeps its writer signed in', async ({ app, page }) => {
  await page.clock.install();
  await app.signIn('felix.duarte', '/messages/summary');
  await app.press('Go to your profile');
  const email = app.byId('commonui.webview').frameLocator('iframe').getByRole('textbox', { name: 'Email' });
  await email.click();
  // The typing happens inside a frame, whose key events do not reach the page around it. Three
  // gaps of 12 minutes make 36, so the app must learn of the activity in some other way.
  for (const part of ['felix', '@new', '.example']) {
    await page.clock.fastForward(12 * MINUTE);
    await page.keyboard.type(part);
    await app.doesNotSee('Are you still there?');
  }
  // Once the typing stops, the warning has to come as usual, which shows that the web page has not
  // switched the timer off.
  await page.clock.fastForward(13.5 * MINUTE);
  await app.sees('Are you still there?');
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

  // As a member gets there by following links from page to page.
  const foreign = '/web/www.elsewhere.example/offer';
  await app.menu('Contact Us');
  // The script runs inside the frame, so only the embedded page moves to the foreign address and
  // the app around it stays where it is.
  await webPage.locator('body').evaluate((_, url) => location.assign(url), foreign);
  await expect(webPage.getByRole('heading', { name: 'Offer' })).toBeVisible();
  // The rejection is seen through its console message. Listening has to start before the post, and
  // waiting for it makes the missing About screen a result instead of a matter of timing.
  const ignored = page.waitForEvent('console', (message) => message.text().includes('Failed to handle webview event'));
  await webPage.locator('body').evaluate(() => {
    const message = { type: 'MOBILE_NAVIGATION', payload: { action: '/about' } };
    Reflect.get(window, 'ReactNativeWebView').postMessage(JSON.stringify(message));
  });
  await ignored;
  await app.doesNotSee('About the App');
  const requests = await sandbox.requests(foreign);
  // At least one request must have been recorded, since an empty list would satisfy the header
  // comparison below.
  expect(requests).not.toEqual([]);
  expect(requests.map(({ headers }) => headers.authorization)).toEqual(requests.map(() => undefined));
});

test('what home has to say waits for the question after login', async ({ app }) => {
  await app.addSensor();
  await app.signIn('owen.castell');
  await app.press('Not Now');
  await passNotifications(app);
});

test('the second invitation to biometric login takes its turn with the rest', async ({ app, page, sandbox }) => {
  await app.addSensor();
  await app.signIn('owen.castell');
  await app.press('Not Now');
  // Rewrites the stored accounts so that the first number after LoginPrompt becomes 1, and the
  // next login finds that value. The lookbehind leaves the key itself in place, and the backslash
  // is there because the JSON is stored as an escaped string.
  await page.evaluate(() => {
    const key = 'keychain/storedAccounts';
    localStorage.setItem(key, (localStorage.getItem(key) ?? '').replace(/(?<=LoginPrompt\\":)\d+/, '1'));
  });
  await sandbox.reset();
  await app.signIn('owen.castell');
  const windows = page.locator('[aria-modal="true"]');
  await expect(windows.first()).toBeVisible();
  // Waiting after the first window gives a second one time to open on top of it. The count then
  // demands that exactly one is shown.
  await settle(page);
  await expect(windows).toHaveCount(1);
});

test('an unread intervention is marked as read once nothing covers it', async ({ app, page, sandbox }) => {
  await app.signIn('lena.voss');
  await expect(app.control('Not Now')).toBeVisible();
  // An empty list proves little right after login, so the app is left to settle before the test
  // claims that nothing was marked as read behind the question.
  await settle(page);
  expect(await sandbox.requests('UPDATE_INTERVENTION')).toEqual([]);
  await app.press('Not Now');
  await app.sees('Following up on your call');
  // With the question out of the way the message is visible, and only now may the update be sent.
  // It is polled for because it goes out in the background.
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
