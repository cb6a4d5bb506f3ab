/*
 * Walks members through account recovery in the app, from the login page, from `/accountrecovery`
 * and from mailed links, against a sandbox that can be told to fail. The usual path is to choose a
 * kind of identifier, identify the member, pass a second factor, and then read the username or
 * save a new password. The support helpers carry out these steps on the `app` they are given. A
 * failure is planned by operation name and has to be in place before the press that sends the
 * request. Mails and requests kept by the sandbox are read back for links and for proof of what
 * was sent.
 */
import { DEMO_PASSWORD } from '@sandbox/members';

import type { App } from './support/App';
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { askForTextCode, enterCode, identifyAs, proveIdentity, savePassword } from './support/recovery';
import { ScreenReader } from './support/screenReader';
import { expect, test } from './support/test';

/**
 * Has to meet the password rules, unlike 'short', and to differ from `DEMO_PASSWORD`, since the
 * reset test tells the old password from the new by which one signs in.
 */
const NEW_PASSWORD = 'Zephyr42!Qx';

/**
 * The first two tests run once for each entry. `line` is also the end of a test ID,
 * `auth.loginSelect.tolva` for instance, so it can't be reworded freely.
 */
const LINES = [
  { firstName: 'Maria', line: 'commercial', username: 'maria.alvarez' },
  { firstName: 'Tanya', line: 'tolva', username: 'tanya.brooks' },
];

/**
 * Leaves the username alone, so the hosted page must already know who is logging in.
 */
async function typePassword(app: App, password: string) {
  await app.hostedPage.getByLabel('Password').fill(password);
  await app.hostedPage.getByRole('button', { name: 'Log in' }).click();
}

// Returning the promise makes each test wait for the setting before it opens the app.
test.beforeEach(({ page }) => page.emulateMedia({ reducedMotion: 'reduce' }));

for (const { firstName, line, username } of LINES) {
  test(`${line}: wrong codes block the way to a forgotten username until a new code is sent`, async ({ app, page }) => {
    // The clock has to be replaced before the app loads, or timers started on the real one
    // wouldn't follow `fastForward`.
    await page.clock.install();
    await app.open();
    await app.pressId(`auth.loginSelect.${line}`);
    await app.press('Forgot username or password?');
    await app.press('I forgot my username');
    await app.press('Member ID');

    await identifyAs(app, firstName, 'NOBODY123');
    await app.sees(line === 'tolva' ? 'We couldn’t find you' : 'We couldn’t find your account');
    // One line shows a popup that has to be closed, the other doesn't. Either way no popup may
    // cover the form when it is filled in again.
    if (line === 'commercial') await app.press('Try again');
    await expect(app.byId('auth.errorPopup')).toHaveCount(0);
    await identifyAs(app, firstName);
    await askForTextCode(app);

    // Three wrong codes use up the tries: the first leaves two, the second leaves one, and the
    // third blocks.
    for (const warning of ['You have two more tries.', 'You have one more try.', 'Too many wrong codes']) {
      await enterCode(app, '000000');
      await app.sees(warning);
    }
    // Even the code that was really sent can't be submitted now, so it is the number of tries that
    // blocks and not what the field holds.
    await app.fill('Security code', await app.lastCode());
    await expect(app.byId('auth.validateOneTimePassword.submit')).toBeDisabled();

    const resend = app.byId('auth.validateOneTimePassword.resend');
    await resend.click();
    await app.sees('We sent a new code');
    await expect(app.byId('auth.validateOneTimePassword.code')).toHaveValue('');
    // Brackets the lock on resending: still shut 20 seconds after the click, open at 30. The clock
    // also runs on by itself between the jumps, and the short timeout keeps a lock that lasts
    // noticeably longer from passing.
    await page.clock.fastForward(20_000);
    await expect(resend).toBeDisabled();
    await page.clock.fastForward(10_000);
    await expect(resend).toBeEnabled({ timeout: 2000 });

    await enterCode(app);
    await expect(app.byId('auth.accountRecovery.username')).toHaveText(username);
    // Going back from the username ends at the login page instead of the code that has been used
    // up.
    await app.back();
    await expect(app.byId('auth.loginSelect.signIn')).toBeVisible();
  });

  test(`${line}: after a reset from the hosted page only the new password signs in, though the answer was lost`, async ({
    app,
  }) => {
    await app.open();
    await app.openHostedPage(username);
    await app.hostedPage.getByRole('link', { name: 'Forgot your password?' }).click();
    await app.press('Member ID');
    await identifyAs(app, firstName);
    await askForTextCode(app);
    await enterCode(app);

    await savePassword(app, 'short');
    await app.sees('This password doesn’t meet all the rules.');
    // Only the prefix differs between the lines. A failure planned under the other line's name
    // would not touch this reset.
    const operation = `${line === 'tolva' ? '' : 'OKTA_'}ACCOUNT_RECOVERY_RESET_PASSWORD`;
    // An answer with status 500 is reported as a failure at once, and the form stays usable for
    // another press.
    await app.sandbox.fail({ kind: 'status', operation, status: 500, times: 1 });
    await savePassword(app, NEW_PASSWORD);
    await app.sees('We couldn’t change your password');
    // Here the answer goes missing instead. One press still has to end in "Password changed", so
    // the app must repeat the request on its own; the single planned loss is used up by then.
    await app.sandbox.fail({ kind: 'lost', operation, times: 1 });
    await app.press('Save password');
    await app.sees('Password changed');

    await app.pressId('auth.accountRecovery.signIn');
    // The old password has to come first, because the hosted page is gone after a successful
    // login. Its refusal proves that the reset took effect.
    await typePassword(app, DEMO_PASSWORD);
    await expect(app.hostedPage.getByRole('alert')).toContainText('don’t match');
    await typePassword(app, NEW_PASSWORD);
    await app.isSignedIn();
  });
}

test('a recovery that has run out proves no change of the password', async ({ app, sandbox }) => {
  const operation = 'OKTA_ACCOUNT_RECOVERY_RESET_PASSWORD';
  await proveIdentity(app, 'password');
  // Two drops are needed because the app repeats a failed reset by itself: the first press uses up
  // both, and only then does it ask whether the password was changed.
  await sandbox.fail({ kind: 'drop', operation, times: 2 });
  await savePassword(app, NEW_PASSWORD);
  await app.sees('Was your password changed?');
  // A 401 shows that the recovery is over but not whether an earlier request got through, so the
  // app may claim neither success nor failure.
  await sandbox.fail({ kind: 'status', operation, status: 401, times: 1 });
  await app.press('Save password');
  // Two dropped requests and the refused one make three. Polling allows for the press returning
  // before its request is recorded.
  await expect.poll(() => sandbox.requests(operation)).toHaveLength(3);
  await app.sees('We can’t tell. Try to log in with the new one');
});

test('a recovery that is left after its code ends like a session', async ({ app, page }) => {
  const reader = await ScreenReader.turnOn(app);
  // `proveIdentity` is what opens the app here, so the clock has to be installed before it.
  await page.clock.install();
  await proveIdentity(app, 'username');
  await reader.hears('We found your account');
  await app.sees('maria.alvarez');
  // The jumps add up to 26 minutes. At 20 the form for the new password is still there; at 26,
  // which is 16 after the last press, the recovery has ended and the member is sent back to the
  // start.
  await page.clock.fastForward('10:00');
  await app.pressId('auth.accountRecovery.resetPassword');
  await page.clock.fastForward('10:00');
  await expect(app.byId('auth.accountRecovery.newPassword')).toBeVisible();
  await page.clock.fastForward('06:00');
  await app.sees('We’re back at the start');
  await app.press('Okay');
  await expect(app.byId('auth.loginSelect.signIn')).toBeVisible();
});

test('a reset e-mail leads to a new password, and its link works once', async ({ app, sandbox }) => {
  await app.open('/accountrecovery');
  await app.press('I forgot my password');
  await app.press('Email address');
  await identifyAs(app, 'Maria', 'maria.alvarez@example.com');
  await app.byId('auth.forgotPassword.passwordEmailModal').getByRole('button').click();
  await expect(app.byId('auth.loginSelect.signIn')).toBeVisible();

  // Takes the link from the first mail. The defaults keep the destructuring from throwing when
  // there is no mail, so the test then fails at a later step.
  const [{ link = '' } = {}] = await sandbox.outbox();
  // Chooses the other line before the link is opened, so the link has to work whatever was chosen
  // last.
  await app.pressId('auth.loginSelect.tolva');
  await app.open(link);
  await askForTextCode(app);
  await enterCode(app);
  await savePassword(app, NEW_PASSWORD);
  await app.sees('Password changed');

  // The same link again, cut down to its path by removing the sandbox's address. The saved
  // password has used it up.
  await app.link(link.replace(sandbox.url, ''));
  await app.sees('That link didn’t work');
});

// `start` holds the test IDs to press, in order, before the kind of identifier is chosen: two for
// recovery, one for registration.
for (const { operation, start } of [
  { operation: 'OKTA_SEARCH_FUP_MEMBER', start: ['auth.login.forgot', 'accountRecovery.forgotUsername.button'] },
  { operation: 'OKTA_VALIDATE_MEMBER', start: ['auth.login.register'] },
]) {
  test(`without a connection ${operation} blames nobody’s details`, async ({ app, sandbox }) => {
    await sandbox.fail({ kind: 'drop', operation, times: 1 });
    await app.open();
    for (const testId of [...start, 'auth.selectIdentificationType.memberId']) await app.pressId(testId);
    await identifyAs(app, 'Asha');
    await app.sees('We can’t connect');
    await app.press('Try again');
    await app.doesNotSee('We can’t connect');
    // After the retry either outcome will do, because this member can still register: a search for
    // an account may end in an error popup, while registration goes on to the second factor. Both
    // at once would fail, as the locator must match one element.
    await expect(app.byId('auth.errorPopup').or(app.byId('auth.twoFactorChallenge'))).toBeVisible();
  });
}

test('without a connection the links of a reset e-mail and of an invitation are tried again', async ({
  app,
  sandbox,
}) => {
  await app.open('/accountrecovery');
  await app.press('I forgot my password');
  await app.press('Email address');
  await identifyAs(app, 'Maria', 'maria.alvarez@example.com');
  await app.sees('Check your email');
  const [{ link = '' } = {}] = await sandbox.outbox();

  await sandbox.fail({ kind: 'drop', operation: 'VALIDATE_RESET_PASSWORD_BYPASS_TOKEN', times: 1 });
  await app.open(link);
  await app.sees('We can’t connect');
  await app.press('Try again');
  await expect(app.byId('auth.twoFactorChallenge.TEXT')).toBeVisible();

  // Opening the link uses up the first drop and the first "Try again" the second, so the third
  // attempt is the one that gets through.
  await sandbox.fail({ kind: 'drop', operation: 'VALIDATE_HCID_BYPASS_TOKEN', times: 2 });
  await app.open('/register?token=invite-c7501');
  await app.press('Try again');
  await app.sees('We can’t connect');
  await app.press('Try again');
  await expect(app.byId('registration.validateMemberInfo.firstName')).toBeVisible();
  // The invitation already says which member is meant, so the form has no field for an ID.
  await expect(app.byId('registration.validateMemberInfo.id')).toHaveCount(0);
});

test('a remembered account does not decide in which line a forgotten username is looked for', async ({ app }) => {
  // Signing in and out leaves an account of the commercial line remembered. The member looked for
  // below belongs to the other line and is found only if the choice of plan counts for more.
  await app.signIn('maria.alvarez');
  await app.signOut();
  await app.press('Forgot username or password?');
  await app.press('I forgot my username');
  await app.press('I have a Medicaid plan');
  await app.press('Member ID');
  await identifyAs(app, 'Tanya');
  await expect(app.byId('auth.twoFactorChallenge.TEXT')).toBeVisible();
});

test('security answers lead to the username, which can be sent by e-mail', async ({ app, sandbox }) => {
  await app.open('/accountrecovery');
  await app.press('I forgot my username');
  await app.press('Member ID');
  await identifyAs(app, 'Maria');
  await app.press('Answer security questions instead');
  await app.fill(/first pet/, 'Rex');
  await app.fill(/city/, 'Denver');
  // Leaves the questions and returns without typing again. The later refusal of the answers shows
  // that they were kept.
  await app.back();
  await app.press('Answer security questions instead');
  await sandbox.fail({ kind: 'drop', operation: 'ACCOUNT_RECOVERY_VALIDATE_SECURITY_QUESTIONS', times: 1 });
  await app.press('Continue');
  await app.sees('We can’t connect');
  await app.press('Continue');
  await app.sees('Those answers don’t match ours.');
  // Only the pet was wrong. The city typed before the detour is sent again as it stands.
  await app.fill(/first pet/, 'Biscuit');
  await app.press('Continue');
  await expect(app.byId('auth.accountRecovery.username')).toHaveText('maria.alvarez');

  await sandbox.fail({ kind: 'drop', operation: 'ACCOUNT_RECOVERY_SEND_EMAIL', times: 1 });
  await app.press('Email it to me');
  await expect(app.byId('auth.accountRecovery.closing').getByRole('alert')).toBeVisible();
  // A mail that failed must not be reported as sent, which is why this is checked before the
  // second press.
  await app.doesNotSee('We emailed you your username.');
  await app.press('Email it to me');
  await app.sees('We emailed you your username.');
  expect(JSON.stringify(await sandbox.outbox())).toContain('maria.alvarez');

  // The second press would be that of "Save password".
  await app.byId('auth.accountRecovery.resetPassword').dblclick();
  await expect(app.byId('auth.accountRecovery.newPassword.heading')).toBeFocused();
  // The locator is evaluated anew at each use, so it can prove that there are no errors now and
  // find one later.
  const errors = app.byId('auth.accountRecovery.newPassword').getByRole('alert');
  await expect(errors).toHaveCount(0);
  // The rules stand in for the error as long as the cursor is there.
  await app.byId('auth.passwordFields.confirmPassword').fill('short');
  await app.byId('auth.passwordFields.password').fill('short');
  await app.press('Save password');
  await expect(errors).toHaveText('This password doesn’t meet all the rules.');
});

test('an answer that comes after the member has left a step neither leads on nor tells the username', async ({
  app,
}) => {
  await app.open('/accountrecovery');
  await app.press('I forgot my username');
  await app.press('Member ID');
  // Names the request whose answer is held back and the step that sends it. Leaving leads back to
  // the choice of identifier, where the test goes on.
  await leaveWhileWaitingFor(app, 'recovery/member', () => identifyAs(app, 'Walter'));
  await expect(app.byId('auth.twoFactorChallenge')).toHaveCount(0);

  await app.press('Member ID');
  await identifyAs(app, 'Maria');
  await askForTextCode(app);
  await leaveWhileWaitingFor(app, 'recovery/code/check', () => enterCode(app));
  // Leaving the code leads back to the choice of second factor. The code was right, so its late
  // answer could otherwise bring up the username.
  await expect(app.byId('auth.twoFactorChallenge')).toBeVisible();
  await app.doesNotSee('maria.alvarez');
});
