/*
 * Drives the ID card screens through the interface while the sandbox stands in for the back end,
 * failing, dropping or answering chosen operations. A test presses its way to a card, sends or
 * saves it, then checks the message on screen and, in places, the body of the last recorded
 * request. The saved-card tests sign out and reload, so what they see afterwards comes from the
 * phone's storage. Failures have to be registered before the press that triggers the request.
 */
import { settle } from './support/activity';
import type { App } from './support/App';
import { openIdCard, saveAllIdCards } from './support/idCard';
import { expect, test } from './support/test';

/**
 * The first match is taken because a Playwright expectation on a locator that matches several
 * elements fails.
 */
const seesCardOf = (app: App, name: string) =>
  expect(app.control(`Front of the card of ${name}`).first()).toBeVisible();
/**
 * Reads the newest request, so earlier sends don't matter. With no request it gives undefined,
 * which makes the match fail or a poll try again.
 */
const bodyOf = async (app: App, operation: string) => (await app.sandbox.requests(operation)).at(-1)?.body;

test('a member views the family’s cards and sends one by e-mail, fax and mail', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.pressId('dashboard.homeScreen.idCardButton');
  await seesCardOf(app, 'Maria Alvarez');
  await app.sees('Card 1 of 2');

  await app.press('Daniel Alvarez');
  await app.press('Back of the card of Daniel Alvarez');
  await expect(app.byId('idCard.fullScreen')).toHaveAccessibleName(/Back of the card of Daniel Alvarez.*Plan Details/);
  await app.pressId('closeIcon');

  await app.pressId('idCard.action.email');
  await app.fill('Email address', 'clinic@example.com, daniel@example.com');
  // The failure is used up by one request. The second press of the send button therefore succeeds,
  // and since nothing is typed in between, it also proves that the form kept its addresses.
  await app.sandbox.fail({ kind: 'status', operation: 'EMAIL_ID_CARD_V2', status: 500, times: 1 });
  await app.pressId('idCard.emailIdCard.sendButton');
  await app.sees('We couldn’t send your request');
  await app.pressId('idCard.emailIdCard.sendButton');
  await app.sees('Your ID card was emailed');
  // The one typed text must arrive as two addresses, split at the comma and without the space.
  // Only the medical card is listed, as card 1 is the one showing.
  expect(await bodyOf(app, 'EMAIL_ID_CARD_V2')).toMatchObject({
    emailIdCardRequests: [
      { emailAddresses: ['clinic@example.com', 'daniel@example.com'], idCardUids: ['medical-c1002'], mcid: 'c1002' },
    ],
  });

  await app.pressId('idCard.action.fax');
  await app.fill('Recipient', 'Dr. Osei');
  await app.fill('Fax number', '9165550199');
  await app.pressId('idCard.faxIdCard.sendButton');
  await app.sees('Your ID card was faxed');
  expect(await bodyOf(app, 'FAX_ID_CARD')).toMatchObject({ recipients: [{ faxNbr: '9165550199' }] });

  // Moving on changes what is sent: the mail request below must name dental-c1002, where the
  // e-mail named medical-c1002. Card 2 must also still be showing once the message appears.
  await app.press(/next/i);
  await app.sees('Card 2 of 2');
  await app.pressId('idCard.action.mail');
  await app.sees('418 Juniper Lane');
  await app.pressId('idCard.mailIdCard.sendButton');
  await app.sees('Your printed card is on its way');
  await app.sees('Card 2 of 2');
  expect(await bodyOf(app, 'MAIL_ID_CARD')).toMatchObject({
    address: [{ zipCd: '95814' }],
    idCardUid: ['dental-c1002'],
  });
});

test('saved cards show without the back end, and lead to the landing after login', async ({ app, page }) => {
  await app.signIn('maria.alvarez');
  await openIdCard(app);
  await app.pressId('idCard.download');
  await saveAllIdCards(app);
  // Polled because the activity is reported on its own request, which may come later than the
  // saving on screen.
  await expect.poll(() => bodyOf(app, 'UPDATE_INCENTIVE_ACTIVITY')).toMatchObject({ activityId: 'DOWNLOAD_IDCARD' });
  await app.signOut();

  // Both drops are in place before the reload, so the app has to start and show the cards with
  // what the phone holds.
  await app.sandbox.fail({ kind: 'drop' });
  await app.sandbox.fail({ kind: 'drop', operation: '/remote-config' });
  await page.reload();
  await app.press(/saved ID card/i);
  await seesCardOf(app, 'Maria Alvarez');
  await app.press('Sofia Alvarez');
  await seesCardOf(app, 'Sofia Alvarez');

  // Entries under keychain/ and secureItems/ are left out, and what remains must give nothing
  // away. The card entry has to be among the rest, or the check after it would prove little.
  const stored = await page.evaluate(() =>
    Object.entries(localStorage).filter(([key]) => !/^(keychain|secureItems)\//.test(key)),
  );
  expect(stored.map(([key]) => key)).toContain('IDCard/IdcardDetails');
  // The stored values are strings, so their inner quotes are escaped when serialised again. An id
  // such as "c1002" still has a quote right before the c and would be caught.
  expect(JSON.stringify(stored)).not.toMatch(/Alvarez|QVA4829|"c100\d/i);

  await app.sandbox.heal();
  // With the app reported as unavailable, the saved cards have to stay within reach.
  await app.sandbox.answer('/remote-config', { appUnavailable: true });
  await page.reload();
  await app.press('Saved ID Cards');
  await seesCardOf(app, 'Maria Alvarez');

  await app.sandbox.heal();
  await page.reload();
  await app.press(/saved ID card/i);
  // A link opened on top of the saved cards must show its own screen and still leave a way back.
  await app.link('/accountrecovery');
  await settle(page);
  await expect(app.byId('app.screen.title')).toHaveText('Account Recovery');
  await app.back();
  await app.press(/saved ID card/i);
  // Login starts from the saved card here. Nothing opens the ID card afterwards, so the e-mail
  // button shows that login itself led there.
  await app.pressId('coldstate.idcard.loginBanner.loginButton');
  await app.logInAs('maria.alvarez');
  await app.isSignedIn();
  await expect(app.byId('idCard.action.email')).toBeVisible();
  await app.sees('Remove from phone');
});

test('a Tolva member sends and saves her card, and removing it removes the way to it', async ({ app }) => {
  await app.signIn('tanya.brooks');
  await openIdCard(app);
  // Nothing else on this line tells the number to somebody who can't see the picture.
  await app.press('Front of the card of Tanya Brooks');
  // The number is read out character by character, hence the spaces. The end anchor makes sure
  // that nothing follows it.
  await expect(app.byId('idCard.fullScreen')).toHaveAccessibleName(/Member ID T L V 7 0 4 4 1 8 2 6 5$/);
  await app.press('Close');
  await app.pressId('idCard.action.email');
  await app.fill('Email address', 'clinic@example.com');
  await app.pressId('idCard.emailIdCard.sendButton');
  await app.sees('Your ID card was emailed');
  await app.pressId('idCard.action.mail');
  await app.sees('2204 Pecan Street');
  await app.pressId('idCard.mailIdCard.sendButton');
  await app.sees('Your printed card is on its way');
  await app.pressId('idCard.download');
  await saveAllIdCards(app);
  await app.signOut();

  await app.press(/saved ID card/i);
  await seesCardOf(app, 'Tanya Brooks');
  // The same button that saved the card now removes it, after a confirmation.
  await app.pressId('idCard.download');
  await app.pressId('idCard.download.confirmRemove');
  await app.sees('No saved cards');
  await app.back();
  await expect(app.byId('auth.login')).toBeVisible();
  await app.doesNotSee(/saved ID card/i);
});

test('a transient card turns into the real one on a refresh', async ({ app }) => {
  await app.signIn('nora.lindqvist', '/idcard/landing');
  await expect(app.byId('idCard.transientCard')).toContainText('QVA551208769');

  await app.pressId('idCard.action.email');
  await app.byId('idCard.email').fill('clinic@example.com');
  await app.sandbox.fail({ kind: 'status', operation: 'EMAIL_UNAVAILABLE_ID_CARD', status: 500, times: 1 });
  await app.pressId('idCard.unavailable.submit');
  await app.sees('We couldn’t send your request');
  // After a failure this form has to be opened again, unlike the one for a real card, and the
  // address typed before must still be in it.
  await app.pressId('idCard.action.email');
  await expect(app.byId('idCard.email')).toHaveValue('clinic@example.com');
  await app.pressId('idCard.unavailable.submit');
  await app.sees('We will email your card');

  // One failed refresh must leave the transient card usable. The next refresh brings the real card
  // and has to clear the error message too.
  await app.sandbox.fail({ kind: 'status', operation: 'GET_ID_CARD_IMAGES', status: 500, times: 1 });
  await app.pressId('idCard.refresh');
  await app.sees('We couldn’t get your card yet');
  await app.pressId('idCard.refresh');
  await seesCardOf(app, 'Nora Lindqvist');
  await app.doesNotSee('We couldn’t get your card yet');
});

test('a suppressed card gives way to a notice', async ({ app }) => {
  await app.signIn('grace.whitlock', '/idcard/landing');
  await app.sees('Your ID card comes from your plan’s administrator');
  // The notice alone isn't enough: the member number must not appear beside it.
  await app.doesNotSee('QVA118650932');
});
