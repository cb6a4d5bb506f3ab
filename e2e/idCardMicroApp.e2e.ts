/*
 * Tests the ID card micro app in the browser, from the member's ticks and presses to the requests
 * that the sandbox records. Small helpers build the test ids, find a card by the name of its
 * picture and make one request fail, and the tests combine them with sign-in, reload and simulated
 * platforms. Several tests cross between the signed-in app and the saved cards shown before login,
 * so sign-out and reload are part of what they check. Flags, failures and answers must be set
 * before the step that meets them.
 */
import { settle } from './support/activity';
import type { App } from './support/App';
import { switchTo } from './support/family';
import { openIdCard } from './support/idCard';
import { expect, test } from './support/test';

/**
 * The two helpers nest: action('email') gives idcard-actionButtons-email-button.
 */
const id = (name: string) => `idcard-${name}`;
const action = (name: string) => id(`actionButtons-${name}-button`);
const SAVE = id('idCardActionButtons-id-card-without-sign-in-button');
const REMOVE = id('idCardActionButtons-remove-saved-id-card-link');
/**
 * Used as the answer for the public features, which count while nobody is logged in and no
 * member's own flags can apply.
 */
const WITH_MICRO_APP = { features: [{ isEnabled: true, name: 'LUMENO_IDCARD' }] };

/**
 * A string name matches as a substring, so a picture whose name goes on with the member number is
 * found too.
 */
const seesCardOf = (app: App, name: string) =>
  expect(app.page.getByRole('img', { name: `Front of the ID card of ${name}` }).first()).toBeVisible();
/**
 * Without a request this gives the text {}, so a match fails with a readable value instead of
 * undefined.
 */
const inputOf = async (app: App, operation: string) =>
  JSON.stringify((await app.sandbox.requests(operation)).at(-1)?.body ?? {});
/**
 * Only the next call of the operation fails. Pressing the same button again then goes through,
 * which is how the tests cover failure and retry in one go.
 */
const failOnce = (app: App, operation: string) =>
  app.sandbox.fail({ kind: 'status', operation, status: 500, times: 1 });

test('a family’s cards are ticked, and sent by e-mail, fax and mail', async ({ app, page }) => {
  await app.signIn('carla.reyes');
  await openIdCard(app);
  await seesCardOf(app, 'Carla Reyes');
  await app.sees(/prints cards for the subscriber and spouse/);

  // The chip is a toggle: the first click narrows the page to Luis, and the second brings the
  // whole family back, which the steps on Carla's cards below need.
  const luis = app.byId(id('patientChipSelector-chip-c9902'));
  await luis.click();
  await seesCardOf(app, 'Luis Reyes');
  await expect(page.getByRole('img', { name: /of Carla Reyes/ })).toHaveCount(0);
  await luis.click();
  await page.setViewportSize({ width: 1280, height: 900 });
  // Measures where a side of the card starts on the page. Equal values for front and back mean
  // that they lie next to each other, as the wide window should show them.
  const topOf = async (face: string) =>
    (
      await page
        .getByRole('img', { name: `${face} of the ID card of Carla Reyes` })
        .first()
        .boundingBox()
    )?.y;
  // Polled because the layout may still be changing after the new window size.
  await expect.poll(async () => (await topOf('Front')) === (await topOf('Back'))).toBe(true);
  await app.press('Zoom: Carla Reyes');
  // Being attached is enough here, since the second card may lie outside the visible part of the
  // dialog.
  await expect(page.getByRole('dialog').getByAltText(/^Front .* Carla Reyes\. Card 2 of/)).toBeAttached();
  await app.press('Close');
  await page.setViewportSize({ width: 390, height: 844 });

  // Saving is offered while no more than one card is chosen. Ticking all of Carla's cards removes
  // the button and brings the hint, and unticking card 2 takes the hint away again.
  const save = app.byId(action('download-cold-state'));
  await expect(save).toBeVisible();
  await app.press(/^Select the ID cards of Carla Reyes/);
  await app.sees('You’ve chosen several cards.');
  await expect(save).toHaveCount(0);
  await app.press(/^Select card 2$/);
  await app.doesNotSee('You’ve chosen several cards.');

  await app.pressId(action('email'));
  await expect(page.getByRole('textbox', { name: 'Email address' })).toHaveValue('carla.reyes@example.com');
  // The trailing comma leaves an empty last address, which the form must refuse before it sends
  // anything.
  await app.fill('Email address', 'clinic@example.com,');
  await app.press('Send');
  await app.sees('Enter valid email addresses, with a comma between them.');
  await app.fill('Email address', 'clinic@example.com');
  await failOnce(app, 'idcard.v1.email');
  await app.press('Send');
  await app.sees('We couldn’t email your ID card.');
  // The address has to survive the failed request, because the next press sends without filling it
  // in again.
  await expect(app.page.getByRole('textbox', { name: 'Email address' })).toHaveValue('clinic@example.com');
  await app.press('Send');
  await app.sees('Your ID card was emailed.');
  // Searches the whole body as text, so the check doesn't depend on where the address sits in it.
  expect(await inputOf(app, 'idcard.v1.email')).toMatch(/clinic@example\.com/);

  await app.pressId(action('fax'));
  await app.sees('ID card of Carla Reyes');
  await app.fill('Recipient', 'Dr. Osei');
  await app.fill('Fax number', '916-555-0199');
  // The fax form is held to the same rule: recipient and number stay filled after the failure, and
  // the second press needs no typing.
  await failOnce(app, 'idcard.v1.fax');
  await app.press('Send');
  await app.sees('We couldn’t fax your ID card.');
  await app.press('Send');
  await app.sees('Your ID card was faxed.');

  await app.pressId(action('mail-to-me'));
  await failOnce(app, 'idcard.v1.mailIdCard');
  await app.press('Mail it');
  await app.sees('Something went wrong.');
  await app.press('Mail it');
  await app.sees('Your printed ID card is on its way.');

  await app.link('/profile');
  // The profile page is a document of its own inside a frame, so its fields are found through the
  // frame and not through the page.
  const profile = app.byId('commonui.webview').frameLocator('iframe');
  await profile.getByRole('textbox', { name: 'Email' }).fill('carla@new.example');
  await profile.getByRole('button', { name: 'Save' }).click();
  await expect(profile.getByRole('status')).toContainText('Saved');
  await app.back();
  // Lets the app come to rest after the return, before the form is opened with its prefilled
  // address.
  await settle(page);
  await app.pressId(action('email'));
  // The form offered the old address at the start of this test. It must now offer the one just
  // saved, without a new login.
  await expect(page.getByRole('textbox', { name: 'Email address' })).toHaveValue('carla@new.example');
});

test('a saved card shows without login or connection, and can be removed', async ({ app, page }) => {
  await app.signIn('carla.reyes');
  await openIdCard(app);
  // The button can appear once per card, so the first one is taken.
  await app.byId(SAVE).first().click();
  await app.press('Save all ID cards');
  await app.sees('Saved. You can now see it without logging in.');
  await expect(app.byId(REMOVE).first()).toBeVisible();
  await app.signOut();

  // From here on nothing reaches the back end, and the reload clears what the page held in memory.
  // The card can then come only from storage.
  await app.sandbox.fail({ kind: 'drop' });
  await app.sandbox.fail({ kind: 'drop', operation: '/remote-config' });
  await page.reload();
  await app.press(/saved ID card/i);
  await seesCardOf(app, 'Carla Reyes');
  // The position is told by a label such as "Card 1 of 2". Hidden copies are filtered out, so that
  // the check meets a single element.
  const dots = app.page.getByRole('img', { name: /^Card \d of 2$/ }).filter({ visible: true });
  await app.page
    .getByTestId(id('idCardContent-swiper'))
    .locator('[tabindex="0"]')
    .first()
    .evaluate((list) => {
      // The browser limits the value to the furthest possible position. With two slides of 390
      // pixels, 780 becomes 390, which is the second card.
      list.scrollLeft = list.scrollWidth;
    });
  await expect(dots).toHaveAttribute('aria-label', 'Card 2 of 2');
  // The double click checks that an impatient second press neither closes the dialog nor gets in
  // the way of removing one card.
  await app.byId(REMOVE).filter({ visible: true }).first().dblclick();
  await app.press('Remove this ID card');
  await app.sees('The saved ID card was removed.');
  // With one card left there is no "of 2" any more. Carla's picture still shows, so only one of
  // the two was removed.
  await expect(dots).toHaveCount(0);
  await seesCardOf(app, 'Carla Reyes');

  await app.pressId(REMOVE);
  await app.press('Remove all saved ID cards');
  // Once the last saved card is gone there is nothing left to show, and the app returns to the
  // login.
  await expect(app.byId('auth.login')).toBeVisible();
  await app.sandbox.heal();
  await app.logInAs('carla.reyes');
  await app.isSignedIn();
  // The signed-in page must offer saving again, which shows that it knows of the removal made
  // before login.
  await expect(app.byId(SAVE).first()).toBeVisible();
  await app.signOut();
  // The reload makes sure that the way to saved cards isn't merely hidden for now but is still
  // absent after a fresh start.
  await page.reload();
  await expect(app.byId('auth.login')).toBeVisible();
  await app.doesNotSee(/saved ID card/i);
});

test('a card that both front ends have saved is gone from both once it is removed', async ({ app, page, sandbox }) => {
  // The flag decides per member which front end shows the card. It is switched while nobody is
  // logged in, so the next login picks it up.
  await sandbox.setFlags('simon.keller', { LUMENO_IDCARD: true });
  await app.signIn('simon.keller', '/idcard/landing');
  await app.pressId(SAVE);
  await app.press('Save this ID card');
  await expect(app.byId(REMOVE)).toBeVisible();
  await app.signOut();

  // The copy saved by the micro app stays on the phone while the same member now saves through the
  // other front end.
  await sandbox.setFlags('simon.keller', { LUMENO_IDCARD: false });
  await app.logInAs('simon.keller');
  await app.isSignedIn();
  await openIdCard(app);
  await app.pressId('idCard.download');
  await app.press('Save all cards');
  await app.sees('Saved to this phone');
  await app.pressId('idCard.download');
  // Only this front end is asked to remove the card. The link to saved cards must be gone after
  // the restart, so the micro app's copy has to go with it.
  await app.pressId('idCard.download.confirmRemove');
  await app.sees(/removed/);
  await app.signOut();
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

  // Set after the card was saved and before the reload, so that the app starts with the micro app
  // switched on and finds a card that the other front end stored.
  await app.sandbox.answer('GET_PUBLIC_FEATURES', WITH_MICRO_APP);
  await page.reload();
  await app.press(/saved ID card/i);
  await seesCardOf(app, 'Tanya Brooks');
  await app.pressId(id('coldStateIdCardContent-sign-in-button'));
  await app.logInAs('tanya.brooks');
  await app.isSignedIn();
  // The button to remove, not the one to save, shows that the moved card counts as saved for the
  // signed-in member as well. It is on screen without opening the ID card, so login led there.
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
  test(`the wallet of ${os} takes all of a member’s cards at once, after a failure`, async ({ app, context }) => {
    await app.simulate({ os });
    await app.signIn('carla.reyes', '/idcard/landing');
    await app.pressId(id('idCardActionButtons-add-to-wallet-button'));
    // The failure meets the single card. The dialog has to stay open after it, since the next
    // press for all cards is made in the same dialog.
    await failOnce(app, 'idcard.v1.walletPass');
    await app.press('Add the card of Carla Reyes');
    await app.sees(/^We couldn’t add your card to (Apple|Google) Wallet/);
    if (os === 'ios') {
      await app.press('Add all cards');
      await app.sees('A phone would show the pass here');
      await app.press('Add');
    } else {
      // The wallet's web address is answered locally, so the test needs no connection to the real
      // service.
      await context.route(/pay\.google\.com/, (route) => route.fulfill({ body: 'Google Wallet' }));
      // The wait starts before the press and is awaited after it. Started later, it could miss a
      // request that had already gone out.
      const opened = context.waitForEvent('request', (request) => request.url().includes('pay.google.com'));
      await app.press('Add all cards');
      // Both cards travel in one address, their ids joined by a dot at its very end.
      expect((await opened).url()).toMatch(/medical-c9901\.dental-c9901$/);
    }
    await expect(app.byId(id('addToWalletModal-dialog'))).toHaveCount(0);
  });
}

test('a web page prints and downloads, and one file that fails keeps the others', async ({ app, page }) => {
  await app.simulate({ webPage: true });
  await app.signIn('carla.reyes', '/idcard/landing');
  await page.setViewportSize({ width: 1280, height: 900 });
  await app.press(/^Select the ID cards of Carla Reyes/);
  await app.pressId(action('print'));
  // The printed page is built in the last frame of the document, and it must hold a real heading
  // with the name and not just an image.
  await expect(
    page.locator('iframe').last().contentFrame().getByRole('heading', { name: 'Carla Reyes' }).first(),
  ).toBeVisible();
  await app.press('Print');

  // Carla's two cards stay ticked from the printing, so Ana's makes three files. One of them
  // fails, and two documents open.
  await app.press(/^Select the ID cards of Ana Reyes/);
  await app.pressId(action('download'));
  await failOnce(app, 'idcard.v1.downloadIdCard');
  await app.press('Download');
  const documents = page.getByRole('dialog', { name: /\.pdf$/ });
  await expect(documents).toHaveCount(2);
  // Closes the documents one by one from the last. Waiting for the count, 1 and then 0, keeps the
  // second click from hitting a dialog that is still closing.
  for (const left of [1, 0]) {
    await documents.last().getByRole('button', { name: 'Close' }).click();
    await expect(documents).toHaveCount(left);
  }
  await app.sees('We couldn’t download every ID card.');
  // The second try asks for pictures and fails nowhere, so all three files must arrive.
  await app.pressId(action('download'));
  await app.press('Picture (PNG)');
  await app.press('Download');
  await expect(page.getByRole('dialog', { name: /\.png$/ })).toHaveCount(3);
});

test('a member without an address is led to the contact page', async ({ app }) => {
  await app.signIn('lena.voss');
  // This member meets a prompt after login, which has to be dismissed before the link is opened.
  await app.press('Not Now');
  await app.link('/idcard/landing');
  await app.sees('ID cards and replacements');
  await app.sees('You can have a printed card mailed to your home.');
  await app.pressId(action('mail-to-me'));
  await app.sees('We have no address for you.');
  await app.press('Contact us');
  // The contact page opens inside the app's own web view.
  await expect(app.byId('commonui.webview')).toBeVisible();
});

test('a card drawn from its data is shared only where the plan allows it', async ({ app }) => {
  const drawn = app.byId(id('transientIdCard-memberId-value'));
  await app.open();
  await app.logInAs('omar.haddad');
  // This member has to confirm a step on the hosted page before the app counts as signed in, so
  // the login is done piece by piece.
  await app.hostedPage.getByRole('button', { name: 'Save and continue' }).click();
  await app.isSignedIn();
  await openIdCard(app);
  await expect(drawn).toHaveText('QVA662914083');
  await expect(app.byId(action('fax'))).toBeVisible();
  // Fax is there and mail is not, so each way of sending is decided on its own and not for the
  // card as a whole.
  await expect(app.byId(action('mail-to-me'))).toHaveCount(0);
  await app.signOut();

  await app.logInAs('theo.nakamura');
  // The terms must be accepted before this login completes.
  await app.press('I agree to the Terms of Use');
  await app.press('Continue');
  await app.isSignedIn();
  await openIdCard(app);
  await expect(drawn).toHaveText('QVA847302665');
  await expect(app.byId(action('email'))).toHaveCount(0);
  await app.doesNotSee('Want your next card without paper?');
});

test('a card downloads at one press, and after a switch to a child only the child’s shows', async ({
  app,
  sandbox,
}) => {
  await app.simulate({ webPage: true });
  await sandbox.setFlags('tanya.brooks', { LUMENO_IDCARD: true });
  await app.signIn('tanya.brooks', '/idcard/landing');
  await seesCardOf(app, 'Tanya Brooks');
  await failOnce(app, 'idcard.v1.downloadIdCard');
  // With a single card the press downloads at once, with no dialog to choose from, and the
  // repeated press is the retry.
  await app.pressId(action('download'));
  await app.sees('We couldn’t download every ID card.');
  await app.pressId(action('download'));
  await app.closeDocument(/\.pdf$/);
  await app.sees('Your ID card was downloaded.');
  // The earlier error has to make way for the success message and not stand beside it.
  await app.doesNotSee('We couldn’t download every ID card.');

  await switchTo(app, 'Jaden Brooks');
  await openIdCard(app);
  await seesCardOf(app, 'Jaden Brooks');
  // Counts the parent's pictures on both sides, since a leftover card would show another person's
  // data.
  await expect(app.page.getByRole('img', { name: /of Tanya Brooks/ })).toHaveCount(0);
  // The child's number ends in 6. The end anchor matters because numbers within a family can
  // differ in the last digit alone.
  await expect(app.page.getByRole('img', { name: /^Front.*Member ID T L V 7 0 4 4 1 8 2 6 6$/ }).first()).toBeVisible();
});

test('a guardian who ends her access keeps no card of the child on her phone', async ({ app, page, sandbox }) => {
  // Logs in and answers the question about the child. The three labels are pressed strictly in
  // order, as each press brings up the next.
  const answer = async (text: string) => {
    await app.logInAs('grace.whitfield');
    for (const label of [text, 'Continue', 'Okay']) await app.press(label);
  };
  await app.open();
  await answer('Yes, I am');
  await openIdCard(app);
  await app.pressId(SAVE);
  await app.press('Save this ID card');
  await app.sees('Saved. You can now see it without logging in.');
  await app.signOut();
  await app.sees('View saved ID card');

  // She is asked again.
  await sandbox.reset();
  // Ending the access leads back to the login instead of into the app.
  await answer('No, end my access');
  await expect(app.byId('auth.loginSelect.signIn')).toBeVisible();
  // A check that something is absent can pass too early. Waiting until the app is at rest gives
  // the removal time to finish first.
  await settle(page);
  await app.doesNotSee('View saved ID card');
});

test('everything is there in Spanish, with and without a login', async ({ app, page }) => {
  // Set before sign-in, so that the first screen already comes in Spanish.
  app.language = 'ES';
  await app.signIn('carla.reyes');
  await openIdCard(app);
  await app.sees('Sus tarjetas de identificación');
  await expect(page.getByRole('img', { name: 'Frente de la tarjeta de Carla Reyes' }).first()).toBeVisible();
  await app.pressId(action('email'));
  await app.fill('Correo electrónico', 'nadie');
  await app.press('Enviar');
  await app.sees('Ingrese direcciones válidas, separadas por una coma.');
  await app.press('Cancelar');
  await app.byId(SAVE).first().click();
  await app.press('Guardar todas las tarjetas');
  await app.sees('Se guardó. Ahora puede verla sin iniciar sesión.');
  await app.signOut();
  await app.press('Ver tarjeta guardada');
  await app.pressId(REMOVE);
  await app.sees('¿Eliminar la tarjeta guardada?');
  // Looks for whole English words with a capital. The word boundaries keep a name like Carla from
  // counting as Card.
  await app.doesNotSee(/\b(Cancel|Card|Remove|Save|Log in)\b/);
});

test('tabs, zoom, an outage, a card drawn from its data and no cards', async ({ app, page, sandbox }) => {
  for (const member of ['grace.whitlock', 'ian.mercer']) await sandbox.setFlags(member, { LUMENO_IDCARD: true });
  // This failure has no limit on its number of uses, so automatic retries can't get past it. It
  // ends with the heal, and only then can the button to try again succeed.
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
  await app.sees('You can also read its numbers as text in Benefits, under Plan Details.');
  const drawing = app.byId(id('mobileZoomIdCardModal-id-card-display'));
  // A window that has just opened takes no touch yet.
  await settle(page);
  // The size and centre before the gesture are the base for the checks below.
  const { height = 0, width = 0, x = 0, y = 0 } = (await drawing.boundingBox()) ?? {};
  // Playwright's own touchscreen can only tap, so gestures with two fingers go through the Chrome
  // DevTools Protocol, which ties this test to Chromium.
  const touch = await page.context().newCDPSession(page);
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  // Puts each finger the given distance from the centre. From 20 to 50 the gap grows from 40 to
  // 100 pixels, a factor of 2.5, well above the 1.5 asked for.
  const fingers = (distance: number) => [
    { id: 0, x: middleX - distance, y: middleY },
    { id: 1, x: middleX + distance, y: middleY },
  ];
  await touch.send('Input.dispatchTouchEvent', { touchPoints: fingers(20), type: 'touchStart' });
  for (const distance of [30, 40, 50])
    await touch.send('Input.dispatchTouchEvent', { touchPoints: fingers(distance), type: 'touchMove' });
  // The protocol wants an empty list when the touch ends.
  await touch.send('Input.dispatchTouchEvent', { touchPoints: [], type: 'touchEnd' });
  await expect.poll(async () => (await drawing.boundingBox())?.width).toBeGreaterThan(width * 1.5);
  const enlarged = (await drawing.boundingBox())?.x ?? 0;
  // Dropping the first point leaves one finger, which drags instead of zooming. It goes from the
  // centre to 60 pixels right of it.
  await touch.send('Input.dispatchTouchEvent', { touchPoints: fingers(0).slice(1), type: 'touchStart' });
  await touch.send('Input.dispatchTouchEvent', { touchPoints: fingers(60).slice(1), type: 'touchMove' });
  await touch.send('Input.dispatchTouchEvent', { touchPoints: [], type: 'touchEnd' });
  // The enlarged drawing must follow the finger one to one. A precision of 0 allows a difference
  // of less than half a pixel.
  await expect.poll(async () => (await drawing.boundingBox())?.x).toBeCloseTo(enlarged + 60, 0);
  await app.press('Close');

  await page.setViewportSize({ width: 1280, height: 900 });
  await app.press('Zoom');
  const wide = app.byId(id('zoomIdCardDialog-id-card-display'));
  const before = (await wide.boundingBox())?.width ?? 0;
  // A click lands in the middle of the slider, which is enough to enlarge the card by more than
  // half.
  await app.byId(id('zoomIdCardDialog-zoom-slider')).click();
  await expect.poll(async () => (await wide.boundingBox())?.width).toBeGreaterThan(before * 1.5);
  const zoomed = (await wide.boundingBox())?.x ?? 0;
  await page.mouse.move(640, 400);
  await page.mouse.down();
  // Moves left by 40 pixels in four steps of 10, so that the page sees a drag and not a single
  // jump. The card must end 40 pixels further left.
  await page.mouse.move(600, 400, { steps: 4 });
  await page.mouse.up();
  await expect.poll(async () => (await wide.boundingBox())?.x).toBeCloseTo(zoomed - 40, 0);
  await app.press('Close');
  await page.setViewportSize({ width: 390, height: 844 });

  await app.signOut();
  await app.logInAs('grace.whitlock');
  await app.isSignedIn();
  await openIdCard(app);
  await expect(app.byId(id('transientIdCard-memberId-value'))).not.toBeEmpty();
  // Another member has just used this page, and none of his data may remain after the change of
  // login.
  await app.doesNotSee('Devon Pike');
  await app.signOut();
  await app.logInAs('ian.mercer');
  await app.isSignedIn();
  await app.link('/idcard/landing');
  await app.sees('You have no ID cards');
});
