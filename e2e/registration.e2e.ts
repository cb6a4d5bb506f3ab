/*
 * Takes members and caregivers through registration in both lines, up to the login with the new
 * account and, for caregivers, the question whether they still are one. The usual order is to
 * identify the member, confirm a code, fill in the account, and create it; helpers do the steps
 * and the tests look at what happens between them. The sandbox refuses, drops or loses answers,
 * and its failures have to be planned before the step they should hit. Where the screen can't show
 * what was sent, the recorded requests are compared.
 */
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { askForTextCode, enterCode, identifyAs } from './support/recovery';
import {
  answerQuestions,
  enterNewPassword,
  fillAccount,
  fillCaregiver,
  photographCard,
  setUpQuestions,
  startRegistration,
} from './support/registration';
import { expect, test } from './support/test';

test.use({ reducedMotion: 'reduce' });

// `create` is the operation that makes the account in each line, needed to fail the right one. `as
// const` keeps `line` a literal type instead of any string.
for (const { create, firstName, line } of [
  { line: 'commercial', firstName: 'Asha', create: 'OKTA_CREATE_DIGITAL_ACCOUNT' },
  { line: 'tolva', firstName: 'Carla', create: 'CREATE_DIGITAL_ACCOUNT' },
] as const) {
  test(`a ${line} member registers and signs in with the new account`, async ({ app, sandbox }) => {
    await app.open();
    await startRegistration(app, line);
    await identifyAs(app, firstName);
    await askForTextCode(app);
    // One wrong code shows an alert but doesn't block, so the right one is accepted straight
    // after.
    await enterCode(app, '000000');
    await expect(app.byId('auth.validateOneTimePassword').getByRole('alert')).toBeVisible();
    await enterCode(app);

    const username = app.byId('auth.createAccount.username');
    const password = app.byId('auth.passwordFields.password');
    await username.fill('maria.alvarez');
    // Moving on to the password takes the focus off the username, and that is what starts the
    // check of the name.
    await password.fill('short');
    await app.sees('This username is taken.');
    const checklist = app.byId('auth.passwordFields.passwordLabel');
    // Remembers how the checklist reads while the password is too short. 'short' has 5 characters
    // and 'long enough' has 11, so the rule of 8 to 20 must change its state. Only the lines with
    // that rule are compared, because other rules may change too; polling gives the list time to
    // follow the typing.
    const unmet = await checklist.ariaSnapshot();
    await password.fill('long enough');
    await expect
      .poll(async () => (await checklist.ariaSnapshot()).match(/.*8 to 20.*/g))
      .not.toEqual(unmet.match(/.*8 to 20.*/g));

    await fillAccount(app);
    // The taken name is still in the field, as `fillAccount` leaves the username alone. Pressing
    // the suggestion replaces it.
    await app.press('maria.alvarez24');
    await app.sees('This username is available.');
    // Only this line asks for security questions before the account can be created.
    if (line === 'tolva') await setUpQuestions(app);

    await sandbox.fail({ kind: 'status', status: 500, operation: create, times: 1 });
    await app.press('Create account');
    await app.sees('We couldn’t create your account');
    await app.press(/^OK$/);
    // The form has survived the failure, so a second press is enough to send it again.
    await app.press('Create account');

    await app.sees('Your account is ready');
    // The hosted page already holds the new username, so only the password is left to enter.
    await expect(app.hostedPage.getByLabel('Username')).toHaveValue('maria.alvarez24');
    await enterNewPassword(app);
    await app.isSignedIn();
    await app.sees(firstName);
    await app.link('/claims/landing');
    await app.sees('You have no claims yet');
  });
}

test('who changes the password while nobody knows whether the account exists is told which one counts', async ({
  app,
  sandbox,
}) => {
  await app.open();
  await startRegistration(app, 'commercial');
  await identifyAs(app, 'Asha');
  await askForTextCode(app);
  await enterCode(app);
  await app.byId('auth.createAccount.username').fill('asha.verma');
  await fillAccount(app);
  // Both answers are lost, that of the press and that of the app's own repetition, so the app
  // can't know whether the account exists and has to ask.
  await sandbox.fail({ kind: 'lost', operation: 'OKTA_CREATE_DIGITAL_ACCOUNT', times: 2 });
  await app.press('Create account');
  await app.sees('Was your account created?');
  await app.press(/^OK$/);
  // Changes both password fields after the first request may already have created the account.
  // What was sent first stays valid and this one does not, which the next message has to say.
  for (const field of ['password', 'confirmPassword'])
    await app.byId(`auth.passwordFields.${field}`).fill('Maple!4816');
  await app.press('Create account');
  await app.sees('It has the username and password you sent first.');
  await app.press(/^OK$/);
  await expect(app.hostedPage.getByLabel('Username')).toHaveValue('asha.verma');
  await app.doesNotSee('Log in with your new password.');
  // Enters the password that `fillAccount` typed, not the later one. The login works because the
  // account was made with the first.
  await enterNewPassword(app);
  await app.isSignedIn();
});

test('no account is told to be ready whose name is somebody else’s, though the refusal was lost', async ({
  app,
  sandbox,
}) => {
  await app.open();
  await startRegistration(app, 'tolva');
  await identifyAs(app, 'Carla');
  await askForTextCode(app);
  await enterCode(app);
  // Without `times` the failure lasts until `heal`. The form therefore can't find out that the
  // name is taken, and the back end is the first to refuse it.
  await sandbox.fail({ kind: 'drop', operation: 'USERNAME_SUGGESTIONS' });
  await app.byId('auth.createAccount.username').fill('maria.alvarez');
  await fillAccount(app);
  await setUpQuestions(app);
  // Healing has to come before the next failure is planned, or it would remove that one as well.
  await sandbox.heal();
  // The refusal itself gets lost. The app must ask again and take the second refusal for what it
  // is, instead of concluding that the account was created.
  await sandbox.fail({ kind: 'lost', operation: 'CREATE_DIGITAL_ACCOUNT', times: 1 });
  await app.press('Create account');
  await app.sees('We couldn’t accept these details');
  await app.press(/^OK$/);
  await app.sees('This username is taken.');
});

test('an activation code registers a member, and a name is taken when its check is refused, not when it fails', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open();
  await app.pressId('auth.login.register');
  await app.pressId('auth.selectIdentificationType.activationCode');
  await identifyAs(app, 'Asha', 'WELCOME3846');
  await askForTextCode(app);
  // While no member ID is needed, some back ends look for every kind of identifier in one field.
  expect(await sandbox.requests('OKTA_VALIDATE_MEMBER')).toMatchObject([
    { body: { activationCd: 'WELCOME3846', hcid: 'WELCOME3846' } },
  ]);
  await enterCode(app);

  const username = app.byId('auth.createAccount.username');
  // A check can be refused with status 400 or with 200 and an error code in the body. Both have to
  // count as a taken name.
  for (const [name, status] of [
    ['priya.r', 400],
    ['priya.ra', 200],
  ] as const) {
    const refusal = { kind: 'status', status, body: { code: 'E1' } } as const;
    await sandbox.fail({ ...refusal, operation: 'OKTA_VALIDATE_DIGITAL_ACCOUNT', times: 1 });
    await username.fill(name);
    // Typing the second name has to clear the warning of the first. Otherwise the last line of the
    // loop would pass on the old text.
    await app.doesNotSee('This username is taken.');
    await username.blur();
    await app.sees('This username is taken.');
  }

  await sandbox.fail({ kind: 'drop', operation: 'OKTA_VALIDATE_DIGITAL_ACCOUNT' });
  // The wait starts before the name is typed and is awaited after the form is filled, since a
  // request that fails in between would be missed by a later listener.
  const dropped = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/account/check'));
  await username.fill('priya.raman');
  await fillAccount(app);
  await dropped;

  await page.getByRole('switch', { name: 'Go paperless', exact: true }).click();
  await app.press('Create account');
  // A failed check doesn't call the name taken, but it does hold the creation back.
  await app.sees('We can’t connect');
  await sandbox.heal();
  await app.press('Try again');
  await app.sees('Your account is ready');
  // Exactly one creation was sent, after the check could get through. It carries the activation
  // code as the member ID and the paperless choice made on the form.
  expect(await sandbox.requests('OKTA_CREATE_DIGITAL_ACCOUNT')).toMatchObject([
    { body: { isPaperlessPreference: true, memberId: 'WELCOME3846', username: 'priya.raman' } },
  ]);
});

test('someone with an account is led to recovery, and someone without one to registration', async ({ app }) => {
  await app.open();
  await startRegistration(app, 'commercial');
  await identifyAs(app, 'Maria');
  // Recovery takes over the member just identified, so the next step is already the second factor.
  await app.press('Recover my account');
  await askForTextCode(app);
  await enterCode(app);
  await app.sees('maria.alvarez');

  await app.open();
  await app.pressId('auth.login.forgot');
  await app.pressId('accountRecovery.forgotUsername.button');
  await app.pressId('auth.selectIdentificationType.employeeId');
  await identifyAs(app, 'Daniel', '482910358');
  await app.press(/Register/);
  await app.sees('Tell us who you are');
  // The name is carried over from recovery, but the employee number is not, because this field
  // wants another kind of ID.
  await expect(app.byId('registration.validateMemberInfo.firstName')).toHaveValue('Daniel');
  await expect(app.byId('registration.validateMemberInfo.id')).toHaveValue('');
  await identifyAs(app, 'Daniel');
  await askForTextCode(app);
  await enterCode(app);
  await app.sees('Create your account');
});

test('an invitation stands in for the member ID, and namesakes without one are asked for an ID', async ({ app }) => {
  await app.open('/register?token=invite-c7501');
  await app.byId('registration.validateMemberInfo.firstName').fill('Asha');
  await app.byId('registration.validateMemberInfo.lastName').fill('Verma');
  await app.pressId('auth.validateMemberInfo.continue');
  await expect(app.byId('auth.twoFactorChallenge.TEXT')).toBeVisible();

  await app.open();
  await startRegistration(app, 'commercial');
  // The empty ID leaves only details that fit more than one member, so the app asks for something
  // that tells them apart.
  await identifyAs(app, 'Jordan', '');
  // The form that is being left has a "member ID" button of its own.
  await expect(app.byId('auth.validateMemberInfo.continue')).toHaveCount(0);
  await app.press('Member ID');
  await app.byId('auth.identityVerification.identity').fill('QVA517204078');
  await app.pressId('auth.identityVerification.continue');
  await app.sees('•••-0134');
});

test('a caregiver registers for a child, and attests again at a later login', async ({ app, sandbox }) => {
  // Children can't register themselves on the other line.
  await sandbox.answer('GET_PUBLIC_FEATURES', { features: [{ isEnabled: true, name: 'AGE_VALIDATION' }] });
  await app.open();
  await startRegistration(app, 'tolva');
  await identifyAs(app, 'Eli');
  await askForTextCode(app);
  await enterCode(app);

  // Claiming to be the member is refused for a child, but the dialog leads back to the same
  // question, where another answer can be given.
  await app.press('I’m the member');
  await app.press('Continue');
  await app.sees('You must be 18 to register');
  await app.press('Okay');
  await app.press('I’m their parent');
  await app.press('Continue');
  await expect(app.byId('registration.caregiver.continue')).toBeDisabled();
  await fillCaregiver(app);
  // Goes back one step and forward again without filling anything in. The caregiver form must have
  // kept its details, or its button would be disabled.
  await app.back();
  await app.press('Continue');
  await app.pressId('registration.caregiver.continue');
  await app.pressId('auth.caregiver.review.edit');
  // Changes a single field from the review. Saving returns there, with the new city next to the
  // state entered before.
  await app.byId('registration.caregiver.city').fill('Round Rock');
  await app.pressId('registration.caregiver.edit.save');
  await app.sees('Round Rock, TX');
  await app.pressId('auth.caregiver.review.submit');

  const username = app.byId('auth.createAccount.username');
  const password = app.byId('auth.passwordFields.password');
  await username.fill('dana.warren');
  await password.fill('Tulip');
  // Leaving the account form keeps the username but drops the password, which has to be typed
  // again.
  await app.back();
  await app.pressId('auth.caregiver.review.submit');
  await expect(username).toHaveValue('dana.warren');
  await expect(password).toHaveValue('');
  await fillAccount(app);
  await app.pressId('auth.createAccount.securityQuestions');
  await answerQuestions(app);
  // The answers were not saved before going back. Saving them on return without typing shows that
  // they outlive the visit.
  await app.back();
  await app.pressId('auth.createAccount.securityQuestions');
  await app.pressId('auth.registerQuestions.save');
  await app.press('Create account');
  await app.pressId('auth.caregiver.registrationSuccess.signIn');

  // This login needs both the line and a state before the hosted page can be opened.
  await app.pressId('auth.loginSelect.state');
  await app.press('Texas');
  await app.pressId('auth.loginSelect.signIn');
  await app.hostedPage.getByLabel('Username').fill('dana.warren');
  await enterNewPassword(app);
  await app.isSignedIn();
  await app.signOut();

  // The account is remembered after signing out, so the username isn't asked for again. This
  // second login is the one that wants the attestation.
  await app.press(/Log in as dana/);
  await enterNewPassword(app);
  await app.sees('Eli Warren');
  await app.press('Yes, I am');
  await sandbox.fail({ kind: 'status', status: 500, operation: 'UPDATE_CAREGIVER_ATTESTATION', times: 1 });
  await app.press('Continue');
  await app.sees('We couldn’t save your answer');
  // The answer chosen above is still selected after the failure, so pressing again sends it once
  // more.
  await app.press('Continue');
  await app.press('Okay');
  await app.isSignedIn();
});

test('an invitation works on a phone that was last used for Medicaid', async ({ app }) => {
  await app.open();
  // The invitation belongs to a member of the commercial line. Opened while the other one is
  // selected, it still has to find her.
  await app.pressId('auth.loginSelect.tolva');
  await app.link('/register?token=invite-c7501');
  await app.byId('registration.validateMemberInfo.firstName').fill('Asha');
  await app.byId('registration.validateMemberInfo.lastName').fill('Verma');
  await app.pressId('auth.validateMemberInfo.continue');
  await app.sees('•••-0177');
});

test('who goes back from the form finds what they typed, with another kind of ID but for its number', async ({
  app,
}) => {
  const field = (name: string) => app.byId(`registration.validateMemberInfo.${name}`);
  const choose = (kind: string) => app.pressId(`auth.selectIdentificationType.${kind}`);
  await app.open();
  await app.pressId('auth.login.register');
  await choose('memberId');
  await field('firstName').fill('Asha');
  await field('id').fill('KTR271904788');
  await app.back();
  await choose('memberId');
  // The same kind of ID keeps its number. Below, another kind keeps the name and empties the
  // number, which would mean something else there.
  await expect(field('id')).toHaveValue('KTR271904788');
  await app.back();
  await choose('activationCode');
  await expect(field('firstName')).toHaveValue('Asha');
  await expect(field('id')).toHaveValue('');
});

test('a member without an ID proves who they are by their phone number', async ({ app }) => {
  await app.open();
  await startRegistration(app, 'commercial');
  await identifyAs(app, 'Asha', '');
  await app.press(/0177/);
  // The phone chosen ends in 0177 and this number in 0100, so it is refused. The field stays open
  // for the right one.
  await app.byId('auth.identityVerification.identity').fill('9165550100');
  await app.press('Continue');
  await app.sees('That doesn’t match our records');
  await app.byId('auth.identityVerification.identity').fill('9165550177');
  await app.press('Continue');
  await askForTextCode(app);
  await enterCode(app);

  // Pressing the button on an empty form moves the focus to the first field that needs attention.
  await app.press('Create account');
  await expect(app.byId('auth.createAccount.username')).toBeFocused();
});

test('a late answer does not lead on from a step that was left, but a new account does', async ({ app }) => {
  await app.open();
  await startRegistration(app, 'commercial');
  await leaveWhileWaitingFor(app, 'registration/member', () => identifyAs(app, 'Asha'));
  await app.pressId('auth.selectIdentificationType.memberId');

  await app.pressId('auth.scanIdCard.link');
  await photographCard(app);
  // The last argument says how to leave, here by closing the scanner, where the other calls rely
  // on the helper's own way.
  await leaveWhileWaitingFor(
    app,
    'registration/id-card',
    () => app.press('Use this photo'),
    () => app.press('Close'),
  );
  // The name typed before the scan is still in the form, and the late reading of the card has not
  // moved the member on.
  await expect(app.byId('registration.validateMemberInfo.firstName')).toHaveValue('Asha');

  await identifyAs(app, 'Asha', '');
  await app.press(/0177/);
  await app.byId('auth.identityVerification.identity').fill('9165550177');
  await leaveWhileWaitingFor(app, 'registration/identity', () => app.press('Continue'));
  await identifyAs(app, 'Asha');

  await askForTextCode(app);
  await leaveWhileWaitingFor(app, 'registration/code/check', () => enterCode(app));
  await expect(app.byId('auth.twoFactorChallenge')).toBeVisible();

  await askForTextCode(app);
  await enterCode(app);
  await app.byId('auth.createAccount.username').fill('asha.verma');
  await fillAccount(app);
  // The exception among the late answers: once the account exists, the member has to be told, even
  // after leaving the form.
  await leaveWhileWaitingFor(app, 'registration/account', () => app.press('Create account'));
  await app.sees('Your account is ready');
});

test('a caregiver who no longer is one, or whose child is an adult now, frees the account', async ({
  app,
  sandbox,
}) => {
  // What the app must send in both cases, whether the child has come of age or the caregiver gives
  // up access.
  const freed = { body: { attestedIsCaregiver: false } };
  await app.open();
  // Has the sandbox report the child as no longer under 18, so the app announces the end of access
  // instead of asking.
  await sandbox.answer('GET_LOGIN_PROFILE', { firstName: 'Leo', lastName: 'Whitfield', under18: false });
  await app.logInAs('grace.whitfield');
  await app.sees('This member is now over 18');
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_CAREGIVER_ATTESTATION', status: 500, times: 1 });
  await app.press('Okay');
  await app.sees('We couldn’t save your answer');
  await app.press('Continue');
  await expect(app.byId('auth.loginSelect.signIn')).toBeVisible();
  // The request that failed and the repeated one are both recorded, and both must free the
  // account.
  expect(await sandbox.requests('UPDATE_CAREGIVER_ATTESTATION')).toMatchObject([freed, freed]);
  // Clears the planned profile and the recorded requests. Without it the second login would meet
  // the adult child again, and the last count would be three instead of one.
  await sandbox.reset();

  await app.logInAs('grace.whitfield');
  await app.press('No, end my access');
  await app.press('Continue');
  await app.sees('Your access has ended');
  await app.press('Okay');
  await expect(app.byId('auth.loginSelect.signIn')).toBeVisible();
  expect(await sandbox.requests('UPDATE_CAREGIVER_ATTESTATION')).toMatchObject([freed]);
});
