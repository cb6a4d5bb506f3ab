import { buildForSandbox, exportApp } from './build';
import { ensureChromium } from './chromium';
import { checkReleaseBundles } from './releaseCheck';
import { main, run } from './run';

async function step(title: string, work: () => Promise<unknown>): Promise<void> {
  const startedAt = Date.now();
  console.log(`\n▶ ${title}`);
  await work();
  console.log(`✓ ${title} (${Math.round((Date.now() - startedAt) / 1000)} s)`);
}

async function compileReleaseBundles(): Promise<void> {
  const [platforms, directory] = [['android', 'ios'], '.cache/release'];
  const log = await exportApp(platforms, directory, { EXPO_PUBLIC_RELEASE: '1' }, ['--source-maps']);
  // Hermes can reject syntax without failing the export.
  if (log.includes(': error')) throw new Error(log);
  await checkReleaseBundles(directory, platforms);
}

// The tour's other passes take several times as long; `npm run e2e -- tour` has them.
const SLOW_PASSES = 'tour\\.e2e.* (narrow|presses|faults)$';

main(async () => {
  await step('Format, types and lint', () => run('npm', ['run', '--silent', 'check']));
  await step('Dead code', () => run('knip', ['--no-progress']));
  await step('Unit and component tests', () => run('jest', ['--maxWorkers=75%', '--silent']));
  await step('Web build, and Android and iOS release bundles', () =>
    Promise.all([ensureChromium(), buildForSandbox(), compileReleaseBundles()]),
  );
  await step('Journeys', () =>
    run('playwright', ['test', '--workers=75%', '--grep-invert', SLOW_PASSES], { env: { TOUR_SHOTS: '0' } }),
  );
});
