/*
 * Measures how many rows long lists keep in the page at once. For each list a new phone signs in,
 * starts an observer that remembers the highest count, opens the list and moves down it step by
 * step. The lists run side by side on one sandbox, so their canned answers are removed only after
 * the last has finished.
 */
import { AppUrl } from '@core/models';
import { BlockKitTypeDTO } from '@sdks/chatbot/services/wire';

import type { App } from '../../e2e/support/App';
import { write } from '../../e2e/support/chat';
import { openClaimsList } from '../../e2e/support/claims';
import type { Figure } from '../figures';
import type { Lab, Phone } from '../Lab';
import { rest, testId } from '../paint';

declare global {
  var benchMostRows: number;
}

/**
 * Twelve turns of the wheel by 1,200 pixels make 14,400, about 17 times the phone's window height
 * of 844.
 */
const STEPS = 12;
const SCROLL_DISTANCE = 1200;

interface List {
  open: (app: App) => Promise<void>;
  row: string;
  /** How a member gets further down; by scrolling if not given. */
  goOn?: (app: App) => Promise<void>;
}

/** The next answer holds the whole talk, as it does when a member comes back to a representative. */
async function openLongChat(app: App): Promise<void> {
  const uiBlocks = Array.from({ length: 500 }, (_unused, index) => ({
    type: BlockKitTypeDTO.SECTION,
    messageType: index % 2 === 0 ? 'BOT' : 'USER',
    text: { text: `Message ${index + 1}` },
  }));
  await app.pressId('app.chatEntry');
  // Both operations get the same answer, so the long talk arrives whichever of them the chat sends
  // for the message written next.
  for (const operation of ['REFRESH_CONVERSATION', 'REFRESH_CONVERSATION_V2']) {
    await app.sandbox.answer(operation, { uiBlocks });
  }
  await write(app, 'Go on');
  await app.sees('Message 1');
}

async function openHealthRecords(app: App): Promise<void> {
  // Day 0 of January is 31 December 2024, and each further entry lies one day earlier, so index 31
  // falls on 30 November.
  const entries = Array.from({ length: 1000 }, (_unused, index) => ({
    date: new Date(Date.UTC(2025, 0, -index)).toISOString(),
    id: `condition-${index}`,
    name: `Condition ${index + 1}`,
  }));
  // Has to be in place before the screen is opened and asks for the records.
  await app.sandbox.answer('GET_MEDICAL_CONDITIONS', { data: { conditions: { entries, meta: { next: null } } } });
  await app.link(AppUrl.MY_HEALTH_RECORDS);
  await app.pressId('myHealthRecords.landing.healthConditions');
}

const LISTS: Record<string, List> = {
  '1,000 claims': { open: openClaimsList, row: testId('claims.summary.claim') },
  '1,000 messages': {
    open: (app) => app.link(AppUrl.MESSAGE_CENTER_SUMMARY),
    row: testId('messagecenter.messageSummary.message'),
  },
  '1,000 providers': {
    open: async (app) => {
      await app.link(`${AppUrl.FIND_CARE_SEARCH}?specialtyCode=25`);
      await app.pressId('viewList');
    },
    row: '[data-testid^="providerCard.PR"]',
    goOn: (app) => app.press('Next Page'),
  },
  '1,000 health records': { open: openHealthRecords, row: testId('myHealthRecords.condition') },
  'a chat with 500 messages': { open: openLongChat, row: '[data-testid^="chatbot.blockkit.chatBubble."]' },
};

const scroll = ({ page }: App) => page.mouse.wheel(0, SCROLL_DISTANCE);

/** The most rows that were in the page at any moment, from opening the list to far down it. */
async function mostRows({ app, slowDown }: Phone, { goOn = scroll, open, row }: List): Promise<number> {
  const { page } = app;
  const rows = page.locator(row).filter({ visible: true });
  // Reads the first row whose bottom edge is below the middle of the window, at 422 of 844 pixels.
  // Comparing this text before and after shows whether the list moved.
  const textInView = () =>
    rows.evaluateAll((all) => all.find((at) => at.getBoundingClientRect().bottom > innerHeight / 2)?.textContent);

  await app.signIn('devon.pike');
  await app.byId('dashboard.actionItems').waitFor();
  // Begins before the list opens, so the first rows count too. The maximum is kept, because rows
  // that are mounted briefly and removed again would be missed by a count at the end. Hidden
  // matches count as well, unlike in the locator above.
  await page.evaluate((selector) => {
    globalThis.benchMostRows = 0;
    new MutationObserver(() => {
      globalThis.benchMostRows = Math.max(benchMostRows, document.querySelectorAll(selector).length);
    }).observe(document, { childList: true, subtree: true });
  }, row);

  await open(app);
  // The wheel scrolls what lies under the mouse, so the pointer has to be on the list first.
  await rows.first().hover();
  const firstText = await textInView();
  await slowDown();
  for (let step = 0; step < STEPS; step += 1) {
    await goOn(app);
    await rest(page);
  }
  // A list that stood still would show a low count without having been tested.
  if ((await textInView()) === firstText) throw new Error(`The list of ${row} did not move.`);
  return page.evaluate(() => benchMostRows);
}

/** One run of each, all at once: a count varies by a few rows and not with the machine. */
export async function lists(lab: Lab): Promise<Figure[]> {
  const figures = await Promise.all(
    Object.entries(LISTS).map(async ([name, list]) => ({
      what: `Rows mounted of ${name}`,
      value: await lab.withPhone((phone) => mostRows(phone, list)),
      limit: 60,
    })),
  );
  // The canned answers are for these lists alone.
  await lab.heal();
  return figures;
}
