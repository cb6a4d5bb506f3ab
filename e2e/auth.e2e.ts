/*
 * Drives logins in a browser: signing in and out, biometric login, account recovery, and the
 * questions a login can stop at. Tests act through the `app` fixture, make the backend misbehave
 * through `sandbox`, and alter or hold requests through `page.route`. Failures are registered
 * before the step that meets them and limited to one time, so a later attempt in the same test
 * gets through. The biometric tests share one setup, which writes keychain entries into
 * localStorage and then opens the app on them. Tables of members, failures and outcomes are looped
 * over while the file loads, so each row becomes a test of its own.
 */
import type { Route } from '@playwright/test';

import { AppUrl } from '@core/models';

import { settle } from './support/activity';
import type { App } from './support/App';
import { findMember } from './support/members';
import { proveIdentity, savePassword } from './support/recovery';
import { expect, test } from './support/test';

/**
 * The masked form is written out instead of computed: the first four characters, five asterisks
 * and the last two, so maria.alvarez is mari*****ez. The `login` pattern must match the address
 * whose answer carries the refresh token, because the biometric setup waits for it.
 */
const MEMBERS = [
  { line: 'commercial', username: 'maria.alvarez', masked: 'mari*****ez', login: /\/auth\/login$/ },
  { line: 'Tolva', username: 'tanya.brooks', masked: 'tany*****ks', login: /\/auth\/session$/ },
];
type Member = (typeof MEMBERS)[number];

test.use({ reducedMotion: 'reduce' });

/**
 * Finds the button by its value attribute, so its label may change freely. Several tests also use
 * its visibility as the sign that the hosted page has been reached.
 */
const demoButton = (app: App, username: string) => app.hostedPage.locator(`button[value="${username}"]`);

/** Signs in and out, leaving the keychain as the biometric setup does. */
async function setUpBiometrics(app: App, { login, username }: Member, credential?: string) {
  // Starts listening before the sign-in, because an answer that arrives earlier than the listener
  // would be missed. It is awaited only after the sign-in.
  const answer = app.page.waitForResponse(login);
  await app.signIn(username);
  const { refreshToken } = await (await answer).json();
  await app.signOut();
  // The callback runs in the page and cannot see variables of this function, so the username and
  // credential are handed over as arguments. A credential given by the test takes the place of the
  // refresh token.
  await app.page.evaluate(
    ([name = '', password]) => {
      const stored = JSON.parse(localStorage.getItem('keychain/storedAccounts') ?? '');
      // The password field is itself a JSON string inside the JSON entry, so it is parsed and
      // written back separately. Only the first account is kept, with biometric login switched on.
      stored.entry.password = JSON.stringify([
        { ...JSON.parse(stored.entry.password)[0], biometricLoginEnabled: true },
      ]);
      localStorage.setItem('keychain/storedAccounts', JSON.stringify(stored));
      const entry = { entry: { username: name, password }, biometricPrompt: 'Log in' };
      // The key holds the username in capitals, as in keychain/biometricLogin.MARIA.ALVAREZ, while
      // the entry inside keeps the spelling used to sign in.
      localStorage.setItem(`keychain/biometricLogin.${name.toUpperCase()}`, JSON.stringify(entry));
    },
    [username, credential ?? refreshToken],
  );
  // The sensor is added before the app opens again, so that the app starts with both the sensor
  // and the changed keychain in place.
  await app.addSensor();
  await app.open();
}

for (const member of MEMBERS) {
  const { line, masked, username } = member;

  test(`a ${line} member signs in, signs out and is offered their account`, async ({ app, sandbox }) => {
    await app.signIn(username);
    await expect(app.page.getByRole('tablist')).toBeVisible();

    await app.signOut();
    await app.sees(masked);
    await app.doesNotSee(username);
    // Polled, since the logout request may be recorded later than the screen changes.
    await expect.poll(() => sandbox.requests('OKTA_LOGOUT')).toMatchObject([{ status: 204 }]);

    await app.press(`Log in as ${masked}`);
    // The app shows only the masked name, yet has to pass the full one on to the hosted page.
    await expect(app.hostedPage.getByLabel('Username')).toHaveValue(username);
    await app.hostedPage.getByLabel('Password').fill('Sandbox#2468');
    await app.hostedPage.getByRole('button', { name: 'Log in' }).click();
    await app.isSignedIn();
  });

  test(`biometric login of a ${line} member works, also from the other line’s login`, async ({ app }) => {
    await setUpBiometrics(app, member);
    await app.press('Use another account');
    // Chooses the line the member does not belong to: commercial for Tolva and the reverse. The
    // saved account must still log in by its own line afterwards.
    await app.pressId(line === 'Tolva' ? 'auth.loginSelect.commercial' : 'auth.loginSelect.tolva');
    await app.press('Back to saved accounts');

    await app.press(`Log in with biometrics as ${masked}`);
    await app.page.getByRole('button', { name: 'Authenticate' }).click();
    await app.isSignedIn();
  });
}

/**
 * The cast to a one-element tuple gives `maria` the type Member even where array access may yield
 * undefined. It relies on the commercial member staying first in the list.
 */
const [maria] = MEMBERS as [Member];

test('a cancelled prompt leads to the hosted page, and back without another prompt', async ({ app }) => {
  await setUpBiometrics(app, maria);
  await app.press('with biometrics');
  await app.page.getByRole('button', { name: 'Cancel' }).click();
  await expect(app.hostedPage.getByLabel('Username')).toHaveValue(maria.username);

  await app.back();
  // Waiting for this control first proves that the account screen is back. Without it, the count
  // of zero below could pass while another screen still shows.
  await expect(app.control('with biometrics')).toBeVisible();
  await expect(app.control('Authenticate')).toHaveCount(0);
});

test('without a connection a biometric login is tried again as one', async ({ app, sandbox }) => {
  await setUpBiometrics(app, maria);
  // Registered after the setup and for one request only, so the first attempt loses its connection
  // and the second gets through. The prompt has to be confirmed again on the retry, which shows
  // that it is still a biometric login.
  await sandbox.fail({ kind: 'drop', operation: 'BIOMETRIC_LOGIN', times: 1 });
  await app.press('with biometrics');
  await app.page.getByRole('button', { name: 'Authenticate' }).click();
  await app.press('Try again');
  await app.page.getByRole('button', { name: 'Authenticate' }).click();
  await app.isSignedIn();
});

test('an expired biometric credential leads to the hosted page and is not offered again', async ({ app, sandbox }) => {
  // Stores the word 'expired' as the credential in place of the refresh token, while the rest of
  // the setup stays the same.
  await setUpBiometrics(app, maria, 'expired');
  await app.press('with biometrics');
  await app.page.getByRole('button', { name: 'Authenticate' }).click();
  await expect(demoButton(app, maria.username)).toBeVisible();

  await app.back();
  await expect(app.control('with biometrics')).toHaveCount(0);
  await app.press(`Log in as ${maria.masked}`);
  await demoButton(app, maria.username).click();
  await app.isSignedIn();
  // One request in total: neither going back nor the second login, made through the hosted page,
  // may send the refused credential again.
  expect(await sandbox.requests('BIOMETRIC_LOGIN')).toHaveLength(1);
});

test('a new password ends the biometric login that the old one has opened', async ({ app }) => {
  await setUpBiometrics(app, maria);
  await proveIdentity(app, 'password');
  await savePassword(app, 'Zephyr42!Qx');
  await app.sees('Password changed');

  // The keychain entry survives the password change, so the button is still offered and the prompt
  // still passes. Only using the credential shows that it no longer signs in.
  await app.open();
  await app.press('with biometrics');
  await app.page.getByRole('button', { name: 'Authenticate' }).click();
  await expect(demoButton(app, maria.username)).toBeVisible();
});

test('a reinstall forgets the account, and so does removing it', async ({ app, page }) => {
  await setUpBiometrics(app, maria);
  await app.sees(maria.masked);
  // An uninstall empties everything but the keychain.
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (!key.startsWith('keychain/')) localStorage.removeItem(key);
  });
  await app.open();
  await app.sees('What kind of plan do you have?');
  // Searches the whole storage, keychain included, and ignores case because the biometric key
  // spells the name in capitals.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/maria/i);

  await app.logInAs(maria.username);
  await app.isSignedIn();
  // The new installation invites her to biometric login again.
  await app.press('Not Now');
  await app.signOut();
  await app.press(`Remove ${maria.masked}`);
  // Anchored at both ends so that it means the confirmation, not the button that also carries the
  // masked name.
  await app.press(/^Remove$/);
  await expect(app.text('What kind of plan do you have?')).toBeFocused();
});

// The number is how many code exchanges are expected. A wrong state is noticed by the app when the
// browser returns, before any exchange. A wrong code challenge shows only when the verifier is
// checked against it, so one call is made and refused.
for (const [parameter, loginCalls] of [
  ['state', 0],
  ['code_challenge', 1],
] as const) {
  test(`a login whose ${parameter} was swapped is refused, and the next try works`, async ({ app, page, sandbox }) => {
    // The lookbehind demands ? or & before the name, so a longer parameter that merely ends in it
    // is left alone. The value is replaced up to the next &, and the rest of the address stays.
    // Only the first request is changed, which lets the retry succeed.
    await page.route(
      '**/oidc/auth?*',
      (route) =>
        route.continue({
          url: route
            .request()
            .url()
            .replace(new RegExp(`(?<=&|\\?)${parameter}=[^&]+`), `${parameter}=${'x'.repeat(43)}`),
        }),
      { times: 1 },
    );
    await app.open();
    await app.logInAs(maria.username);
    await app.sees('We couldn’t log you in');
    expect(await sandbox.requests('OKTA_LOGIN')).toHaveLength(loginCalls);

    await app.press('Try again');
    await demoButton(app, maria.username).click();
    await app.isSignedIn();
  });
}

// The title is built from the operation and the kind of failure, so that pair must differ in each
// row: Playwright rejects duplicate titles in a file. Tanya's login can fail at two calls, the
// login itself and the profile read.
for (const [username, operation, failure] of [
  ['maria.alvarez', 'OKTA_LOGIN', { kind: 'status', status: 500 }],
  ['maria.alvarez', 'OKTA_LOGIN', { kind: 'wrongShape' }],
  ['tanya.brooks', 'TOLVA_LOGIN', { kind: 'drop' }],
  ['tanya.brooks', 'TOLVA_LOGIN', { kind: 'wrongShape' }],
  ['tanya.brooks', 'GET_LOGIN_PROFILE', { kind: 'status', status: 500 }],
  ['tanya.brooks', 'GET_LOGIN_PROFILE', { kind: 'wrongShape' }],
] as const) {
  test(`a login starts over after ${operation} fails by ${failure.kind}`, async ({ app, sandbox }) => {
    await sandbox.fail({ ...failure, operation, times: 1 });
    await app.open();
    await app.logInAs(username);
    await app.press('Try again');
    await demoButton(app, username).click();
    await app.isSignedIn();
  });
}

function fullNameOf(username: string): string {
  const { firstName, lastName } = findMember(username);
  return `${firstName} ${lastName}`;
}

// The first two rows differ only in the outcome, which therefore has to be part of the title.
for (const [leaving, arriving, outcome] of [
  ['devon.pike', 'maria.alvarez', 'succeeds'],
  ['devon.pike', 'maria.alvarez', 'fails'],
  ['maria.alvarez', 'tanya.brooks', 'succeeds'],
  ['tanya.brooks', 'maria.alvarez', 'succeeds'],
] as const) {
  test(`a login of ${leaving} that was left with Back and later ${outcome} does nothing to ${arriving}`, async ({
    app,
    page,
  }) => {
    // Receives the intercepted route without answering it, so the first login hangs until the test
    // releases it. As the interception works once, the second login passes undisturbed.
    const held = Promise.withResolvers<Route>();
    await page.route(/\/auth\/(login|session)$/, held.resolve, { times: 1 });
    await app.open();
    await app.logInAs(leaving);
    // Back may be pressed only once the request is under way; otherwise there would be no late
    // answer to test.
    const route = await held.promise;
    await app.back();
    await app.logInAs(arriving);
    await app.isSignedIn();

    await (outcome === 'fails' ? route.abort() : route.continue());
    // Resolves for both outcomes, with null when the request was aborted, so one line waits for
    // either.
    await route.request().response();
    // Gives the late answer time to take effect. The check that the leaving member is absent would
    // otherwise pass too early.
    await settle(page);
    await app.link(AppUrl.IDCARD_LANDING);
    await expect(app.control(`of the card of ${fullNameOf(arriving)}`).first()).toBeVisible();
    await app.doesNotSee(fullNameOf(leaving));
  });
}

test('a login that is challenged for a second factor does not sign in', async ({ app, sandbox }) => {
  await sandbox.answer('TOLVA_LOGIN', { threatAssessment: { suggestedAction: 'TWO_FACTOR' } });
  await app.open();
  await app.logInAs('tanya.brooks');
  await app.sees('We need to confirm it’s you');
  await app.press('Back to start');
  await app.sees('State: Texas');
});

test('terms that are due must be accepted, and a refusal stays on the screen', async ({ app, sandbox }) => {
  await app.open();
  await app.logInAs('theo.nakamura');
  await expect(app.byId('auth.login.termsOfUse.continue')).toBeDisabled();

  await app.pressId('auth.login.termsOfUse.termsOfUseLink');
  // Waits until the terms have replaced the question, so that Back leaves the terms and not the
  // login.
  await expect(app.byId('auth.login.termsOfUse.continue')).toHaveCount(0);
  await app.back();

  // The HTTP status is 200 and only the body, with the string 'false', tells of the refusal. The
  // app must therefore read the body.
  await sandbox.fail({
    kind: 'status',
    status: 200,
    body: { status: 'false' },
    operation: 'UPDATE_TERMS_OF_USE',
    times: 1,
  });
  await app.press('I agree to the Terms of Use');
  await app.press('Continue');
  await app.sees('We couldn’t save your answer');

  // The box is not ticked again: the agreement has to survive the failed save.
  await app.press('Continue');
  await app.isSignedIn();
});

test('contact details that are due are confirmed before the login ends', async ({ app }) => {
  await app.open();
  await app.logInAs('omar.haddad');
  await app.hostedPage.getByRole('button', { name: 'Save and continue' }).click();
  await app.isSignedIn();
});

test('a login that waits at a question ends like a session', async ({ app, page, sandbox }) => {
  // Installed before the app opens, so that its timers are created on the controlled clock.
  await page.clock.install();
  await app.open();
  await app.logInAs('omar.haddad');
  await expect(app.hostedPage.getByRole('button', { name: 'Save and continue' })).toBeVisible();
  // Sixteen minutes without any input, which is enough to end the waiting login.
  await page.clock.fastForward('16:00');
  await app.sees('This is for your privacy');
  await app.press('Okay');

  // The second way to end: the backend answers the saved terms with 401, which gives a different
  // message from the idle one.
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_TERMS_OF_USE', status: 401, times: 1 });
  await app.logInAs('theo.nakamura');
  await app.press('I agree to the Terms of Use');
  await app.press('Continue');
  await app.sees('Your session expired. Please sign in again.');
  await app.press('Okay');
  await expect(app.byId('auth.loginSelect.signIn')).toBeVisible();
});

test('who reads new terms for long may still accept them, if they have used the app meanwhile', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.open();
  await app.logInAs('theo.nakamura');
  await app.pressId('auth.login.termsOfUse.termsOfUseLink');
  const terms = app.byId('auth.login.termsOfUse.continue');
  await expect(terms).toHaveCount(0);
  // Two waits of ten minutes add up to twenty, more than the sixteen that end an idle login below.
  // The click after each one counts as use, so no idle stretch exceeds ten.
  for (const _part of ['first', 'second']) {
    await page.clock.fastForward('10:00');
    await app.text(/^By using Tavrin Health/).click();
  }
  await app.back();
  await page.clock.fastForward('00:02');
  await expect(terms).toBeVisible();

  await app.pressId('auth.login.termsOfUse.termsOfUseLink');
  // The same reading time in one piece and without a click, which does end the login.
  await page.clock.fastForward('16:00');
  await app.back();
  await app.sees('This is for your privacy');
});

test('the link of an invitation ends a Medicaid login that waits at a question', async ({ app, page }) => {
  // Fetches the real answer and changes one field, so that Tanya is sent to the contact details.
  // Status and headers are taken over from the real response.
  await page.route(/\/auth\/session$/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ json: { ...(await response.json()), isContactUpdate: true }, response });
  });
  // Only he has the page.
  await page.route(/update-contact-details/, (route) =>
    route.continue({ url: route.request().url().replace('tanya.brooks', 'omar.haddad') }),
  );
  await app.open();
  await app.logInAs('tanya.brooks');
  await expect(app.hostedPage.getByRole('button', { name: 'Save and continue' })).toBeVisible();
  await app.link('/register?token=invite-c7501');
  await app.sees('Tell us who you are');
  await app.back();
  // Tanya's Medicaid login is gone, so Back leads to the choice of plan with the commercial one
  // selected.
  await expect(app.byId('auth.loginSelect.commercial')).toBeChecked();
});
