/*
 * Looks for what repeated sign-ins leave behind in one page: heap, timers and listeners. Each run
 * plays the same session over and over, visiting every area before it signs out, and takes stock
 * after the second and after the twentieth. The first stock is the baseline, so what the app loads
 * once and keeps does not count as growth. Timers are followed by wrappers put into the page
 * before the app starts, the rest through the inspector's protocol.
 */
import type { CDPSession } from '@playwright/test';

import { AppUrl } from '@core/models';

import { type Figure, median } from '../figures';
import { attachFinger, type Finger } from '../finger';
import { compiledCodeSize } from '../heap';
import { atOnce, type Lab, type Phone } from '../Lab';
import { testId } from '../paint';

declare global {
  /** The pending timers, each with its delay and the start of its callback. */
  var benchTimers: Map<unknown, string>;
}

const SESSIONS = 20;
/**
 * Sessions before the first stock; the first visits load code and fill caches that later ones find
 * in place.
 */
const BASELINE_SESSION = 2;
// Long enough for the last batch of log entries to leave, which waits five seconds.
const SETTLE_MS = 6000;

/** What each session opens, and what shows that it is there. */
const AREAS: [link: string, shown: string][] = [
  [AppUrl.CHATBOT, testId('chatbot.messages')],
  [AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD, testId('healthDashboard.landing')],
  [AppUrl.MY_HEALTH_RECORDS, testId('myHealthRecords.landing.healthConditions')],
  [`${AppUrl.FIND_CARE_SEARCH}?specialtyCode=25`, testId('viewList')],
  [AppUrl.SPENDING_ACCOUNTS, '[data-testid^="spending-accounts-accountSelection-account-"]'],
  [AppUrl.DASHBOARD, testId('dashboard.homeScreen')],
];

/**
 * Runs inside the page, so it can use only what the page itself has, nothing from this module.
 */
function trackTimers(): void {
  globalThis.benchTimers = new Map();
  for (const [set, clear] of [
    ['setTimeout', 'clearTimeout'],
    ['setInterval', 'clearInterval'],
  ] as const) {
    // The originals are bound and kept before they are replaced, or the wrappers would call
    // themselves.
    const [start, stop] = [window[set].bind(window), window[clear].bind(window)];
    Object.assign(window, {
      [set](callback: (...values: unknown[]) => void, delay = 0, ...values: unknown[]) {
        // A timeout leaves the map as it fires, before its callback, so that one that throws is
        // not counted as pending. An interval stays until it is cleared.
        const id = start(() => {
          if (set === 'setTimeout') benchTimers.delete(id);
          callback(...values);
        }, delay);
        benchTimers.set(id, `${set} ${delay} ms: ${String(callback).slice(0, 80)}`);
        return id;
      },
      [clear](id: number) {
        benchTimers.delete(id);
        stop(id);
      },
    });
  }
}

/** The event bus, the stores and the libraries' emitters keep their listeners in sets. */
async function countSubscribers(devTools: CDPSession): Promise<number> {
  // The group holds the prototype and the array of sets by handle. They stay reachable until the
  // group is released, which therefore has to come before the next garbage collection.
  const objectGroup = 'subscribers';
  const prototype = await devTools.send('Runtime.evaluate', { expression: 'Set.prototype', objectGroup });
  const prototypeObjectId = prototype.result.objectId ?? '';
  const { objects } = await devTools.send('Runtime.queryObjects', { prototypeObjectId, objectGroup });
  // Spreads every set in the page into one list and counts the functions and the objects with a
  // `listener` function. A set that cannot be spread counts as empty.
  const { result } = await devTools.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: `function () {
      const entries = this.flatMap((set) => { try { return [...set]; } catch { return []; } });
      return entries.filter((entry) => typeof entry === 'function' || typeof entry?.listener === 'function').length;
    }`,
  });
  await devTools.send('Runtime.releaseObjectGroup', { objectGroup });
  return Number(result.value);
}

async function takeStock({ app: { page }, devTools }: Phone) {
  await page.waitForTimeout(SETTLE_MS);
  // Only the inspector holds on to what was logged.
  await devTools.send('Runtime.discardConsoleEntries');
  await devTools.send('HeapProfiler.collectGarbage');
  const subscribers = await countSubscribers(devTools);
  // Once more, because counting the subscribers made arrays of its own that would otherwise weigh
  // on the heap figure.
  await devTools.send('HeapProfiler.collectGarbage');
  return {
    heap: (await devTools.send('Runtime.getHeapUsage')).usedSize,
    listeners: subscribers + (await devTools.send('Memory.getDOMCounters')).jsEventListeners,
    timers: await page.evaluate(() => [...benchTimers.values()]),
    code: await compiledCodeSize(devTools),
  };
}

async function signInAndOut({ find, open, press }: Finger): Promise<void> {
  await press(testId('auth.loginSelect.commercial'));
  await press(testId('auth.loginSelect.signIn'));
  await press('button[value="maria.alvarez"]');
  await find(testId('dashboard.actionItems'));
  for (const [link, shown] of AREAS) {
    await open(link);
    await find(shown);
  }
  await press(testId('app.tab.MENU_TAB'));
  await press(testId('app.signOut'));
  await press('[aria-modal="true"] [aria-label="Yes"]');
  await press(testId('auth.storedAccounts.anotherAccount'));
}

async function wear(phone: Phone) {
  const finger = await attachFinger(phone.app.page);
  // Goes on from where the page stands, so the sessions of successive calls add up: 2, then 18
  // more, make 20.
  const stockAfter = async (sessions: number) => {
    for (let session = 0; session < sessions; session += 1) await signInAndOut(finger);
    return takeStock(phone);
  };
  // An init script takes effect from the next navigation, so it has to be added before the app
  // opens.
  await phone.app.page.addInitScript(trackTimers);
  await phone.app.open();
  const before = await stockAfter(BASELINE_SESSION);
  return { before, after: await stockAfter(SESSIONS - BASELINE_SESSION) };
}

export async function memory(lab: Lab): Promise<Figure[]> {
  const runs = await atOnce(() => lab.withPhone(wear));
  // Takes one number from each run and returns the median of them.
  const of = (pick: (run: (typeof runs)[number]) => number) => median(runs.map(pick));

  // With a heap of 50 MB before and 54 MB after, growth is 8%. If 10 MB and 12 MB of that are
  // compiled code, 40 MB became 42 MB and the limited figure is 5%. The timers listed as details
  // come from the first run alone, while their number is the median.
  return [
    { what: 'Heap after 2 sign-ins and sign-outs', value: of(({ before }) => before.heap / 1e6), unit: 'MB' },
    {
      what: `Heap growth until after ${SESSIONS}`,
      value: of(({ after, before }) => (after.heap / before.heap - 1) * 100),
      unit: '%',
    },
    {
      what: 'The same without compiled code',
      value: of(({ after, before }) => ((after.heap - after.code) / (before.heap - before.code) - 1) * 100),
      unit: '%',
      limit: 10,
    },
    {
      what: 'Timers left over',
      value: of(({ after }) => after.timers.length),
      limit: 0,
      details: runs[0]?.after.timers,
    },
    { what: 'Listeners left over', value: of(({ after, before }) => after.listeners - before.listeners), limit: 0 },
  ];
}
