import { expect, test } from './support/test';
import { tour } from './tour';
import { findBarriers, findLeaks, settle } from './tour/checks';
import { saveContactSheets, type Shot } from './tour/contactSheet';

for (const language of ['EN', 'ES'] as const) {
  for (const walk of tour) {
    test(`${walk.name} ${language}`, async ({ app, browser, page, sandbox }) => {
      test.setTimeout(60_000 + walk.stops.length * 15_000);
      const problems: string[] = [];
      const shots: Shot[] = [];
      page.on('console', (message) => {
        if (walk.expectedError && message.text().includes(walk.expectedError)) return;
        // The unread count is asked for at every sign-in, and refused for a member without an e-mail address.
        if (message.text().includes('mcnoemail')) return;
        // The browser itself reports every error status, also those that the app expects.
        if (message.type() === 'error' && !message.text().startsWith('Failed to load resource')) {
          problems.push(`console: ${message.text()}`);
        }
      });

      app.language = language;
      if (walk.member && walk.flags) await sandbox.setFlags(walk.member, walk.flags);
      await (walk.member ? app.signIn(walk.member) : app.open());

      try {
        for (const { screen, go } of walk.stops) {
          await test.step(screen, () => go(app));
          await settle(page);
          if (!process.env.CI) shots.push({ screen, image: await page.screenshot() });
          const found = [...(await findLeaks(page)), ...(await findBarriers(page))];
          problems.push(...found.map((problem) => `${screen}: ${problem}`));
        }
      } finally {
        await saveContactSheets(browser, `${walk.name} ${language}`, shots);
      }
      expect(problems).toEqual([]);
    });
  }
}
