import { defineConfig } from '@playwright/test';

import { PATIENCE_MS } from './e2e/support/activity';
import { PHONE } from './e2e/support/phone';
import { CHROMIUM_ARGS, findChromium } from './scripts/chromium';

// Also for what counts days before the first sandbox starts: on a machine in Europe the demo's children would be born a day later.
process.env.TZ = PHONE.timezoneId;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.e2e.ts',
  globalSetup: './e2e/tour/passes/everyScreen.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 2 : 0,
  workers: 2,
  timeout: 90_000,
  expect: { timeout: PATIENCE_MS },
  reporter: process.env.CI ? 'dot' : 'list',
  use: {
    ...PHONE,
    actionTimeout: PATIENCE_MS,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium(), args: CHROMIUM_ARGS },
  },
});
