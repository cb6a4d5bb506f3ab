import type { Request } from '@playwright/test';

import { type Figure, median } from '../figures';
import { inTurn, type Lab, type Phone } from '../Lab';
import { paintedAt, rest, testId, watchForPaint } from '../paint';

const LATENCY_MS = 150;
const MEMBERS = { commercial: 'maria.alvarez', Tolva: 'tanya.brooks' };
const LOGIN = /\/public\/auth\/(login|session)/;
const USABLE_HOME = { shown: testId('dashboard.actionItems'), without: '[role="progressbar"], [aria-busy="true"]' };

interface Call {
  name: string;
  body: string | null;
  start: number;
  end: number;
}

function toCall(request: Request): Call {
  const { responseEnd, startTime } = request.timing();
  const { pathname, search } = new URL(request.url());
  const name = `${request.method()} ${pathname}${search}`;
  return { name, body: request.postData(), start: startTime, end: startTime + responseEnd };
}

/** The most calls of which each began after the one before had been answered. */
function longestSequence(calls: Call[]): Call[] {
  const sequence: Call[] = [];
  for (const call of [...calls].sort((a, b) => a.end - b.end)) {
    if (call.start >= (sequence.at(-1)?.end ?? 0)) sequence.push(call);
  }
  return sequence;
}

async function logIn({ app, devTools, slowDown }: Phone, username: string) {
  const { page } = app;
  await app.open();
  await app.openHostedPage(username);
  const member = app.hostedPage.locator(`button[value="${username}"]`);
  await member.waitFor();

  const calls: Call[] = [];
  page.on('requestfinished', (request) => ['fetch', 'xhr'].includes(request.resourceType()) && calls.push(toCall(request)));
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LATENCY_MS,
    downloadThroughput: -1,
    uploadThroughput: -1,
  });
  await slowDown();
  await page.evaluate(watchForPaint, USABLE_HOME);
  await member.click();
  const usableAt = (await paintedAt(page)) + (await page.evaluate(() => performance.timeOrigin));
  // A repeat may come late.
  await page.waitForTimeout(4 * LATENCY_MS);
  await rest(page);

  const answeredAt = calls.find(({ name }) => LOGIN.test(name))?.end;
  if (answeredAt === undefined) throw new Error('No login call was seen.');
  const describe = ({ end, name, start }: Call) =>
    `${Math.round(start - answeredAt)} to ${Math.round(end - answeredAt)} ms: ${name}`;
  const isSame = (a: Call) => (b: Call) => a.name === b.name && a.body === b.body;

  return {
    time: usableAt - answeredAt,
    all: calls.map(describe),
    sequence: longestSequence(calls.filter(({ end, start }) => start >= answeredAt && end <= usableAt)).map(describe),
    repeats: calls.filter((call) => calls.find(isSame(call)) !== call).map(describe),
  };
}

export async function login(lab: Lab): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const [line, username] of Object.entries(MEMBERS)) {
    const runs = await inTurn(() => lab.withPhone((phone) => logIn(phone, username)));
    const count = (list: 'repeats' | 'sequence') => {
      const value = median(runs.map((run) => run[list].length));
      return { value, details: runs.find((run) => run[list].length === value)?.[list] };
    };
    figures.push(
      {
        what: `Login answer to a usable home, ${line}`,
        value: median(runs.map(({ time }) => time)),
        unit: 'ms',
        details: runs[0]?.all,
      },
      { what: `Round trips in sequence, ${line}`, ...count('sequence'), limit: 3 },
      { what: `Requests sent twice, ${line}`, ...count('repeats'), limit: 0 },
    );
  }
  return figures;
}
