/*
 * Checks the commercial service against canned back-end answers, one per endpoint key. Each test
 * builds its own service, so kept answers don't leak between tests, and reads the recorded calls
 * to see what was sent and how often. Several tests change the answers object after building,
 * because the service must see the new answer on its next request. The main concerns are which
 * failures count as empty, which answers are kept, and how writes with a lost answer are settled.
 */
import { announceChange } from '@core/lifecycle';
import { Benefits, SourceSystem } from '@core/models';
import { refreshOnChange } from '@core/sdk/resources';
import { toBase64 } from '@platform/crypto';
import { buildService, type CannedAnswers, httpError } from '@testing/service';

import { defaultContent } from '../content';
import { BenefitsFeatures } from '../contract';
import { welcomeVideo } from '../mocks/documents';
import { allExtras, contractExtras } from '../mocks/extras';
import type { BenefitsService, SummaryCoverage } from './BenefitsService';
import { CommercialBenefitsService } from './CommercialBenefitsService';
import { emptyCoverageBenefits, emptyPlanProgress } from './emptyResults';
import { ExcludedServiceError, PlanProgressError, PlanSummaryError } from './errors';
import { type BenefitCoverageType, BenefitType, EnrollmentGroup } from './types';

const { DENTAL, MEDICAL, PHARMACY } = Benefits.CoverageTypeCode;
const content = defaultContent.EN;
/**
 * The empty userId makes the vision reads fall back to the signed-in member, who is member-1 in
 * these tests.
 */
const nobody = { dateOfBirth: '', firstName: '', lastName: '', userId: '' };

const build = (answers: CannedAnswers, features: string[] = []) =>
  buildService(CommercialBenefitsService, { answers, content, features, state: { selectedUser: nobody } });

/**
 * A dental part embedded in a medical plan. The progress test expects it to be asked for as
 * MEDICAL, and the vision test reuses the object just to carry a second coverage key.
 */
const embeddedDental: BenefitCoverageType = {
  coverageInfo: { code: DENTAL, name: '' },
  isEmbeddedDental: true,
  isEmbeddedPharmacy: false,
  isEmbeddedVision: false,
  vendorInfo: [],
};

// Failed plan progress is logged as a warning, which would otherwise clutter the output of the
// tests that provoke it.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => undefined));

describe('the summary of a coverage', () => {
  const contract = { contractUid: 'contract', sourceSystem: SourceSystem.MGS };
  // Holds an answer for each request that one of the summary cases can send. The empty progress
  // objects are enough where a test looks at the calls alone.
  const answers = {
    GET_BENEFIT_PLAN_PROGRESS: {},
    GET_BENEFIT_SUMMARY: { benefit: [{ cd: 'Coinsurance', network: [] }] },
    GET_EXCLUDED_BENEFITS: { excludedBenefits: [{ name: { desc: 'Massage', value: 'MSG' } }] },
    GET_NSS_PLAN_PROGRESS: {},
    GET_PHARMACY_BENEFIT_SUMMARY: { tiers: [] },
    GET_PHARMACY_PLAN_PROGRESS: {},
  };
  // By default this loads a medical coverage for the whole family, with pharmacy switched on. A
  // test overrides just the arguments it is about.
  const load = (
    service: BenefitsService,
    code = MEDICAL,
    member = '',
    coverage: Partial<SummaryCoverage> = {},
    pharmacy = true,
  ) =>
    service.getAllSettledBenefitServices(code, member, true, pharmacy, contract, {
      coverageKey: 'key',
      coverageTypes: [],
      ...coverage,
    });
  // isDDS is Y for stand-alone dental alone. Embedded dental also carries surnelDental, yet its
  // coverage type turns the request into a medical one with N.
  test.each([
    ['the family', MEDICAL, '', {}, { isDDS: 'N', isFamily: true, planType: MEDICAL }],
    ['one member', MEDICAL, 'child', {}, { isDDS: 'N', planType: MEDICAL, selectedMbrUid: 'child' }],
    ['stand-alone dental', DENTAL, '', { surnelDental: {} }, { isDDS: 'Y', isFamily: true, planType: DENTAL }],
    [
      'embedded dental',
      DENTAL,
      '',
      { coverageTypes: [embeddedDental], surnelDental: {} },
      { isDDS: 'N', isFamily: true, planType: MEDICAL },
    ],
  ])('asks for the progress of %s', async (_name, code, member, coverage, params) => {
    const { calls, service } = build(answers);
    await load(service, code, member, coverage);
    // toEqual ignores undefined properties, so a parameter set to undefined passes as left out:
    // isFamily for one member, selectedMbrUid for the family.
    expect(calls.find(({ key }) => key === 'GET_BENEFIT_PLAN_PROGRESS')?.params).toEqual({
      coverageKey: 'key',
      mcid: 'member-1',
      ...params,
    });
  });

  // The exact key lists also prove what is not sent: a non-standard system skips the benefit
  // summary, and pharmacy skips the exclusions.
  test.each([
    [
      'a non-standard system',
      MEDICAL,
      { isNonStandardSourceSystem: true },
      true,
      ['GET_NSS_PLAN_PROGRESS', 'GET_EXCLUDED_BENEFITS'],
    ],
    ['pharmacy', PHARMACY, {}, true, ['GET_PHARMACY_BENEFIT_SUMMARY', 'GET_PHARMACY_PLAN_PROGRESS']],
    ['pharmacy that is switched off', PHARMACY, {}, false, []],
  ])('%s needs its own requests', async (_name, code, coverage, pharmacy, keys) => {
    const { calls, service } = build(answers);
    await load(service, code, '', coverage, pharmacy);
    expect(calls.map(({ key }) => key)).toEqual(keys);
  });

  // The empty member stands for the family, which an employee-only coverage does not have. The
  // guard has to answer before a request goes out.
  test('a coverage of one person waits for that person to be chosen', async () => {
    const { calls, service } = build(answers);
    expect(await load(service, MEDICAL, '', { enrollmentTypeCode: { code: EnrollmentGroup.EMPLOYEE_ONLY } })).toEqual(
      emptyCoverageBenefits,
    );
    expect(calls).toEqual([]);
  });

  // The first load sends three requests, for summary, exclusions and progress. Whatever follows
  // index 2 therefore belongs to the second load.
  test('a 500 fails plan progress alone, and only that part is asked for again', async () => {
    const { calls, service } = build({ ...answers, GET_BENEFIT_PLAN_PROGRESS: httpError(500) });
    // The parts fail independently: progress carries its error as a value, while the summary and
    // the exclusions keep their data and their flags stay false.
    expect(await load(service)).toMatchObject({
      benefitSummaryData: { benefits: [{ benefitCode: { code: 'coinsurance', name: 'Coinsurance' } }] },
      excludedData: [{ data: { description: 'Massage', value: 'MSG' } }],
      isBenefitSummaryApiFailed: false,
      isExcludedBenefitsApiFailed: false,
      isPlanProgressApiFailed: true,
      planProgressData: expect.any(PlanProgressError),
    });
    await load(service);
    // The two successful answers were kept and the rejected one was not, so one request is
    // repeated.
    expect(calls.slice(3).map(({ key }) => key)).toEqual(['GET_BENEFIT_PLAN_PROGRESS']);
  });

  // Here the empty result stands for a real answer, so it is kept: two loads send 3 requests, not
  // 4.
  test('a 404 is empty plan progress, and a repeated read sends nothing', async () => {
    const { calls, service } = build({ ...answers, GET_BENEFIT_PLAN_PROGRESS: httpError(404) });
    expect(await load(service)).toMatchObject({ isPlanProgressApiFailed: false, planProgressData: emptyPlanProgress });
    await load(service);
    expect(calls).toHaveLength(3);
  });

  // Looks the same to the screen as the 404 above, but the answer can't be relied on. The second
  // load asks for progress again, as the fourth call.
  test('an answer without plan progress is empty, and is not kept', async () => {
    const { calls, service } = build({ ...answers, GET_BENEFIT_PLAN_PROGRESS: { unexpected: true } });
    expect(await load(service)).toMatchObject({ isPlanProgressApiFailed: false, planProgressData: emptyPlanProgress });
    await load(service);
    expect(calls.slice(3).map(({ key }) => key)).toEqual(['GET_BENEFIT_PLAN_PROGRESS']);
  });

  // The answer arrives without an error status but lacks its tiers, so the failure comes from
  // reading it.
  test('a failed pharmacy summary is flagged', async () => {
    const { service } = build({ ...answers, GET_PHARMACY_BENEFIT_SUMMARY: { unexpected: true } });
    expect(await load(service, PHARMACY)).toMatchObject({
      isPharmacySummaryApiFailed: true,
      pharmacyBenefitSummary: expect.any(PlanSummaryError),
    });
  });

  // Two opposite cases: status 400 with code E404 means an empty list, while a plain status 404 is
  // a failure.
  test('only the code of the body says that there are no exclusions', async () => {
    await expect(
      build({ GET_EXCLUDED_BENEFITS: httpError(400, { code: 'E404' }) }).service.getExcludedBenefits('key', MEDICAL),
    ).resolves.toEqual([]);
    await expect(
      build({ GET_EXCLUDED_BENEFITS: httpError(404) }).service.getExcludedBenefits('key', MEDICAL),
    ).rejects.toThrow(ExcludedServiceError);
  });
});

// Four methods are read with two variants each: two members, two dental flags, two coverage codes
// and two end dates. That makes 8 requests in the first round, and the second round must add none.
test('answers are kept apart by every argument that shapes them', async () => {
  const { calls, service } = build({
    GET_BENEFIT_DETAIL: { benefitHierarchy: {}, id: 'mri' },
    GET_BENEFIT_SUMMARY: { benefit: [] },
    GET_NLP_BENEFIT_SUMMARY: { benefitsSummaries: [] },
    GET_PLAN_DOCUMENTS: { topics: [] },
  });
  const query = {
    contractUid: 'c',
    coverageEndDate: '2030-12-31',
    coverageStartDate: '2030-01-01',
    dateOfService: '2030-05-01',
    inquiryKeyword: 'mri',
  };
  // Each round builds new query objects with the same fields, so the count also proves that equal
  // content is enough to find a kept answer.
  const readAll = () =>
    Promise.all([
      ...['parent', 'child'].map((member) => service.getBenefitDetail('mri', 'key', MEDICAL, member)),
      ...[true, false].map((standAlone) => service.getBenefitSummary('key', DENTAL, standAlone)),
      ...[MEDICAL, PHARMACY].map((code) => service.getPlanDocumentsInfo('key', code)),
      ...['2030-12-31', '2030-06-30'].map((coverageEndDate) =>
        service.getNlpBenefitSummary({ ...query, coverageEndDate }),
      ),
    ]);
  await readAll();
  await readAll();
  expect(calls).toHaveLength(8);
});

describe('vision', () => {
  // The arguments are the same both times and just the state differs. A cache that ignored the
  // state would answer the second read with the first member's data and send one request.
  test('follows the member chosen in the state', async () => {
    const { calls, context, service } = build({ GET_VISION_BENEFIT_DETAIL: { benefitList: [] } });
    await service.getVisionBenefitDetail('key');
    context.setState({ selectedUser: { ...nobody, userId: 'child' } });
    await service.getVisionBenefitDetail('key');
    expect(calls.map(({ params }) => params.selectedMbrUid)).toEqual(['member-1', 'child']);
  });

  // An empty alternative key must fall back to the coverage key, which works with || but would not
  // with ??.
  test('takes an empty second key for none', async () => {
    const { calls, service } = build({ GET_VISION_SERVICE_LIMITS: { serviceLimit: [] } });
    await service.getVisionServiceDetails('key', { ...embeddedDental, alternativeCoverageKey: '' });
    expect(calls).toMatchObject([{ params: { altCoverageKey: 'key' } }]);
  });

  // This error is an expected answer, so the read resolves with a message and an empty list rather
  // than rejecting.
  test('tells an adult on a children’s plan why there is nothing to show', async () => {
    const { service } = build({ GET_VISION_BENEFIT_DETAIL: httpError(400, { code: 'PEDIATRIC_PLAN_ADULT_MEMBER' }) });
    expect(await service.getVisionBenefitDetail('key')).toEqual({
      infoMessage: content.benefitSummary.pediatricAdultsMemberMessage,
      visionDetail: [],
    });
  });

  test('shows eligibility only where the limit asks for it', async () => {
    // The two spellings, yes and No, check that the case of the letters doesn't matter.
    const services = [{ eligible: 'yes', eligibleAsOfDate: '2030-03-05' }, { eligible: 'No' }];
    const { service } = build({
      GET_VISION_SERVICE_LIMITS: { serviceLimit: [{ services, showEligible: true }, { services }] },
    });
    const { visionService } = await service.getVisionServiceDetails('key');
    // The first limit sets showEligible, so it gets booleans and a date turned from 2030-03-05
    // into 03/05/2030. The second gets neither; its undefined fields count as absent under
    // toEqual.
    expect(visionService.map((group) => group.services)).toEqual([
      [{ eligible: true, eligibleAsOfDate: '03/05/2030' }, { eligible: false }],
      [{}, {}],
    ]);
  });
});

// Each row names the endpoint that fails, the method that reads it and the part of the error the
// screen relies on: a body to show, a message with its prefix, or both.
test.each<[string, (service: BenefitsService) => Promise<unknown>, object]>([
  [
    'GET_VISION_SERVICE_LIMITS',
    (service) => service.getVisionServiceDetails('key'),
    { body: content.benefitSummary.tryAgain, message: 'visionServiceLimitError: down' },
  ],
  [
    'GET_CARVE_OUT_VENDOR_DETAILS',
    (service) => service.getCarveOutVendorDetails('Dental'),
    { body: content.benefitSummary.tryAgain },
  ],
  [
    'DOWNLOAD_PLAN_DOCUMENT',
    (service) => service.getDownloadPdfDocument('key', 'doc', 'SBC'),
    { message: 'DownloadPdfDocumentsError: down' },
  ],
])('a failure of %s reaches the screen', async (key, read, expected) => {
  await expect(read(build({ [key]: new Error('down') }).service)).rejects.toMatchObject(expected);
});

// Two rules in one: the failure resolves to the fallback link and is logged, and the next call
// goes to the back end again.
test('the formulary falls back to the general list, without keeping it', async () => {
  const answers: CannedAnswers = { GET_BENEFITS_FORMULARY: httpError(500) };
  const { context, service } = build(answers);
  expect(await service.getPharmacyDrugFormularyInfo('c')).toEqual({
    id: '',
    url: content.pharmacyPlanSummary.formularyLink.fallbackLink,
  });
  expect(context.logger.error).toHaveBeenCalledWith(
    'handlePharmacyDrugFormulary',
    expect.objectContaining({ remote: true }),
  );
  // Replacing the answer on the shared object simulates a recovery. Had the fallback been kept,
  // the second read would still give it.
  answers.GET_BENEFITS_FORMULARY = { formularyID: '4', formularyURL: 'https://drugs.example' };
  expect(await service.getPharmacyDrugFormularyInfo('c')).toEqual({ id: '4', url: 'https://drugs.example' });
});

// The request itself succeeds here and the adapter fails on the empty object. Without clearing the
// raw answer, the retry would meet the same TypeError.
test('a retry after coverage periods of the wrong shape reaches the back end', async () => {
  const answers: CannedAnswers = { GET_BENEFITS_ELIGIBILITY: { eligibility: [] }, GET_COVERAGE_PERIOD: {} };
  const { service } = build(answers);
  await expect(service.getCoveragePeriods()).rejects.toThrow(TypeError);
  answers.GET_COVERAGE_PERIOD = { eligibility: [] };
  expect(await service.getCoveragePeriods()).toEqual({ coveragePeriods: [] });
});

// Two reads share one request, although it was a 404. The announced change makes the third read
// send another, hence 2 calls.
test('the primary doctor is read anew once somebody may have changed the care team', async () => {
  const { calls, service } = build({ GET_BENEFITS_PCP_DETAILS: httpError(404) });
  // Connects the service's staleAfter list with announced changes; without this the announcement
  // would not reach its caches.
  const stopRefreshing = refreshOnChange([service]);
  await service.getPcpDetails();
  await service.getPcpDetails();
  announceChange('careTeam', { isUncertain: true });
  await service.getPcpDetails();
  expect(calls).toHaveLength(2);
  // Ends the subscription, so that later announcements no longer reach this service.
  stopRefreshing();
});

// Runs through a refused write and then a write whose answer is lost, on the same service, to show
// that the kept extras follow the real state.
test('a saved essential extra shows as chosen, and a refused one fails', async () => {
  const answers: CannedAnswers = {
    GET_ALL_ESSENTIAL_EXTRAS: allExtras((english) => english),
    GET_CONTRACT_ESSENTIAL_EXTRAS: { ...contractExtras, benefitTypes: [BenefitType.TRANSPORTATION] },
    // Some back ends leave out a list that is empty.
    GET_SELECTED_ESSENTIAL_EXTRAS: {},
    INSERT_ESSENTIAL_EXTRAS: { InsertMemberEveryDayEssentialDetailsResult: { Type: 'Failure' } },
  };
  const { service } = build(answers);
  const plan = {
    contractId: '1',
    contractUid: 'c',
    coverageEffectiveDate: '2030-01-01',
    coverageKey: 'key',
    groupId: 'g',
    startDate: '2030-01-01',
  };
  const choice = { ...plan, benefitType: BenefitType.TRANSPORTATION, enableChronicCondition: false };
  // A Failure in the body has to reject although the request itself went through.
  await expect(service.insertEssentialExtras(choice)).rejects.toThrow('Insert API has failed');
  // This read also fills the cache with the unselected state. The last expectation would see it
  // again if the write didn't renew the extras.
  expect(await service.getEssentialExtraBenefits(plan)).toMatchObject({
    benefits: [{ isSelected: false }],
    canSelect: true,
  });

  // The extra was chosen, though the answer was lost.
  answers.INSERT_ESSENTIAL_EXTRAS = httpError(504);
  answers.GET_SELECTED_ESSENTIAL_EXTRAS = { Selections: [{ BenefitType: BenefitType.TRANSPORTATION }] };
  // The 504 leaves open whether the write arrived. The look-up finds TRANSPORTATION among the
  // selections, so the call resolves instead of rejecting.
  await service.insertEssentialExtras(choice);
  expect(await service.getEssentialExtraBenefits(plan)).toMatchObject({
    benefits: [{ isSelected: true }],
    canSelect: false,
  });
});

// The empty answer lacks caseCount. The status SUBMITTED then proves that the submission arrived,
// and the count is reported as 1.
test('a self-confirmation is looked for if its answer says nothing of it', async () => {
  const { service } = build({
    GET_BENEFIT_ENABLE_STATUS: { selfConfirmationStatus: Benefits.SelfConfirmationStatus.SUBMITTED },
    SUBMIT_SELF_CONFIRMATION: {},
  });
  expect(await service.submitSelfConfirmation('key', 'MEAL')).toEqual({ caseCount: 1 });
});

// The ñ in the address checks that the decoding handles characters beyond ASCII.
test('the welcome video is decoded, and chosen by the commercial onboarding flag', async () => {
  const { calls, service } = build({ GET_WELCOME_VIDEO_URL: welcomeVideo('https://media.example/bienvenida-ñ.mp4') }, [
    BenefitsFeatures.ONBOARDING_COMMERCIAL,
  ]);
  expect(await service.getOnboardingWelcomeVideoUrl()).toEqual({ videoUrl: 'https://media.example/bienvenida-ñ.mp4' });
  expect(calls[0]?.params.videoType).toBe(Benefits.VideoType.WELCOME_STAR_SOURCE_SYSTEM_AFFORDABLE_CARE_ACT);

  // Valid base64 and valid JSON without a video inside must still fail, under the error's own
  // name.
  const withoutStream = build({ GET_WELCOME_VIDEO_URL: { response: toBase64('{}') } });
  await expect(withoutStream.service.getOnboardingWelcomeVideoUrl()).rejects.toThrow(
    /^OnboardingWelcomeVideoUrlError: /,
  );
});
