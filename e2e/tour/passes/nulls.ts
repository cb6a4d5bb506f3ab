import { test } from '@playwright/test';

import { settle } from '../../support/activity';
import { watchErrors } from './errors';
import type { Walker } from './Walker';

/** Without the time of day, which goes on, and the signs of icon fonts. */
const toTexts = (lines: string[]) => lines.map((line) => line.replace(/\d+:\d\d|\p{Co}/gu, '').trim()).filter(Boolean);

async function readStops(walker: Walker, prepare?: () => Promise<void>): Promise<Map<string, string[]>> {
  const texts = new Map<string, string[]>();
  await walker.start({
    async prepare({ page }) {
      watchErrors(page, walker.walk, (error) => walker.report('', error));
      await prepare?.();
    },
  });
  for (const { screen, go } of walker.walk.stops) {
    walker.stop = screen;
    await test.step(screen, () => go(walker.app));
    await settle(walker.page);
    const { lines, typed } = await walker.look();
    texts.set(screen, toTexts([...lines, ...typed]));
  }
  return texts;
}

/** Each stop must read the same whether the back ends leave out a field without a value or send `null` for it. */
export async function readWithNulls(walker: Walker): Promise<void> {
  const expected = await readStops(walker);
  const actual = await readStops(walker, () => walker.sandbox.sendNulls());
  for (const [screen, lines] of expected) {
    const now = actual.get(screen) ?? [];
    walker.stop = screen;
    const [lacks, adds] = [lines.filter((line) => !now.includes(line)), now.filter((line) => !lines.includes(line))];
    if (lacks.length > 0) walker.report('', `lacks "${lacks.join(' | ').slice(0, 200)}"`);
    if (adds.length > 0) walker.report('', `adds "${adds.join(' | ').slice(0, 200)}"`);
  }
}
