/*
 * Drives the health records services through their public methods, with canned answers in place of
 * the back end. Answers are keyed by endpoint name and may be a value, a function of the call or
 * an error. The tests check what callers receive and, through the recorded calls, which requests
 * were made, which is how caching and refreshing become visible. Two tables cover the reading of
 * numbers and lab results on their own.
 */
import { Settings } from 'luxon';

import { buildService, type CannedAnswers, httpError } from '@testing/service';

import { defaultContent } from '../content';
import { mockLabReport, mockObservation, mockPractitioner } from '../mocks';
import { readNumber } from './adapters/readNumber';
import {
  CommercialMyHealthRecordsService,
  type MyHealthRecordsService,
  TolvaMyHealthRecordsService,
} from './MyHealthRecordsService';
import { CategoryType, type MyHealthRecordsServiceContext } from './types';
import type { ConditionWire, LabReportWire, ObservationWire } from './wire';

const LABS = 'GET_DIAGNOSTIC_REPORTS';
/**
 * The quotes in the name show whether it is escaped when it is written into a query.
 */
const test1 = { code: 'A', name: 'Test "A"' };

/**
 * Builds a service around the given answers. The same `answers` object is returned, so a test can
 * swap an answer between two calls.
 */
function setUp(
  answers: CannedAnswers,
  Service:
    | typeof CommercialMyHealthRecordsService
    | typeof TolvaMyHealthRecordsService = CommercialMyHealthRecordsService,
) {
  const { calls, service } = buildService<MyHealthRecordsService, MyHealthRecordsServiceContext>(Service, {
    answers,
    content: defaultContent.EN,
  });
  return {
    answers,
    // The bodies sent to one endpoint, in the order of the calls.
    bodiesOf: (key: string) => calls.filter((call) => call.key === key).map(({ body }) => body),
    service,
  };
}

/**
 * Reads the page token out of the query text, since a GraphQL body has no separate field for it.
 */
const pageOf = (body: unknown) => /page: "(.*?)"/.exec((body as { query: string }).query)?.[1];
/**
 * The later tokens are words, so a service that counted pages up instead of passing the token on
 * would fail.
 */
const PAGES = ['1', 'second', 'third'];

/** 22 reports in three pages; the twelfth holds test A. */
const labPages =
  (favorite = false) =>
  ({ body }: { body: unknown }) => {
    // Dates fall from January 31 to January 10 as ids rise from 1 to 22, so the entries are
    // already newest first. Index 11 is id 12, dated January 20, and lands on the second page.
    const entries = Array.from({ length: 22 }, (_unused, index): LabReportWire => {
      const observation = { ...mockObservation, code: index === 11 ? 'A' : 'B', favorite };
      return { ...mockLabReport, date: `2024-01-${31 - index}`, id: `${index + 1}`, observations: [observation] };
    });
    // The token "second" gives page 1, which is entries 10 to 19 and the next token "third". The
    // third page has two entries and a null token. An unknown token gives -1 and an empty page.
    const page = PAGES.indexOf(pageOf(body) ?? '');
    const meta = { next: PAGES[page + 1] ?? null };
    return { data: { diagnosticReports: { entries: entries.slice(page * 10, page * 10 + 10), meta } } };
  };

// The argument 10 or 20 is the number of records loaded so far. It leads to the token that came
// with the page before, and the answer holds the earlier records too.
test('a page is asked for by the token of the one before it, and answered with those before it', async () => {
  const { bodiesOf, service } = setUp({ [LABS]: labPages() });
  expect((await service.getDiagnosticReportsForMember('m')).paginationToken).toBe('second');
  await service.getDiagnosticReportsForMember('m', 10);
  const all = await service.getDiagnosticReportsForMember('m', 20);
  expect(all.items.map(({ id }) => id)).toEqual(Array.from({ length: 22 }, (_unused, index) => `${index + 1}`));
  expect(all.paginationToken).toBeUndefined();

  // The repeated request for "m" is answered from the cache and adds no call. The other member has
  // a list of their own, which starts at page "1".
  await service.getDiagnosticReportsForMember('m');
  await service.getDiagnosticReportsForMember('other');
  expect(bodiesOf(LABS).map(pageOf)).toEqual([...PAGES, '1']);
});

test('a new favorite refreshes only the page that shows its test', async () => {
  const { answers, bodiesOf, service } = setUp({ [LABS]: labPages(), UPDATE_MHR_PREFERENCES: { data: {} } });
  for (const loaded of [0, 10, 20]) await service.getDiagnosticReportsForMember('m', loaded);
  // From here on the back end marks all tests as favorites, so a page that was fetched again
  // differs from one that was kept.
  answers[LABS] = labPages(true);
  await service.updatePreferences(test1, 'm');

  expect(bodiesOf('UPDATE_MHR_PREFERENCES')).toEqual([
    { query: expect.stringContaining(String.raw`code: "A", mcid: "m", name: "Test \"A\"", preferenceType: LABS`) },
  ]);
  expect(bodiesOf(LABS).map(pageOf)).toEqual([...PAGES, 'second']);
  const { items } = await service.getDiagnosticReportsForMember('m', 20);
  // Items 11 to 20 carry the flag. The first and third pages still come from the cache with the
  // old value.
  expect(items.filter(({ observations }) => observations?.[0]?.favorite)).toEqual(items.slice(10, 20));
});

test('a stored favorite stays stored when the refresh fails, and the list has no gap afterwards', async () => {
  const { answers, service } = setUp({ [LABS]: labPages(), UPDATE_MHR_PREFERENCES: { data: {} } });
  await service.getDiagnosticReportsForMember('m');
  await service.getDiagnosticReportsForMember('m', 10);
  // Just the reports fail now. The preference endpoint keeps its good answer, so the change itself
  // goes through.
  answers[LABS] = httpError(500);
  await expect(service.updatePreferences(test1, 'm')).resolves.toBeUndefined();

  // Twenty items mean that both pages are present again; ten would mean that one is missing.
  answers[LABS] = labPages();
  expect((await service.getDiagnosticReportsForMember('m', 10)).items).toHaveLength(20);
});

// The call itself succeeds here, so the errors inside the answer are what has to make the change
// fail.
test.each(['updatePreferences', 'deletePreferences'] as const)(
  '%s fails when its answer names errors',
  async (change) => {
    const refused = { errors: [{ message: 'no' }] };
    const { service } = setUp({ DELETE_MHR_PREFERENCES: refused, UPDATE_MHR_PREFERENCES: refused });
    await expect(service[change](test1, 'm')).rejects.toThrow('The favorite was not changed');
  },
);

/**
 * An object with nothing in it, which has to be read as no practitioner at all.
 */
const emptyPractitioner = { address: [], fax: [], name: null, phone: [], specialty: null };

// Each row pairs a service with the request it should send and the place where its conditions keep
// the practitioner: `prescriber` for the one, `claim.practitioner` for the other.
test.each([
  [CommercialMyHealthRecordsService, { mcid: 'm', page: '1' }, (prescriber: object) => ({ prescriber })],
  [
    TolvaMyHealthRecordsService,
    { query: expect.stringContaining('conditions(mcid: "m", page: "1"') },
    (practitioner: object) => ({ claim: { practitioner } }),
  ],
])('%p reads its own kind of conditions', async (Service, request, treatedBy) => {
  // The entries are out of order on purpose. They should come back newest first with the undated
  // one last, and "soon" should become an empty date.
  const entries: ConditionWire[] = [
    { date: '2023-04-05T23:00:00Z', id: null, name: 'older', ...treatedBy({ ...mockPractitioner, address: [] }) },
    { date: '2024-01-01', id: '2', name: 'newer', ...treatedBy(emptyPractitioner) },
    { date: 'soon', id: '3', name: 'undated' },
  ];
  const { bodiesOf, service } = setUp({ GET_MEDICAL_CONDITIONS: { data: { conditions: { entries } } } }, Service);
  const { items } = await service.getMedicalConditions('m');
  expect(bodiesOf('GET_MEDICAL_CONDITIONS')).toEqual([request]);
  expect(items.map(({ date, name }) => [name, date])).toEqual([
    ['newer', '01/01/2024'],
    ['older', '04/05/2023'],
    ['undated', ''],
  ]);
  expect(items[0]?.practitioner).toBeUndefined();
  expect(items[1]?.practitioner).toMatchObject({ address: undefined, name: 'Priya Raman', phone: '9165550171' });
});

// One answer has null in place of the list and the other lacks the field. Showing either as empty
// would tell the member that there are no records.
test('an answer without its list is a failure, not an empty list', async () => {
  const { service } = setUp({
    GET_IMMUNIZATIONS: { data: { immunizations: null } },
    GET_MHR_PREFERENCES: { data: {} },
  });
  await expect(service.getImmunizationsForMember('m')).rejects.toThrow(/immunizations data/);
  await expect(service.listPreferences('m')).rejects.toThrow(/list preferences data/);
});

// A text counts as a number only as a whole, apart from a unit or flag behind it. Reading the
// leading digits alone would turn "1:160" into 1 and "3-5" into 3. A comma has to group three
// digits, so "1,200" is 1200 and "1,23" is no number.
test.each([
  ['5.4 H', 5.4],
  ['0', 0],
  ['-2.5', -2.5],
  ['.5', 0.5],
  ['12.5 mg', 12.5],
  ['1:160', undefined],
  ['3-5', undefined],
  ['120 / 80', undefined],
  ['1,200', 1200],
  ['1,23', undefined],
  ['2+', undefined],
  ['<0.5', undefined],
  ['Negative', undefined],
  ['', undefined],
  [null, undefined],
])('%j reads as the number %j', (text, number) => expect(readNumber(text)).toBe(number));

// Each row overrides fields of the mock result and lists the fields to expect. A missing low bound
// counts as 0, but a missing or zero high bound leaves no range. A unit inside the value is used
// where the result has none. The "L" in "3.1 L" is the unit if the result's unit is "L" or "l",
// and a flag if it is "g/dL".
test.each<[Partial<ObservationWire>, object]>([
  [
    { range: null, value: '0' },
    { range: undefined, value: 0 },
  ],
  [
    { range: { high: '5', low: null }, value: '1:160' },
    { range: { max: 5, min: 0 }, value: '1:160' },
  ],
  [
    { range: { high: '0', low: '1' }, value: '' },
    { range: undefined, value: null },
  ],
  [{ range: { high: '1,200\r\n', low: '1' } }, { range: { max: 1200, min: 1 } }],
  [{ range: { high: '<100', low: null } }, { limits: { max: 100 }, range: { max: 100, min: 0 } }],
  [{ range: { high: '>60', low: null } }, { limits: {}, range: undefined }],
  [{ range: { high: null, low: '40' } }, { limits: { max: undefined, min: 40 }, range: undefined }],
  [
    { unit: '', value: '140 mg/dL' },
    { unit: 'mg/dL', value: 140 },
  ],
  [
    { unit: 'g/L', value: '140 mg/dL' },
    { unit: 'g/L', value: 140 },
  ],
  [
    { interpretation: null, unit: 'L', value: '3.1 L' },
    { interpretation: undefined, unit: 'L', value: 3.1 },
  ],
  [
    { interpretation: null, unit: 'l', value: '3.1 L' },
    { interpretation: undefined, unit: 'l', value: 3.1 },
  ],
  [
    { interpretation: null, unit: 'g/dL', value: '3.1 L' },
    { interpretation: 'L', unit: 'g/dL', value: 3.1 },
  ],
  [{ value: '2+' }, { value: '2+' }],
  [{ notes: 'fasting   only\n\nplease' }, { notes: 'fasting only\nplease' }],
])('a result with %j is read as %j', async (wire, expected) => {
  // The null entry has to be dropped, since one result is expected below.
  const observations = [null, { ...mockObservation, ...wire }];
  const { service } = setUp({
    [LABS]: { data: { diagnosticReports: { entries: [{ ...mockLabReport, observations }] } } },
  });
  expect((await service.getDiagnosticReportsForMember('m')).items[0]?.observations).toEqual([
    expect.objectContaining(expected),
  ]);
});

test('a result and a medicine keep their day west of Greenwich, and a visit its moment', async () => {
  // Midnight UTC on July 3 is 8 p.m. on July 2 in this zone, so a day that is read as a moment
  // would slip back by one.
  Settings.defaultZone = 'America/New_York';
  const midnight = '2024-07-03T00:00:00Z';
  const medicine = { name: 'Aspirin', preparedOn: midnight, whenHandedOver: midnight };
  const { service } = setUp({
    [LABS]: { data: { diagnosticReports: { entries: [{ ...mockLabReport, date: midnight }] } } },
    GET_MHR_MEDICATIONS: { data: { medicationDispenses: { entries: [medicine] } } },
    GET_VIRTUAL_VISITS: { data: { encounters: { entries: [{ id: '1', period: { start: midnight } }] } } },
  });
  const [[result], [handedOver], [visit]] = await Promise.all([
    service.getDiagnosticReportsForMember('m').then(({ items }) => items),
    service.getMedications('m').then(({ items }) => items),
    service.getPastVisits('m'),
  ]);
  const days = [result?.observedOn, handedOver?.handedOverOn, handedOver?.preparedOn, visit?.date];
  // The first three are calendar days and stay July 3. The visit is a moment, so it shows the
  // local day, July 2.
  expect(days.map((day) => day?.toISODate())).toEqual(['2024-07-03', '2024-07-03', '2024-07-03', '2024-07-02']);
  // The zone is a global setting of Luxon, so it is put back for the tests that follow.
  Settings.defaultZone = 'system';
});

test('a visit without period, patient or provider leaves out that piece alone', async () => {
  // The first visit lacks a provider; the second has null for its period, patient and provider.
  const entries = [
    { id: '1', location: 'KMD', patient: { firstName: 'Ann', lastName: 'Lee' }, period: { start: '2024-07-03' } },
    { id: '2', location: 'Main Street', patient: null, period: null, provider: null },
  ];
  const { service } = setUp({ GET_VIRTUAL_VISITS: { data: { encounters: { entries } } } });
  const [virtual, bare] = await service.getPastVisits('m');
  expect(virtual).toMatchObject({ location: 'Virtual visit', visitReason: 'Visit for Ann Lee' });
  expect(bare).toMatchObject({ diagnoses: [], location: 'Main Street', visitReason: '' });
  // A missing period gives an invalid date, not undefined, so users of the visit have to check
  // `isValid`.
  expect(bare?.date.isValid).toBe(false);
});

test('a download names the ticked kinds of records and its period', async () => {
  // Months count from 0, so this is noon on March 15, 2024, local time.
  jest.useFakeTimers({ now: new Date(2024, 2, 15, 12) });
  const { bodiesOf, service } = setUp({ GET_HEALTH_RECORDS: new Blob() });
  const { CONDITIONS, IMMUNIZATIONS, MEDICATIONS } = CategoryType;
  const category = [CONDITIONS, IMMUNIZATIONS, MEDICATIONS].map((categoryType) => ({
    categoryType,
    isChecked: categoryType !== IMMUNIZATIONS,
  }));
  await service.getHealthRecords({ category, range: 6, userId: 'child' });
  // The period ends yesterday, on March 14, but its six months are counted back from today, which
  // gives September 15. The unticked immunizations are left out.
  expect(bodiesOf('GET_HEALTH_RECORDS')).toEqual([
    { include: [CONDITIONS, MEDICATIONS], mcid: 'child', period: { end: '2024-03-14', start: '2023-09-15' } },
  ]);
  jest.useRealTimers();
});
