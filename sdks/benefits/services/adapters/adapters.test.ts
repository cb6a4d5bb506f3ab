/*
 * Runs the adapters from getDefaultAdapters on small hand-made wire answers and checks what the
 * app would show. One set of adapters with the English content serves all the tests, so the
 * expected labels are English. Each group has helpers that build an answer with just the fields
 * under test and return the part of interest. Most checks match partially, so fields that are not
 * named may change freely, but an expected array still fixes the number of its elements.
 */
import { Benefits, SourceSystem } from '@core/models';
import { fakeServiceContext } from '@testing/service';

import { getDefaultAdapters } from '.';
import { defaultContent } from '../../content';
import { contract, coverage, coverageType, eligibilityOf, medicalCoverage, type PlanHolder } from '../../mocks/plan';
import { BenefitValueType, type PlanDocument } from '../types';
import type { WireContract, WireNssGroup, WireProgressCostShare } from '../wire';

const { CoverageStatus, CoverageTypeCode: Code, DownloadIdType, PlanStatus } = Benefits;

/**
 * Shared by every test below, so an adapter must not keep anything from one answer to the next.
 */
const adapters = getDefaultAdapters(
  fakeServiceContext({
    content: defaultContent.EN,
    state: { selectedUser: { dateOfBirth: '', firstName: '', lastName: '', userId: '' } },
  }),
);

describe('coverage periods', () => {
  const holder: PlanHolder = {
    dateOfBirth: '1980-01-01',
    dependents: [],
    firstName: 'Dana',
    groupId: 'g1',
    hcid: 'ABC1',
    lastName: 'Rivers',
    mbrUid: 'm1',
    planName: 'PPO',
  };
  // Two adapters run in order: the eligibility adapter's result goes into the coverage period
  // adapter together with the raw contracts.
  const periodsOf = (contracts: WireContract[], allCoverages = false) => {
    // Only the eligibility answer gets this group name. The raw contracts keep their own, so a
    // test can tell which of the two a period took its name from.
    const named = contracts.map((entry) => ({ ...entry, groupNm: 'Full Name' }));
    const eligibility = adapters.eligibilityAdapter.transformResponse(eligibilityOf(named));
    return adapters.coveragePeriodAdapter.transformResponse({
      allCoverages,
      eligibility,
      serverModel: { eligibility: contracts },
    }).coveragePeriods;
  };

  test('leave out what has ended, unless everything is asked for', () => {
    const ended = medicalCoverage(holder, { statusCd: { code: CoverageStatus.INACTIVE } });
    // Neither a missing status nor a status without a code counts as active.
    const unknown = [undefined, {}].map((statusCd) => medicalCoverage(holder, { statusCd }));
    const contracts = [
      contract(holder, 'A', [ended]),
      contract(holder, 'B', [ended, ...unknown, medicalCoverage(holder)]),
    ];
    // Contract A has nothing but an ended coverage, so its whole period disappears. Contract B
    // keeps one of its four coverages.
    expect(periodsOf(contracts).map(({ coverages }) => coverages.length)).toEqual([1]);
    expect(periodsOf(contracts, true).map(({ coverages }) => coverages.length)).toEqual([1, 4]);
  });

  // The code is compared without regard to case and comes out as the app's own status, for both
  // the coverage and its contract.
  test.each(['Active', 'ACTIVE'])('of the status "%s" are shown', (code) => {
    const statusCd = { code };
    const [period] = periodsOf([contract(holder, 'A', [medicalCoverage(holder, { statusCd })], { statusCd })]);
    expect(period).toMatchObject({ coverages: [{ status: CoverageStatus.ACTIVE }], statusCode: CoverageStatus.ACTIVE });
  });

  // The first system takes the name from the eligibility answer and the holder's mbrUid "m1". The
  // second takes "Short" from the raw contract and an id of another form.
  test.each([
    [SourceSystem.MGS, 'Full Name', 'm1'],
    [SourceSystem.HARVEX, 'Short', 'G1A'],
  ])('of %s take the group name %s and the pharmacy contract %s', (sourceSystemId, name, pharmacyContractUid) => {
    expect(periodsOf([contract(holder, 'Short', [medicalCoverage(holder)], { sourceSystemId })])).toMatchObject([
      { coverages: [{ pharmacyContractUid }], group: { name } },
    ]);
  });

  // A vendor without a name becomes an empty string instead of failing. A coverage without an end
  // date still counts as running, since this call does not ask for all coverages.
  test('are shown also where a vendor has no name, or the coverage no end', () => {
    const types = [coverageType(Code.VISION, { vendor: [{}] })];
    const vision = coverage(holder, 'P', 'Plan', types, { terminationDt: undefined });
    expect(periodsOf([contract(holder, 'A', [vision])])[0]?.coverages[0]?.coverageTypes).toMatchObject([
      { vendorInfo: [{ vendorName: '' }] },
    ]);
  });

  test('name the coverage types, and drop the assistance program of a blocked group', () => {
    const types = [
      coverageType(Code.DENTAL, { vendor: [{ vendorNm: 'Surnel' }] }),
      coverageType(Code.EMPLOYEE_ASSISTANCE_PROGRAM),
    ];
    // Only the group id differs between the calls, so a difference in the coverage types can come
    // from nothing else.
    const typesFor = (groupId: string) =>
      periodsOf([contract(holder, 'A', [coverage(holder, 'P', 'Plan', types)], { groupId })])[0]?.coverages[0]
        ?.coverageTypes;
    expect(typesFor('36019244')).toMatchObject([
      { coverageInfo: { name: 'Dental' }, vendorInfo: [{ vendorName: 'SURNEL' }] },
      { employeeAssistanceProgramLink: expect.stringContaining('work-life') },
    ]);
    // The assistance program is gone and the dental type remains.
    expect(typesFor('280417663')).toHaveLength(1);
  });
});

describe('plan progress', () => {
  // The value serves as both the limit of the cost share and that of its accumulator, and the
  // coverage code doubles as the level. Amounts may be numbers or text, as the adapter must read
  // both.
  const share = (
    value: number | string,
    accumulated: number | string,
    remaining: number | string,
    coverageCd = 'INDIVIDUAL',
  ): WireProgressCostShare => ({
    accums: [{ accumulated, limit: value, remaining }],
    benefitOptionDesc: 'In Network',
    benefitOptionNm: 'INN',
    coverageCd,
    coverageLevel: coverageCd,
    value,
  });
  // All cost shares go into a single network, which the family limit check depends on, because it
  // looks only within one network.
  const benefitOf = (cd: string, ...costShare: WireProgressCostShare[]) =>
    adapters.planProgressAdapter.transformResponse({
      planProgressReply: { benefit: [{ cd, network: [{ costShare }] }] },
    }).planProgress.benefits[0];

  // Each row has a code, a cost share, the expected accumulator and the expected conditions, where
  // an empty object demands nothing. The limit loses its cents first, so 1125.50 of 1500 gives
  // 75.03%. Spending 550 of 500 is held at 100%, and an unlimited limit gives 0% rather than NaN.
  test.each([
    [
      'Deductible',
      share('$1,500.75', '375', '1125'),
      { planPercentage: 25, remaining: 1125, spent: 375, total: 1500 },
      {},
    ],
    [
      'Deductible',
      share('$1,500.00', '$1,125.50', '$374.50'),
      { planPercentage: 75.03, remaining: 374.5, spent: 1125.5 },
      {},
    ],
    ['Deductible', share(1500, 375, 1125), { planPercentage: 25, remaining: 1125, spent: 375, total: 1500 }, {}],
    ['Deductible', share('500', '550', '-50'), { planPercentage: 100 }, { negativeDeductible: true }],
    ['Deductible', share('0', '0', '0'), { isZeroDeductible: true, planPercentage: 0 }, {}],
    ['OutOfPocketMax', share('$3,000', '3000', '0'), { isZeroOutOfPocket: false }, { zeroOutOfPocketMax: true }],
    ['OutOfPocketMax', share('0', '0', '0'), { isZeroOutOfPocket: true }, { zeroOutOfPocketMax: false }],
    [
      'OutOfPocketMax',
      share('Unlimited', '90', 'Not Applicable'),
      { hasUnlimitedLimitAndRemaining: true, planPercentage: 0 },
      {},
    ],
  ])('of a %s, case %#', (code, costShare, accumulator, benefitBoundaryConditions) => {
    expect(benefitOf(code, costShare)).toMatchObject({
      benefitBoundaryConditions,
      networks: [{ costShare: [accumulator] }],
    });
  });

  test('a limit without figures leaves the others as they are', () => {
    // The undefined fields overwrite those of the spread, so the adapter has to fall back on its
    // defaults. The entry stays in the list, with no accumulators.
    const unused = { ...share('500', '0', '500'), accums: undefined, value: undefined };
    const benefit = benefitOf('Deductible', unused, share('500', '100', '400'));
    expect(benefit?.networks.map(({ costShare }) => costShare.length)).toEqual([0, 1]);
  });

  // The individual has 400 of 500 left, yet is marked because the family's 1000 is used up. The
  // family entry itself is never marked.
  test('a met family limit counts for the individual', () => {
    const benefit = benefitOf('Deductible', share('500', '100', '400'), share('1000', '1000', '0', 'FAMILY'));
    expect(benefit?.networks.map(({ familyLimitReached }) => familyLimitReached)).toEqual([true, false]);
  });

  // In the first row only the deductible is met. In the second only the maximum is, which
  // completes the deductible as well.
  test.each([
    [true, false, [PlanStatus.COMPLETE, PlanStatus.INCOMPLETE]],
    [false, true, [PlanStatus.COMPLETE, PlanStatus.COMPLETE]],
  ])('an out-of-pocket maximum replaces the copay maximum, and ends the other phases: %s, %s', (isMet, isOver, met) => {
    const planInfo = [
      { key: 'Deductible', levelCompleted: isMet },
      { key: 'CopaymentMaximum' },
      { key: 'OutOfPocketMax', levelCompleted: isOver },
    ];
    // The empty benefit list is needed: without any list the adapter returns the empty result
    // before it reaches the phases.
    const { plans = [] } = adapters.planProgressAdapter.transformResponse({
      planProgressReply: { benefit: [], planAtGlance: { planInfo } },
    });
    expect(plans.map(({ name }) => name)).toEqual(['Deductible', 'Out-of-Pocket Maximum', 'Your Plan Pays']);
    // The phase in which the plan pays comes last and stays incomplete in both rows.
    expect(plans.map(({ status }) => status)).toEqual([...met, PlanStatus.INCOMPLETE]);
  });

  test('a member without a date of birth keeps the progress', () => {
    const member = [{ firstNm: 'Dana', lastNm: 'Rivers', mbrCd: '10' }];
    expect(
      adapters.planProgressAdapter.transformResponse({ planProgressReply: { benefit: [], member } }).members,
    ).toMatchObject([{ memberCode: '10' }]);
  });

  test('the dental answer wins over the usual one', () => {
    const { planProgress } = adapters.planProgressAdapter.transformResponse({
      ddsPlanProgressReply: { benefit: [{ benefitCd: 'Carry Over Maximum', groups: [] }] },
      planProgressReply: { benefit: [{ cd: 'Deductible' }] },
    });
    // A single element shows that the deductible of the usual reply was not added. The code
    // arrives as "Carry Over Maximum" and still finds its label.
    expect(planProgress.benefits).toMatchObject([
      { benefitCode: { code: Benefits.BenefitCode.CARRYOVER_MAXIMUM, name: 'Carryover Maximum' } },
    ]);
  });
});

describe('benefits of a non-strategic system', () => {
  // The out-of-network item comes first, so the column order cannot simply follow the input. The
  // message has notes but no value, and the two exam items share a network and so must share a
  // cell. The group and its benefit have the same name.
  const group = (description: string, benefitGroupType = Code.MEDICAL): WireNssGroup => ({
    benefit: [
      {
        benefitData: [
          {
            authorizationRequiredDesc: 'Unknown',
            description: 'Visit',
            networkType: 'OON',
            notes: 'Ask us',
            valueType: BenefitValueType.MESSAGE,
          },
          {
            authorizationRequiredDesc: 'Prior approval is required',
            description: 'Visit',
            networkType: 'INN',
            value: '20',
            valueType: BenefitValueType.DOLLAR,
          },
          { description: 'Exam', networkType: 'INN', value: '2', valueType: BenefitValueType.VISIT },
          { description: 'Exam', networkType: 'INN', value: '15', valueType: BenefitValueType.DOLLAR },
        ],
        description,
      },
    ],
    benefitGroupType,
    description,
  });
  // Sections exist for every letter of the alphabet, so the empty ones are filtered out to keep
  // the expectations short.
  const sectionsOf = (benefitDataSourceType: string, ...benefitGroup: WireNssGroup[]) =>
    adapters.nssBenefitAdapter
      .transformResponse({
        nssBenefitResponse: { benefitDataSourceType, plan: [{ benefitGroup }] },
        planType: Code.MEDICAL,
      })
      .alphaBenefitGroups.filter(({ data }) => data.length > 0);

  // A BRT source drops the dental group because the plan type asked for is medical, while another
  // source keeps it. "Óptica" is listed under the plain "O", and the digit follows the letters.
  test.each([
    ['BRT', ['O', 'V', '2']],
    ['OTHER', ['D', 'O', 'V', '2']],
  ])('from %s are listed under %j', (source, titles) => {
    const sections = sectionsOf(
      source,
      group('Vision'),
      group('Dental', Code.DENTAL),
      group('Óptica'),
      group('24/7 Nurse Line'),
    );
    expect(sections.map(({ title }) => title)).toEqual(titles);
  });

  test('fill every network column of their table', () => {
    // Rows are sorted by service, so Exam precedes Visit although it was given last. The exam has
    // no out-of-network item and gets "-". The visit's authorization text comes from its
    // in-network item, as the other one says "Unknown".
    expect(sectionsOf('BRT', group('Vision'))[0]?.data[0]?.benefits[0]?.nssBenefitNetworkDetails).toMatchObject([
      { networks: [{ value: '2 visits\n$15.00' }, { title: 'Out of Network', value: '-' }], title: 'Exam' },
      {
        authorizationText: 'Prior approval is required',
        networks: [{ value: '$20.00' }, { value: 'Ask us' }],
        title: 'Visit',
      },
    ]);
  });

  // The code is decoded in the names of both the group and its benefit.
  test('have an ampersand in their name, and not its code', () => {
    const [section] = sectionsOf('BRT', group('Vision &amp; Hearing'));
    expect(section?.data[0]).toMatchObject({
      benefits: [{ description: 'Vision & Hearing' }],
      name: 'Vision & Hearing',
    });
  });
});

test('plan documents take the app’s names and order where it has them', () => {
  const document = (linkName: string, fields: Partial<PlanDocument>) => ({
    documentKey: linkName,
    documentType: 'EOC',
    downloadIdType: DownloadIdType.DOCUMENT_TYPE,
    linkName,
    ...fields,
  });
  // The first document keeps its link name and has an explicit order of 3. The second has a plan
  // type with a name in the content, and the third one without.
  const documents = [
    document('own', { downloadIdType: DownloadIdType.UUID, sortOrder: 3 }),
    document('life', { planType: 'Basic Life' }),
    document('unknown', { planType: 'Pet' }),
  ];
  const { topics } = adapters.planDocumentsAdapter.transformResponse({
    coverageCode: Code.LIFE,
    topics: [{ documents, topic: 'Plan' }],
  });
  // The document with the unknown plan type keeps its name and comes first, and the one ordered 3
  // comes last.
  expect(topics[0]?.documents.map(({ linkName }) => linkName)).toEqual([
    'unknown',
    'Life Insurance Certificate',
    'own',
  ]);
});

// The provider is found by the member's mbrUid across all contracts. The spouse's provider on the
// first contract must be passed over.
test('the primary care provider is the signed-in member’s, on whichever contract', () => {
  const address = [{ addressLineOne: '12 Elm Street', city: 'Macon', zipCd: '31201' }];
  const pcp = (pcpId: string) => ({ address, pcpId, telephone: [{ phoneNbr: '8005550161' }] });
  const other = { member: [{ mbrUid: 'spouse', pcp: pcp('theirs') }] };
  expect(
    adapters.pcpDetailsAdapter.transformResponse({
      eligibility: [other, { member: [{ mbrUid: 'member-1', pcp: pcp('mine') }] }],
    }),
  ).toMatchObject({
    address: { city: 'Macon', state: undefined },
    firstName: '',
    id: 'mine',
    phoneNumber: '800-555-0161',
  });
  // An exact match: without a provider for the member, the flag is the whole result, and nothing
  // of the spouse's provider shows through.
  expect(adapters.pcpDetailsAdapter.transformResponse({ eligibility: [other] })).toEqual({
    isPrimaryCareProviderAvailable: false,
  });
  // This provider has neither address nor telephone. The rest is still returned, with an empty
  // phone number.
  const unlisted = { pcpId: 'mine', pcpLastNm: 'Okoro' };
  expect(
    adapters.pcpDetailsAdapter.transformResponse({
      eligibility: [{ member: [{ mbrUid: 'member-1', pcp: unlisted }] }],
    }),
  ).toMatchObject({ lastName: 'Okoro', phoneNumber: '' });
});
