/*
 * Takes a walk stop by stop and reports what the checks find at each, once the screen has settled.
 * The three exported readings differ in language, screen size, text size and checks, and share one
 * loop. Each must start the walker before it enters that loop, which only presses on from where
 * the app stands. The reading in English also hands its views over as the walk's visits.
 */
import { test } from '@playwright/test';

import { picturesArrive, settle } from '../../support/activity';
import type { Language } from '../../support/App';
import { isWide, SAFE_AREA } from '../../support/phone';
import { findBarriers, findUntouchableScrolls } from '../checks';
import { saveContactSheets, type Shot } from './contactSheet';
import { recordVisits } from './coverage';
import { findEndlessDrawing } from './drawings';
import { findErrorsShown, watchErrors } from './errors';
import { findUnreadable } from './layout';
import { findNamesakes } from './names';
import type { View } from './observer';
import { findInSystemStrips } from './safeArea';
import type { Walker } from './Walker';

const TAKES_SHOTS = !process.env.CI && process.env.TOUR_SHOTS !== '0';

/**
 * Gives one view for each stop, in the order of the walk. A stop whose presses fail ends the loop,
 * and the error goes on to the caller.
 */
async function inspect(walker: Walker, check: () => Promise<string[]>): Promise<View[]> {
  const views: View[] = [];
  const shots: Shot[] = [];
  try {
    for (const { screen, go } of walker.walk.stops) {
      walker.stop = screen;
      await test.step(screen, () => go(walker.app));
      await settle(walker.page);
      if (TAKES_SHOTS) {
        await picturesArrive(walker.page);
        shots.push({ screen, image: await walker.page.screenshot() });
      }
      views.push(await walker.look());
      // The arguments run in order, so `check` has ended before drawings are counted, and the
      // count starts afresh.
      walker.report('', ...(await check()), ...(await findEndlessDrawing(walker.page)));
    }
  } finally {
    // Also runs when a stop fails, so the sheets then show the screens up to the failure.
    if (shots.length > 0) await saveContactSheets(walker.context, test.info().title, shots, isWide(walker));
  }
  return views;
}

/**
 * Reads at the walker's own size. Outside English the barriers are looked for by name only, and
 * namesakes not at all.
 */
export async function readIn(language: Language, walker: Walker): Promise<void> {
  const { walk } = walker;
  await walker.start({ language, prepare: ({ page }) => watchErrors(page, walk, (error) => walker.report('', error)) });
  const stops = await inspect(walker, async () => [
    ...(await findErrorsShown(walker.page)),
    ...(await findBarriers(walker.page, language === 'EN' ? 'all' : 'names')),
    ...(await findUntouchableScrolls(walker.page)),
    ...(await walker.page.evaluate(findInSystemStrips, SAFE_AREA)),
    // Both languages give their controls the same names.
    ...(language === 'EN' ? await walker.page.evaluate(findNamesakes) : []),
  ]);
  // One language is enough, and a second would add the same stops again. A walk that fails halfway
  // records nothing here.
  if (language === 'EN') recordVisits(walk, stops);
}

/** In Spanish, whose texts are the longer ones. That the presses succeed shows that the actions can be reached. */
async function readAt(walker: Walker, viewport: { width: number; height: number }, fontScale: number): Promise<void> {
  await walker.start({
    language: 'ES',
    async prepare(app) {
      await app.page.setViewportSize(viewport);
      await app.simulate({ fontScale });
    },
  });
  await inspect(walker, () => walker.page.evaluate(findUnreadable));
}

/**
 * Doubled text on 320px leaves the least room for words.
 */
export const readNarrow = (walker: Walker) => readAt(walker, { width: 320, height: 693 }, 2);

export const readWide = (walker: Walker, width: number) => readAt(walker, { width, height: 900 }, 1);
