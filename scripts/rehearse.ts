import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

import { exportApp, REHEARSAL_BUILD } from './build';
import { ensureChromium } from './chromium';
import { main, run } from './run';

/** Tries a store build with the settings of a file, the hosts of which are played on this machine. */
main(async () => {
  const [file = 'docs/store.env', ...options] = process.argv.slice(2);
  const settings = parseEnv(readFileSync(file, 'utf8'));
  await ensureChromium();
  await exportApp(['web'], REHEARSAL_BUILD, settings);
  await run('playwright', ['test', '--config', 'e2e/rehearsal/playwright.config.ts', ...options], { env: settings });
});
