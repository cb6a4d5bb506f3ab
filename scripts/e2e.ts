/*
 * Builds what the browser tests need, then hands the remaining arguments to Playwright, with the
 * script's own options turned into a title filter.
 */
import { buildForPhones, buildForSandbox } from './build';
import { ensureChromium } from './chromium';
import { main, run } from './run';

const OWN_OPTION = /^--(no-build$|pass=|walk=)/;

/** Turns `--walk=claims,documents --pass=narrow,presses` into a pattern for the titles of the tour's tests. */
function tourFilter(args: string[]): string[] {
  // A comma before a space belongs to a title and stays; the others separate choices.
  const choice = (option: string) =>
    args
      .find((arg) => arg.startsWith(`--${option}=`))
      ?.replace(/^.*?=/, '')
      .replace(/,(?! )/g, '|');
  const [walk, pass] = [choice('walk'), choice('pass')];
  if (!walk && !pass) return [];
  // With `--walk=claims` alone, the pass may be anything; without a walk, the empty group matches
  // every title. The lookbehind makes a pass start at a word.
  return ['--grep', `tour\\.e2e\\.ts.* (${walk ?? ''}).*(?<= )(${pass ?? '.*'})( faults| wide)?$`];
}

main(async () => {
  const args = process.argv.slice(2);
  await ensureChromium();
  const files = args.filter((arg) => !arg.startsWith('-'));
  const asksForPhones = files.length === 0 || args.some((arg) => /phone|^--pass=.*(android|ios)/.test(arg));
  if (!args.includes('--no-build'))
    await Promise.all([buildForSandbox(), ...(asksForPhones ? [buildForPhones()] : [])]);
  await run('playwright', ['test', ...args.filter((arg) => !OWN_OPTION.test(arg)), ...tourFilter(args)]);
});
