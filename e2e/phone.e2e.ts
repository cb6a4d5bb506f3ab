import { test as base, expect } from '@playwright/test';

import { launchSandbox, type Sandbox } from '@testing/sandbox';

import { PHONES } from '../scripts/build';
import { launchBundle } from './phone/launch';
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

test.beforeEach(({ sandbox }) => sandbox.reset());

for (const system of PHONES) {
  for (const username of ['maria.alvarez', 'tanya.brooks']) {
    test(`the ${system} app signs ${username} in and opens every screen`, async ({ sandbox }) => {
      test.slow();
      const { phone, stop } = await launchBundle(system, sandbox.url);
      await phone.start();
      await phone.logIn(username, stateNamesOf(findMember(username)));
      for (const screen of MEMBER_SCREENS) await phone.open(screen);
      const findings = await phone.takeFindings();
      stop();
      expect(findings).toEqual([]);
    });
  }
}
