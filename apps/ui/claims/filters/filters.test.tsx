/*
 * Checks the filters from a claim record through to the list, the criteria for the back end and
 * the closing of chips. The claim helper parses a small record with the real schema and converts
 * it with toClaimSummaryItem, so the tests also depend on how names and dates are converted there.
 * Ages are counted back from today, because the default range ends today.
 */
import { ClaimSchema, ClaimStatus, ClaimType, PlanNetwork } from '@models/lib/claims';
import { type Code, PATIENT_VIEW_ONLY } from '@models/lib/common';
import { DateTime } from 'luxon';

import { getCodeName } from '../claim/claimRecord';
import { toClaimSummaryItem } from '../claim/toClaimSummaryItem';
import { claimsContent } from '../content';
import { type AppliedFilter, withoutFilter } from './appliedFilters';
import { filterClaims, getServerFilterCriteria } from './filterClaims';
import { buildDefaultFilterState, calculateStartDate, type ClaimsFilterState, toggledCode } from './filterState';

/**
 * Cut to the start of the day, like the claim dates in filterClaims, so that a claim can fall
 * exactly on either end of a range.
 */
const day = (daysAgo: number) => DateTime.now().startOf('day').minus({ days: daysAgo });

/**
 * Fields replace the defaults at the top level only: a provider passed here takes the place of the
 * whole default provider. daysAgo is taken out first, as it is not part of a record and just sets
 * the start of the period.
 */
const claim = (number: string, { daysAgo = 0, ...fields }: { daysAgo?: number } & Record<string, unknown> = {}) =>
  toClaimSummaryItem(
    ClaimSchema.parse({
      billablePeriod: { start: day(daysAgo).toISODate() },
      financialSummary: {},
      identifier: [{ type: 'claimNumber', value: number }],
      insurance: { coverage: {} },
      patient: { birthDate: '1990-02-03', name: { family: 'Alvarez', given: ['Maria', 'Luz'] } },
      provider: { service: { organizationName: 'ALDER CLINIC' } },
      status: { code: ClaimStatus.Approved },
      supportingInfo: {},
      type: { code: ClaimType.Medical },
      ...fields,
    }),
    claimsContent.EN.claimsSummary,
  );

const pharmacy = { type: { code: ClaimType.Pharmacy } };
/**
 * The ages are 3, 1, 2 and 900 days, so the given order is neither newest nor oldest first and a
 * sort shows in the result. B4 is too old for the default range.
 */
const claims = [
  claim('A1', {
    daysAgo: 3,
    provider: { service: { organizationName: 'ALDER CLINIC', professionalName: { text: 'Dr. Rowan' } } },
  }),
  claim('A2', { daysAgo: 1, status: { code: ClaimStatus.Denied } }),
  claim('B3', { daysAgo: 2, ...pharmacy, provider: { pharmacy: { organizationName: 'Corner Drugs' } } }),
  claim('B4', { daysAgo: 900 }),
];

// The first two cases differ on purpose: undefined keeps the given order and B4, while {} means
// the defaults, which drop B4 and sort by age to A2 (1 day), B3 (2) and A1 (3). The search with an
// accent and outer spaces still has to find Corner Drugs. A1 is found by its doctor and by its
// clinic, since both fields are searched.
test.each<[string, Partial<ClaimsFilterState> | undefined, string[]]>([
  ['nothing applied', undefined, ['A1', 'A2', 'B3', 'B4']],
  ['the defaults', {}, ['A2', 'B3', 'A1']],
  ['the oldest first', { selectedSortBy: 'oldest' }, ['A1', 'B3', 'A2']],
  ['a search for a provider', { searchQuery: ' cornér ' }, ['B3']],
  ['a search for a doctor of a clinic', { searchQuery: 'rowan' }, ['A1']],
  ['a search for that clinic', { searchQuery: 'alder' }, ['A2', 'A1']],
  [
    'a type and a status',
    { selectedClaimTypes: [{ code: ClaimType.Medical }], selectedStatuses: [{ code: ClaimStatus.Denied }] },
    ['A2'],
  ],
  ['both ends of the dates', { endDate: day(2), startDate: day(3) }, ['B3', 'A1']],
  ['an earlier start', { startDate: day(900) }, ['A2', 'B3', 'A1', 'B4']],
])('with %s the list shows the right claims', (_name, state, numbers) => {
  // An undefined state is passed on as it is; otherwise the case's fields are laid over the
  // defaults.
  const applied = state && buildDefaultFilterState(state);
  expect(filterClaims(claims, applied).map(({ claimNumber }) => claimNumber)).toEqual(numbers);
});

test('the back end gets the filters that have a value', () => {
  // The back end has no criterion for a search text, so the claim numbers go along with the
  // patient. Both claims are Maria's, yet she is sent once.
  const state = buildDefaultFilterState({ searchQuery: 'a', selectedMember: 'Maria Alvarez' });
  expect(getServerFilterCriteria(state, claims.slice(0, 2))).toEqual([
    { type: 'patient', value: ['Maria Alvarez,[1990-02-03]'] },
    { type: 'claimId', value: ['A1', 'A2'] },
  ]);
});

test('the claims of a father are not those of his son, of whom he has the name', () => {
  const born = (birthDate: string) => ({ patient: { birthDate, name: { family: 'Alvarez', given: ['Luis'] } } });
  const family = [claim('F1', born('1960-01-02')), claim('S1', born('1990-03-04')), claim('S2', born('1990-03-04'))];
  // The birth date in the choice decides: F1 has the same name but another date and falls out,
  // while S1 and S2 stay.
  const state = buildDefaultFilterState({ selectedMember: 'Luis Alvarez (03/04/1990)' });
  const shown = filterClaims(family, state);
  expect(shown.map(({ claimNumber }) => claimNumber)).toEqual(['S1', 'S2']);
  // The whole family is passed here instead of the filtered list, so the function itself has to
  // leave out the father's claim. The two claims of the son make one patient entry.
  expect(getServerFilterCriteria(state, family)).toEqual([{ type: 'patient', value: ['Luis Alvarez,[1990-03-04]'] }]);
});

const organization = (organizationName: string) => ({ organizationName });

// Each case has one claim and expects exactly one criterion. A provider goes by name when the
// claim has a plain one. A hidden name, a missing name and a pharmacy joined with its clinic are
// texts made for the screen, so the claim number goes instead. A network is sent by number too.
test.each<[string, Record<string, unknown>, Partial<ClaimsFilterState>, object]>([
  ['a provider', {}, { selectedProvider: 'Alder Clinic' }, { type: 'providerName', value: ['Alder Clinic'] }],
  [
    'a provider whose name is hidden',
    { provider: { service: organization(PATIENT_VIEW_ONLY) } },
    { selectedProvider: 'Only the patient can see this' },
    { type: 'claimId', value: ['A1'] },
  ],
  [
    'a provider without a name',
    { provider: {} },
    { selectedProvider: 'Provider not available' },
    { type: 'claimId', value: ['A1'] },
  ],
  [
    'a pharmacy and its clinic',
    { ...pharmacy, provider: { pharmacy: organization('Corner Drugs'), service: organization('Birch') } },
    { selectedProvider: 'Corner Drugs, Birch' },
    { type: 'claimId', value: ['A1'] },
  ],
  ['a network', {}, { planNetworks: [PlanNetwork.InNetwork] }, { type: 'claimId', value: ['A1'] }],
])('the back end is told of %s in words that it knows', (_name, fields, state, criterion) =>
  expect(getServerFilterCriteria(buildDefaultFilterState(state), [claim('A1', fields)])).toEqual([criterion]),
);

test('a provider is named as far as the member may know', () => {
  // The record says ALDER CLINIC. The converted form matters for filtering as well, since
  // filterClaims compares selectedProvider with serviceFrom by strict equality.
  expect(claims[0]?.serviceFrom).toBe('Alder Clinic');
  expect(claim('C1', { ...pharmacy, provider: {} }).serviceFrom).toBe('Provider not available');
  expect(claim('C2', { provider: { service: { organizationName: PATIENT_VIEW_ONLY } } }).serviceFrom).toBe(
    'Only the patient can see this',
  );
});

test('closing a chip drops what it names, and only that', () => {
  // The last two go by the same name.
  const names = { APPROVED: 'Approved', IN_REVIEW: 'Pending', PENDING: 'Pending' };
  // One function names statuses, types and networks alike, as withoutFilter looks at nothing but
  // the text.
  const name = (code: Code) => ({ id: code.code, text: getCodeName(code, names) });
  const getPlanNetworkConfig = (network: string) => name({ code: network });
  const options = { getClaimStatusConfig: name, getClaimTypeConfig: name, getPlanNetworkConfig };
  // X7 has no entry in names, so its text has to come from display for the chip "Appealed" to
  // match it.
  const [approved, appealed] = [{ code: ClaimStatus.Approved }, { code: 'X7', display: 'Appealed' }];
  const state = buildDefaultFilterState({
    selectedStatuses: [approved, { code: ClaimStatus.Pending }, { code: ClaimStatus.InReview }, appealed],
    startDate: day(5),
  });
  const close = (type: AppliedFilter['type'], value = '') => withoutFilter(state, { label: '', type, value }, options);
  // PENDING and IN_REVIEW both read "Pending", so one closed chip takes out two codes and leaves
  // the others in their order.
  expect(close('status', 'Pending')).toEqual({ selectedStatuses: [approved, appealed] });
  expect(close('status', 'Appealed').selectedStatuses).not.toContain(appealed);
  expect(close('dateRange').startDate).toEqual(buildDefaultFilterState().startDate);
});

test('a choice is taken and given back, and a range ends where the member says', () => {
  const [a, b] = [{ code: 'A' }, { code: 'B' }];
  // Adding B to [A] gives [A, B]. A copy of A then removes A, which holds only if codes are
  // compared by value.
  expect(toggledCode(toggledCode([a], b), { ...a })).toEqual([b]);
  expect(calculateStartDate(DateTime.fromISO('2026-03-31'), 'last30Days').toISODate()).toBe('2026-03-01');
});
