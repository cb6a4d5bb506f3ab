import { expect } from '@playwright/test';

import type { App } from '../support/App';
import type { TourWalk } from './types';

/** The name fades in once the logo has drawn itself. */
const logoIsDrawn = (app: App) => expect(app.text(/^Tavrin Health$/).locator('..')).toHaveCSS('opacity', '1');

export const auth: TourWalk[] = [
  {
    name: 'login',
    stops: [
      {
        screen: 'Login',
        async go(app) {
          // A press before the choices have slid in would scroll down to them, and the logo out of view.
          await expect(app.byId('auth.loginSelect.commercial')).toBeInViewport({ ratio: 1 });
          await app.pressId('auth.loginSelect.commercial');
          await logoIsDrawn(app);
        },
      },
      { screen: 'Login, Medicaid', go: (app) => app.pressId('auth.loginSelect.tolva') },
      { screen: 'State selection', go: (app) => app.pressId('auth.loginSelect.state') },
      {
        screen: 'Hosted login',
        async go(app) {
          await app.press('Texas');
          await app.pressId('auth.loginSelect.signIn');
          await expect(app.hostedPage.getByText('Tanya Brooks')).toBeVisible();
        },
      },
      {
        screen: 'Login failure',
        async go(app) {
          await app.sandbox.answer('TOLVA_LOGIN', { threatAssessment: { suggestedAction: 'TWO_FACTOR' } });
          await app.hostedPage.getByText('Tanya Brooks').click();
          await expect(app.byId('auth.loginError')).toBeVisible();
        },
      },
      {
        screen: 'Terms of use at login',
        async go(app) {
          await app.sandbox.heal();
          await app.press(app.say('Back to start', 'Volver al inicio'));
          await app.logInAs('theo.nakamura');
          await expect(app.byId('auth.login.termsOfUse.continue')).toBeVisible();
        },
      },
      {
        screen: 'Contact update',
        async go(app) {
          await app.pressId('auth.login.termsOfUse.cancel');
          await app.logInAs('omar.haddad');
          await expect(app.hostedPage.locator('input[name="phone"]')).toBeVisible();
        },
      },
      {
        screen: 'Stored accounts',
        async go(app) {
          await app.hostedPage.getByRole('button').click();
          await app.isSignedIn();
          await app.signOut();
          await app.logInAs('tanya.brooks');
          await app.isSignedIn();
          await app.signOut();
          await expect(app.byId('auth.storedAccounts.account').first()).toBeInViewport({ ratio: 1 });
          await logoIsDrawn(app);
        },
      },
      { screen: 'Remove an account', go: (app) => app.press(app.say(/^Remove tany/, /^Quitar tany/)) },
    ],
  },
];
