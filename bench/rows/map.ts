/*
 * Measures how a map of search results copes on a slowed phone: how many markers it draws and how
 * long it takes to answer a panning finger. Each run signs in, opens the search and counts the
 * markers before it slows the phone and drags. A listener placed in the page beforehand fills a
 * global array, which is read back after the drag.
 */
import { AppUrl } from '@core/models';

import { type Figure, median } from '../figures';
import { inTurn, type Lab, type Phone } from '../Lab';
import { rest, testId } from '../paint';

declare global {
  /** From each move of the finger to the end of the frame that followed it. */
  var benchAnswers: Promise<number>[];
}

const MAP = testId('searchResults.map');
const PANS = 10;
const PAN_DISTANCE = 12;

function timeMoves(map: string): void {
  globalThis.benchAnswers = [];
  document.querySelector(map)?.addEventListener(
    'pointermove',
    ({ timeStamp }) =>
      benchAnswers.push(
        new Promise((resolve) => {
          // A frame callback runs before its frame is painted, so the time is taken in a task
          // posted from it.
          requestAnimationFrame(
            () => void scheduler.postTask(() => resolve(performance.now() - timeStamp), { priority: 'user-blocking' }),
          );
        }),
      ),
    { capture: true },
  );
}

async function pan({ app, slowDown }: Phone) {
  const { page } = app;
  await app.signIn('devon.pike');
  await app.link(`${AppUrl.FIND_CARE_SEARCH}?specialtyCode=25`);
  const markers = page.locator(`${MAP} [aria-label$=" providers"]`).filter({ visible: true });
  await markers.first().waitFor();
  await rest(page);
  const drawn = await page.locator(`${MAP} [role="button"]`).count();

  await slowDown();
  // A missing box gives zeros instead of an exception.
  const { height = 0, width = 0, x = 0, y = 0 } = (await page.locator(MAP).boundingBox()) ?? {};
  await page.evaluate(timeMoves, MAP);
  await page.mouse.move(x + width * 0.8, y + height * 0.1);
  await page.mouse.down();
  // Ten steps of 12 pixels drag 120 pixels to the left. The rest after each lets the map settle
  // before the next move.
  for (let step = 1; step <= PANS; step += 1) {
    await page.mouse.move(x + width * 0.8 - step * PAN_DISTANCE, y + height * 0.1);
    await rest(page);
  }
  await page.mouse.up();
  return { drawn, answers: await page.evaluate(() => Promise.all(benchAnswers)) };
}

export async function map(lab: Lab): Promise<Figure[]> {
  const runs = await inTurn(() => lab.withPhone(pan));
  return [
    { what: 'Markers drawn of 1,000 providers', value: median(runs.map(({ drawn }) => drawn)), limit: 60 },
    {
      what: 'A pan of their map answered within',
      value: median(runs.map(({ answers }) => Math.max(...answers))),
      unit: 'ms',
      limit: 100,
    },
  ];
}
