import path from 'node:path';

import { test as base, expect } from '@playwright/test';

import { launchSandbox, type Sandbox } from '@testing/sandbox';

import { WEB_BUILD } from '../../scripts/build';
import { watchActivity } from './activity';
import { App } from './App';

export { expect };

const LOCAL_URL = /^(https?:\/\/127\.0\.0\.1[:/]|data:|blob:|about:|chrome(-extension)?:)/;

/** A phone with a sensor invites every member to biometric login, so a journey that wants one has to ask for it. */
function withoutSensorByDefault() {
  addEventListener('DOMContentLoaded', () => {
    if (window !== top || location.protocol !== 'http:') return;
    const device: object = JSON.parse(localStorage.getItem('simulatedDevice') ?? '{}');
    localStorage.setItem('simulatedDevice', JSON.stringify({ biometrics: 'none', ...device }));
  });
}

/** Every journey starts on a fresh sandbox, and fails on an uncaught error, an unknown route or a request that leaves loopback. */
export const test = base.extend<{ app: App; guard: void }, { sandbox: Sandbox }>({
  sandbox: [
    async ({}, use) => {
      const sandbox = await launchSandbox(path.resolve(WEB_BUILD));
      await use(sandbox);
      sandbox.stop();
    },
    { scope: 'worker', timeout: 60_000 },
  ],

  baseURL: ({ sandbox }, use) => use(sandbox.url),

  // The phone already allows notifications, so that the app's own question about them interrupts no journey.
  storageState: ({ sandbox }, use) =>
    use({
      cookies: [],
      origins: [{ origin: sandbox.url, localStorage: [{ name: 'permissions/notifications', value: 'true' }] }],
    }),

  guard: [
    async ({ context, sandbox }, use) => {
      await sandbox.reset();
      await context.addInitScript(withoutSensorByDefault);
      await context.addInitScript(watchActivity);
      const problems: string[] = [];
      context.on('weberror', (event) => problems.push(`Uncaught: ${event.error().stack}`));
      context.on('request', (request) => {
        if (!LOCAL_URL.test(request.url())) problems.push(`Left loopback: ${request.url()}`);
      });
      context.on('response', (response) => {
        if (response.headers()['x-sandbox-unknown-route']) problems.push(`Unknown route: ${response.url()}`);
      });
      await use();
      expect(problems).toEqual([]);
    },
    { auto: true },
  ],

  app: ({ page, sandbox }, use) => use(new App(page, sandbox)),
});
