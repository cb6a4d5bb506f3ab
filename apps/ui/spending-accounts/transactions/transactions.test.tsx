/*
 * Checks the functions behind the list, the claim details and the printed page without rendering a
 * component. Accounts, transactions and details go through the model schemas first, so the
 * functions get parsed records. Dates are counted from the current day, because the transaction
 * window reads the clock itself.
 */
import { toPrintedPage } from '@microapps/runtime';
import {
  AccountTransactionSchema,
  SpendingAccountSchema,
  TransactionDetailsSchema,
} from '@models/lib/spending-accounts';
import { DateTime } from 'luxon';

import { spendingAccountsContent } from '../content';
import { toClaimTimeline } from '../transactionDetails/claimTimeline';
import { getClaimDetails } from '../transactionDetails/getClaimDetails';
import { explainWhatYouOwe } from './accountPayment';
import { toTransactionRows } from './transactionRows';
import { getTransactionWindow } from './transactionWindow';

const day = (days: number) => DateTime.now().plus({ days }).toISODate();

// Each expected triple is start, end and whether earlier dates remain, for one window and then
// two. With a start at -100, one window reaches -90 and leaves more; two would reach -180, so the
// start holds and nothing is left. The account that is over ends at its grace deadline, -20, yet
// its windows count back from the period's end at -50, giving -140 and -230.
test.each([
  ['goes on', { end: day(30), start: day(-100) }, [day(-90), day(0), true], [day(-100), day(0), false]],
  ['is over', { end: day(-50), start: day(-300) }, [day(-140), day(-20), true], [day(-230), day(-20), true]],
  ['has just begun', { end: undefined, start: day(-5) }, [day(-5), day(0), false], [day(-5), day(0), false]],
])('the transactions of an account that %s are read back to its start', (_state, effectivePeriod, first, second) => {
  const account = SpendingAccountSchema.parse({
    effectivePeriod,
    identifier: [],
    status: { code: 'OPEN' },
    timelines: { gracePeriodEndDate: effectivePeriod.end && day(-20) },
    type: { code: 'FSA' },
  });
  const windows = [1, 2].map((count) => getTransactionWindow(account, count));
  expect(windows.map(({ endDate, hasEarlier, startDate }) => [startDate, endDate, hasEarlier])).toEqual([
    first,
    second,
  ]);
});

// Past dates are completed, the first that is not past is current, and later ones are unattended.
// An undefined date yields no step, so three dates can give two.
test.each([
  [
    [-1, 1],
    ['completed', 'current'],
  ],
  [
    [-3, 0, 2],
    ['completed', 'current', 'unattended'],
  ],
  [
    [-3, -2, -1],
    ['completed', 'completed', 'completed'],
  ],
  [
    [2, undefined, 3],
    ['current', 'unattended'],
  ],
])('a claim with dates %j days from now has the steps %j', (days, statuses) => {
  const dates = days.map((plus, index) => ({ date: plus === undefined ? undefined : day(plus), label: `${index}` }));
  expect(toClaimTimeline(dates).map(({ status }) => status)).toEqual(statuses);
});

// The first service is empty, so a lookup that stopped there would miss C1.
test('a claim is found behind a service that has none', () => {
  const details = TransactionDetailsSchema.parse({
    patientResponsibility: 5,
    status: 'PAID',
    transactionServiceDetails: [{}, { claimServiceDetails: { claimNumber: 'C1', servicesRendered: [] } }],
  });
  expect(getClaimDetails(details)?.claimNumber).toBe('C1');
});

// The owed figure goes only to explainWhatYouOwe; the shown one is the row's own, -5 where a check
// or direct deposit pays the member back. The denied claim keeps 5 because its status rules out a
// reimbursement, and the last case shows a negative owed figure outranking the reimbursement text.
test.each([
  ['PAID', 'PROVIDER_PAYMENT', 0, 5, 'You paid $5.00 from your account. This is what is left.'],
  ['PARTIALLY_APPROVED', 'DIRECT_DEPOSIT', 10, -5, 'Your account pays $5.00 of this back to you.'],
  ['COMPLETED', 'CHECK', 5, -5, 'Your account pays $5.00 of this back to you.'],
  ['PAID', 'DEBIT_CARD', 10, 5, 'Your account pays $5.00 toward this claim.'],
  ['DENIED', 'DIRECT_DEPOSIT', 5, 5, 'This is your share after your plan has paid its part.'],
  ['COMPLETED', 'CHECK', -5, -5, 'This is the part that comes back to you.'],
])('a claim that is %s by %s with $%d owed shows %d, and why', (status, method, owed, whatYouPay, why) => {
  const transaction = AccountTransactionSchema.parse({
    amount: 5,
    category: 'MEDICAL',
    identifier: [],
    method,
    status,
    transactionDate: day(-3),
    type: 'CLAIM',
  });
  expect(toTransactionRows([transaction]).displayedTransactions).toMatchObject([{ amount: 5, whatYouPay }]);
  expect(explainWhatYouOwe(transaction, owed, spendingAccountsContent.EN.transactionStatusSection)).toBe(why);
});

// The rows get the ids T1, row-1 and row-2. Each amount equals its index, so reading 0, 1, 2
// through the map proves that no record replaced another.
test('transactions with one id, or none, keep rows of their own', () => {
  const ids = ['T1', 'T1', undefined];
  const transactions = ids.map((value, index) =>
    AccountTransactionSchema.parse({
      amount: index,
      category: 'MEDICAL',
      identifier: value ? [{ type: 'transactionId', value }] : [],
      status: 'PAID',
      transactionDate: day(-3),
      type: 'CARD',
    }),
  );
  const { displayedTransactions, transactionMap } = toTransactionRows(transactions);
  expect(displayedTransactions.map(({ id }) => transactionMap.get(id)?.amount)).toEqual([0, 1, 2]);
  expect(displayedTransactions.map(({ transactionId }) => transactionId)).toEqual(ids);
});

// Markup characters come out as entities in title, heading and cells, while $1, which can have a
// meaning in a replacement string, comes out as written.
test('what is printed stays text', () => {
  const page = toPrintedPage('A & B', [{ heading: '"x"', rows: [['<script>', '$1']] }], 'es');
  expect(page).toContain('<h1>A &amp; B</h1><h2>&quot;x&quot;</h2><table><tr><td>&lt;script&gt;</td><td>$1</td></tr>');
});
