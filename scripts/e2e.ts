import { buildForSandbox } from './build';
import { ensureChromium } from './chromium';
import { main, run } from './run';

const OWN_OPTION = /^--(no-build$|pass=|walk=)/;

/** Turns `--walk=claims,documents --pass=narrow,presses` into a pattern for the titles of the tour's tests. */
function tourFilter(args: string[]): string[] {
  const choice = (option: string) =>
    args
      .find((arg) => arg.startsWith(`--${option}=`))
      ?.replace(/^.*?=/, '')
      .replace(/,(?! )/g, '|');
  const [walk, pass] = [choice('walk'), choice('pass')];
  if (!walk && !pass) return [];
  return ['--grep', `tour\\.e2e\\.ts.* (${walk ?? ''}).*(?<= )(${pass ?? '.*'})( faults| wide)?$`];
}

main(async () => {
  const args = process.argv.slice(2);
  await ensureChromium();
  if (!args.includes('--no-build')) await buildForSandbox();
  await run('playwright', ['test', ...args.filter((arg) => !OWN_OPTION.test(arg)), ...tourFilter(args)]);
});
