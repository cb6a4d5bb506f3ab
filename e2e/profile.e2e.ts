/*
 * Plays what members do with their own account and their family's: switching, adding and answering
 * for family members, biometrics, language, contact details, deletion and the debug menu.
 * `memberViews` knows how to open each feature and recognise whose data it shows, and `showsOnly`
 * walks through that table as one person while looking for traces of another. Failures are set in
 * the sandbox with `fail` and last until `heal`, unless `times` limits them. Several tests sign in
 * more than once and build on what the earlier sign-in left behind, so the order of their steps
 * matters.
 */
import { AppUrl } from '@core/models';

import type { App } from './support/App';
import { openClaimsList } from './support/claims';
import { openSubmission, startClaim } from './support/claimSubmission';
import { fillFamilyMember, openFamilyAccounts, switchTo } from './support/family';
import { openIdCard } from './support/idCard';
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { choose } from './support/messages';
import { expect, test } from './support/test';

// The browser reports that the user prefers less motion, so animations that heed this don't delay
// the steps.
test.use({ reducedMotion: 'reduce' });

/**
 * `name` and `hcid` are looked for on the screen, `mbrUid` in the requests.
 */
interface Person {
  hcid: string;
  /** Has been through every feature before. */
  isBack?: boolean;
  mbrUid: string;
  name: string;
}

const tanya: Person = { hcid: 'TLV704418265', mbrUid: 't1001', name: 'Tanya Brooks' };
const jaden: Person = { hcid: 'TLV704418266', mbrUid: 't1002', name: 'Jaden Brooks' };

/** For a screen that names nobody: what shows is that its data is asked for again, and not kept from the last member. */
async function readsAgain(app: App, request: string, open: () => Promise<void>) {
  // The number of matching requests so far, counted afresh at each call.
  const reads = async () => (await app.sandbox.requests(request)).length;
  // Has to be read before `open`, or the request that opening causes would already be in it.
  const before = await reads();
  await open();
  // Polled, since the request may reach the sandbox after `open` has ended. A screen may ask more
  // than once, so any higher count will do.
  await expect.poll(reads).toBeGreaterThan(before);
}

/** One line for each feature that shows a member's data: it opens the feature and waits for that member's. */
const memberViews: Record<string, (app: App, person: Person) => Promise<void>> = {
  async home(app, { name }) {
    await app.pressId('app.tab.DASHBOARD_TAB');
    await expect(app.byId('dashboard.welcome.fullName')).toHaveText(name);
  },
  // Shares its filter with `pharmacy`. That does no harm, as each takes its own count just before
  // it opens.
  benefits: (app) => readsAgain(app, '/web/', () => app.link(AppUrl.BENEFITS_LANDING)),
  async claims(app, { name }) {
    await openClaimsList(app);
    await app.pressId('claims.summary.claim');
    await expect(app.byId('claims.details')).toContainText(name);
  },
  // The menu is opened before the count is taken, so only what pressing the notices causes can
  // raise it.
  async documents(app) {
    await app.menu('Documents');
    await readsAgain(app, 'GET_MEMBER_NOTICES', () => app.press('Notices of Action'));
  },
  pharmacy: (app) => readsAgain(app, '/web/', () => app.tab('Pharmacy')),
  async preventiveCare(app, { name }) {
    await readsAgain(app, 'preventiveCares', () => app.menu('Preventive Care Checklist'));
    await app.sees(name);
  },
  rewards: (app) => readsAgain(app, 'GET_INCENTIVE_TOKEN', () => app.link(AppUrl.INCENTIVES_LANDING)),
  async healthPass(app, { isBack, name }) {
    await readsAgain(app, 'healthPasses', () => app.link(AppUrl.HEALTHPASS));
    // The welcome comes after the name has been drawn, and goes if the screen is left, so it is waited for here.
    if (!isBack) await app.page.locator('[aria-modal="true"]').getByRole('button', { name: 'Close' }).click();
    // Also holds for a person who is back: a welcome that appeared a second time would fail here.
    await expect(app.page.locator('[aria-modal="true"]')).toHaveCount(0);
    await app.sees(name);
  },
  async messages(app, { name }) {
    await app.link('/messages/summary');
    // The message may be unread or already read, depending on whether this feature was opened
    // before.
    await app.press(/^(Unread )?Customer Support.*Welcome to your plan/);
    // Greets by first name: for Tanya Brooks it waits for "Hello Tanya,".
    await app.sees(`Hello ${name.split(' ')[0]},`);
  },
  async idCard(app, { name }) {
    await app.menu('ID Card');
    await expect(app.control(`Front of the card of ${name}`)).toBeVisible();
  },
  async menu(app, { name }) {
    await app.menu();
    await expect(app.byId('app.moreMenu')).toContainText(name);
  },
};

/**
 * Opens the features in the order of the table, each from wherever the one before has ended.
 * Neither the other person's name nor their `hcid` may show, in upper or lower case.
 */
async function showsOnly(app: App, person: Person, other: Person) {
  // The sandbox's list also holds what was asked before the switch, rightly for the other person.
  // If it has 40 entries now, the check at the end starts with the 41st.
  const earlier = (await app.sandbox.requests()).length;
  for (const [feature, open] of Object.entries(memberViews)) {
    await test.step(`${feature} as ${person.name}`, async () => {
      await open(app, person);
      await app.doesNotSee(new RegExp(`${other.name}|${other.hcid}`, 'i'));
    });
  }
  const requests = (await app.sandbox.requests()).slice(earlier);
  // Searches the requests as one text, so the other's id is found wherever it stands in them.
  expect(JSON.stringify(requests)).not.toContain(other.mbrUid);
}

/**
 * The names of the stored items as one string, without their values.
 */
const storedItems = (app: App) => app.page.evaluate(() => Object.keys(localStorage).join());

test('a head of household switches to a dependant, sees only their data, and switches back', async ({
  app,
  sandbox,
}) => {
  test.slow();
  await app.signIn('tanya.brooks');
  // Visits every feature as Tanya first, so that the app has had the chance to keep her data.
  // Otherwise the check as Jaden could not show that any of it is left over.
  for (const open of Object.values(memberViews)) await open(app, tanya);

  // The second press would be that of an account.
  await app.menu();
  await app.byId('app.menuItem.switchFamilyAccounts').dblclick();
  await expect(app.byId('familyAccounts.drawer')).toBeVisible();
  // The double press opened the drawer but switched to nobody.
  expect(await sandbox.requests('SWITCH_FAMILY_ACCOUNT')).toEqual([]);
  await app.pressId('drawerClosebutton');

  await sandbox.fail({ kind: 'status', operation: 'SWITCH_FAMILY_ACCOUNT', status: 500 });
  await openFamilyAccounts(app);
  // Dylan isn't offered here. In a later test he is, once he has approved.
  await expect(app.control('Dylan Brooks')).toHaveCount(0);
  await app.press(jaden.name);
  await app.sees("We couldn't switch accounts");
  await sandbox.heal();
  // Tries to close the drawer while the switch is still waiting for its answer. It has to stay
  // open until then, and the line after this call expects it gone.
  await leaveWhileWaitingFor(
    app,
    'family/switch*',
    () => app.press(jaden.name),
    async () => {
      await app.pressId('drawerClosebutton');
      await expect(app.byId('familyAccounts.drawer')).toBeVisible();
    },
  );
  await expect(app.byId('familyAccounts.drawer')).toHaveCount(0);
  await showsOnly(app, jaden, tanya);

  await app.menu('Manage My Account');
  await app.sees('Biometric Login');
  // A dependant's account doesn't offer deletion. Tanya's own does, as the deletion test below
  // relies on.
  await app.doesNotSee('Delete My Account');

  await app.menu();
  // The initials JB and the first name Jaden, run together because the text of neighbouring
  // elements is joined without a space.
  await expect(app.byId('app.moreMenu.familyAvatars')).toHaveText('JBJaden');
  await app.pressId('app.moreMenu.familyAvatars');
  await app.press(tanya.name);
  await expect(app.byId('familyAccounts.drawer')).toHaveCount(0);
  // Tanya closed the health pass welcome on her first round, so `isBack` keeps the step from
  // waiting for it again.
  await showsOnly(app, { ...tanya, isBack: true }, jaden);
});

test('adding a wrong ID, a minor and an adult gives a mismatch, approved and pending', async ({ app }) => {
  await app.signIn('tanya.brooks');
  // `kept` is what the ID field holds when the form opens. The mismatch of the first row leaves
  // its ID there for the second, and the approval of the second empties the form for the third.
  for (const [kept, name, memberId, dateOfBirth, outcome] of [
    ['', 'Amara Brooks', 'TLV000000000', '06152020', 'information_mismatch'],
    ['TLV000000000', 'Amara Brooks', 'TLV704418268', '06152020', 'approved'],
    ['', 'Marcus Brooks', 'TLV704418269', '09021985', 'pending'],
  ] as const) {
    await app.menu('Add Family Member');
    await expect(app.byId('familyAccounts.addFamilyMember.memberId')).toHaveValue(kept);
    // With an empty form the button has to be disabled, with the kept details enabled.
    await expect(app.byId('familyAccounts.addFamilyMember.addButton')).toBeEnabled({ enabled: kept !== '' });
    await fillFamilyMember(app, name, memberId, dateOfBirth);
    await app.pressId('familyAccounts.addFamilyMember.addButton');
    // Only the last outcome shows, wherever home was left.
    await expect(app.byId(/^addFamilyMemberAlert\./)).toHaveCount(1);
    await expect(app.byId(`addFamilyMemberAlert.${outcome}`)).toBeInViewport();
    // Scrolls home away from the top, so that the next outcome has to come into view by itself.
    await app.byId('dashboard.homeScreen.scrollView').evaluate((home) => home.scrollTo(0, 600));
  }

  await openFamilyAccounts(app);
  // Only Marcus was left pending by this test, so the other tag belongs to someone who was pending
  // before.
  await expect(app.byId('familyAccounts.addFamilyAccounts.pendingTag')).toHaveCount(2);
  // An approved member can be switched to straight away.
  await app.press('Amara Brooks');
  await expect(app.byId('familyAccounts.drawer')).toHaveCount(0);
  await app.menu();
  await expect(app.byId('app.moreMenu')).toContainText('Amara Brooks');
});

test('a family member’s details are still there after their form was closed by mistake, until it is cancelled', async ({
  app,
}) => {
  // A locator looks the element up at each use, so this one also finds the field of a form that is
  // opened later.
  const memberId = app.byId('familyAccounts.addFamilyMember.memberId');
  await app.signIn('tanya.brooks');
  await app.menu('Add Family Member');
  await fillFamilyMember(app, 'Amara Brooks', 'TLV704418268', '06152020');
  // Two ways to leave the form without cancelling: the drawer's button and the system's back. Each
  // has to keep the details, and the second round starts from the form that the first has opened
  // again.
  for (const close of [() => app.pressId('drawerClosebutton'), () => app.systemBack()]) {
    await close();
    await expect(memberId).toHaveCount(0);
    await app.menu('Add Family Member');
    await expect(memberId).toHaveValue('TLV704418268');
    await expect(app.byId('familyAccounts.addFamilyMember.addButton')).toBeEnabled();
  }
  // Cancelling is the deliberate way out, and the one that forgets the details.
  await app.pressId('familyAccounts.addFamilyMember.cancelButton');
  await expect(memberId).toHaveCount(0);
  await app.menu('Add Family Member');
  await expect(memberId).toHaveValue('');
});

test('an invited dependant is reminded later and approves, which opens their account', async ({ app, sandbox }) => {
  test.slow();
  await app.signIn('dylan.brooks');
  // Leaves the request unanswered, which is why the next sign-in can ask again.
  await app.press('Remind Me Later');
  await app.sees("Tanya Brooks can't access your account until you approve.");
  await app.press('Manage Access');
  await expect(app.page.frameLocator('iframe').getByRole('button', { name: 'Allow', exact: true })).toBeVisible();
  await app.back();
  await app.doesNotSee(/can't access your account/);

  await app.signIn('dylan.brooks');
  // A failed approval has to be reported and leave the question open, so that the same button
  // works after `heal`.
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_FAMILY_ACCOUNT', status: 500 });
  await app.press('Approve');
  await app.sees("We couldn't save your answer");
  await sandbox.heal();
  await app.press('Approve');
  await expect(app.byId('interstitialScreens.frame')).toHaveCount(0);

  // Only Tanya's side shows that the approval took effect: Dylan can now be switched to.
  await app.signIn('tanya.brooks');
  await switchTo(app, 'Dylan Brooks');
  await app.menu();
  await expect(app.byId('app.moreMenu')).toContainText('Dylan Brooks');
});

test('the head of household hears once that a dependant declined, and stays there during a switch', async ({
  app,
  sandbox,
}) => {
  await app.signIn('dylan.brooks');
  await app.press('Decline');
  await expect(app.byId('interstitialScreens.frame')).toHaveCount(0);

  await app.signIn('tanya.brooks');
  await app.sees('Dylan Brooks declined your request');
  // Fails a single switch. The attempt below uses it up while the member also tries to close the
  // screen, which has to wait for the answer and then report the failure.
  await sandbox.fail({ kind: 'status', operation: 'SWITCH_FAMILY_ACCOUNT', status: 500, times: 1 });
  const close = () => app.pressId('interstitialScreens.closeButton');
  await leaveWhileWaitingFor(app, 'family/switch*', () => app.press(jaden.name), close);
  await app.sees("We couldn't switch accounts");
  // Pressing her own name goes on as herself, so the family list that opens next is Tanya's.
  await app.press(tanya.name);
  await openFamilyAccounts(app);
  // Whoever declined is no longer in the list.
  await app.doesNotSee('Dylan Brooks');
});

test('biometrics on, sign out, biometric sign-in, biometrics off', async ({ app, page }) => {
  const toggle = app.byId('manageAccount.biometricsSetup.toggle');
  // Comes before the sign-in, so that the app finds a sensor when it offers biometrics.
  await app.addSensor();
  await app.signIn('maria.alvarez');
  // Turns the offer down, so that the switch in the settings is what turns biometrics on.
  await app.press('Not Now');
  await app.menu('Manage My Account');
  await toggle.click();
  // Without `exact`, Playwright would accept any button whose name contains these letters, in
  // upper or lower case.
  await page.getByRole('button', { exact: true, name: 'OK' }).click();
  await expect(toggle).toBeChecked();

  await app.signOut();
  await app.press('with biometrics');
  await page.getByRole('button', { name: 'Authenticate' }).click();
  await app.isSignedIn();
  // Looks at the stored item as well as the screen. After the switch is turned off, the same item
  // has to be gone.
  expect(await storedItems(app)).toContain('biometricLogin');

  await app.menu('Manage My Account');
  await toggle.click();
  await expect(toggle).not.toBeChecked();
  expect(await storedItems(app)).not.toContain('biometricLogin');
  await app.signOut();
  // The account stays remembered after biometrics are off. Only the biometric way in disappears.
  await expect(app.byId('auth.storedAccounts.account')).toBeVisible();
  await expect(app.control('with biometrics')).toHaveCount(0);
});

test('Spanish applies at once, everywhere, and survives a restart', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.menu('App Language');
  await app.press('Español');
  await app.sees('Elija su idioma');
  // Pressing the Spanish label shows that the menu has changed without a restart.
  await app.menu('Administrar mi cuenta');
  await app.sees('Eliminar la cuenta en línea');
  // The anchors limit this to texts that are exactly one of these English labels, so a longer text
  // that contains such a word doesn't fail the test.
  await app.doesNotSee(/^(More|Home|Manage My Account)$/i);

  // Signs in anew and finds the menu by its Spanish label, so the choice must have been kept.
  await app.signIn('maria.alvarez');
  await app.menu('Idioma de la aplicación');
  await expect(app.control('Español')).toBeChecked();
});

test('details changed in the portal reach the ID card, claims and grievances at once', async ({ app, sandbox }) => {
  // Leaves out hidden fields, so a field of the same name on a screen that isn't showing can't be
  // taken by mistake.
  const field = (name: string) => app.page.getByRole('textbox', { name }).filter({ visible: true });
  // Runs before and after the change. The first run proves the old values and lets the screens
  // load them, so the second would notice any that were kept. The phone patterns allow one
  // separator: both 555-0142 and 5550142 fit `/555.?0142/`.
  async function offersAsContact(email: string, phone: RegExp) {
    await app.link('/messages/summary');
    await app.press('File a grievance or appeal');
    await app.press(/^Grievance/);
    await choose(app, 'messagecenter.grievances.overview.topic', 'Pharmacy');
    await app.fill('title', 'Late delivery');
    await app.press('Continue');
    await expect(field('Email address')).toHaveValue(email);
    await expect(field('Phone number')).toHaveValue(phone);
    await app.pressId('app.tab.CLAIMS_TAB');
    // Leaving the tab with a begun grievance asks first. Discarding it lets the second run start
    // with an empty form.
    await app.press('Discard');

    await openSubmission(app);
    await startClaim(app);
    await app.back();
    await app.back();
    await app.press('Email me this list');
    await expect(field('Email address')).toHaveValue(email);
  }

  await app.signIn('maria.alvarez');
  await offersAsContact('maria.alvarez@example.com', /555.?0142/);
  await openIdCard(app);
  await app.pressId('idCard.action.mail');
  await app.sees('418 Juniper Lane');
  await app.pressId('changeMailingAddress');
  const profile = app.byId('commonui.webview').frameLocator('iframe');
  await profile.getByLabel('Street').fill('7 Harbor Road');
  await profile.getByRole('textbox', { name: 'Email' }).fill('maria@new.example');
  await profile.getByLabel('Phone').fill('9165550123');
  await profile.getByRole('button', { name: 'Save' }).click();
  // Waits until the portal has saved. Going back earlier could show the old address, or cut the
  // request off.
  await expect(profile.getByRole('status')).toContainText('Saved');

  await app.back();
  // The mailing screen was open before the change and isn't opened anew, so it has to update by
  // itself.
  await app.sees('7 Harbor Road');
  await app.pressId('idCard.mailIdCard.sendButton');
  await app.sees('Your printed card is on its way');
  // Checks the latest order. `toMatchObject` lets the address have further fields, but the list
  // must hold exactly one.
  expect((await sandbox.requests('MAIL_ID_CARD')).at(-1)?.body).toMatchObject({
    address: [{ addressLineOne: '7 Harbor Road' }],
  });
  await offersAsContact('maria@new.example', /555.?0123/);
});

// Makes one test for each pair. The two accounts are deleted by different operations, and the
// failure has to be set on the right one.
for (const [username, operation] of [
  ['maria.alvarez', 'OKTA_DELETE_DIGITAL_ACCOUNT'],
  ['tanya.brooks', 'DELETE_DIGITAL_ACCOUNT'],
] as const) {
  test(`${username} deletes the account, and cannot sign in again`, async ({ app, page, sandbox }) => {
    await app.addSensor();
    await app.signIn(username);
    // Accepts the biometric offer, so that there is a stored login for the deletion to clear.
    await app.press('Turn On');
    await page.getByRole('button', { exact: true, name: 'OK' }).click();

    await app.menu('Manage My Account');
    await app.press('Delete My Account');
    await sandbox.fail({ kind: 'status', operation, status: 500 });
    await app.press('Yes, Delete It');
    await app.sees("We couldn't delete your account");
    // A failed deletion must not cost the member the biometric login.
    expect(await storedItems(app)).toContain('biometricLogin');

    await sandbox.heal();
    await app.press('Yes, Delete It');
    await app.press('Done');
    await expect(app.byId('auth.loginSelect.signIn')).toBeVisible();
    // Searches names and values alike, so no stored item may still mention the deleted member.
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(new RegExp(username, 'i'));

    // The app having forgotten the account isn't enough: the hosted page has to turn the member
    // away too.
    await app.openHostedPage(username);
    await app.hostedPage.getByLabel('Username').fill(username);
    await app.hostedPage.getByLabel('Password').fill('Sandbox#2468');
    await app.hostedPage.getByRole('button', { name: 'Log in' }).click();
    await expect(app.hostedPage.getByRole('alert')).toBeVisible();
  });
}

test('the debug menu logs requests, and its flag overrides and mock mode survive a restart', async ({
  app,
  sandbox,
}) => {
  // Narrows the list of flags to those that fit the text.
  const searchFlags = (text: string) => app.byId('debug.featureFlags.searchInput').fill(text);
  await app.signIn('maria.alvarez');
  await app.menu('Debug');
  await app.press('Request Log');
  await app.page.getByRole('searchbox').fill('okta_login');
  await app.pressId('debug.requestLog.row');
  await app.sees('Status: 200');
  await app.back();
  await app.back();
  await searchFlags('delete_digital');
  // The flag is on by default, as the check after removing the override shows, so this press turns
  // it off. The anchors keep longer names out.
  await app.press(/^DELETE_DIGITAL_ACCOUNT$/);

  await app.signIn('maria.alvarez');
  await app.menu('Manage My Account');
  await app.sees('Biometric Login');
  // The override outlasts the new sign-in: the deletion is gone, while the rest of the page is
  // there.
  await app.doesNotSee('Delete My Account');
  await app.menu('Debug');
  await searchFlags('delete_digital');
  await app.press('Remove the override');
  await expect(app.control(/^DELETE_DIGITAL_ACCOUNT$/)).toBeChecked();
  await app.press('Mock Mode');

  await app.signOut();
  await app.open();
  await expect(app.byId('auth.login')).toBeVisible();
  // Comes after the login screen has shown and before the app opens again, so the count of
  // requests at the end covers only that last start.
  await sandbox.reset();
  await app.open('/debug');
  await expect(app.control('Mock Mode')).toBeChecked();
  await app.press('App logs');
  await app.sees('Hitting mock service for');
  // With mock mode on, the app answers itself, and no API call reaches the sandbox.
  expect(await sandbox.requests('/api/')).toEqual([]);
});
