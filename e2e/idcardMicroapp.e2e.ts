/*
 * Follows the ID card micro app from the ticked card to the recorded request, and from the saved
 * card back to the login. The helpers at the top build test ids, find a card by the name of its
 * picture and let one request fail, so that a test can show the error and then the successful
 * retry. Sandbox flags, answers and failures are set ahead of the step that meets them. The
 * saved-card tests depend on sign-out and reload, which leave only what the phone has stored.
 */
import type { App } from './support/App';
import { openIdCard } from './support/idCard';
import { expect, test } from './support/test';

const id = (name: string) => `idcard-${name}`;
/**
 * Builds on the helper above: action('fax') gives idcard-actionButtons-fax-button.
 */
const action = (name: string) => id(`actionButtons-${name}-button`);
const SAVE = id('idCardActionButtons-id-card-without-sign-in-button');
const REMOVE = id('idCardActionButtons-remove-saved-id-card-link');
const WITH_MICRO_APP = { features: [{ isEnabled: true, name: 'LUMENO_IDCARD' }] };

/**
 * Matches part of the picture's name and takes the first hit, as several cards can carry the same
 * person's name.
 */
const seesCardOf = (app: App, name: string) =>
  expect(app.page.getByRole('img', { name: `Front of the ID card of ${name}` }).first()).toBeVisible();
/**
 * Reads the latest body as text. If nothing was sent the result is {}, which no address can match.
 */
const inputOf = async (app: App, operation: string) =>
  JSON.stringify((await app.sandbox.requests(operation)).at(-1)?.body ?? {});
const failOnce = (app: App, operation: string) =>
  app.sandbox.fail({ kind: 'status', operation, status: 500, times: 1 });

test('a family’s cards are ticked, and sent by e-mail, fax and mail', async ({ app }) => {
  await app.signIn('carla.reyes');
  await openIdCard(app);
  await seesCardOf(app, 'Carla Reyes');
  // Ticks all of her cards at once, which brings up the hint. Unticking card 2 leaves one, and the
  // hint has to go.
  await app.press(/^Select the ID cards of Carla Reyes/);
  await app.sees('You’ve chosen several cards.');
  await app.press(/^Select card 2$/);
  await app.doesNotSee('You’ve chosen several cards.');

  await app.pressId(action('email'));
  // An address followed by a comma and nothing else is refused on the form itself.
  await app.fill('Email address', 'clinic@example.com,');
  await app.press('Send');
  await app.sees('Enter valid email addresses, with a comma between them.');
  await app.fill('Email address', 'clinic@example.com');
  // Registered only now, after the refused input, so that the first request really sent is the one
  // that fails.
  await failOnce(app, 'idcard.v1.email');
  await app.press('Send');
  await app.sees('We couldn’t email your ID card.');
  // The retry sends what the field still holds, so the address must not be lost with the failure.
  await expect(app.page.getByRole('textbox', { name: 'Email address' })).toHaveValue('clinic@example.com');
  await app.press('Send');
  await app.sees('Your ID card was emailed.');
  expect(await inputOf(app, 'idcard.v1.email')).toMatch(/clinic@example\.com/);

  await app.pressId(action('fax'));
  await app.sees('ID card of Carla Reyes');
  await app.fill('Recipient', 'Dr. Osei');
  await app.fill('Fax number', '916-555-0199');
  await failOnce(app, 'idcard.v1.fax');
  await app.press('Send');
  await app.sees('We couldn’t fax your ID card.');
  // Pressed again without typing: the recipient and number have to be kept as well.
  await app.press('Send');
  await app.sees('Your ID card was faxed.');

  await app.pressId(action('mail-to-me'));
  await failOnce(app, 'idcard.v1.mailIdCard');
  await app.press('Mail it');
  await app.sees('Something went wrong.');
  await app.press('Mail it');
  await app.sees('Your printed ID card is on its way.');
});

test('a saved card shows without login or connection, and can be removed', async ({ app, page }) => {
  await app.signIn('carla.reyes');
  await openIdCard(app);
  await app.byId(SAVE).first().click();
  await app.press('Save all ID cards');
  await app.sees('Saved. You can now see it without signing in.');
  await expect(app.byId(REMOVE).first()).toBeVisible();
  await app.signOut();

  // Both drops come before the reload, so the restarted app has no back end to ask and must show
  // the stored card.
  await app.sandbox.fail({ kind: 'drop' });
  await app.sandbox.fail({ kind: 'drop', operation: '/remote-config' });
  await page.reload();
  await app.press(/saved ID card/i);
  await seesCardOf(app, 'Carla Reyes');
  // Finds the visible position label for two cards. It reads "Card 2 of 2" after the scroll and
  // vanishes once one card is removed.
  const dots = app.page.getByRole('img', { name: /^Card \d of 2$/ }).filter({ visible: true });
  await app.page
    .getByTestId(id('idCardContent-swiper'))
    .locator('[tabindex="0"]')
    .first()
    .evaluate((list) => {
      // Asking for the full width is more than the list can scroll, and the browser stops at the
      // end, which brings up the last card.
      list.scrollLeft = list.scrollWidth;
    });
  await expect(dots).toHaveAttribute('aria-label', 'Card 2 of 2');
  await app.pressId(REMOVE);
  await app.press('Remove this ID card');
  await app.sees('The saved ID card was removed.');
  await expect(dots).toHaveCount(0);
  // The other card must stay, since only one was to be removed.
  await seesCardOf(app, 'Carla Reyes');

  await app.pressId(REMOVE);
  await app.press('Remove all saved ID cards');
  await expect(app.byId('auth.login')).toBeVisible();
  // The connection is restored before the reload, so the missing link afterwards is due to the
  // removal and not to the outage.
  await app.sandbox.heal();
  await page.reload();
  await expect(app.byId('auth.login')).toBeVisible();
  await app.doesNotSee(/saved ID card/i);
});

test('a card that was saved before the micro app came moves there, and leads to the ID card after login', async ({
  app,
  page,
}) => {
  await app.signIn('tanya.brooks');
  await openIdCard(app);
  await app.pressId('idCard.download');
  await app.press('Save all cards');
  await app.sees('Saved to this phone');
  await app.signOut();

  // Switches the micro app on for the time before login. The card was saved earlier by the other
  // front end, so it has to be carried over to show up here.
  await app.sandbox.answer('GET_PUBLIC_FEATURES', WITH_MICRO_APP);
  await page.reload();
  await app.press(/saved ID card/i);
  await seesCardOf(app, 'Tanya Brooks');
  await app.pressId(id('coldStateIdCardContent-sign-in-button'));
  await app.logInAs('tanya.brooks');
  await app.isSignedIn();
  // Login from the saved card leads straight to the ID card, where the moved card must count as
  // saved.
  await expect(app.byId(REMOVE)).toBeVisible();
  await app.pressId(REMOVE);
  await app.press('Remove this ID card');
  await expect(app.byId(SAVE)).toBeVisible();
  await app.signOut();
  await page.reload();
  await expect(app.byId('auth.login')).toBeVisible();
  await app.doesNotSee(/saved ID card/i);
});

for (const os of ['ios', 'android'] as const) {
  test(`the wallet of ${os} takes a card after a failure`, async ({ app, context }) => {
    await app.simulate({ os });
    // On iOS a permission prompt comes up at the first start and has to be answered before sign-in
    // can go on.
    if (os === 'ios') {
      await app.open();
      await app.press('Allow');
    }
    await app.signIn('owen.castell', '/idcard/landing');
    await app.sees('Your digital card is as good as the printed one.');
    await app.pressId(id('idCardActionButtons-add-to-wallet-button'));
    // The first attempt fails and leaves the dialog open, so the same card can be added again from
    // it.
    await failOnce(app, 'idcard.v1.walletPass');
    await app.press('Add the card of Owen Castell');
    await app.sees(/^We couldn’t add your card to (Apple|Google) Wallet/);
    if (os === 'ios') {
      await app.press('Add the card of Owen Castell');
      await app.sees('A phone would show the pass here');
      await app.press('Add');
    } else {
      // Answers the wallet's address locally, which keeps the test off the real service.
      await context.route(/pay\.google\.com/, (route) => route.fulfill({ body: 'Google Wallet' }));
      await app.press('Add the card of Owen Castell');
    }
    // A successful attempt closes the dialog on both platforms.
    await expect(app.byId(id('addToWalletModal-dialog'))).toHaveCount(0);
  });
}

test('a web page prints and downloads, and one file that fails keeps the others', async ({ app, page }) => {
  await app.simulate({ webPage: true });
  await app.signIn('carla.reyes', '/idcard/landing');
  await page.setViewportSize({ width: 1280, height: 900 });
  await app.press(/^Select the ID cards of Carla Reyes/);
  await app.pressId(action('print'));
  // The print view is rendered in the newest frame, so the name is looked for inside that frame.
  await expect(
    page.locator('iframe').last().contentFrame().getByRole('heading', { name: 'Carla Reyes' }).first(),
  ).toBeVisible();
  await app.press('Print');

  await app.pressId(action('download'));
  // Two cards are ticked and one request fails, so a single PDF opens, and the message speaks of
  // the one that is missing.
  await failOnce(app, 'idcard.v1.downloadIdCard');
  await app.press('Download');
  await app.closeDocument(/\.pdf$/);
  await app.sees('We couldn’t download every ID card. Please try again.');
  // The dialog is still open after the failure, so the format can be changed and the download
  // repeated at once. Both pictures must come this time.
  await app.press('Picture (PNG)');
  await app.press('Download');
  await expect(page.getByRole('dialog', { name: /\.png$/ })).toHaveCount(2);
});

test('a member without an address is led to the contact page', async ({ app, sandbox }) => {
  // Replaces the member's addresses with an empty list before sign-in, so the app never gets to
  // know a real one.
  await sandbox.answer('profile.v1.addresses', { result: { data: { addresses: [] } } });
  await app.signIn('carla.reyes', '/idcard/landing');
  await app.pressId(action('mail-to-me'));
  await app.sees('We have no address for you.');
  await app.press('Contact us');
  await expect(app.byId('commonui.webview')).toBeVisible();
});

test('tabs, a card drawn from its data, zoom, an outage and no cards', async ({ app, page, sandbox }) => {
  // Each of these members needs the flag before login, as the test changes from one to the next
  // without going back to the sandbox.
  for (const member of ['devon.pike', 'grace.whitlock', 'ian.mercer'])
    await sandbox.setFlags(member, { LUMENO_IDCARD: true });
  // Lasts until the heal, however often the app asks. The button to try again is pressed only
  // after that.
  await sandbox.fail({ kind: 'status', operation: 'idcard.v1.idCards', status: 503 });
  await app.signIn('devon.pike', '/idcard/landing');
  await app.sees(/something went wrong|couldn’t/i);
  await sandbox.heal();
  await app.press('Try again');
  await seesCardOf(app, 'Devon Pike');
  await app.sees('Another company manages part of your plan');
  await app.sees(/prints cards in the subscriber’s name/);
  await app.tab('Future');
  await seesCardOf(app, 'Devon Pike');

  await app.press('Enlarge the ID card');
  const drawing = app.byId(id('mobileZoomIdCardModal-id-card-display'));
  // Takes the size before the gesture, from which the centre and the expected growth are worked
  // out.
  const { height = 0, width = 0, x = 0, y = 0 } = (await drawing.boundingBox()) ?? {};
  // The DevTools protocol is used because Playwright's touchscreen offers no gesture with two
  // fingers. It needs Chromium.
  const touch = await page.context().newCDPSession(page);
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  // The fingers stand on both sides of the centre. Moving each from 20 to 50 pixels away widens
  // their gap from 40 to 100, so the drawing should grow by clearly more than half.
  const fingers = (distance: number) => [
    { id: 0, x: middleX - distance, y: middleY },
    { id: 1, x: middleX + distance, y: middleY },
  ];
  await touch.send('Input.dispatchTouchEvent', { touchPoints: fingers(20), type: 'touchStart' });
  for (const distance of [30, 40, 50])
    await touch.send('Input.dispatchTouchEvent', { touchPoints: fingers(distance), type: 'touchMove' });
  // An ending touch carries no points in this protocol.
  await touch.send('Input.dispatchTouchEvent', { touchPoints: [], type: 'touchEnd' });
  await expect.poll(async () => (await drawing.boundingBox())?.width).toBeGreaterThan(width * 1.5);
  await app.press('Close');

  await page.setViewportSize({ width: 1280, height: 900 });
  await app.press('Zoom');
  const wide = app.byId(id('zoomIdCardDialog-id-card-display'));
  const before = (await wide.boundingBox())?.width ?? 0;
  // Clicks the middle of the slider, which must enlarge the card to more than 1.5 times the width
  // measured before.
  await app.byId(id('zoomIdCardDialog-zoom-slider')).click();
  await expect.poll(async () => (await wide.boundingBox())?.width).toBeGreaterThan(before * 1.5);
  await app.press('Close');
  await page.setViewportSize({ width: 390, height: 844 });

  await app.signOut();
  await app.logInAs('grace.whitlock');
  await app.isSignedIn();
  await openIdCard(app);
  await expect(app.byId(id('transientIdCard-memberId-value'))).not.toBeEmpty();
  // The page was last used by someone else, whose card must not show under the new login.
  await app.doesNotSee('Devon Pike');
  await app.signOut();
  await app.logInAs('ian.mercer');
  await app.isSignedIn();
  await app.link('/idcard/landing');
  await app.sees('You have no ID cards');
});
