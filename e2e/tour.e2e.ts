import type { Browser } from '@playwright/test';

import { App } from './support/App';
import { expect, test } from './support/test';
import { tour } from './tour';
import { findBarriers, findLeaks, findOverflow, settle } from './tour/checks';
import { saveContactSheets, type Shot } from './tour/contactSheet';
import type { TourWalk } from './tour/types';
import { FAULTS, goUnderFaults, survive } from './tour/underFaults';
import { startWalk, timeFor } from './tour/walk';

/** Replays a walk, inspecting every stop, and gives what was found. */
async function inspect(app: App, browser: Browser, walk: TourWalk, check: () => Promise<string[]>): Promise<string[]> {
  test.setTimeout(timeFor(walk));
  const problems: string[] = [];
  const shots: Shot[] = [];
  await startWalk(app, walk);
  try {
    for (const { screen, go } of walk.stops) {
      await test.step(screen, () => go(app));
      await settle(app.page);
      if (!process.env.CI) shots.push({ screen, image: await app.page.screenshot() });
      problems.push(...(await check()).map((problem) => `${screen}: ${problem}`));
    }
  } finally {
    if (shots.length > 0) await saveContactSheets(browser, test.info().title, shots);
  }
  return problems;
}

function watchConsole(app: App, { expectedError }: TourWalk): string[] {
  const errors: string[] = [];
  app.page.on('console', (message) => {
    const text = message.text();
    // The browser itself reports every error status, also those that the app expects.
    if (message.type() !== 'error' || text.startsWith('Failed to load resource')) return;
    // The unread count is asked for at every sign-in, and refused for a member without an e-mail address.
    if (text.includes('No e-mail address on file')) return;
    if (!expectedError || !text.includes(expectedError)) errors.push(`console: ${text}`);
  });
  return errors;
}

// The second half of a Tolva login: without it nobody is signed in, and the login shows its own error.
const LOGIN_READS = ['GET_LOGIN_PROFILE'];

for (const [index, walk] of tour.entries()) {
  for (const language of ['EN', 'ES'] as const) {
    test(`${walk.name} ${language}`, async ({ app, browser, page }) => {
      app.language = language;
      const errors = watchConsole(app, walk);
      const problems = await inspect(app, browser, walk, async () => [
        ...(await findLeaks(page)),
        ...(await findBarriers(page)),
        ...(!walk.expectedError && (await app.byId(/^(screen|widget)Error$/).count()) ? ['shows an error frame'] : []),
      ]);
      expect([...errors, ...problems]).toEqual([]);
    });
  }

  // In Spanish, whose texts are the longer ones. That the presses succeed shows that the actions can be reached.
  test(`${walk.name} narrow`, async ({ app, browser, page }) => {
    app.language = 'ES';
    await page.setViewportSize({ width: 320, height: 693 });
    await app.simulate({ fontScale: 2 });
    expect(await inspect(app, browser, walk, () => findOverflow(page))).toEqual([]);
  });

  // Each read fails the first time it is made. The walks take turns at the kinds of failure; TOUR_FAULT shifts them.
  test(`${walk.name} faults`, async ({ context, sandbox }) => {
    test.setTimeout(3 * timeFor(walk));
    const fault = FAULTS[(index + Number(process.env.TOUR_FAULT ?? 0)) % FAULTS.length] ?? { kind: 'drop' };
    const failed = new Set<string>();

    for (let isStuck = true; isStuck;) {
      const app = new App(await context.newPage(), sandbox);
      const failedBefore = failed.size;
      await startWalk(app, walk);
      await sandbox.fail({ ...fault, eachReadOnce: [...LOGIN_READS, ...failed] });

      for (const { screen, go } of walk.stops) {
        isStuck = !(await test.step(`${screen} (${fault.kind})`, () => goUnderFaults(app, go, failed, failedBefore)));
        if (isStuck) break;
      }
      if (!isStuck) break;
      if (walk.member) await app.isSignedIn();
      await app.page.evaluate(() => localStorage.clear());
      await app.page.close();
      await sandbox.reset();
    }
  });
}

// What loads at sign-in has done so before a walk's first stop.
for (const member of ['maria.alvarez', 'ruth.okafor', 'tanya.brooks']) {
  for (const fault of FAULTS) {
    test(`sign-in as ${member} with ${fault.kind} faults`, async ({ app, sandbox }) => {
      await app.open();
      await app.openHostedPage(member);
      await sandbox.fail({ ...fault, eachReadOnce: LOGIN_READS });
      await app.hostedPage.locator(`button[value="${member}"]`).click();
      await app.isSignedIn();
      await survive(app, 'every read failed');
      await expect(app.byId('app.tab.MENU_TAB')).toBeVisible();
    });
  }
}
