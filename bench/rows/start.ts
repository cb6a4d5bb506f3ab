/*
 * Compares the start of the app with that of a blank one, from navigation to the first paint of a
 * given element, and adds up the scripts loaded by then. Both builds go through the same steps on
 * phones of their own, one after the other in each round. The figures are medians over the rounds,
 * and the ratio is one of medians, not a median of ratios.
 */
import { type Figure, median } from '../figures';
import { inTurn, type Lab, type Phone } from '../Lab';
import { paintedAt, testId, watchForPaint } from '../paint';

// Single starts differ by a third, and the median of five still by a tenth.
const ROUNDS = 5;

const startUntil =
  (id: string) =>
  async ({ app: { page }, slowDown }: Phone) => {
    // Has to precede the navigation, so that the watcher is in the page before the app's own
    // scripts run.
    await page.addInitScript(watchForPaint, { shown: testId(id) });
    await slowDown();
    // Returns as soon as the document begins to arrive; the paint, not the load event, ends the
    // measurement.
    await page.goto('/', { waitUntil: 'commit' });
    const time = await paintedAt(page);
    // Counts the unpacked size, and only of scripts requested before the paint, so what is fetched
    // later does not add to the start.
    const scriptBytes = await page.evaluate(
      (until) =>
        performance
          .getEntriesByType('resource')
          .filter((entry) => entry instanceof PerformanceResourceTiming)
          .filter(({ name, startTime }) => name.endsWith('.js') && startTime < until)
          .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
      time,
    );
    return { time, scriptBytes };
  };

export async function start(lab: Lab): Promise<Figure[]> {
  // The two take turns, so that whatever else the machine does weighs on both.
  const runs = await inTurn(
    async () => ({
      blank: await lab.withPhone(startUntil('blank.screen'), 'blank'),
      app: await lab.withPhone(startUntil('auth.loginSelect.signIn')),
    }),
    ROUNDS,
  );
  const time = (build: 'app' | 'blank') => median(runs.map((run) => run[build].time));
  const size = (build: 'app' | 'blank') => median(runs.map((run) => run[build].scriptBytes)) / 1e6;

  return [
    { what: "Start to the login screen's first paint", value: time('app'), unit: 'ms' },
    { what: "Start to the blank app's first paint", value: time('blank'), unit: 'ms' },
    {
      what: 'Start, against the blank app',
      value: time('app') / time('blank'),
      unit: 'times',
      details: runs.map(({ app, blank }) => `${Math.round(app.time)} ms against ${Math.round(blank.time)} ms`),
    },
    { what: 'Scripts loaded at start', value: size('app'), unit: 'MB', limit: 2.2 },
    { what: 'Scripts loaded at start by the blank app', value: size('blank'), unit: 'MB' },
  ];
}
