/*
 * Checks the plain functions behind the account hooks, without rendering anything: the date text,
 * the id, the type's names, the sign-on attributes and the analytics properties. Accounts go
 * through the schema, so the functions get records in the shape that parsing gives. Expected dates
 * are built with the same formatter and the same style as the code under test, so the cases check
 * which dates appear and not how they are written.
 */
import { formatDate } from '@microapps/ui';
import { type AccountStatus, type SpendingAccount, SpendingAccountSchema } from '@models/lib/spending-accounts';
import { DateTime } from 'luxon';

import { formatAccountDate, getAccountId, showsStartOnly } from './accountRecord';
import { getAccountTypeDisplayName } from './accountTypeDisplay';
import { getAnalyticsProperties } from './getAnalyticsProperties';
import { mapSsoAttributes } from './useSpendingAccountSSO';

/**
 * Days are counted from the day of the run, so that a case stays in the past or the future
 * whenever it runs: -1 is yesterday, 0 is today.
 */
const day = (days: number) => DateTime.now().plus({ days }).toISODate();
const shown = (days: number) => formatDate(day(days), 'SHORT_WITH_LEADING_ZEROS');
/**
 * The given fields come last and replace a default as a whole, so a test that passes a status must
 * give its code too.
 */
const account = (fields: object = {}): SpendingAccount =>
  SpendingAccountSchema.parse({ identifier: [], status: { code: 'OPEN' }, type: { code: 'FSA' }, ...fields });

// The rows for OPEN mark the border: an end of today still shows the start alone, an end of
// yesterday shows both days, and a past end without a start shows nothing. The start is put in the
// effective period and the end in the service period, so the rows also show that one range can
// draw on both.
test.each([
  ['CLOSED', -9, -2, `${shown(-9)} - ${shown(-2)}`],
  ['CLOSED', undefined, -2, shown(-2)],
  ['OPEN', -9, 0, shown(-9)],
  ['OPEN', -9, -1, `${shown(-9)} - ${shown(-1)}`],
  ['OPEN', undefined, -1, ''],
  ['FUTURE_ACTIVE', 9, 20, shown(9)],
])('the dates of an account that is %s from %s to %s', (code, start, end, text) => {
  const servicePeriod = { end: end === undefined ? undefined : day(end) };
  const effectivePeriod = { start: start === undefined ? undefined : day(start) };
  expect(formatAccountDate(account({ effectivePeriod, servicePeriod, status: { code: code as AccountStatus } }))).toBe(
    text,
  );
});

// Both accounts yield a text of one date. Only the comparison with the start tells them apart.
test('the last day alone is not taken for the first', () => {
  const closed = (effectivePeriod: object) => account({ effectivePeriod, status: { code: 'CLOSED' } });
  expect(showsStartOnly(closed({ end: day(-2) }))).toBe(false);
  expect(showsStartOnly(closed({ start: day(-9) }))).toBe(true);
});

test('an account without an id of its own goes by its first', () => {
  const identifier = [{ type: 'cardNumber', value: '1' }];
  expect(getAccountId(account({ identifier }))).toBe('1');
  expect(getAccountId(account({ identifier: [...identifier, { type: 'accountId', value: '2' }] }))).toBe('2');
});

/**
 * LP has a transform and a name but no entry among the code names, which makes the lookup go on to
 * the second table.
 */
const tables = {
  accountTypeCodeDisplay: { FSA: 'Flexible' },
  accountTypeCodeTransform: { LP: 'LPFSA' },
  accountTypeNameDisplay: { LP: 'Limited' },
  defaultAccountType: 'Account',
};

// The expected texts are the code, the display name and the value. The last row is the one where
// the two names differ: CMT is in no table, so the display name is the record's own Commuter while
// the value stays CMT.
test.each([
  [{}, ['', 'Account', 'Account']],
  [{ code: '', text: 'Commuter' }, ['', 'Commuter', 'Commuter']],
  [{ code: 'fsa', display: 'Other' }, ['fsa', 'Flexible', 'Flexible']],
  [{ code: 'lp' }, ['LPFSA', 'Limited', 'Limited']],
  [{ code: 'CMT', display: 'Commuter' }, ['CMT', 'Commuter', 'CMT']],
])('the type %j is shown by %j', (type, [code, displayName, value]) => {
  expect(getAccountTypeDisplayName(type, tables)).toEqual({ code, displayName, value });
});

test('a sign-on and an event carry only what is known', () => {
  expect(mapSsoAttributes({ a: 'x', b: 2, c: undefined, d: true })).toEqual({ a: 'x', b: '2', d: 'true' });
  expect(mapSsoAttributes({ c: undefined })).toBeUndefined();

  expect(getAnalyticsProperties()).toEqual({ spendAccStatus: '', spendAccType: '', spendAccVendor: '' });
  // A vendor name of one space counts as blank, so the search goes on to the financial institution
  // and ends at its code, BANK.
  const supportingInfo = { carveoutContent: { vendorDisplay: ' ' } };
  expect(getAnalyticsProperties(account({ financialInstitution: { code: 'BANK' }, supportingInfo }))).toEqual({
    spendAccStatus: 'OPEN',
    spendAccType: 'FSA',
    spendAccVendor: 'BANK',
  });
});
