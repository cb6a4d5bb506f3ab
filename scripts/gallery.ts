import { parseArgs } from 'node:util';

import { startSandbox } from '@sandbox/server';

import { takeShots, VARIANTS } from '../e2e/gallery/shots';
import { exportApp } from './build';
import { ensureChromium } from './chromium';
import { main } from './run';

const directory = '.cache/gallery';

const { values, positionals: pageNames } = parseArgs({
  allowPositionals: true,
  options: { shots: { type: 'boolean' } },
});

main(async () => {
  await exportApp(['web'], directory, { EXPO_PUBLIC_SANDBOX_URL: 'same-origin', GALLERY: '1' });
  const origin = await startSandbox(0, { directory });

  if (!values.shots) {
    for (const { query } of VARIANTS) console.log(`${origin}/?${query}`);
    console.log('\nCtrl-C stops the gallery.');
    return;
  }

  await ensureChromium();
  const problems = await takeShots(origin, pageNames);
  console.log([...problems, 'The pictures are in .cache/gallery-shots.'].join('\n'));
  process.exit(problems.length > 0 ? 1 : 0);
});
