/*
 * Two walks that register from the login screen: one by scanning a card and proving an identity,
 * the other as a caregiver up to the finished account. `stop` pairs the presses with a test ID
 * that has to show before the stop counts as reached. Form data carries over between stops, so a
 * later one often begins by sending what an earlier one filled in.
 */
import { expect } from '@playwright/test';

import type { App } from '../support/App';
import { askForTextCode, enterCode, identifyAs } from '../support/recovery';
import {
  answerQuestions,
  fillAccount,
  fillCaregiver,
  photographCard,
  startRegistration,
} from '../support/registration';
import type { TourWalk } from './types';

/** A stop that is reached once `testId` shows. */
const stop = (screen: string, testId: string, go: (app: App) => Promise<void>) => ({
  screen,
  // The presses run first, then the wait. "Member information", for example, presses `memberId`
  // and ends once `auth.validateMemberInfo` is visible. `first()` keeps the expectation from
  // failing where several elements carry the test ID.
  async go(app: App) {
    await go(app);
    await expect(app.byId(testId).first()).toBeVisible();
  },
});

export const registration: TourWalk[] = [
  {
    name: 'registration',
    forms: ['REGISTER_SELECT_IDENTIFICATION_TYPE'],
    exceptions: [
      {
        finding: /REGISTER_IDENTITY_VERIFICATION: lacks/,
        pass: 'returns',
        reason: 'Whoever is found anew is offered the ways to prove it anew.',
      },
    ],
    stops: [
      stop('Identification type', 'auth.selectIdentificationType', (app) => app.pressId('auth.login.register')),
      stop('Member information', 'auth.validateMemberInfo', (app) =>
        app.pressId('auth.selectIdentificationType.memberId'),
      ),
      stop('Scan explained', 'auth.scanIdCard.start', (app) => app.pressId('auth.scanIdCard.link')),
      stop('Photo review', 'auth.scanIdCard.usePhoto', photographCard),
      stop('Identity verification', 'auth.identityVerification.identity', async (app) => {
        await app.pressId('auth.scanIdCard.usePhoto');
        // The name comes from the photographed card, so its arrival shows that the card was read
        // into the form.
        await expect(app.byId('registration.validateMemberInfo.firstName')).toHaveValue('Asha');
        // The scan has to be gone before the form is filled in, as an open modal would lie over
        // the fields.
        await expect(app.page.locator('[aria-modal="true"]')).toHaveCount(0);
        await identifyAs(app, 'Asha', '');
        // The pattern looks for these digits anywhere in the label, which works in both languages.
        await app.press(/0177/);
      }),
      stop('Identity by ID', 'auth.identityVerification.identity', async (app) => {
        // The walk stays in identity verification and only changes the method, so the test ID
        // awaited is the same as in the stop before.
        await app.pressId('auth.identityVerification.otherMethods');
        await app.press(app.say('Member ID', 'ID de miembro'));
      }),
      {
        screen: 'Where to find the ID',
        go: (app) => app.press(app.say('Where do I find it?', '¿Dónde lo encuentro?')),
      },
      stop('Where to send the code', 'auth.twoFactorChallenge', async (app) => {
        await app.press(app.say('Close', 'Cerrar'));
        // With the drawer closed, this leaves identity verification for the member form. Asha is
        // then entered again, this time with no third argument, and gets to the choice of where to
        // send a code.
        await app.back();
        await identifyAs(app, 'Asha');
      }),
      stop('Recovery number', 'auth.addArn', (app) => app.pressId('auth.twoFactorChallenge.addRecoveryNumber')),
      stop('Code', 'auth.validateOneTimePassword', async (app) => {
        await app.byId('auth.addArn.phoneNumber').fill('9165550199');
        // One of the radio buttons has to be chosen along with the number before the code is sent.
        // Which one does not matter here.
        await app.byId('auth.addArn').getByRole('radio').first().click();
        await app.pressId('auth.addArn.send');
      }),
      stop('Create account', 'auth.createAccount', enterCode),
      stop('Taken user name', 'auth.createAccount.suggestion', async (app) => {
        // This name belongs to a demo member whom other walks sign in, so it is taken and the app
        // offers suggestions. The walk ends here, without creating an account.
        await app.byId('auth.createAccount.username').fill('maria.alvarez');
        await app.byId('auth.passwordFields.password').fill('Tulip');
      }),
    ],
  },
  {
    name: 'registration of a caregiver',
    forms: ['REGISTER_SELECT_IDENTIFICATION_TYPE'],
    stops: [
      stop('Attestation', 'auth.caregiver.attestation', async (app) => {
        await startRegistration(app, 'tolva');
        // Eli is the one whose registration leads to the caregiver's attestation. The code can be
        // asked for only after he has been identified.
        await identifyAs(app, 'Eli');
        await askForTextCode(app);
        await enterCode(app);
      }),
      stop('Caregiver information', 'registration.caregiver', async (app) => {
        await app.byId('auth.caregiver.attestation').getByRole('radio').first().click();
        await app.pressId('auth.caregiver.attestation.continue');
      }),
      stop('Review', 'auth.caregiver.review', async (app) => {
        await fillCaregiver(app);
        await app.pressId('registration.caregiver.continue');
      }),
      stop('Security questions', 'auth.registerQuestions', async (app) => {
        await app.pressId('auth.caregiver.review.submit');
        await app.pressId('auth.createAccount.securityQuestions');
        // The answers are filled in but not saved, so the screen is seen complete. The next stop
        // begins by saving them.
        await answerQuestions(app);
      }),
      stop('Create account, Medicaid', 'auth.createAccount', async (app) => {
        await app.pressId('auth.registerQuestions.save');
        // A name that is free, unlike the one in the walk above, because this account is really
        // registered in the next stop.
        await app.byId('auth.createAccount.username').fill('dana.warren');
        await fillAccount(app);
      }),
      stop('Registered', 'auth.caregiver.registrationSuccess', (app) => app.pressId('auth.createAccount.register')),
      stop('Re-attestation', 'auth.caregiver.reattestation', async (app) => {
        await app.pressId('auth.caregiver.registrationSuccess.signIn');
        // Signs in another member, not the account just made, since the renewed attestation is
        // shown to her.
        await app.logInAs('grace.whitfield');
      }),
    ],
  },
];
