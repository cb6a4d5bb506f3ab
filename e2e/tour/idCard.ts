/*
 * Walks the tour through the classic ID card screens and the health pass, one signed-in member at
 * a time. Each walk is a list of stops, and a stop's `go` takes up the app where the one before
 * left it, so drawers, saved cards and sign-outs carry over and the order matters. `Trail` runs
 * the stops by index and may replay them from a fresh sign-in, so a stop may lean on earlier stops
 * of its own walk but not on another walk. `Walker` sets the flags before signing in and drops the
 * findings that match an exception.
 */
import { expect } from '@playwright/test';

import { openIdCard, saveAllIdCards, takePhoto } from '../support/idCard';
import { pressIds } from './steps';
import type { Exception, TourWalk } from './types';

/**
 * Pressed first by stops that must leave what the stop before opened. Without it the next control
 * would be sought beneath the email, fax or mail screen.
 */
const BACK = 'app.screen.back';
const CLOSE = 'drawerClosebutton';

/**
 * Names no `pass`, so `Walker.judge` accepts it in whichever pass is running. The pattern is not
 * anchored either, so it holds at any stop of a walk that lists it.
 */
const CARD_DATA_NO_LONGER_NEEDED: Exception = {
  finding: /GET_ID_CARD_DATA failed: offers no retry/,
  reason: 'It stands in for pictures that could not be had. The retry gets the pictures, and so does without it.',
};

/**
 * In the family walk, "Saved" has to come before the signed-out stop, which opens the card that
 * was saved there.
 */
export const idCard: TourWalk[] = [
  {
    name: 'ID card, family',
    member: 'maria.alvarez',
    exceptions: [CARD_DATA_NO_LONGER_NEEDED],
    stops: [
      { screen: 'ID card', go: openIdCard },
      { screen: 'Family cards', go: pressIds('userToggle.more') },
      {
        screen: 'Wallet',
        async go(app) {
          await app.pressId(CLOSE);
          // The pattern carries both languages itself, where other stops choose one with
          // `app.say`. Scrolling there brings the lower part of the screen into view.
          await app.text(/does not guarantee|no garantiza/).scrollIntoViewIfNeeded();
        },
      },
      { screen: 'Full screen', go: pressIds('idCard.front.0') },
      { screen: 'Email', go: pressIds('closeIcon', 'idCard.action.email') },
      { screen: 'Fax', go: pressIds(BACK, 'idCard.action.fax', 'idCard.faxIdCard.sendButton') },
      { screen: 'Mail', go: pressIds(BACK, 'idCard.action.mail') },
      { screen: 'Save drawer', go: pressIds(BACK, 'idCard.download') },
      { screen: 'Saved', go: saveAllIdCards },
      { screen: 'Remove drawer', go: pressIds('idCard.download') },
      {
        screen: 'Saved cards, signed out',
        async go(app) {
          // The stop before opened the question about removing the cards. Declining it keeps them,
          // otherwise there would be no saved card to view after the sign-out.
          await app.press(app.say('Keep it', 'Conservarla'));
          await app.signOut();
          await app.press(app.say('View saved ID card', 'Ver tarjeta guardada'));
        },
      },
      { screen: 'Remove popup', go: pressIds('idCard.download') },
    ],
  },
  {
    name: 'ID card, transient',
    member: 'nora.lindqvist',
    flags: { VIEW_IDCARD_WITHOUT_SIGN_IN: false, OSTREL_STANDALONE: true },
    exceptions: [
      CARD_DATA_NO_LONGER_NEEDED,
      {
        finding: /"Check for my card" .*: nobody says/,
        reason: 'The card takes the place of the button, and what can be done with it follows.',
      },
      {
        finding: /EMAIL_UNAVAILABLE_ID_CARD failed: .* what was typed is lost/,
        reason: 'The drawer gives way to the error banner, and holds the addresses again when it is reopened.',
      },
    ],
    stops: [
      { screen: 'Transient card', go: openIdCard },
      { screen: 'Partner banner', go: (app) => app.byId('idCard.linkText').scrollIntoViewIfNeeded() },
      { screen: 'Card not ready', go: pressIds('idCard.action.email') },
      {
        screen: 'Save screen',
        async go(app) {
          // `pressIds` only builds a step, so it is called with `app` at once. The card is not
          // ready at the stop before, and has to be asked for and refreshed before it can be
          // saved.
          await pressIds('idCard.unavailable.submit', 'idCard.refresh')(app);
          // Waits for the refreshed card, so that the download is not pressed while the card is
          // still missing.
          await expect(app.byId('idCard.front.0')).toBeVisible();
          await app.pressId('idCard.download');
        },
      },
    ],
  },
  {
    name: 'ID card, notices',
    member: 'devon.pike',
    flags: { GO_DIGITAL_EXPERIENCE: true, LUMENO_IDCARD: false },
    exceptions: [CARD_DATA_NO_LONGER_NEEDED],
    stops: [
      { screen: 'Card alerts', go: openIdCard },
      { screen: 'Go digital', go: (app) => app.byId('idCard.linkText').scrollIntoViewIfNeeded() },
    ],
  },
  {
    name: 'ID card, Tolva',
    member: 'tanya.brooks',
    stops: [
      { screen: 'ID card', go: openIdCard },
      {
        screen: 'Emailed',
        async go(app) {
          await app.pressId('idCard.action.email');
          await app.byId('idCard.email').fill('clinic@example.com');
          await app.pressId('idCard.emailIdCard.sendButton');
          // Ends the stop on the confirmation, so that the screen is inspected after the answer
          // and not while sending.
          await app.sees(app.say('was emailed', 'se envió por correo'));
        },
      },
      {
        screen: 'Mailed',
        async go(app) {
          await pressIds('idCard.action.mail', 'idCard.mailIdCard.sendButton')(app);
          await app.sees(app.say('on its way', 'en camino'));
        },
      },
    ],
  },
  { name: 'ID card, cover ended', member: 'ian.mercer', stops: [{ screen: 'Inactive', go: openIdCard }] },
  {
    name: 'health pass',
    member: 'maria.alvarez',
    stops: [
      {
        screen: 'Welcome',
        async go(app) {
          // Granted before the app asks, so that the "Camera" stop meets no prompt of the browser,
          // which a page script cannot answer. A replay begins with this stop and so grants it
          // again.
          await app.page.context().grantPermissions(['camera']);
          await app.menu(app.say('Health Pass', 'Pase de salud'));
          await expect(app.byId('healthPass.welcomeDrawer.next')).toBeVisible();
        },
      },
      { screen: 'Welcome, photos', go: pressIds('healthPass.welcomeDrawer.next') },
      { screen: 'Health pass', go: pressIds('healthPass.welcomeDrawer.notNow') },
      { screen: 'Family passes', go: pressIds('userToggle.more') },
      { screen: 'Permission', go: pressIds(CLOSE, 'healthPass.covidPass.addPhoto') },
      { screen: 'Camera', go: pressIds('healthPass.permissionModal.agree') },
      { screen: 'Review', go: takePhoto },
      { screen: 'Enlarged photo', go: pressIds('healthPass.review.add', 'healthPass.front') },
      { screen: 'Pass with a photo', go: pressIds('healthPass.enlarged.close') },
      { screen: 'Edit', go: pressIds('healthPass.covidPass.editButton') },
    ],
  },
];
