/*
 * Serves the gallery of screens from a fresh build, and either lists an address for each variant
 * or, with `--shots`, takes pictures of the pages named.
 */
import { parseArgs } from 'node:util';

import { startSandbox } from '@sandbox/server';

import { takeShots, VARIANTS } from '../e2e/gallery/shots';
import { buildGallery, GALLERY_BUILD } from './build';
import { ensureChromium } from './chromium';
import { main } from './run';

const { values, positionals: pageNames } = parseArgs({
  allowPositionals: true,
  options: { shots: { type: 'boolean' } },
});

main(async () => {
  await buildGallery();
  const origin = await startSandbox(0, { directory: GALLERY_BUILD });

  if (!values.shots) {
    for (const { query } of VARIANTS) console.log(`${origin}/?${query}`);
    console.log('\nCtrl-C stops the gallery.');
    // The running server keeps the process alive after this.
    return;
  }

  await ensureChromium();
  const problems = await takeShots(origin, pageNames);
  console.log([...problems, 'The pictures are in .cache/gallery-shots.'].join('\n'));
  // Ends the server too, and reports any problem as a failure.
  process.exit(problems.length > 0 ? 1 : 0);
});
