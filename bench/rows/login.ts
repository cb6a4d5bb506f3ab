/*
 * Counts the rounds of requests that follow one another from the login answer to a usable home
 * screen, and the requests sent more than once. logIn holds and releases the requests of one
 * login; login repeats this for each member and reports the medians.
 */
import type { Page, Request, Route } from '@playwright/test';

import { type Figure, median } from '../figures';
import { atOnce, type Lab, type Phone } from '../Lab';
import { rest, testId, watchForPaint } from '../paint';

const LATENCY_MS = 150;
const TYPING_MS = 2000;
const MEMBERS = { commercial: 'maria.alvarez', Tolva: 'tanya.brooks' };
const LOGIN = /\/public\/auth\/(login|session)$/;
const USABLE_HOME = {
  shown: testId('dashboard.actionItems'),
  without: '[role="progressbar"]:not([aria-valuenow]), [aria-busy="true"]',
};

/**
 * Drops the scheme and host but keeps the query, so calls that differ in a parameter have
 * different names.
 */
const nameOf = (request: Request) => `${request.method()} ${request.url().replace(/^.+?\/\/[^/]+/, '')}`;

/**
 * Asks without waiting: if home has not been painted yet, the yield wins the race with undefined,
 * which counts as no.
 */
const isUsable = (page: Page) => page.evaluate(() => Promise.race([benchPaint.then(() => true), scheduler.yield()]));

/**
 * Requests are held for the latency and until the app has nothing left to do, then answered together. Each such round
 * is one trip in sequence. By the clock alone, calls that a slow render merely spreads out would count as several.
 */
async function logIn({ app, slowDown }: Phone, username: string) {
  const { page } = app;
  await app.open();
  await app.openHostedPage(username);
  await page.waitForTimeout(TYPING_MS);
  await rest(page);

  const held: Route[] = [];
  await page.route(/\/api\/|\.js$/, (route) => void held.push(route));
  await page.evaluate(watchForPaint, USABLE_HOME);
  await slowDown();
  // Listens while it clicks, because a request sent before the listening began would be missed.
  await Promise.all([page.waitForRequest(LOGIN), app.hostedPage.locator(`button[value="${username}"]`).click()]);

  const sent: Request[] = [];
  const trips: string[] = [];
  for (;;) {
    await page.waitForTimeout(LATENCY_MS);
    await rest(page);
    const isHome = await isUsable(page);
    // Empties the list in place, so requests that arrive while this round is answered belong to
    // the next.
    const round = held.splice(0);
    // Goes on beyond home, because a repeat may come late.
    if (isHome && round.length === 0) break;

    // Checked before this round joins sent, so the round with the login itself is no trip. If
    // login goes out in the first round and home shows after the third, there are two trips.
    const isAfterLogin = sent.some((request) => LOGIN.test(request.url()));
    const requests = round.map((route) => route.request());
    if (isAfterLogin && !isHome && round.length > 0) trips.push(requests.map(nameOf).join(', '));
    sent.push(...requests);
    await Promise.all(round.map((route) => route.continue()));
    // The answers must have arrived in full before the next wait begins, or what they set off
    // could slip into a later round.
    await Promise.all(requests.map(async (request) => (await request.response())?.finished()));
  }

  const keys = sent.map((request) => `${nameOf(request)} ${request.postData() ?? ''}`);
  // The body is part of the key. For the keys A, B, A only the third is a repeat.
  return { trips, repeats: keys.filter((key, index) => keys.indexOf(key) < index) };
}

export async function login(lab: Lab): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const [line, username] of Object.entries(MEMBERS)) {
    const runs = await atOnce(() => lab.withPhone((phone) => logIn(phone, username)));
    const count = (list: 'repeats' | 'trips') => {
      // The median is one of the measured counts and not an average, so some run has exactly this
      // length and can lend its details: 2, 3, 3, 4, 5 gives 3.
      const value = median(runs.map((run) => run[list].length));
      return { value, details: runs.find((run) => run[list].length === value)?.[list] };
    };
    figures.push(
      { what: `Round trips in sequence from login answer to home, ${line}`, ...count('trips'), limit: 3 },
      { what: `Requests sent twice on the way, ${line}`, ...count('repeats'), limit: 0 },
    );
  }
  return figures;
}
