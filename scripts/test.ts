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

main(async () => {
  await step('Format, types and lint', () => run('npm', ['run', '--silent', 'check']));
  await step('Unit and component tests', () => run('jest', ['--passWithNoTests']));
  await step('Web build', () => Promise.all([ensureChromium(), buildForSandbox()]));
  await step('Journeys', () => run('playwright', ['test', '--workers=75%']));
  await step('Android and iOS release bundles', compileReleaseBundles);
});
