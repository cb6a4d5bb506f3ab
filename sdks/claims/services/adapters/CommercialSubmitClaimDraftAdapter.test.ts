/*
 * Checks the draft's round trip: the mock draft is read by CommercialClaimDraftAdapter, altered as
 * the form would alter it, and sent through CommercialSubmitClaimDraftAdapter. Most cases go
 * through submit, which lays changes over the read draft and passes both versions on. The
 * assertions then look at the marks on single values, the recalculated total and the one mark for
 * the whole claim.
 */
import { DateTime } from 'luxon';

import { formatDate } from '@core/format';

import { draft } from '../../mocks/draft';
import type { ClaimDraft, ClaimDraftDetail } from '../types';
import { CommercialClaimDraftAdapter } from './CommercialClaimDraftAdapter';
import { CommercialSubmitClaimDraftAdapter } from './CommercialSubmitClaimDraftAdapter';

/**
 * Read once and shared by the tests below, so a test must build changed copies and leave this
 * object and its lines as they are.
 */
const original = new CommercialClaimDraftAdapter().transformResponse(draft);
const lines = original.claimDraftDetails ?? [];

/**
 * The changes are laid over the original at the top level only: a nested object such as
 * providerData replaces the whole one, so a test that alters one field has to spread the rest
 * itself.
 */
function submit(changes: ClaimDraft, originalClaimDraft = original) {
  const request = {
    finalClaimDraft: { ...originalClaimDraft, ...changes },
    onlineClaimFormValues: {},
    originalClaimDraft,
  };
  return new CommercialSubmitClaimDraftAdapter().transformRequest(request);
}

/**
 * Copies the line at the zero-based index with the change laid over it and passes the other lines
 * on untouched, so a mark can come from that one line only.
 */
const withLine = (index: number, change: ClaimDraftDetail): ClaimDraft => ({
  claimDraftDetails: lines.map((line, position) => (position === index ? { ...line, ...change } : line)),
});

// The form holds amounts as text. '45.50' has to compare equal to the 45.5 read from the wire,
// both on the line and in the total, or opening a draft would already mark it.
test('a draft that the member only looked at carries no change mark', () => {
  const body = submit(withLine(1, { billAmount: '45.50' }));
  expect(JSON.stringify(body)).not.toContain('"valueChanged":true');
  expect(body.claimChangedByUser).toBe(false);
});

test('a number of units is read as the text that the form holds', () => {
  const body = { ...draft, claimLine: [{ id: 'line-1', unitOfOccurance: 2 }] };
  expect(new CommercialClaimDraftAdapter().transformResponse(body).claimDraftDetails).toMatchObject([
    { unitOfOccurance: '2' },
  ]);
});

// Midnight at +14:00 is still 10:00 on March 4 in UTC. Converting the time to another zone before
// taking the day would give the wrong date, so both the header and the line must keep March 5.
test('a bill counts by the day that it names, also where nothing else could be read', () => {
  const day = '2026-03-05T00:00:00+14:00';
  const claimLine = [{ fromDate: day, id: 'line-1' }];
  const body = { ...draft, claimHeader: { dateOfService: day }, claimLine, diagnosisArea: {}, warnings: {} };
  const read = new CommercialClaimDraftAdapter().transformResponse(body);
  expect(read).toMatchObject({ diagnosisArea: { diagnosisCodes: [] }, warnings: { scenarios: [] } });
  expect(formatDate(read.dateOfService)).toBe('03/05/2026');
  expect(submit({}, read).claimLine).toMatchObject([{ fromDate: { value: '2026-03-05', valueChanged: false } }]);
});

// The removed line stays in the list with deleteInd set, which keeps the third line at its own
// position for the comparison. Its 45.5 leaves the total, so 245.5 becomes 200.
test('a corrected code and a removed line are marked on their own lines', () => {
  const [first, second, third] = lines;
  const body = submit({
    claimDraftDetails: [{ ...first, procedureCode: '99214' }, { ...second, deletedClaimLine: true }, { ...third }],
  });
  expect(body.claimLine.map(({ deleteInd, procedureCode }) => [procedureCode, deleteInd])).toEqual([
    [{ prevValue: '99213', value: '99214', valueChanged: true }, undefined],
    [{ value: '87880', valueChanged: false }, true],
    [{ value: '36415', valueChanged: false }, undefined],
  ]);
  expect(body.claimHeader.totalAmount).toEqual({ prevValue: 245.5, value: 200, valueChanged: true });
});

// Each expected total is also set as the original's total, so valueChanged stays false only if the
// calculation arrives at exactly that number. Unrounded, 0.1 + 0.2 gives 0.30000000000000004 and
// the first row would fail.
test.each<[string, ClaimDraft, number]>([
  ['rounded to cents', { claimDraftDetails: [{ billAmount: 0.1 }, { billAmount: '0.2' }] }, 0.3],
  ['nothing when every line is removed', { claimDraftDetails: [{ billAmount: 5, deletedClaimLine: true }] }, 0],
  ['the extracted one without lines', { claimDraftDetails: undefined, totalAmount: 125.5 }, 125.5],
  ['the extracted one with an empty list of lines', { claimDraftDetails: [], totalAmount: 125.5 }, 125.5],
  [
    'purchase and tax for a test kit',
    { covidPurchaseAmount: '23.98', covidSalesTaxAmount: 2.09, extractDataFlags: { covidClaim: true } },
    26.07,
  ],
])('the total is %s', (_case, changes, total) => {
  expect(submit({ ...changes }, { ...original, totalAmount: total }).claimHeader.totalAmount).toEqual({
    value: total,
    valueChanged: false,
  });
});

// For equipment, purchaseOrRental takes the first place again and pushes the listed codes back by
// one, the reverse of the reading adapter. Without the equipment flag 'RR' is not sent at all.
test.each([
  ['25,59,GT', false, ['25', '59', 'GT', undefined]],
  ['25,59,GT', true, ['RR', '25', '59', 'GT']],
  ['', false, ['', '', undefined, undefined]],
])('the modifiers "%s" (equipment: %s) go out as %j', (modifierCode, durableMedicalEquipmentIndicator, expected) => {
  const [line] = submit({
    ...withLine(0, { modifierCode, purchaseOrRental: 'RR' }),
    extractDataFlags: { durableMedicalEquipmentIndicator },
  }).claimLine;
  expect(
    [line?.modifierCode, line?.modifierCodeOne, line?.modifierCodeTwo, line?.modifierCodeThree].map(
      (sent) => sent?.value,
    ),
  ).toEqual(expected);
});

// The bare line gets its number from its position, counted from 1, and both days from the draft's
// date of service.
test('a line without dates or number takes them from the draft', () => {
  const [line] = submit({ claimDraftDetails: [{}], dateOfService: DateTime.local(2024, 3, 15) }).claimLine;
  expect(line).toMatchObject({
    fromDate: { value: '2024-03-15' },
    lineNumber: { value: '1' },
    toDate: { value: '2024-03-15' },
  });
});

const codes = (...texts: string[]) => ({
  diagnosisArea: { diagnosisCodes: texts.map((diagnosisCode) => ({ diagnosisCode })) },
});

// The last column tells whether the change marks the whole claim. A later diagnosis, a line's last
// day and the city are left out of that mark on purpose.
test.each<[string, ClaimDraft, boolean]>([
  ['the first diagnosis', codes('R05.1'), true],
  ['a later diagnosis', codes('J02.9', 'R05.1'), false],
  ['a modifier taken away', withLine(0, { modifierCode: '' }), true],
  ['the last day of a line', withLine(0, { toDate: DateTime.local(2020, 1, 1) }), false],
  ['the tax ID', { providerData: { ...original.providerData, taxId: '1' } }, true],
  [
    'the city',
    { providerData: { ...original.providerData, address: { ...original.providerData?.address, city: 'Davis' } } },
    false,
  ],
])('a change of %s', (_what, changes, counts) => {
  expect(submit(changes).claimChangedByUser).toBe(counts);
});

// Both address lines are joined into one text, and the ordering address repeats the provider's
// own.
test('only ordered work names the ordering address', () => {
  const providerData = { address: { streetAddress1: '12 Main St', streetAddress2: 'Suite 4' } };
  expect(submit({ providerData }).providerData).not.toHaveProperty('orderingProviderStateAddress');
  const sent = submit({ extractDataFlags: { isIndependentLabWork: true }, providerData }).providerData;
  expect([sent.streetAddress.value, sent.orderingProviderStateAddress?.value]).toEqual([
    '12 Main St, Suite 4',
    '12 Main St, Suite 4',
  ]);
});

// Spreading copies keys that hold undefined, so these changes blank out the original's values. The
// id is checked before the status.
test('a draft needs its id and status', () => {
  expect(() => submit({ submissionId: undefined })).toThrow('submissionId missing in claim draft');
  expect(() => submit({ status: undefined })).toThrow('claim status missing in claim draft');
});
