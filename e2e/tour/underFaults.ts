import { setTimeout as delay } from 'node:timers/promises';

import { expect } from '@playwright/test';

import type { Fault } from '@sandbox/controls';

import type { App } from '../support/App';
import { findLeaks, settle } from './checks';

export const FAULTS: Fault[] = [{ kind: 'status', status: 500 }, { kind: 'drop' }, { kind: 'wrongShape' }];

const RETRY = /^(try again|retry)$/i;
const POLL_MS = 150;
/** How long presses may wait for data that a failed read left out, before the app is opened again. */
const PATIENCE_MS = 4000;

/** Checks what a failed read left on the screen, then presses every retry that is offered. */
export async function survive(app: App, failure: string): Promise<void> {
  const { page } = app;
  await settle(page);
  expect.soft(await findLeaks(page), failure).toEqual([]);
  // A read can fail while the app is still starting, which shows no text.
  await expect.soft(page.locator('body'), `${failure}: blank screen`).toHaveText(/\S/, { useInnerText: true });

  const retry = app.control(RETRY);
  for (let presses = 0; presses < 8; presses++) {
    // Counted once: the walk may meet its next failure at any moment.
    if ((await retry.count()) === 0) return;
    // The walk's own presses go on meanwhile, and may take the button away.
    await retry
      .last()
      .dispatchEvent('click', undefined, { timeout: 1000 })
      .catch(() => {});
    await settle(page);
  }
  expect.soft(await retry.count(), `${failure}: retry does not recover`).toBe(0);
}

/**
 * Runs a stop's presses while reads fail, adding those that did to `failed`. Gives false if the presses got stuck on
 * something that offers no retry, so that only reopening can bring the data.
 */
export async function goUnderFaults(
  app: App,
  go: (app: App) => Promise<unknown>,
  failed: Set<string>,
  failedAtStart: number,
): Promise<boolean> {
  let outcome: { error?: unknown } | undefined;
  void go(app)
    .then(() => settle(app.page))
    .then(
      () => (outcome = {}),
      (error: unknown) => (outcome = { error }),
    );

  let lastFailureAt: number | undefined;
  for (;;) {
    const ended = outcome;
    const reads = (await app.sandbox.requests('/api/')).flatMap(({ failedRead }) => failedRead ?? []);
    const fresh = reads.filter((read) => !failed.has(read));
    if (fresh.length > 0) {
      for (const read of fresh) failed.add(read);
      await survive(app, `${fresh.join(', ')} failed`);
      lastFailureAt = Date.now();
    } else if (ended) {
      if ('error' in ended && failed.size === failedAtStart) throw ended.error;
      return !('error' in ended);
    } else if (lastFailureAt && Date.now() - lastFailureAt > PATIENCE_MS) {
      return false;
    } else {
      await delay(POLL_MS);
    }
  }
}
