import { buildForSandbox } from './build';
import { ensureChromium } from './chromium';
import { main, run } from './run';

main(async () => {
  const args = process.argv.slice(2);
  await ensureChromium();
  if (!args.includes('--no-build')) await buildForSandbox();
  await run('playwright', ['test', ...args.filter((arg) => arg !== '--no-build')]);
});
