/*
 * Declares three walks: through the account settings, through the linking of family members, and
 * through the debug menu. Within a walk the stops run in order and each continues from the state
 * the last one left, including who is signed in. A stop ends on an expectation or a press that
 * brings up its screen, and what it opened is closed only by the next stop, so that the passes can
 * look at it while it is open.
 */
import { expect } from '@playwright/test';

import { AppUrl } from '@core/models';

import type { App } from '../support/App';
import { fillFamilyMember, openFamilyAccounts } from '../support/family';
import type { TourWalk } from './types';

const FORM = 'familyAccounts.addFamilyMember';
/**
 * Waits until the element is visible. Taking the first match matters, since Playwright refuses
 * this expectation when a locator matches several elements.
 */
const shown = (app: App, testId: string) => expect(app.byId(testId).first()).toBeVisible();

/**
 * Closes the drawer whose button comes last in the page, then waits until its subtitle is gone
 * from the page, not merely hidden. Without the wait, the next press could meet a drawer that is
 * still closing.
 */
async function closeTooltip(app: App, name: string) {
  await app.byId('drawerClosebutton').last().click();
  await expect(app.byId(`${FORM}.${name}.subTitle`)).toHaveCount(0);
}

/**
 * Goes back exactly one screen before it presses the name, so it must be called from a screen that
 * was opened directly from the debug list.
 */
async function openLog(app: App, name: string) {
  await app.back();
  await app.press(name);
}

/**
 * Two of the walks name no member: the first signs in within its own stops, and the debug menu is
 * reached from the login screen.
 */
export const profile: TourWalk[] = [
  {
    name: 'account settings',
    stops: [
      {
        screen: 'Biometric invitation',
        async go(app) {
          // The sensor has to be there before the sign-in, as the invitation is expected right
          // after it.
          await app.addSensor();
          await app.signIn('maria.alvarez', AppUrl.APP_LANGUAGE);
          await shown(app, 'biometricInvitation.enableButton');
        },
      },
      {
        screen: 'Biometric reminder',
        async go(app) {
          await app.pressId('biometricInvitation.notNowButton');
          await app.page.evaluate(() => {
            const key = 'keychain/storedAccounts';
            // The stored value holds JSON inside a JSON string, hence the backslash before the
            // quote in the pattern. The lookbehind keeps the name and replaces only the digits:
            // LoginPrompt\":25 becomes LoginPrompt\":1. Without a global flag, only the first
            // match changes.
            localStorage.setItem(key, (localStorage.getItem(key) ?? '').replace(/(?<=LoginPrompt\\":)\d+/, '1'));
          });
          // Comes after the rewrite, because this sign-in is the one that must bring up the
          // reminder.
          await app.signIn('maria.alvarez', AppUrl.APP_LANGUAGE);
          await shown(app, 'biometricLoginDrawer');
        },
      },
      {
        screen: 'App language',
        async go(app) {
          // The reminder is dismissed by the same test id as the invitation before it.
          await app.pressId('biometricInvitation.notNowButton');
          await app.menu(app.say('App Language', 'Idioma de la aplicación'));
        },
      },
      { screen: 'Manage account', go: (app) => app.menu(app.say('Manage My Account', 'Administrar mi cuenta')) },
      { screen: 'Delete account', go: (app) => app.pressId('manageAccount.deleteDigitalAccount.deleteButton') },
      {
        screen: 'Account deleted',
        async go(app) {
          await app.pressId('manageAccount.deleteDigitalAccount.confirmButton');
          await shown(app, 'manageAccount.deleteDigitalAccount.doneButton');
        },
      },
    ],
  },
  {
    name: 'family accounts',
    member: 'tanya.brooks',
    exceptions: [
      {
        finding: /ADD_FAMILY_ACCOUNT failed: after "Add" what was typed is lost/,
        reason:
          'Every outcome closes the form and is told on the home screen. The form opens again as it was filled in.',
      },
      {
        finding: /UPDATE_ACKNOWLEDGEMENT failed: after "Decline" no failure is shown/,
        reason: 'The answer itself is saved by then; this only notes that the invitation was seen.',
      },
    ],
    stops: [
      { screen: 'Family accounts', go: openFamilyAccounts },
      { screen: 'Add family member', go: (app) => app.pressId('familyAccounts.addFamilyAccounts.addFamilyMember') },
      { screen: 'Missing family member', go: (app) => app.pressId(`${FORM}.familyMemberInfoDrawer.title`) },
      {
        screen: 'Where the member ID is',
        async go(app) {
          await closeTooltip(app, 'familyMemberInfoDrawer');
          await app.pressId(`${FORM}.memberIdInfoDrawer.title`);
        },
      },
      {
        screen: 'Family member added',
        async go(app) {
          await closeTooltip(app, 'memberIdInfoDrawer');
          await fillFamilyMember(app, 'Amara Brooks', 'TLV704418268', '06152020');
          await app.pressId(`${FORM}.addButton`);
          await shown(app, 'addFamilyMemberAlert.approved');
        },
      },
      {
        screen: 'Invitation',
        async go(app) {
          // The walk changes sides here: the dependent answers, and the household's head signs in
          // again at the next stop.
          await app.signIn('dylan.brooks', AppUrl.APP_LANGUAGE);
          await shown(app, 'interstitialScreens.familyLink.dependent.declineButton');
        },
      },
      {
        screen: 'Household news',
        async go(app) {
          await app.pressId('interstitialScreens.familyLink.dependent.declineButton');
          // The decline has to finish before another member signs in, or the change of session
          // could cut it short.
          await expect(app.byId('interstitialScreens.frame')).toHaveCount(0);
          await app.signIn('tanya.brooks', AppUrl.APP_LANGUAGE);
          await shown(app, 'interstitialScreens.familyLink.headOfHousehold');
        },
      },
      {
        screen: 'Contact us from the household',
        async go(app) {
          await app.pressId('familyAccounts.addFamilyAccounts.addFamilyMember');
          await app.pressId(`${FORM}.familyMemberInfoDrawer.title`);
          await app.pressId(`${FORM}.familyMemberInfoDrawer.contactMemberServicesLink`);
          // The contact page opens inside the interstitial's frame, and the close button must be
          // gone while it is there. The next stop checks that going back restores it.
          await expect(app.byId('interstitialScreens.frame').locator('iframe')).toBeVisible();
          await expect(app.byId('interstitialScreens.closeButton')).toHaveCount(0);
        },
      },
      {
        screen: 'Back in the household',
        async go(app) {
          // Looks for the button inside the frame only, so that a back button elsewhere on the
          // page cannot match.
          await app
            .byId('interstitialScreens.frame')
            .getByRole('button', { name: app.say(/back/i, /atrás|volver|regresar/i) })
            .click();
          await shown(app, 'interstitialScreens.closeButton');
        },
      },
    ],
  },
  {
    name: 'debug menu',
    exceptions: [
      {
        finding: /^(App log(: .+)?|Feature flags: link "App logs"): shows "[a-z]+[A-Z]\w+"$/,
        reason: 'The log is for developers, and names events by key.',
      },
      { finding: /"Delete all logs".*: nobody says/, reason: 'Developers see that the log is empty.' },
      {
        finding: /\(debug\.requestLog\.row\): is not there when the walk is taken again/,
        pass: 'presses',
        reason: 'A row shows the time of its request, so it has another name at each start. The next stop presses it.',
      },
      {
        finding: /^(Request log|Request details|App log): (breaks the word|cut off)/,
        pass: 'narrow',
        reason: 'Addresses and JSON have no place to break, and a log shows the first lines of each entry.',
      },
    ],
    stops: [
      {
        screen: 'Feature flags',
        async go(app) {
          await app.pressId('auth.login.menu');
          await app.press(/debug|depuración/i);
          await app.byId('debug.featureFlags.searchInput').fill('account');
          await app.byId('debug.featureFlags.switch-3').scrollIntoViewIfNeeded();
        },
      },
      { screen: 'Debug', go: (app) => app.control('Mock Mode').scrollIntoViewIfNeeded() },
      { screen: 'Analytics log', go: (app) => app.press('Analytics Log') },
      {
        screen: 'Request log',
        async go(app) {
          await openLog(app, 'Request Log');
          // The filter stays in place for the next stop, which opens a row of what it leaves.
          await app.page.getByRole('searchbox').fill('features');
        },
      },
      { screen: 'Request details', go: (app) => app.pressId('debug.requestLog.row') },
      {
        screen: 'App log',
        async go(app) {
          // Two steps back are needed from the request's details: this one returns to the request
          // log, and the one within openLog returns to the debug list.
          await app.back();
          await openLog(app, 'App logs');
          await app.press('Level');
          await app.press('Warnings and errors');
          await app.pressId('select.done');
        },
      },
    ],
  },
];
