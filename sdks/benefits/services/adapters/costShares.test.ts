/*
 * Checks how cost shares, service limits and the benefit tree are worded for display, in English
 * and Spanish. Small builders make wire cost shares, which then take two paths: cellsOf reads the
 * cells of the benefit detail, and glance reads the columns of the plan at a glance. The same cost
 * shares can read differently on the two, above all when a coinsurance changes with the number of
 * visits.
 */
import { fakeServiceContext } from '@testing/service';

import { getDefaultAdapters } from '.';
import { getCostShareColumns } from '../../components/PlanAtGlance/costShareColumns';
import { defaultContent } from '../../content';
import { formatBenefitValue } from '../../utils/costShares';
import type { BenefitDetailResponse, WireCostShare, WireServiceLimit } from '../wire';

/**
 * Content and language are set together, so that texts and formatting agree.
 */
const adaptersIn = (language: 'EN' | 'ES') =>
  getDefaultAdapters(
    fakeServiceContext({
      content: defaultContent[language],
      language,
      state: { selectedUser: { dateOfBirth: '', firstName: '', lastName: '', userId: '' } },
    }),
  );

/**
 * The id "therapy" is what the benefit tree test searches for. The body is spread last, so a test
 * can replace any of the defaults.
 */
const detail = (body: Partial<BenefitDetailResponse>, language: 'EN' | 'ES' = 'EN') =>
  adaptersIn(language).costShareAdapter.transformResponse({
    benefitHierarchy: {},
    desc: 'Therapy',
    id: 'therapy',
    ...body,
  });

const situation = (costShares: WireCostShare[], cd = 'INN') => ({
  desc: 'Office',
  networks: [{ cd, costShares, desc: 'Network' }],
});
/**
 * Reads only the first row of cost share data, and gives an empty list when there is none.
 */
const cellsOf = (costShares: WireCostShare[], language?: 'EN' | 'ES') =>
  detail({ situation: [situation(costShares)] }, language).costShareData[0]?.costShareValues ?? [];

const copay = (value: number | string | undefined, fields?: WireCostShare) => ({
  type: 'Copayment',
  unit: 'Dollars',
  value,
  ...fields,
});
const coinsurance = (value: string | undefined, fields?: WireCostShare) => ({
  rangeUnitDesc: 'Visits',
  type: 'Coinsurance',
  unit: 'Percentage',
  value,
  ...fields,
});

describe('cost shares', () => {
  // Missing, empty and zero differ by type. A copay of zero gives no entry, and one that is empty
  // or missing gives "-". A coinsurance of zero or an empty text is covered in full, while a
  // missing value leaves the bare label. A cost share with no fields at all reads "Not Covered".
  test.each<[WireCostShare, object[]]>([
    [copay('25', { periodDesc: 'per visit' }), [{ label: 'Copay: ', value: '$25 per visit' }]],
    [copay('25.5'), [{ label: 'Copay: ', value: '$25.50' }]],
    [copay(25), [{ label: 'Copay: ', value: '$25' }]],
    [copay('0'), []],
    [copay('$0.00'), []],
    [copay(''), [{ label: '-' }]],
    [copay(undefined), [{ label: '-' }]],
    [coinsurance(undefined), [{ label: 'Coinsurance', value: '' }]],
    [coinsurance(''), [{ label: 'Covered in full' }]],
    [coinsurance('0', { periodDesc: 'every 24 months' }), [{ label: 'Covered in full every 24 months' }]],
    [
      coinsurance('20', { coinsuranceMax: '250', periodDesc: 'per admission' }),
      [{ label: '20% Coinsurance: ', value: 'per admission, up to $250' }],
    ],
    [
      { periodDesc: 'every 24 months', type: 'DollarLimit', unit: 'Dollars', value: '150' },
      [{ label: '$150 Allowance: ', value: 'every 24 months' }],
    ],
    [coinsurance('20'), [{ label: '20% Coinsurance', value: '' }]],
    [coinsurance('20', { baseValue: '30' }), [{ label: '20% Coinsurance: ', value: '[[30%]]' }]],
    [coinsurance('0'), [{ label: 'Covered in full' }]],
    [coinsurance('0', { isDDSOONFullyCovered: true }), [{ label: 'Covered up to your plan’s allowance' }]],
    [
      coinsurance('30', { isDDSOONFullyCovered: true }),
      [{ label: '30% Coinsurance: ', value: 'of your plan’s allowance' }],
    ],
    [
      { coverageLevel: 'Family', type: 'Deductible', unit: 'Occurrences', value: '2' },
      [{ label: 'Family Deductible: ', value: '2 members must each meet their own' }],
    ],
    [{}, [{ label: 'Not Covered' }]],
  ])('%j reads %j', (costShare, networkValues) => {
    expect(cellsOf([costShare])).toEqual([{ networkType: ['In Network'], networkValues }]);
  });

  // Must stand above the table that follows, because the table is evaluated while the tests are
  // being registered.
  const deductible = (value: string) => ({ coverageLevel: 'Individual', type: 'Deductible', unit: 'Dollars', value });

  // "Covered in full" is left out beside a copay of $25 or one without a value, but stays beside a
  // copay of $0. A deductible of $1,500 comes first and adds "after your deductible", while one of
  // $0 changes nothing.
  test.each<[WireCostShare[], string[]]>([
    [[copay('25'), coinsurance('0')], ['Copay $25']],
    [[copay(undefined), coinsurance('0')], ['-']],
    [
      [copay('0'), coinsurance('0')],
      ['Copay $0', 'Covered in full'],
    ],
    [
      [copay('25'), coinsurance('0'), deductible('1500')],
      ['Copay $25', 'Individual deductible $1,500'],
    ],
    [
      [coinsurance('0'), deductible('1500')],
      ['Individual deductible $1,500', 'Covered in full after your deductible'],
    ],
    [
      [coinsurance('0'), deductible('0')],
      ['Covered in full', 'Individual deductible $0'],
    ],
  ])('%j are covered in full only where nothing else is to be paid', (costShares, expected) => {
    // The helper glance is declared further down. That works because test bodies run only after
    // the whole describe block has been evaluated.
    expect(glance(costShares, 'INN')?.[0]?.[0]?.values).toEqual(expected);
  });

  // A network without cost shares gives no row at all, rather than one with a dash.
  test('can be missing from a network', () => {
    const networks = [{ cd: 'INN', desc: 'Network' }];
    expect(detail({ situation: [{ desc: 'Office', networks }] }).costShareData).toEqual([]);
  });

  test('are worded in Spanish from the same answer', () => {
    expect(cellsOf([{}, copay('25'), coinsurance('40'), coinsurance(undefined)], 'ES')).toEqual([
      {
        networkType: ['Dentro de la red'],
        networkValues: [
          { label: 'Sin cobertura' },
          { label: 'Copago: ', value: '$25' },
          { label: '40% de coseguro', value: '' },
          { label: 'Coseguro', value: '' },
        ],
      },
    ]);
  });

  // The coinsurance is 10% for visits 1 to 3 and 20% from visit 4 on, where the missing maximum
  // leaves the range open.
  const byVisit = [coinsurance('10', { rangeMax: '3', rangeMin: '1' }), coinsurance('20', { rangeMin: '4' })];
  const later = { label: '20% Coinsurance: ', value: '4+ visits :' };

  test('the early visits’ coinsurance joins the copay, in the first range only', () => {
    // The first cell sums up all visits, so the copay takes in the early 10% and the later 20% is
    // listed with its range. Each range then has a cell of its own, with only the coinsurance that
    // holds there.
    expect(cellsOf([copay('25'), ...byVisit])).toEqual([
      { networkType: ['In Network'], networkValues: [{ label: 'Copay: ', value: '$25 + 10% coinsurance' }, later] },
      { networkType: ['1-3 Visits', 'In Network'], networkValues: [{ label: '10% Coinsurance', value: '' }] },
      { networkType: ['4+ Visits', 'In Network'], networkValues: [{ label: '20% Coinsurance', value: '' }] },
    ]);
  });

  test('early visits that the copay holds for are not covered in full', () => {
    // A zero coinsurance for visits 1 to 3 would read "Covered in full" on its own.
    const free = coinsurance('0', { rangeMax: '3', rangeMin: '1' });
    const changing = [copay('30'), free, coinsurance('20', { rangeMin: '4' })];
    // Index 1 is the cell of visits 1 to 3. The copay has no range, so it applies there too and
    // replaces the claim of full coverage.
    expect(cellsOf(changing)[1]?.networkValues).toEqual([{ label: 'Copay: ', value: '$30' }]);
    const glanceInNetwork = (costShares: WireCostShare[]) =>
      glance(costShares, 'INN')?.map(([inNetwork]) => inNetwork?.values);
    // The lists are the general range, visits 1 to 3 and visits 4 onwards.
    expect(glanceInNetwork(changing)).toEqual([['Copay $30'], ['Copay $30'], ['20% coinsurance']]);
    // Here the copay has a range of its own, ending at visit 2, which is not the range of the free
    // visits, so it does not suppress their text.
    expect(glanceInNetwork([copay('30', { rangeMax: '2' }), free])).toEqual([['Copay $30'], ['Covered in full']]);
    expect(glanceInNetwork([free, coinsurance('20'), copay('30')])?.[0]).toEqual(['Copay $30', '20% coinsurance']);
    // A copay of zero given for the same visits takes the place of the general $30 there, and the
    // visits are covered in full after all.
    const freeAtFirst = [copay('30'), copay('0', { rangeMax: '3', rangeMin: '1' }), free];
    expect(glanceInNetwork(freeAtFirst)).toEqual([['Copay $30'], ['Copay $0', 'Covered in full']]);
  });

  // The zero copay gives no entry, so there is nothing for the 10% to join and it must appear by
  // itself.
  test('a copay of nothing does not hide it', () => {
    expect(cellsOf([copay('0'), ...byVisit])[0]?.networkValues).toEqual([
      { label: '10% Coinsurance', value: '' },
      later,
    ]);
  });

  // A service deductible is no copay, so the 10% is not joined to it. Both coinsurances come
  // before it, although it was given first.
  test('without a copay it stays in place', () => {
    const [first] = cellsOf([{ type: 'ServiceDeductible', unit: 'Dollars', value: '100' }, ...byVisit]);
    expect(first?.networkValues).toEqual([
      { label: '10% Coinsurance', value: '' },
      later,
      { label: 'Service Deductible: ', value: '$100' },
    ]);
  });

  // Gives a list of columns for each range of visits, or undefined when the answer has no benefit
  // or situation.
  const glance = (costShares: WireCostShare[], network: string) =>
    adaptersIn('EN')
      .planBenefitDetailsAdapter.transformResponse({
        benefitDetails: [{ desc: 'Exam Visit', name: 'exam', situation: [situation(costShares, network)] }],
      })[0]
      ?.situations[0]?.serviceRanges.map((range) => getCostShareColumns(range, defaultContent.EN.costShareContent));

  // Only out-of-network shares are given, yet the in-network column is there with a dash. The
  // copay precedes the coinsurance although it was given second.
  test('the plan at a glance always has both networks, in network first', () => {
    expect(glance([coinsurance('40'), copay('5')], 'OON')).toEqual([
      [
        { title: 'In Network', values: ['-'] },
        { title: 'Out of Network', values: ['Copay $5', '40% coinsurance'] },
      ],
    ]);
  });

  // Unlike in the benefit detail, the 10% is not joined to the copay here: each range shows just
  // its own coinsurance.
  test('the plan at a glance gives a coinsurance only under the visits that it holds for', () => {
    expect(glance([copay('25'), ...byVisit], 'INN')?.map(([inNetwork]) => inNetwork?.values)).toEqual([
      ['Copay $25'],
      ['10% coinsurance'],
      ['20% coinsurance'],
    ]);
  });

  // Text and numbers both end up with two decimals, and a value that is not an amount passes
  // through unchanged.
  test('a range of amounts is written as currency, and a word stays one', () => {
    expect(formatBenefitValue(['$1,200.50', 300])).toBe('$1,200.50 - $300.00');
    expect(formatBenefitValue(['No charge'])).toBe('No charge');
  });
});

test('the benefit tree gives the path to the benefit and its sorted children', () => {
  // The id is the lower-case name, so the node "Therapy" is the one that the detail's id points
  // to.
  const node = (benefitDesc: string, ...benefit: object[]) => ({
    benefit,
    benefitDesc,
    benefitId: benefitDesc.toLowerCase(),
  });
  // Therapy lies below the root, so its path starts with the parent. Its children are given as
  // Speech, Physical and come back in alphabetical order.
  expect(detail({ benefitHierarchy: node('Plan', node('Therapy', node('Speech'), node('Physical'))) })).toMatchObject({
    additionalBenefits: [{ benefitDescription: 'Physical' }, { benefitDescription: 'Speech' }],
    areCostSharesFiltered: false,
    benefitDescription: 'Plan - Therapy',
  });
  // When the benefit is itself the root, there is no path to show and the cost shares count as
  // filtered.
  expect(detail({ benefitHierarchy: node('Therapy') })).toMatchObject({
    areCostSharesFiltered: true,
    benefitDescription: '',
  });
});

// A percentage needs no limit value: 20 used and 0 remaining is 100%, and 25 used with -5
// remaining is held at 100%. Nothing used, or an unlimited remainder, gives "0%". A negative
// remainder is shown as 0 visits. A minimum age of 0 alone gives no age range, and ages given the
// wrong way round are put in order.
test.each<[Partial<WireServiceLimit>, object]>([
  [
    { accumulated: 15, limitValue: 20, remaining: 5 },
    { limitDisplay: '20 visits', progressPercentage: '75.00%' },
  ],
  [
    { accumulated: '15', limitValue: '20', remaining: '5' },
    { limitDisplay: '20 visits', noRemaining: false, progressPercentage: '75.00%' },
  ],
  [
    { accumulated: '20', remaining: '0' },
    { noRemainingMessage: 'You have no visits left for this service.', progressPercentage: '100.00%' },
  ],
  [{ accumulated: '25', remaining: '-5' }, { progressPercentage: '100.00%' }],
  [{ accumulated: '0', remaining: '0' }, { progressPercentage: '0%' }],
  [
    { accumulated: '1', remaining: 'Unlimited' },
    { accumulatedDisplay: '1 visit', progressPercentage: '0%', remainingDisplay: 'Unlimited' },
  ],
  [
    { accumulated: '150', remaining: '', unitDesc: 'Dollar(s)' },
    { accumulatedDisplay: '$150.00', remainingDisplay: undefined },
  ],
  [
    { accumulated: '9', limitValue: '12|30', unitDesc: 'Month(s)' },
    { accumulatedDisplay: '9 days', limitDisplay: '30 or 12 months' },
  ],
  [{ limitValue: '12|30', unitDesc: 'Months' }, { limitDisplay: '30 or 12 months' }],
  [{ accumulated: '150', unitDesc: 'Dollars' }, { accumulatedDisplay: '$150.00' }],
  [{ remaining: '0', unitDesc: 'Days' }, { noRemainingMessage: 'You have no days left for this service.' }],
  [
    { accumulated: '1,200', limitValue: '1,500.00', remaining: '300', unitDesc: 'Dollar(s)' },
    { accumulatedDisplay: '$1,200.00', limitDisplay: '$1,500.00', progressPercentage: '80.00%' },
  ],
  [
    { remaining: '-2' },
    { noRemainingMessage: 'You have no visits left for this service.', remainingDisplay: '0 visits' },
  ],
  [{ limitValue: '2', unitDesc: 'Hour(s)' }, { limitDisplay: '2 hours' }],
  [{ minAge: '0' }, { ageRangeDisplay: '' }],
  [{ maxAge: '18' }, { ageRangeDisplay: 'Ages 0 - 18' }],
  [{ minAge: '65' }, { ageRangeDisplay: 'Ages 65 +' }],
  [{ maxAge: '5', minAge: '19' }, { ageRangeDisplay: 'Ages 5 - 19' }],
  [
    {
      network: [
        { cd: 'INN', desc: '' },
        { cd: 'X', desc: 'Abroad' },
      ],
    },
    { networkIds: 'INN_X_0', networkNamesDisplay: 'In Network and Abroad' },
  ],
])('the limit %j shows %j', (limit, expected) => {
  // The unit is visits unless a row names another, since the row is spread last.
  expect(detail({ benefitLimit: [{ unitDesc: 'Visit(s)', ...limit }] }).serviceLimits).toMatchObject([expected]);
});

test('the networks of a limit read as one phrase in Spanish', () => {
  // The descriptions are empty, so the names can only come from the content. The second one is
  // written in lower case because it stands inside the phrase.
  const network = ['INN', 'OON'].map((cd) => ({ cd, desc: '' }));
  const { serviceLimits } = detail({ benefitLimit: [{ network, unitDesc: 'Visit(s)' }] }, 'ES');
  expect(serviceLimits[0]?.networkNamesDisplay).toBe('Dentro de la red y fuera de la red');
});
