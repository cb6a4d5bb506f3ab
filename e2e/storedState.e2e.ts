/*
 * Starts the app on good, truncated and misshapen stored state, and tells the chosen line of
 * business from the path of its one request for public features.
 */
import { expect, test } from './support/test';

const starts = [
  ['a stored line of business', '{"business":"TOLVA","memberContext":{"business":"TOLVA"}}', 'tolva'],
  ['a stored state that is cut off', '{"business":"TOL', 'commercial'],
  ['a stored state of the wrong shape', '{"business":"TOLVA","memberContext":null}', 'commercial'],
] as const;

for (const [name, stored, line] of starts) {
  test(`${name} starts the app on the ${line} line`, async ({ app, page, sandbox }) => {
    // `open` writes this key only where it is empty, so the text has to be there first.
    await page.addInitScript((text) => localStorage.setItem('PersistentAppState/appState', text), stored);
    await app.open();

    await expect
      .poll(() => sandbox.requests('GET_PUBLIC_FEATURES'))
      .toMatchObject([{ path: `/api/${line}/public/features`, status: 200 }]);
  });
}
