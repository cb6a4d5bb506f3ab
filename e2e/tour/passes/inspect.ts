import { test } from '@playwright/test';

import { settle } from '../../support/activity';
import type { Language } from '../../support/App';
import { findBarriers } from '../checks';
import { saveContactSheets, type Shot } from './contactSheet';
import { recordVisits } from './coverage';
import { findErrorsShown, watchErrors } from './errors';
import { findUnreadable } from './layout';
import type { View } from './observer';
import type { Walker } from './Walker';

const TAKES_SHOTS = !process.env.CI && process.env.TOUR_SHOTS !== '0';

async function inspect(walker: Walker, check: () => Promise<string[]>): Promise<View[]> {
  const views: View[] = [];
  const shots: Shot[] = [];
  try {
    for (const { screen, go } of walker.walk.stops) {
      walker.stop = screen;
      await test.step(screen, () => go(walker.app));
      await settle(walker.page);
      if (TAKES_SHOTS) shots.push({ screen, image: await walker.page.screenshot() });
      views.push(await walker.look());
      walker.report('', ...(await check()));
    }
  } finally {
    if (shots.length > 0) await saveContactSheets(walker.context, test.info().title, shots);
  }
  return views;
}

export async function readIn(language: Language, walker: Walker): Promise<void> {
  const { walk } = walker;
  await walker.start({ language, prepare: ({ page }) => watchErrors(page, walk, (error) => walker.report('', error)) });
  const stops = await inspect(walker, async () => [
    ...(await findErrorsShown(walker.page)),
    ...(await findBarriers(walker.page)),
  ]);
  if (language === 'EN') recordVisits(walk, stops);
}

/** In Spanish, whose texts are the longer ones. That the presses succeed shows that the actions can be reached. */
export async function readNarrow(walker: Walker): Promise<void> {
  await walker.start({
    language: 'ES',
    async prepare(app) {
      await app.page.setViewportSize({ width: 320, height: 693 });
      await app.simulate({ fontScale: 2 });
    },
  });
  await inspect(walker, () => walker.page.evaluate(findUnreadable));
}
