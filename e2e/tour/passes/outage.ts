/*
 * Visits the stops three times: on a working back end to note the lines of each, after a new start
 * with the failure on, and once more after healing. The last two rounds share one running app, so
 * it has to recover without a restart.
 */
import type { Failure } from '@sandbox/controls';

import { comesToRest } from '../../support/activity';
import { findLeaks } from '../checks';
import { MAX_RETRIES, retryOf } from './faults';
import type { View } from './observer';
import { placeOf, type Walker } from './Walker';

/** Fails the whole back end for one round of the stops, and then wants each to show what it shows when all is well. */
export async function sitOutOutage(walker: Walker, failure: Failure): Promise<void> {
  async function atEachStop(check: (view: View) => Promise<unknown> | void): Promise<void> {
    for (const { screen, go } of walker.walk.stops) {
      walker.stop = screen;
      await go(walker.app);
      if (!(await comesToRest(walker.page))) walker.report('', 'does not stop loading');
      await check(await walker.look());
      // Asked only when a modal is open, since closeDialog would otherwise send a popstate to the
      // page itself.
      await walker.page.evaluate(() => document.querySelector('[aria-modal="true"]') && __observer.closeDialog());
    }
  }

  const whenWell = new Map<string, string[]>();
  await walker.start();
  await atEachStop(({ lines }) => void whenWell.set(walker.stop, lines));

  await walker.start();
  await walker.sandbox.fail(failure);
  await atEachStop(async (view) => {
    walker.report('', ...(await findLeaks(walker.page)));
    if (view.isBlank) walker.report('', `is blank (${placeOf(view)})`);
    // Ends the whole pass, unlike the reports, so no healed round follows.
    if (!view.isSignedIn) throw new Error(`${walker.stop}: the member is signed out.`);
  });

  await walker.sandbox.heal();
  await atEachStop(async (reopened) => {
    let view = reopened;
    // Each tap gives a new view, in which the next retry is sought.
    for (let retry = retryOf(view), left = MAX_RETRIES; retry && left > 0; retry = retryOf(view), left--) {
      view = await walker.tap(retry.key);
    }
    const missing = whenWell.get(walker.stop)?.filter((line) => !view.lines.includes(line)) ?? [];
    if (missing.length > 0) walker.report('', `still lacks "${missing.join(' | ').slice(0, 200)}"`);
  });
}
