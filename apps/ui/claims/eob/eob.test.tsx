import { readAnswer } from '@microapps/runtime/rpc/readAnswer';
import { EobLevelType, type EobSummary, EobSummaryListSchema, EobSummarySchema, Feature } from '@models/lib/claims';
import { PATIENT_VIEW_ONLY } from '@models/lib/common';
import { DateTime } from 'luxon';

import { claimsContent } from '../content';
import { applyEobFilters, buildDefaultEobFilters, type EobFilterState } from '../eobFilters/filterEobs';
import { toStatements } from '../eobStatements/StatementDates';
import { filterStatements } from '../eobStatements/statementRanges';
import { toEobSections } from '../eobSummary/EobSummaryCard';
import { distinctChoices } from '../eobSummary/useEobSummaryListHeader';
import { toEobRows } from '../eobSummary/useEobSummaryTable';
import { getEobCards } from './eobCards';
import { findEobOfClaim, getEobButtonLabel, getProviderName } from './eobRecords';

const monthsAgo = (months: number) => DateTime.now().startOf('day').minus({ months }).toISODate();

const claim = (number: string, { end = 1, provider = 'Dr. Alder', start = 1, uid = number } = {}) => ({
  billablePeriod: { end: monthsAgo(end), start: monthsAgo(start) },
  identifier: [
    { type: 'claimNumber', value: number },
    { type: 'claimUid', value: uid },
  ],
  patient: { name: { family: 'Alvarez', given: ['Maria'] } },
  provider: { billing: { professionalName: { text: provider } } },
});

const eob = (identifier: string | undefined, fields: object = {}): EobSummary =>
  EobSummarySchema.parse({ claim: [claim(`${identifier}1`)], created: monthsAgo(1), identifier, ...fields });

const ids = (eobs: readonly EobSummary[]) => eobs.map(({ identifier }) => identifier).join('');

test.each<[string, Partial<EobFilterState>, string]>([
  ['the defaults', {}, 'ABCD'],
  ['the most recent first', { selectedClaimTypes: ['MOST_RECENT'] }, 'CABD'],
  ['the oldest first', { selectedClaimTypes: ['OLDEST'] }, 'BACD'],
  ['a preset, which counts the first day of a service', { serviceDateRange: 'last24Months' }, 'ACD'],
  ['a range of the member’s choice', { startDate: DateTime.now().minus({ months: 4 }) }, 'ACD'],
  ['a range that ends before it starts', { endDate: DateTime.now().minus({ years: 9 }) }, 'ABCD'],
  ['a search for a provider', { searchQuery: 'BIRCH' }, 'C'],
  ['a search without the accent', { searchQuery: ' bírch ' }, 'C'],
  ['a search for a claim', { searchQuery: 'b1' }, 'B'],
  ['a member', { selectedMember: 'Luis' }, 'D'],
  ['one of two namesakes', { selectedMember: 'Luis (03/04/1990)' }, 'D'],
  ['a provider, however the name is written', { selectedProvider: 'DR. ALDER' }, 'ABD'],
])('with %s the list shows the right EOBs', (_name, state, shown) => {
  const eobs = [
    eob('A', { created: monthsAgo(3) }),
    eob('B', { claim: [claim('B1', { end: 20, start: 25 })], created: monthsAgo(19) }),
    eob('C', { claim: [claim('C1', { provider: 'Dr. Birch' })] }),
    eob('D', { created: undefined, patient: { name: 'Luis' } }),
    eob('E', { claim: [claim('E1', { end: 25, start: 25 })] }),
  ];
  expect(ids(applyEobFilters(eobs, { ...buildDefaultEobFilters(), ...state })).replace('E', '')).toBe(shown);
});

test('an EOB whose dates have a time is among the others', () => {
  const date = `${monthsAgo(1)}T00:00:00Z`;
  const timed = { claim: [{ ...claim('A1'), billablePeriod: { end: date, start: date } }], created: date };
  const { eobList = [] } = EobSummaryListSchema.parse(readAnswer(EobSummaryListSchema, { eobList: [timed] }).data);
  expect(applyEobFilters(eobList, buildDefaultEobFilters())).toHaveLength(1);
});

test('a person whose name is written in two ways is one choice', () => {
  const choices = ['DR. ALDER', 'Dr. Birch', 'Dr. Alder'].map((value) => ({ label: value, value }));
  expect(distinctChoices(choices).map(({ label }) => label)).toEqual(['Dr. Alder', 'Dr. Birch']);
});

test('the table has one row for each claim, and the cards one for each EOB', () => {
  const again = eob('A', { claim: [claim('A1'), claim('A2', { end: 3, start: 4 })] });
  const eobs = [eob('A'), again, eob('B', { claim: undefined })];
  const rows = toEobRows(eobs);
  expect(rows.map(({ claimNumber, isFirst }) => [claimNumber, isFirst])).toEqual([
    ['A1', true],
    ['A2', false],
  ]);
  expect(rows[0]?.groupServiceStart?.toISODate()).toBe(monthsAgo(4));
  expect(rows[0]?.groupServiceEnd?.toISODate()).toBe(monthsAgo(1));
  expect(toEobSections(eobs)).toMatchObject([{ data: [{ claims: [{ claimId: 'A1' }], eobId: 'A' }] }]);
});

test('EOBs without an id stay apart', () => {
  const eobs = ['C1', 'C2'].map((number) => eob(undefined, { claim: [claim(number)] }));
  expect(toEobRows(eobs).map(({ claimNumber, isFirst }) => [claimNumber, isFirst])).toEqual([
    ['C1', true],
    ['C2', true],
  ]);
  expect(toEobSections(eobs)).toMatchObject([
    { data: [{ claims: [{ claimId: 'C1' }] }, { claims: [{ claimId: 'C2' }] }] },
  ]);
});

test('a provider whom only the patient may see has no name for others', () => {
  const { claim: claims = [] } = eob('A', { claim: [claim('A1'), claim('A2', { provider: PATIENT_VIEW_ONLY })] });
  expect(claims.map(getProviderName)).toEqual(['Dr. Alder', '']);
});

test.each([
  [{ name: '  ' }, true, 'Download EOB'],
  [{ name: 'March' }, true, 'March'],
  [{ name: 'March' }, false, 'Download EOB'],
  [
    { supportingInfo: { claimProcessDate: '2025-03-31', eobLevelType: EobLevelType.Monthly } },
    true,
    'Mar 2025 monthly EOB',
  ],
  [{ supportingInfo: { claimProcessDate: '2025-03-31', eobLevelType: EobLevelType.Monthly } }, false, 'Download EOB'],
  [{ eobSubType: 'CHECK' }, true, 'Download EOB and check'],
  [{ eobSubType: 'CHECK', supportingInfo: { eobSubType: 'HEALTH_CARE_SUMMARY' } }, true, 'Download EOB'],
])('the button of an EOB with %j says what it is (monthly ones: %s)', (fields, hasMonthlyEob, label) =>
  expect(getEobButtonLabel(eob('A', fields), claimsContent.EN.eobItemCard, { hasMonthlyEob })).toBe(label),
);

test('the button of a monthly EOB reads as Spanish does', () => {
  const monthly = eob('A', { supportingInfo: { claimProcessDate: '2025-03-31', eobLevelType: EobLevelType.Monthly } });
  const options = { hasMonthlyEob: true, language: 'es' } as const;
  const texts = claimsContent.ES.eobItemCard;
  expect(getEobButtonLabel(monthly, texts, options)).toBe('EOB mensual de mar 2025');
  expect(getEobButtonLabel(monthly, { ...texts, monthlyEob: 'EOB mensual' }, options)).toBe('mar 2025 EOB mensual');
});

test('statements within the range are listed, the newest first', () => {
  const eobs = [eob('A', { created: monthsAgo(5) }), eob('B'), eob(''), eob('C', { created: undefined })];
  expect(toStatements(filterStatements(eobs, 'last6Months')).map(({ identifier }) => identifier)).toEqual(['B', 'A']);
  expect(toStatements(filterStatements(eobs, 'last3Months'))).toHaveLength(1);
});

test('a card says what the member’s plan has', () => {
  const describe = (...features: Feature[]) =>
    getEobCards(claimsContent.EN.eobLanding.cards, new Set(features)).map(({ details }) => details.button);
  expect(describe()).toEqual([]);
  expect(describe(Feature.EOB_CENTER)).toEqual(['View EOBs', 'View EOBs', 'View claims', 'View claims', 'View EOBs']);
  expect(describe(Feature.EOB_CENTER, Feature.EOB_VISION_DOWNLOAD, Feature.EOB_INTEGRATED_PHARMACY)).toEqual([
    'View EOBs',
    'View EOBs',
    'View EOBs',
    'View statements',
    'View EOBs',
  ]);
});

test('a claim’s own EOB goes before a monthly one, which stands in where there is no other', () => {
  const monthly = eob('A', { claim: [claim('1'), claim('2')], supportingInfo: { eobLevelType: EobLevelType.Monthly } });
  const eobs = [monthly, eob('B', { claim: [claim('2')] })];
  expect(['1', '2', '3'].map((number) => findEobOfClaim(eobs, number)?.identifier)).toEqual(['A', 'B', undefined]);
});
