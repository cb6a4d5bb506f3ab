/*
 * Gives the phone tests one sandbox per worker, reset before each test, and a way to start a phone
 * against it. Whoever calls `startPhone` has to call the `stop` it returns.
 */
import { test as base } from '@playwright/test';

import { launchSandbox, type Sandbox } from '@testing/sandbox';

import { launchBundle, type LaunchOptions } from './launch';
import type { OperatingSystem } from './system';

export { expect } from '@playwright/test';

/** For the phones' own bundles, which need no browser. */
export const test = base.extend<object, { sandbox: Sandbox }>({
  sandbox: [
    async ({}, use) => {
      const sandbox = await launchSandbox();
      await use(sandbox);
      sandbox.stop();
    },
    { scope: 'worker', timeout: 240_000 },
  ],
});

test.beforeEach(({ sandbox }) => sandbox.reset());

export async function startPhone(
  system: OperatingSystem,
  sandbox: Sandbox,
  { remoteConfig = {}, ...options }: LaunchOptions & { remoteConfig?: object } = {},
) {
  const { phone, stop } = await launchBundle(system, sandbox.url, options);
  // Set before the start, so that the app's first request already gets this answer.
  await phone.answer('/remote-config', JSON.stringify(remoteConfig));
  await phone.start();
  return { phone, stop };
}
