import type { App } from '../e2e/support/App';
import { paintedAt, rest, watchForPaint } from './paint';

declare global {
  var benchPress: number;
}

const TITLE = '[role="heading"]';

/** The test id to press, and what shows that its screen is there. */
export type Press = [id: string, shown?: string];

export async function timePress(app: App, [id, shown = TITLE]: Press): Promise<number> {
  const control = app.byId(id).first();
  await control.scrollIntoViewIfNeeded();
  await rest(app.page);
  await app.page.evaluate(watchForPaint, { shown });
  await app.page.evaluate(() =>
    addEventListener('pointerdown', (event) => (globalThis.benchPress = event.timeStamp), {
      capture: true,
      once: true,
    }),
  );
  // Forced, because the checks before an ordinary click would run inside the measurement.
  await control.click({ force: true });
  return (await paintedAt(app.page)) - (await app.page.evaluate(() => benchPress));
}
