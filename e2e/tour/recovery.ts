/*
 * One walk, without a member, that starts on the login screen and recovers first a username and
 * then a password. The helpers from `support/recovery` fill in the forms, and `shows` confirms
 * that the expected screen came. It is a single chain: each form has to be accepted before the
 * next screen exists.
 */
import { expect } from '@playwright/test';

import type { App } from '../support/App';
import { askForTextCode, enterCode, identifyAs, savePassword } from '../support/recovery';
import type { TourWalk } from './types';

/**
 * The expectation is retried until the element is visible or the time runs out, so a stop does not
 * end on the screen before.
 */
const shows = (app: App, testId: string) => expect(app.byId(testId)).toBeVisible();

export const recovery: TourWalk[] = [
  {
    name: 'account recovery',
    forms: ['ACCOUNT_RECOVERY'],
    stops: [
      { screen: 'Account recovery', go: (app) => app.pressId('auth.login.forgot') },
      { screen: 'Identification type', go: (app) => app.pressId('accountRecovery.forgotUsername.button') },
      { screen: 'Member information', go: (app) => app.pressId('auth.selectIdentificationType.memberId') },
      { screen: 'Member ID drawer', go: (app) => app.pressId('registration.validateMemberInfo.idTooltip') },
      {
        screen: 'Member information, errors',
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          // The walk has filled in nothing yet, so continuing brings up the errors.
          await app.pressId('auth.validateMemberInfo.continue');
        },
      },
      {
        screen: 'Two-factor challenge',
        async go(app) {
          await identifyAs(app, 'Maria');
          await shows(app, 'auth.twoFactorChallenge');
        },
      },
      { screen: 'Security questions', go: (app) => app.pressId('auth.twoFactorChallenge.securityQuestions') },
      {
        screen: 'Security code',
        async go(app) {
          await app.back();
          await askForTextCode(app);
          // A wrong code comes first, to show the refusal. Waiting for the text about the
          // remaining tries makes sure that it was handled before the next stop enters a code in
          // the same form.
          await enterCode(app, '000000');
          await app.sees(app.say('two more tries', 'dos intentos'));
        },
      },
      {
        screen: 'Username found',
        async go(app) {
          await enterCode(app);
          await shows(app, 'auth.accountRecovery.username');
        },
      },
      {
        screen: 'New password',
        async go(app) {
          await app.pressId('auth.accountRecovery.resetPassword');
          // Typed but not saved, so the screen is seen with an unfinished entry. The next stop
          // saves another password.
          await app.byId('auth.passwordFields.password').fill('maria 42');
        },
      },
      {
        screen: 'Password changed',
        async go(app) {
          await savePassword(app, 'Zephyr42!Qx');
          await shows(app, 'auth.accountRecovery.signIn');
        },
      },
    ],
  },
];
