import { test as base, expect } from '@playwright/test';

import { AppUrl } from '@core/models';
import { launchSandbox, type Sandbox } from '@testing/sandbox';

import { PHONES } from '../scripts/build';
import { launchBundle } from './phone/launch';
import { SERVER_KEY } from './phone/modules/pinning';
import { findMember, stateNamesOf } from './support/members';
import { MEMBER_SCREENS } from './support/memberScreens';

const test = base.extend<object, { sandbox: Sandbox }>({
  sandbox: [
    async ({}, use) => {
      const sandbox = await launchSandbox();
      await use(sandbox);
      sandbox.stop();
    },
    { scope: 'worker', timeout: 60_000 },
  ],
});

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

test.beforeEach(({ sandbox }) => sandbox.reset());

async function start(system: (typeof PHONES)[number], sandbox: Sandbox, remoteConfig = {}) {
  const { phone, stop } = await launchBundle(system, sandbox.url);
  await phone.answer('/remote-config', JSON.stringify(remoteConfig));
  await phone.start();
  return { phone, stop };
}

for (const system of PHONES) {
  for (const username of ['maria.alvarez', 'tanya.brooks']) {
    const stateNames = stateNamesOf(findMember(username));

    test(`the ${system} app signs ${username} in and opens every screen`, async ({ sandbox }) => {
      test.slow();
      const { phone, stop } = await start(system, sandbox);
      await phone.logIn(username, stateNames);
      for (const screen of MEMBER_SCREENS) await phone.open(screen);
      const findings = await phone.takeFindings();
      stop();
      expect(findings).toEqual([]);
    });

    test(`the ${system} app bears what ${username} presses where the phone itself takes part`, async ({ sandbox }) => {
      test.slow();
      const { phone, stop } = await start(system, sandbox);
      await phone.logIn(username, stateNames);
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
      const { phone, stop } = await start(system, sandbox, { certificatePins: { 'https://127.0.0.1/': pins } });
      await phone.logIn('maria.alvarez');
      const texts = await phone.texts();
      stop();
      return texts.includes('Maria Alvarez');
    };
    const [wrong = '', other = ''] = ['A', 'B'].map((letter) => `sha256/${letter.repeat(43)}=`);
    expect(await signsIn([wrong, other])).toBe(false);
    expect(await signsIn([wrong, SERVER_KEY])).toBe(true);
  });
}
