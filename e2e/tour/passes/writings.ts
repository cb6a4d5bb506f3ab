import { test } from '@playwright/test';

import type { Writing } from '@sandbox/backend/writeAnswer';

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

/** What differs at the stops, each as the stop and the difference. */
async function compare(walker: Walker, writing: Writing): Promise<[screen: string, difference: string][]> {
  const expected = await readStops(walker);
  const actual = await readStops(walker, () => walker.sandbox.writeAnswers(writing));
  return [...expected].flatMap(([screen, lines]) => {
    const now = actual.get(screen) ?? [];
    const differences = {
      adds: now.filter((line) => !lines.includes(line)),
      lacks: lines.filter((line) => !now.includes(line)),
    };
    return Object.entries(differences).flatMap(([verb, texts]): [string, string][] =>
      texts.length > 0 ? [[screen, `${verb} "${texts.join(' | ').slice(0, 200)}"`]] : [],
    );
  });
}

/** Each stop must read the same, however the back ends write their answers. */
export async function readWritten(writing: Writing, walker: Walker): Promise<void> {
  const differences = await compare(walker, writing);
  if (differences.length === 0) return;
  // What came late once, such as a map, does not differ in the same way again.
  const again = new Set((await compare(walker, writing)).map(String));
  for (const [screen, difference] of differences.filter((each) => again.has(String(each)))) {
    walker.stop = screen;
    walker.report('', difference);
  }
}
