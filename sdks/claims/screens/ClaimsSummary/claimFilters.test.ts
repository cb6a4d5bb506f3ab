/*
 * Tests how claims are filtered, grouped by month and put into words for a screen reader. Four
 * sample claims sit on the edges of periods and differ in network, status and provider spelling.
 * The filters are built from them and then applied to them, so that both the choices and what they
 * keep are checked. Flags are passed in by name, which lets a test run with the whole feature set
 * or with none.
 */
import { DateTime } from 'luxon';

import { Features } from '@core/features';
import { Claims } from '@core/models';

import { groupByMonthAndYear } from '../../components/List/groupByMonthAndYear';
import { GroupName } from '../../components/List/refinement';
import { defaultContent } from '../../content';
import { type Claim, ClaimsFeatures, SENSITIVE_PROVIDER_NAME } from '../../contract';
import { createFilters, getStartDate } from './claimFilters';
import { getListItemLabel } from './getListItemLabel';

const { APPROVED, DENIED } = Claims.ClaimStatusCode;
const contextWith = (flags: string[]) => ({
  content: defaultContent.EN,
  features: new Features(ClaimsFeatures, new Set(flags)),
});
const context = contextWith(Object.values(ClaimsFeatures));
/**
 * The sample dates follow the current year, so the expected periods hold in whichever year the
 * tests run.
 */
const thisYear = DateTime.now().year;

/**
 * A plain approved claim in network; a test states just the fields it is about.
 */
const claim = (claimId: string, fields: Partial<Claim>): Claim => ({
  claimId,
  class: { code: Claims.ClaimTypeCode.MEDICAL, name: 'MEDICAL' },
  inNetwork: true,
  patient: { firstName: 'Ann', lastName: 'Lee', memberId: 'ann' },
  startDate: `${thisYear}-01-01`,
  status: { code: APPROVED, name: 'Approved' },
  ...fields,
});

/**
 * The marker is only a part of the name here, so recognising it can't rely on the whole name being
 * equal.
 */
const sensitive = claim('3', {
  billingProvider: { professionalName: `Dr. ${SENSITIVE_PROVIDER_NAME}` },
  inNetwork: undefined,
  patient: { dateOfBirth: DateTime.local(1980, 3, 5), firstName: 'Bo', lastName: 'Lee', memberId: 'bo' },
  startDate: `${thisYear - 2}-12-31`,
  status: { code: DENIED, name: 'Denied' },
});
/**
 * Claims 1 and 2 spell one provider differently and name one status code differently, while lying
 * a day apart across the turn of the year. Claim 4 has no known network, so it must not count as
 * in network.
 */
const claims = [
  claim('1', { billingProvider: { organizationName: 'Acme' } }),
  claim('2', {
    billingProvider: { organizationName: 'ACME' },
    inNetwork: false,
    startDate: `${thisYear - 1}-12-31`,
    status: { code: APPROVED, name: 'Paid' },
  }),
  sensitive,
  claim('4', { inNetwork: undefined, startDate: `${thisYear - 3}-01-01`, status: { code: 'RVSD', name: 'Reversed' } }),
];

// The rows pin what is merged: Acme and ACME become one choice, and so do Approved and Paid, which
// share a code. Past year means the calendar year before this one, as it keeps the 31st of
// December of last year but not of the year before that.
test.each([
  [GroupName.DATE, 'Year to date', ['1']],
  [GroupName.DATE, 'Past year', ['2']],
  [GroupName.MEMBER, 'Bo Lee (03/05/1980)', ['3']],
  [GroupName.STATUS, 'Approved', ['1', '2']],
  [GroupName.STATUS, 'Reversed', ['4']],
  [GroupName.PROVIDER, 'Acme', ['1', '2']],
  [GroupName.PROVIDER, 'Patient View Only', ['3']],
  [GroupName.NETWORK, 'In network', ['1']],
])('%s has one choice "%s", which keeps %j', (id, label, claimIds) => {
  // Labels are compared in lower case, since either spelling of a merged provider may be the one
  // shown.
  const choices = createFilters(context, claims)
    .filter((group) => group.id === id)
    .flatMap(({ modifiers }) => modifiers)
    .filter((choice) => choice.label.toLowerCase() === label.toLowerCase());
  // The outer array has one entry, so a second choice with the same label fails the test, as does
  // a missing one.
  expect(choices.map(({ action }) => action(claims).map(({ claimId }) => claimId))).toEqual([claimIds]);
});

test('a claim without a date of service is in the longest period, and a time moves none to another day', () => {
  // Midnight in UTC is the evening before in zones behind it. Read as local time, the claim would
  // be 31 days old there instead of 30 and could drop out of a period.
  const midnight = `${DateTime.now().minus({ days: 30 }).toISODate()}T00:00:00Z`;
  const [period] = createFilters(context, claims).filter(({ id }) => id === GroupName.DATE);
  const found = period?.modifiers.map(({ action }) =>
    action([claim('undated', { startDate: '' }), claim('timed', { startDate: midnight })]).map(
      ({ claimId }) => claimId,
    ),
  );
  // The timed claim is in each of the first five periods, and the undated one is in the fifth
  // alone. Five is also the number of periods that come without flags.
  expect(found?.slice(0, 5)).toEqual([['timed'], ['timed'], ['timed'], ['timed'], ['undated', 'timed']]);
});

test('without flags there are five periods and the statuses', () => {
  // Four claims give three statuses because two share a code. Member, provider and network have no
  // group at all without their flags.
  const groups = createFilters(contextWith([]), claims);
  expect(groups.map(({ id, modifiers }) => [id, modifiers.length])).toEqual([
    [GroupName.DATE, 5],
    [GroupName.STATUS, 3],
  ]);
});

test('only a named member is ticked at the start, or everyone', () => {
  // Flattening with an empty array drops the choices that aren't ticked and leaves the labels of
  // the others.
  const ticked = (memberName?: string) =>
    createFilters(context, claims, undefined, memberName)
      .flatMap(({ id, modifiers }) => (id === GroupName.MEMBER ? modifiers : []))
      .flatMap(({ isSelected, label }) => (isSelected ? label : []));
  // Ann has three claims but one choice. Her sample has no date of birth, so her label lacks the
  // part in brackets.
  expect(ticked()).toEqual(['Ann Lee', 'Bo Lee (03/05/1980)']);
  // The member is named by memberId, not by the name on the label.
  expect(ticked('bo')).toEqual(['Bo Lee (03/05/1980)']);
});

test('months keep the order of the claims, and are named in the language of the app', () => {
  // The dates stand on both sides of a month's end and at both ends of March, where a shift by a
  // day would change the counts.
  const dated = ['2024-02-29', '2024-03-01', '2024-03-31'].map((startDate) => claim(startDate, { startDate }));
  const groups = groupByMonthAndYear(dated, getStartDate, 'es-US');
  expect(groups.map(({ data, title }) => [title, data.length])).toEqual([
    ['Febrero 2024', 1],
    ['Marzo 2024', 2],
  ]);
});

test('a provider without a person is named by its organization', () => {
  // Reads the provider from the spoken label, so the order of preference is tested through what a
  // member hears.
  const row = (fields: Partial<Claim>) => getListItemLabel(claim('1', fields), defaultContent.EN);
  expect(row({ serviceProvider: { organizationName: 'Lakeside Imaging' } })).toContain('Provider Lakeside Imaging,');
  const both = { organizationName: 'Lakeside Imaging', professionalName: 'Dr. Marsh' };
  // When both names are there, the person goes before the organization.
  expect(row({ billingProvider: both })).toContain('Provider Dr. Marsh,');
});

test('a row is spoken without the sensitive marker, and with what is missing left empty', () => {
  // The whole sentence is compared, blanks included. The doubled spaces mark values that are
  // missing, such as the date of receipt, and a missing amount is spoken as zero.
  expect(
    getListItemLabel({ ...sensitive, processDate: '2024-03-09', startDate: '2024-03-05' }, defaultContent.EN),
  ).toBe(
    'Claim status Denied,  Processed 03/09/2024, Provider Patient View Only, Patient Bo Lee 03/05/1980, Date of service 03/05/2024 , Received  You pay $0.00',
  );
  // Without a process date the word itself is left out, unlike Received, which stays with nothing
  // after it.
  expect(getListItemLabel(sensitive, defaultContent.EN)).not.toContain('Processed');
});
