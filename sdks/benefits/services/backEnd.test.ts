/*
 * Runs the benefits services against a sandbox back end. Each test signs in as a named member
 * through signIn, which opens a connection, reads the member's context from it and builds the
 * service for that business. The tests then carry ids from one answer into the next request, or
 * write something and read it back. They share one sandbox, so a change to how it answers has to
 * be undone before later reads.
 */
import { Benefits, Business, getDefaultContract } from '@core/models';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';
import { fakeServiceContext } from '@testing/service';

import { defaultContent } from '../content';
import type { BenefitsFeatures } from '../contract';
import type { BenefitsService } from './BenefitsService';
import { CommercialBenefitsService } from './CommercialBenefitsService';
import { TolvaBenefitsService } from './TolvaBenefitsService';
import { BenefitType } from './types';

const { MEDICAL, SUPPLEMENTAL } = Benefits.CoverageTypeCode;
const today = '2030-01-01';

const sandbox = sandboxForTests();

/**
 * Gives a service whose requests go through the signed-in connection. Only Business.TOLVA selects
 * TolvaBenefitsService; every other value gets the commercial one.
 */
async function signIn(username: string, business = Business.COMMERCIAL): Promise<BenefitsService> {
  const connection = connect(sandbox.url, business);
  // Sign-in has to finish first, because the member context below is read from the connection's
  // current state.
  await connection.signIn(username);
  const { memberContext } = connection.host.state.current;
  const state = { memberContext, selectedUser: { dateOfBirth: '', firstName: '', lastName: '', userId: '' } };
  const context = fakeServiceContext<typeof defaultContent.EN, BenefitsFeatures, typeof state>({
    content: defaultContent.EN,
    state,
  });
  const Service = business === Business.TOLVA ? TolvaBenefitsService : CommercialBenefitsService;
  // The provider comes after the spread so that the connection's own replaces one that the fake
  // context may bring.
  return new Service({ ...context, serviceProvider: connection.provider });
}

test.each([
  ['maria.alvarez', 8],
  ['walter.brandt', 4],
  ['ruth.okafor', 4],
  ['devon.pike', 8],
  ['ian.mercer', 0],
])('every summary of %s loads', async (username, count) => {
  const service = await signIn(username);
  const { coveragePeriods } = await service.getCoveragePeriods();
  // Asks once for each coverage type of each coverage of each contract, so the count in the table
  // is the number of coverage types. The empty member id stands for the whole family.
  const summaries = await Promise.all(
    coveragePeriods.flatMap((contract) =>
      contract.coverages.flatMap((coverage) =>
        coverage.coverageTypes.map(({ coverageInfo }) =>
          service.getAllValidBenefitServices(coverageInfo.code, '', true, true, contract, coverage),
        ),
      ),
    ),
  );
  expect(summaries).toHaveLength(count);
  // A failed part arrives as an Error value inside its summary and does not reject, so Promise.all
  // alone would let it pass. The values themselves have to be searched.
  expect(summaries.flatMap(Object.values).filter((part) => part instanceof Error)).toEqual([]);
});

test('progress follows the family member, and another plan’s member is refused', async () => {
  const service = await signIn('maria.alvarez');
  // Without a member, isFamily is true and the deductible's total is 3000; with 'c1004' it is
  // false and the total is 1500.
  const deductibleOf = async (member?: string) =>
    (await service.getPlanProgressInfo('c1001-MED', MEDICAL, !member, member)).planProgress.benefits[0]?.networks[0]
      ?.costShare[0];
  expect(await deductibleOf()).toMatchObject({ spent: expect.any(Number), total: 3000 });
  expect(await deductibleOf('c1004')).toMatchObject({ spent: expect.any(Number), total: 1500 });
  // The refusal reaches the caller wrapped, so the 403 is looked for on the error's cause.
  await expect(service.getBenefitSummary('c2001-MED', MEDICAL, false)).rejects.toMatchObject({
    cause: { status: 403 },
  });
});

test('the search, the index and the documents lead to their details', async () => {
  const service = await signIn('maria.alvarez');
  const plan = {
    contractUid: 'contract-c1001',
    coverageEndDate: today,
    coverageStartDate: today,
    dateOfService: today,
  };
  // The details request needs both ids from this answer: docId belongs to the whole answer,
  // benefitSysId to one found benefit.
  const { benefitsSummaries, docId } = await service.getNlpBenefitSummary({ ...plan, inquiryKeyword: 'therapy' });
  const found = await service.getNlpBenefitDetails({
    ...plan,
    benefitSysId: benefitsSummaries[0]!.benefit.benefitSysId,
    docId,
  });
  expect(found.networks[0]?.serviceLimits).toMatchObject([{ remaining: expect.stringMatching(/^(29|30) visits$/) }]);

  // What finds nothing may be answered without its list.
  await sandbox.writeAnswers('nulls');
  // Each of these three reads must still give an empty list, so that callers can loop over it
  // without a null check.
  expect(await service.getNlpBenefitKeywords('zebra')).toEqual({ benefitsKeywords: [] });
  expect(await service.getNlpBenefitSummary({ ...plan, inquiryKeyword: 'zebra' })).toMatchObject({
    benefitsSummaries: [],
  });
  expect(await service.getGroupRetireeSolutionsBenefitDetails('c1001-MED', 'zebra')).toMatchObject({
    serviceCategory: [{ services: [] }],
  });
  await sandbox.writeAnswers('plain');

  const { sections } = await service.getBenefitIndex('c1001-MED', MEDICAL);
  const indexed = sections.find(({ title }) => title === 'C')!.data[0]!;
  expect((await service.getBenefitDetail(indexed.benefitId, 'c1001-MED', MEDICAL)).serviceLimits).toMatchObject([
    { noRemaining: false },
  ]);

  const document = (await service.getPlanDocumentsInfo('c1001-MED', MEDICAL)).topics[0]!.documents[0]!;
  // The download comes back as base64 text; decoded, a PDF starts with %PDF.
  expect(atob(await service.getDownloadPdfDocument('c1001-MED', document.documentKey, document.documentType))).toMatch(
    /^%PDF/,
  );
});

test('a Medicare member’s choice of extra and self-confirmation are remembered', async () => {
  const service = await signIn('walter.brandt');
  const plan = {
    contractId: '1',
    contractUid: 'contract-c2001',
    coverageEffectiveDate: today,
    coverageKey: 'c2001-MED',
    groupId: 'g',
    startDate: today,
  };
  await service.insertEssentialExtras({
    ...plan,
    benefitType: BenefitType.TRANSPORTATION,
    enableChronicCondition: false,
  });
  // Matching an array also compares its length, so a second selected extra would fail here.
  expect((await service.getEssentialExtraBenefits(plan)).benefits.filter(({ isSelected }) => isSelected)).toMatchObject(
    [{ name: 'Transportation' }],
  );

  expect((await service.getBenefitNss(plan.coverageKey, SUPPLEMENTAL, 'BRT')).totalRenderItems).toBe(5);
  // 'MEAL' is the code that selfConfirmationBenefits holds for HEALTHY_MEALS.
  await service.submitSelfConfirmation(plan.coverageKey, 'MEAL');
  expect(await service.getBenefitEnableStatus(plan.coverageKey, 'MEAL')).toEqual({
    status: Benefits.SelfConfirmationStatus.SUBMITTED,
  });
});

test.each([
  ['nora.lindqvist', Business.COMMERCIAL, 3],
  ['nia.carver', Business.TOLVA, 0],
])('%s has what onboarding needs', async (username, business, services) => {
  const service = await signIn(username, business);
  const contract = getDefaultContract(await service.getEligibilities())!;
  expect(contract.coverageInfo[0]?.effectiveDate).toMatch(/^\d{4}-/);
  expect((await service.getOnboardingBenefitSummary(contract.contractUid)).medicalCostDetails).toHaveLength(services);
  // Requests the address itself, so a well-formed link that leads to no video fails too.
  const video = await fetch((await service.getOnboardingWelcomeVideoUrl()).videoUrl);
  expect(video.headers.get('content-type')).toBe('video/mp4');
});
