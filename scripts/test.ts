import { availableParallelism } from 'node:os';

import { buildForPhones, buildForSandbox } from './build';
import { ensureChromium } from './chromium';
import { checkReleaseBundles } from './releaseCheck';
import { main, run } from './run';

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

async function step(title: string, work: () => Promise<unknown>): Promise<void> {
  const startedAt = Date.now();
  console.log(`\n▶ ${title}`);
  await work().catch((error: unknown) => {
    throw new Error(`${messageOf(error)}\n✗ ${title}`);
  });
  console.log(`✓ ${title} (${Math.round((Date.now() - startedAt) / 1000)} s)`);
}

// With fewer cores the builds would take the unit tests past their time limits.
const CAN_DO_BOTH = availableParallelism() >= 6;

/** Lets each come to its end, so that nothing runs on after a failure, and then tells all failures. */
async function together(...steps: (() => Promise<void>)[]): Promise<void> {
  const results: PromiseSettledResult<void>[] = [];
  if (CAN_DO_BOTH) results.push(...(await Promise.allSettled(steps.map((each) => each()))));
  else for (const each of steps) results.push(...(await Promise.allSettled([each()])));
  const failures = results.flatMap((result) => (result.status === 'rejected' ? [messageOf(result.reason)] : []));
  if (failures.length > 0) throw new Error(failures.join('\n\n'));
}

async function buildReleaseBundles(): Promise<void> {
  await buildForPhones();
  await checkReleaseBundles();
}

const checkCode = () => step('Format, types and lint', () => run('npm', ['run', '--silent', 'check']));
const unitTests = (...options: string[]) =>
  step('Unit and component tests', () => run('jest', ['--maxWorkers=75%', '--silent', ...options]));
const journeys = (options: string[], env?: Record<string, string>) =>
  step('Journeys', () => run('playwright', ['test', '--workers=75%', ...options], { env }));

// The tour's other passes take several times as long; `npm run e2e -- tour` has them.
const SLOW_PASSES = 'tour\\.e2e.* (narrow|wide|presses|ways|keyboard|faults|nulls|forms|returns|android|ios)$';

async function testEverything(): Promise<void> {
  await checkCode();
  await step('Dead code', () => run('knip', ['--no-progress']));
  await together(
    () =>
      step('Web build, and Android and iOS release bundles', () =>
        Promise.all([ensureChromium(), buildForSandbox(), buildReleaseBundles()]),
      ),
    () => unitTests(),
  );
  await journeys(['--grep-invert', SLOW_PASSES], { TOUR_SHOTS: '0' });
}

/** What belongs to some features, by the beginning of their names: `claim` has the claims and their forms. */
async function testFeatures(names: string[]): Promise<void> {
  const feature = `(${names.join('|')})`;
  await checkCode();
  await together(
    () => step('Web build', () => Promise.all([ensureChromium(), buildForSandbox()])),
    // The registry's test names a flag that is missing there, where a journey would only wait for its screen.
    () => unitTests(`/${feature}`, '/featureRegistry'),
  );
  await journeys(['--grep', `(^| )${feature}\\S*\\.e2e\\.ts |tour\\.e2e\\.ts ${feature}.* (EN|ES)$`]);
}

main(() => {
  const features = process.argv.slice(2);
  return features.length > 0 ? testFeatures(features) : testEverything();
});
