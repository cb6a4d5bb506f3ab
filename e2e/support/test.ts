import path from 'node:path';

import { test as base, type BrowserContext, expect } from '@playwright/test';

import type { Sandbox } from '@testing/sandbox';

import { WEB_BUILD } from '../../scripts/build';
import { App } from './App';
import { emptyPhone, launchPhone, launchSandboxIn, openPage, PHONE } from './phone';

export { expect };

const LOCAL_URL = /^(https?:\/\/127\.0\.0\.1[:/]|data:|blob:|about:|chrome(-extension)?:)/;

/** On a busy machine the sandbox alone may need over a minute. */
const START_TIMEOUT = 180_000;

interface WorkerFixtures {
  phone: BrowserContext;
  sandbox: Sandbox;
  /** In place of `timezoneId`, which does not reach a browser that is already running. */
  timeZone: string;
  /** Names new workers for a file with long journeys: in one that has run hundreds they take three times as long. */
  workersOf: string;
}

/** Every journey starts on a fresh sandbox, and fails on an uncaught error, an unknown route or a request that leaves loopback. */
export const test = base.extend<{ app: App; guard: void }, WorkerFixtures>({
  timeZone: [PHONE.timezoneId, { option: true, scope: 'worker' }],
  workersOf: ['all', { option: true, scope: 'worker' }],

  sandbox: [
    async ({ timeZone }, use) => {
      const sandbox = await launchSandboxIn(timeZone, path.resolve(WEB_BUILD));
      await use(sandbox);
      sandbox.stop();
    },
    { scope: 'worker', timeout: START_TIMEOUT },
  ],

  phone: [
    async ({ launchOptions, sandbox, timeZone }, use) => {
      const phone = await launchPhone(launchOptions, { baseURL: sandbox.url, timezoneId: timeZone });
      await use(phone.context);
      await phone.close();
    },
    { scope: 'worker', timeout: START_TIMEOUT },
  ],

  context: async ({ phone, sandbox }, use) => {
    await emptyPhone(phone, sandbox.url);
    await use(phone);
  },

  page: async ({ context, reducedMotion }, use) => {
    const page = await openPage(context);
    await page.emulateMedia({ reducedMotion });
    await use(page);
  },

  guard: [
    async ({ context, sandbox }, use) => {
      await sandbox.reset();
      const problems: string[] = [];
      context.on('weberror', (event) => problems.push(`Uncaught: ${event.error().stack}`));
      context.on('request', (request) => {
        if (!LOCAL_URL.test(request.url())) problems.push(`Left loopback: ${request.url()}`);
      });
      context.on('response', (response) => {
        if (response.headers()['x-sandbox-unknown-route']) problems.push(`Unknown route: ${response.url()}`);
      });
      await use();
      for (const event of ['weberror', 'request', 'response']) context.removeAllListeners(event);
      expect(problems).toEqual([]);
    },
    { auto: true },
  ],

  app: ({ page, reducedMotion, sandbox }, use) => use(new App(page, sandbox, reducedMotion)),
});
