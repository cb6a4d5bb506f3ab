import type { App } from '../../e2e/support/App';
import { openClaimsList } from '../../e2e/support/claims';
import { type Figure, median } from '../figures';
import { atOnce, type Lab, type Phone } from '../Lab';
import { rest, testId } from '../paint';

declare global {
  var benchMostRows: number;
}

const SCROLLS = 12;
const SCROLL_DISTANCE = 1200;

const LISTS = {
  claims: { open: (app: App) => openClaimsList(app), row: 'claims.summary.claim' },
  messages: { open: (app: App) => app.link('/messages/summary'), row: 'messagecenter.messageSummary.message' },
};

/** The most rows that were in the page at any moment, from opening the list to far down it. */
async function mostRows({ app, slowDown }: Phone, { open, row }: (typeof LISTS)['claims']): Promise<number> {
  const { page } = app;
  await app.signIn('devon.pike');
  await app.byId('dashboard.actionItems').waitFor();
  await page.evaluate((selector) => {
    globalThis.benchMostRows = 0;
    new MutationObserver(() => {
      globalThis.benchMostRows = Math.max(benchMostRows, document.querySelectorAll(selector).length);
    }).observe(document, { childList: true, subtree: true });
  }, testId(row));

  await open(app);
  await app.byId(row).first().hover();
  const firstRow = await app.byId(row).last().innerText();
  await slowDown();
  for (let scroll = 0; scroll < SCROLLS; scroll += 1) {
    await page.mouse.wheel(0, SCROLL_DISTANCE);
    await rest(page);
  }
  if ((await app.byId(row).last().innerText()) === firstRow) throw new Error(`The list of ${row} did not scroll.`);
  return page.evaluate(() => benchMostRows);
}

export async function lists(lab: Lab): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const [name, list] of Object.entries(LISTS)) {
    const runs = await atOnce(() => lab.withPhone((phone) => mostRows(phone, list)));
    figures.push({ what: `Rows mounted of 1,000 ${name}`, value: median(runs), limit: 60 });
  }
  return figures;
}
