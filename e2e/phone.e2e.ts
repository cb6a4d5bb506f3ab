/*
 * Runs the app on each system in `PHONES` and lets it collect what goes wrong by itself. Two tests
 * per member sign in, then open links or press controls, and expect the findings to be empty at
 * the end. The links come from replaying the tour against a recorder instead of a phone. A last
 * test per system checks certificate pins by whether sign-in gets through.
 */
import { AppUrl } from '@core/models';
import type { Sandbox } from '@testing/sandbox';

import { PHONES } from '../scripts/build';
import type { RemotePhone } from './phone/launch';
import { SERVER_KEY } from './phone/modules/pinning';
import { follow, phoneApp } from './phone/PhoneApp';
import { expect, startPhone, test } from './phone/test';
import { findMember, stateNamesOf } from './support/members';
import { MEMBER_SCREENS } from './support/memberScreens';
import { tour } from './tour';

/** Documents, pickers, the camera, the map and the keyboard are the phone's own. */
const PRESSED_SCREENS = [
  AppUrl.CLAIMS_LANDING,
  AppUrl.DOCUMENTS,
  AppUrl.FIND_CARE_SEARCH,
  AppUrl.HEALTHPASS,
  AppUrl.IDCARD_LANDING,
  AppUrl.MESSAGE_COMPOSE,
  AppUrl.MY_HEALTH_RECORDS,
  AppUrl.SPENDING_ACCOUNTS,
];

/**
 * Walks of the tour that lead further into what is the phone's own, or that a screen reader has to follow. Its passes
 * `android` and `ios` take all of them.
 */
const FOLLOWED_WALKS = ['find care, landing', 'health pass', 'health questionnaires'];

const walksOf = (username: string) =>
  Object.values(tour)
    .flat()
    .filter(({ flags, member }) => member === username && !flags);

/** Every screen, and whatever else the tour opens by a link for this member. */
async function linksOf(username: string): Promise<string[]> {
  const links = new Set<string>(MEMBER_SCREENS);
  const pass = async () => undefined;
  // Only `open` has an effect here, so the steps of the tour run without a phone and leave their
  // links behind. A step that fails ends its own stop alone, and links noted before that stay.
  const recorder = { fill: pass, goBack: pass, open: async (link: string) => void links.add(link), press: pass };
  const app = phoneApp(recorder as Partial<RemotePhone> as RemotePhone, {} as Sandbox);
  for (const { stops } of walksOf(username)) {
    // What else a stop needs comes after its link.
    for (const { go } of stops) await Promise.try(go, app).catch(pass);
  }
  return [...links];
}

for (const system of PHONES) {
  for (const username of ['maria.alvarez', 'tanya.brooks']) {
    const stateNames = stateNamesOf(findMember(username));

    test(`the ${system} app signs ${username} in and opens every screen`, async ({ sandbox }) => {
      test.slow();
      const { phone, stop } = await startPhone(system, sandbox);
      await phone.logIn(username, stateNames);
      for (const link of await linksOf(username)) await phone.open(link);
      // Taken while the phone still runs, but compared after `stop`, so that a finding doesn't
      // keep it from being stopped.
      const findings = await phone.takeFindings();
      stop();
      expect(findings).toEqual([]);
    });

    test(`the ${system} app bears what ${username} presses where the phone itself takes part`, async ({ sandbox }) => {
      test.slow();
      const { phone, stop } = await startPhone(system, sandbox);
      await phone.logIn(username, stateNames);
      for (const walk of walksOf(username)) if (FOLLOWED_WALKS.includes(walk.name)) await follow(walk, phone, sandbox);
      // The phone remembers the names it has pressed, so a control that an earlier screen shares
      // is not pressed again on a later one.
      for (const screen of PRESSED_SCREENS) await phone.pressAll(screen);
      const findings = await phone.takeFindings();
      stop();
      expect(findings).toEqual([]);
    });
  }

  test(`the ${system} app refuses a certificate that its pins don't name, and takes one that they do`, async ({
    sandbox,
  }) => {
    test.slow();
    const signsIn = async (pins: string[]) => {
      const { phone, stop } = await startPhone(system, sandbox, {
        remoteConfig: { certificatePins: { 'https://127.0.0.1/': pins } },
      });
      await phone.logIn('maria.alvarez');
      const texts = await phone.texts();
      stop();
      return texts.includes('Maria Alvarez');
    };
    // Both have the form of a real pin: 43 characters and one "=" make 44, the base64 length of a
    // 32-byte SHA-256 digest.
    const [wrong = '', other = ''] = ['A', 'B'].map((letter) => `sha256/${letter.repeat(43)}=`);
    expect(await signsIn([wrong, other])).toBe(false);
    // One pin that matches is enough, even beside a wrong one.
    expect(await signsIn([wrong, SERVER_KEY])).toBe(true);
  });
}
