/*
 * Runs waitForDraft on fake timers against scripted answers, so that minutes of polling pass at
 * once. The helper turns a rejection into its message, which lets drafts and failures share one
 * table of expected outcomes. The two tests below the table cover a jump of the clock and an
 * abort.
 */
import { Claims } from '@core/models';

import type { ClaimDraft } from '../../services/types';
import { waitForDraft } from './waitForDraft';

const Status = Claims.ClaimDraftStatusCode;
const reading = { status: Status.VALIDATION_IN_PROGRESS };
const read = { status: Status.MEMBER_SUBMISSION };
const offline = new Error('offline');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The last answer repeats. */
async function poll(answers: (ClaimDraft | Error)[], signal = new AbortController().signal) {
  async function load() {
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    if (answer instanceof Error) throw answer;
    return answer;
  }
  // The catch is attached before the timers run, as a rejection while they run would otherwise go
  // unhandled.
  const outcome = waitForDraft(load, signal).catch((error: Error) => error.message);
  await jest.runAllTimersAsync();
  return outcome;
}

test.each<[string, (ClaimDraft | Error)[], unknown]>([
  ['outlasts short outages', [offline, offline, reading, offline, offline, read], read],
  ['gives up on a long one', [reading, offline], 'offline'],
  ['reports an unreadable bill', [reading, { status: Status.CLAIM_ERROR }], 'The bill could not be read'],
  ['does not wait for ever', [reading], 'Reading the bill timed out'],
])('polling %s', async (_name, answers, outcome) => {
  expect(await poll(answers)).toBe(outcome);
});

test('a question that a long absence cut off is put once more', async () => {
  const load = jest
    .fn(async () => read)
    .mockImplementationOnce(async () => {
      // The clock passes the limit of 10 minutes during a question that fails. One failure is then
      // on record, so the deadline is not checked, and the next answer still counts.
      jest.setSystemTime(Date.now() + 11 * 60_000);
      throw offline;
    });
  const outcome = waitForDraft(load, new AbortController().signal);
  await jest.runAllTimersAsync();
  await expect(outcome).resolves.toBe(read);
});

test('polling stops when the member leaves', async () => {
  const controller = new AbortController();
  // At 2 s between questions the third answer, the one that would end the polling, comes no sooner
  // than 4 s, after this abort.
  setTimeout(() => controller.abort(), 3000);
  expect(await poll([reading, reading, read], controller.signal)).toBeUndefined();
});
