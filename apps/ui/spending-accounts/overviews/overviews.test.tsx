/*
 * Checks the three pure helpers of this folder with tables of cases: which summary an account
 * shows, how its dates become timeline steps, and how a deposit value reads. Accounts are parsed
 * by the real schema, so a fixture has to be a valid record. Timeline dates are counted from the
 * current day, which keeps the expected steps the same whenever the tests run.
 */
import { type SpendingAccount, SpendingAccountSchema } from '@models/lib/spending-accounts';
import { DateTime } from 'luxon';

import { getAccountTimeline } from './accountTimeline';
import { calculateDisplayData } from './calculateDisplayData';
import { formatDeposit } from './depositRows';

/**
 * `fields` is spread last, so a case can replace a default, as the summary cases do with `status`.
 */
const account = (fields: object): SpendingAccount =>
  SpendingAccountSchema.parse({ identifier: [], status: { code: 'OPEN' }, type: { code: 'FSA' }, ...fields });

const labels = { availableBalance: 'left', availableOnGraph: 'on graph', totalSpent: 'spent', totalSpentYtd: 'ytd' };

// The row with 0 and 0 guards two rules: zeros still count as known and give a graph, and progress
// is 0 instead of NaN.
test.each([
  [0, 0, 'OPEN', { mode: 'graph', graphData: { progress: 0 } }],
  [120, 80, 'CLOSED', { mode: 'graph', graphData: { progress: 0.6, legendLabels: [{}, { label: 'spent' }] } }],
  [5, undefined, 'OPEN', { mode: 'availableBalanceOnly', singleValue: { amount: '$5.00', label: 'left' } }],
  [undefined, 5, 'OPEN', { mode: 'totalSpentYtdOnly', singleValue: { label: 'ytd' } }],
  [undefined, undefined, 'OPEN', { mode: 'none' }],
])('with %s left and %s spent, an account that is %s shows %j', (availableBalance, spent, code, shown) => {
  const distributions = { totalYtdDistributions: spent };
  const record = account({ balance: { availableBalance }, distributions, status: { code } });
  // toMatchObject compares the listed properties alone. The `{}` among the legend labels therefore
  // accepts any first entry, but the number of entries must still agree.
  expect(calculateDisplayData(record, labels)).toMatchObject(shown);
});

const titles = {
  timelineGracePeriodEnd: 'grace',
  timelinePlanStartDate: 'start',
  timelineSpendingDeadline: 'spend',
  timelineSubmitClaimDeadline: 'claim',
  timelineToday: 'today',
};

// Offsets in days for the plan start, the spending deadline and the claim deadline, in that order.
// The expected steps are in date order, so 'all ahead' lists claim (5) before spend (9).
test.each([
  ['in the middle', [-5, 5, 9], ['start completed', 'today current', 'spend unattended', 'claim unattended']],
  ['all ahead', [3, 9, 5], ['start unattended', 'claim current', 'spend unattended']],
  ['all over', [-9, -5, -3], ['start completed', 'spend completed', 'claim completed']],
  ['on the last day', [-9, -5, 0], ['start completed', 'spend completed', 'claim unattended', 'today current']],
])('dates %s', (_when, days, steps) => {
  const [planStartDate, spendingDeadlineDate, submitClaimDeadlineDate] = days.map((plus) =>
    DateTime.now().plus({ days: plus }).toISODate(),
  );
  const record = account({ timelines: { planStartDate, spendingDeadlineDate, submitClaimDeadlineDate } });
  const timeline = getAccountTimeline(record, titles);
  expect(timeline.map(({ status, title }) => `${title} ${status}`)).toEqual(steps);
  // At most one step may be current, and none once all dates are over.
  expect(timeline.filter(({ current }) => current)).toHaveLength(steps.join().includes('current') ? 1 : 0);
});

// The empty row shows the default value of 0 as currency.
test.each([
  [{ value: '12.50 each' }, '$12.50'],
  [{}, '$0.00'],
  [{ value: 'unknown' }, 'unknown'],
  [{ formatAsCurrency: false, value: 'Foundry Trust Bank' }, 'Foundry Trust Bank'],
])('the deposit %j reads %s', (row, text) => expect(formatDeposit({ fieldKey: '', label: '', ...row })).toBe(text));
