/*
 * Loads benefits data for the signed-in member and turns each answer into the shape the screens
 * use. Many reads follow one path: call adds the member id, read passes the body to an adapter,
 * and a chain of catches maps a 404 to an empty result before other failures get their own error.
 * Caches keep answers per argument list, so whatever shapes an answer has to be an argument of the
 * cached method. Reads that depend on state or fall back on failure are therefore split into an
 * uncached public method and a cached private one. Writes settle a lost answer by looking for
 * their effect.
 */
import { mappedCache, simpleCache } from '@core/cache';
import { isErrorResponse, onNotFound } from '@core/errors';
import { Benefits, type SourceSystem } from '@core/models';
import {
  AbstractService,
  findList,
  type ParamValue,
  refreshAfter,
  requireField,
  requireList,
  type ServiceEndpoint,
  settleWrite,
} from '@core/service';
import { consoleLog } from '@core/utils';

import { BenefitsFeatures } from '../contract';
import { getDefaultAdapters } from './adapters';
import type { BenefitsService } from './BenefitsService';
import type { BenefitsServiceContext } from './BenefitsServiceContext';
import { choosePlanProgress, gatherCoverageBenefits } from './coverageBenefits';
import { getFamilyType } from './coverageRules';
import { emptyBenefitSummary, emptyCoverageBenefits, emptyNssBenefit, emptyPlanProgress } from './emptyResults';
import { endpoints } from './endpoints';
import {
  AnnualNoticeOfChangeDocumentsError,
  BenefitDetailError,
  DownloadPdfDocumentError,
  ExcludedServiceError,
  failAs,
  NssPlanProgressError,
  OnboardingWelcomeVideoUrlError,
  PharmacyPlanProgressError,
  PlanDocumentError,
  PlanProgressError,
  PlanSummaryError,
  VisionBenefitError,
  VisionServiceError,
} from './errors';
import type {
  BenefitCoverageType,
  EssentialExtrasRequest,
  InsertEssentialExtrasRequest,
  NlpDetailsQuery,
  NlpSummaryQuery,
  NssPlanProgressRequest,
  PcpDetails,
} from './types';

type Code = Benefits.CoverageTypeCode;

const { MEDICAL, VISION } = Benefits.CoverageTypeCode;

/** The headline benefits of the plan at a glance. */
const planDetails = Object.values(Benefits.CostShareType);

/**
 * The isErrorResponse check comes first because an unknown error need not have a code to compare.
 */
const isPediatricAdultsMemberError = (error: unknown) =>
  isErrorResponse(error) && error.code === 'PEDIATRIC_PLAN_ADULT_MEMBER';
/**
 * A missing flag counts as N, so isDDS goes out with a definite value.
 */
const yesOrNo = (flag?: boolean) => (flag ? 'Y' : 'N');
/**
 * Turns false and the empty string into undefined. whose(true, '') leaves just isFamily, and
 * whose(false, 'child') leaves just selectedMbrUid.
 */
const whose = (isFamily?: boolean, selectedMbrUid?: string) => ({
  isFamily: isFamily || undefined,
  selectedMbrUid: selectedMbrUid || undefined,
});

export class CommercialBenefitsService extends AbstractService<BenefitsServiceContext> implements BenefitsService {
  /**
   * Relies on the base constructor having set context, as field initialisers run after it.
   */
  private readonly adapters = getDefaultAdapters(this.context);

  /**
   * Ties the kept doctor details to announced care team changes: after one, the next read goes to
   * the back end again.
   */
  override get staleAfter() {
    return { careTeam: [this.getPcpDetails] };
  }

  /**
   * Kept once for the service's lifetime or until cleared, and shared by both coverage period
   * reads.
   */
  @simpleCache
  async getEligibilities() {
    return this.adapters.eligibilityAdapter.transformResponse(await this.call(endpoints.GET_BENEFITS_ELIGIBILITY));
  }

  /**
   * Not cached itself; the two answers underneath are, and the adapter does its filtering on each
   * call.
   */
  getCoveragePeriods() {
    return this.loadCoveragePeriods(false);
  }

  getAllCoveragePeriods() {
    return this.loadCoveragePeriods(true);
  }

  /**
   * The 404 is handled inside the cached method, so "no doctor" is kept like any other answer.
   * Other failures still reject.
   */
  @simpleCache
  getPcpDetails(): Promise<PcpDetails> {
    return this.read(endpoints.GET_BENEFITS_PCP_DETAILS, this.adapters.pcpDetailsAdapter).catch(
      onNotFound({ isPrimaryCareProviderAvailable: false }),
    );
  }

  /**
   * Stands in front of getAllValidBenefitServices for callers whose code, contract or coverage may
   * not be known yet.
   */
  async getAllSettledBenefitServices(
    ...[code, selectedMbrUid, summaryEnabled, pharmacyEnabled, contract, coverage]: Parameters<
      BenefitsService['getAllSettledBenefitServices']
    >
  ) {
    // The comparison with '' is strict on purpose of meaning: the empty string asks for the whole
    // family, which a coverage without a family type, such as employee-only, can't answer. An
    // undefined member passes.
    if (!code || !contract || !coverage || (!getFamilyType(coverage) && selectedMbrUid === ''))
      return emptyCoverageBenefits;
    return this.getAllValidBenefitServices(code, selectedMbrUid, summaryEnabled, pharmacyEnabled, contract, coverage);
  }

  /**
   * Hands over the service itself, so the single reads run through their own caches. That is why a
   * second load after one failed part repeats just that part.
   */
  getAllValidBenefitServices(
    ...args: Parameters<BenefitsService['getAllValidBenefitServices']>
  ): ReturnType<typeof gatherCoverageBenefits> {
    return gatherCoverageBenefits(this, ...args);
  }

  /**
   * onNotFound has to come before failAs. The other way round it would be handed a
   * PlanSummaryError instead of the original 404, and a plan without a summary might show as a
   * failure.
   */
  @mappedCache
  getBenefitSummary(coverageKey: string, planType: Code, standAloneSurnelDental: boolean, selectedMbrUid?: string) {
    const params = { coverageKey, planType, isDDS: yesOrNo(standAloneSurnelDental), selectedMbrUid };
    return this.read(endpoints.GET_BENEFIT_SUMMARY, this.adapters.benefitSummaryAdapter, params)
      .catch(onNotFound(emptyBenefitSummary))
      .catch(failAs(PlanSummaryError));
  }

  @mappedCache
  getPharmacyBenefitSummary(
    selectedMbrUid: string | undefined,
    contractUid: string | undefined,
    sourceSystem: SourceSystem,
  ) {
    // An empty member becomes undefined, while contractUid goes through as it is.
    const params = { contractUid, sourceSystem, selectedMbrUid: selectedMbrUid || undefined };
    return this.read(endpoints.GET_PHARMACY_BENEFIT_SUMMARY, this.adapters.pharmacyBenefitSummaryAdapter, params)
      .catch(onNotFound([]))
      .catch(failAs(PlanSummaryError));
  }

  @mappedCache
  getExcludedBenefits(coverageKey: string, planType: Code) {
    return this.read(endpoints.GET_EXCLUDED_BENEFITS, this.adapters.excludedBenefitsAdapter, {
      coverageKey,
      planType,
    }).catch((error: unknown) => {
      // Here the back end says "none" in the body's code, whatever the status.
      if (isErrorResponse(error) && error.code.includes('404')) return [];
      // A 404 status whose body code doesn't contain 404 ends up here as well, as a failure.
      throw new ExcludedServiceError(error);
    });
  }

  /**
   * Goes to the service provider directly, because this endpoint takes the member id as mbrUid in
   * the body and not as the mcid parameter. The plan type is MEDICAL whatever the coverage, and
   * the answer isn't kept.
   */
  getPlanBenefitDetails(coverageKey: string) {
    return this.serviceProvider
      .callService(endpoints.GET_PLAN_BENEFIT_DETAILS, {
        mbrUid: this.mbrUid,
        coverageKey,
        optedPlanType: MEDICAL,
        benefits: planDetails,
      })
      .then((body) => this.adapters.planBenefitDetailsAdapter.transformResponse(body))
      .catch(onNotFound([]))
      .catch((error: unknown) => this.failWithTryAgain(error));
  }

  /**
   * The catch sits outside the cached loadFormulary. Inside it, the fallback link would be kept
   * and the plan's own list not asked for again.
   */
  getPharmacyDrugFormularyInfo(contractUid: string) {
    return this.loadFormulary(contractUid).catch((error: unknown) => {
      this.context.logger.error('handlePharmacyDrugFormulary', { error, remote: true });
      return { id: '', url: this.context.content.pharmacyPlanSummary.formularyLink.fallbackLink };
    });
  }

  @mappedCache
  getCarveOutVendorDetails(coverageType: string) {
    return this.read(endpoints.GET_CARVE_OUT_VENDOR_DETAILS, this.adapters.carveOutVendorAdapter, {
      coverageType,
    }).catch((error: unknown) => this.failWithTryAgain(error));
  }

  /**
   * The member id travels in the body here, so the call helper, which puts it in the parameters,
   * isn't used. Failures pass through unchanged.
   */
  async getSupplementalBenefitDetails(contractUid: string, coverageStartDate: string, coverageEndDate: string) {
    const body = { mcid: this.mbrUid, contractUid, coverageStartDate, coverageEndDate };
    const answer = await this.serviceProvider.callService(endpoints.GET_SUPPLEMENTAL_BENEFIT_DETAILS, body);
    return { benefitsData: requireList(answer, 'benefitsData') };
  }

  /**
   * Reads the member from the state and passes it on as an argument, which makes it part of the
   * cache key. Were this method cached itself, a change of member would still show the previous
   * one's benefits. An empty alternative key falls back to coverageKey.
   */
  getVisionBenefitDetail(coverageKey: string, coverageType?: BenefitCoverageType) {
    return this.loadVisionBenefits(
      coverageKey,
      coverageType?.alternativeCoverageKey || coverageKey,
      this.selectedMbrUid,
    );
  }

  /**
   * Split from its cached half for the same reason as the method above.
   */
  getVisionServiceDetails(coverageKey: string, coverageType?: BenefitCoverageType) {
    return this.loadVisionLimits(coverageKey, coverageType?.alternativeCoverageKey || coverageKey, this.selectedMbrUid);
  }

  /**
   * Every argument that changes the request is also part of the key, so family and member progress
   * are kept apart.
   */
  @mappedCache
  getPlanProgressInfo(
    coverageKey: string,
    planType: Code,
    isFamily?: boolean,
    selectedMbrUid?: string,
    isSurnelDental?: boolean,
  ) {
    const params = { coverageKey, planType, isDDS: yesOrNo(isSurnelDental), ...whose(isFamily, selectedMbrUid) };
    // The order of the steps decides what is kept. The blank check runs before onNotFound, so an
    // empty result made from a 404 skips it and stays cached, while a blank answer with a good
    // status is dropped.
    return this.read(endpoints.GET_BENEFIT_PLAN_PROGRESS, this.adapters.planProgressAdapter, params)
      .then(this.forgetIfBlank('getPlanProgressInfo'))
      .catch(onNotFound(emptyPlanProgress))
      .catch((cause: unknown) => {
        // Logged here because the combined summary takes the error as a value, and the cause would
        // otherwise go unnoticed.
        consoleLog.warn('Failed to load plan progress', cause);
        throw new PlanProgressError({ cause });
      });
  }

  /**
   * Follows the same chain as getPlanProgressInfo, with the code of the service type in place of
   * plan type and dental flag.
   */
  @mappedCache
  getNssPlanProgressInfo({
    contractuid,
    coverageKey,
    isFamily,
    planProgressCode,
    selectedMbrUid,
  }: NssPlanProgressRequest) {
    const params = {
      coverageKey,
      contractuid,
      ...whose(isFamily, selectedMbrUid),
      servicetypecode: planProgressCode || undefined,
    };
    return this.read(endpoints.GET_NSS_PLAN_PROGRESS, this.adapters.planProgressAdapter, params)
      .then(this.forgetIfBlank('getNssPlanProgressInfo'))
      .catch(onNotFound(emptyPlanProgress))
      .catch(failAs(NssPlanProgressError));
  }

  /**
   * Unlike the two progress reads above, this one can't use read, since the adapter needs the
   * coverage code next to the body.
   */
  @mappedCache
  getPharmacyPlanProgressInfo(
    ...[coverageCode, coverageKey, contractUid, isEmbedded, sourceSystem, isFamily, selectedMbrUid]: Parameters<
      BenefitsService['getPharmacyPlanProgressInfo']
    >
  ) {
    // coverageCode isn't sent. It is added after the answer arrives, behind the spread, so it wins
    // over a field of the same name in the body.
    return this.call(endpoints.GET_PHARMACY_PLAN_PROGRESS, {
      coverageKey,
      contractUid,
      isEmbedded,
      sourceSystem,
      ...whose(isFamily, selectedMbrUid),
    })
      .then((body) => this.adapters.planProgressAdapter.transformResponse({ ...body, coverageCode }))
      .then(this.forgetIfBlank('getPharmacyPlanProgressInfo'))
      .catch(onNotFound(emptyPlanProgress))
      .catch(failAs(PharmacyPlanProgressError));
  }

  /** Only a 404 says that a plan has no progress. An answer without any shows as empty, but is asked for again. */
  private forgetIfBlank(method: keyof BenefitsService) {
    // The name must be that of the method whose chain this is used in. The type accepts any
    // service method, and with a wrong one the blank answer would stay kept.
    return (progress: typeof emptyPlanProgress) => {
      // Compares by identity, so it depends on the adapter returning the emptyPlanProgress object
      // itself for a blank answer. A copy with equal fields would slip through and be kept.
      if (progress === emptyPlanProgress) this.mappedCaches.get(method)?.invalidate();
      return progress;
    };
  }

  /**
   * Passes the service on, so the chosen progress read uses the same cache as a direct call.
   */
  planProgressSummary(
    ...args: Parameters<BenefitsService['planProgressSummary']>
  ): ReturnType<typeof choosePlanProgress> {
    return choosePlanProgress(this, ...args);
  }

  @mappedCache
  async getPlanLevelInformation(coverageKey: string) {
    const { coveredBenefits, planLevels, quarterlyOutOfPocket } = await this.call(
      endpoints.GET_PLAN_LEVEL_INFORMATION,
      { coverageKey },
    );
    // Throwing inside the cached method keeps an unusable answer from being stored as a good one,
    // so a retry sends a new request.
    if (!planLevels?.planInfo) throw new TypeError('The answer lacks its levels');
    return { coveredBenefits, planLevels, quarterlyOutOfPocket };
  }

  /**
   * A 404 is an index without sections. Other failures carry the try-again text for the screen.
   */
  @mappedCache
  getBenefitIndex(coverageKey: string, planType: Code) {
    return this.read(endpoints.GET_BENEFIT_INDEX, this.adapters.findCoveredServiceAdapter, { coverageKey, planType })
      .catch(onNotFound({ sections: [] }))
      .catch((error: unknown) => this.failWithTryAgain(error));
  }

  /**
   * There is no empty form of a single benefit, so a 404 becomes a BenefitDetailError like other
   * failures.
   */
  @mappedCache
  getBenefitDetail(
    benefitId: string,
    coverageKey: string,
    planType: Code,
    selectedMbrUid?: string,
    isSurnelDental?: boolean,
  ) {
    const params = {
      coverageKey,
      benefitId,
      planType,
      selectedMbrUid: selectedMbrUid || undefined,
      isDDS: yesOrNo(isSurnelDental),
    };
    return this.read(endpoints.GET_BENEFIT_DETAIL, this.adapters.costShareAdapter, params).catch(
      failAs(BenefitDetailError),
    );
  }

  /**
   * planType reaches the adapter and the cache key but not the endpoint. So two plan types with
   * the same code send two requests, and each gets its own reading of the answer. Failures other
   * than a 404 pass through unchanged.
   */
  @mappedCache
  getBenefitNss(coverageKey: string, planType: Code, benefitDetailsCode?: string) {
    return this.call(endpoints.GET_BENEFIT_NSS, { coverageKey, servicetypecode: benefitDetailsCode })
      .then((nssBenefitResponse) => this.adapters.nssBenefitAdapter.transformResponse({ nssBenefitResponse, planType }))
      .catch(onNotFound(emptyNssBenefit));
  }

  /**
   * The keyword is part of the key, so opening a service from a search reuses the answer that the
   * search has loaded.
   */
  @mappedCache
  getGroupRetireeSolutionsBenefitDetails(coverageKey: string, keyword?: string) {
    return this.read(endpoints.GET_RETIREE_BENEFIT_DETAILS, this.adapters.groupRetireeSolutionsBenefitsAdapter, {
      coverageKey,
      keyword,
    })
      .catch(onNotFound({ serviceCategory: [] }))
      .catch((error: unknown) => this.failWithTryAgain(error));
  }

  @mappedCache
  async getGroupRetireeSolutionsKeywordSuggestions(coverageKey: string, keyword: string) {
    // The body is the list itself, not an object around it. A null or undefined body counts as no
    // suggestions before requireList looks at it.
    const suggestions = await this.call(endpoints.GET_RETIREE_KEYWORD_SUGGESTIONS, { coverageKey, keyword });
    return { suggestions: requireList({ suggestions: suggestions ?? [] }, 'suggestions') };
  }

  /**
   * Skips the call helper, so the parameters are just the four given ones, without the member's
   * mcid.
   */
  @mappedCache
  async getNlpBenefitKeywords(searchKeyword: string, memberUnit?: string, groupId?: string, productId?: string) {
    const body = await this.serviceProvider.callService(
      endpoints.GET_NLP_BENEFIT_KEYWORDS.setParams({ searchKeyword, memberUnit, groupId, productId }),
    );
    return { benefitsKeywords: findList(body, 'benefitsKeywords') };
  }

  /**
   * Queries are told apart by their fields, not by object identity, so a screen may build a new
   * query on each render and still get the kept answer.
   */
  @mappedCache
  async getNlpBenefitSummary(query: NlpSummaryQuery) {
    // An empty category is turned into undefined, meaning that none was chosen.
    const params = { ...query, inquiryCategory: query.inquiryCategory || undefined };
    const body = await this.serviceProvider.callService(endpoints.GET_NLP_BENEFIT_SUMMARY.setParams(params));
    return this.adapters.nlpBenefitSummaryAdapter.transformResponse(body);
  }

  @mappedCache
  async getNlpBenefitDetails(query: NlpDetailsQuery) {
    const body = await this.serviceProvider.callService(endpoints.GET_NLP_BENEFIT_DETAILS.setParams(query));
    // The checked networks list is written after the spread and so replaces the raw one.
    return { ...body, networks: requireList(body, 'networks') };
  }

  /**
   * The coverage code is used twice, in the request and by the adapter, which gets it next to the
   * topics. A 404 gives a list without topics.
   */
  @mappedCache
  getPlanDocumentsInfo(coverageKey: string, coverageCode: Code) {
    return this.call(endpoints.GET_PLAN_DOCUMENTS, { coverageKey, coverageCode })
      .then((body) =>
        this.adapters.planDocumentsAdapter.transformResponse({ coverageCode, topics: findList(body, 'topics') }),
      )
      .catch(onNotFound({ topics: [] }))
      .catch(failAs(PlanDocumentError));
  }

  /**
   * No empty result is defined here: a 404 rejects with the same error as other failures.
   */
  @mappedCache
  getAnnualNoticeOfChangeDocuments(contractUid: string, planYear: number) {
    return this.read(
      endpoints.GET_ANNUAL_NOTICE_OF_CHANGE_DOCUMENTS,
      this.adapters.annualNoticeOfChangeDocumentsAdapter,
      { contractUid, planYear },
    ).catch(failAs(AnnualNoticeOfChangeDocumentsError));
  }

  /**
   * All three arguments form the key, so opening the same document again needs no download.
   */
  @mappedCache
  getDownloadPdfDocument(coverageKey: string, documentKey: string, documentType: string) {
    return this.read(endpoints.DOWNLOAD_PLAN_DOCUMENT, this.adapters.downloadPdfDocumentsAdapter, {
      coverageKey,
      documentKey,
      documentType,
    }).catch(failAs(DownloadPdfDocumentError));
  }

  /**
   * Kept until a successful insertEssentialExtras renews it, as the selected extras are part of
   * the result.
   */
  @mappedCache
  async getEssentialExtraBenefits({
    contractId,
    contractUid,
    coverageEffectiveDate: effectiveDate,
    coverageKey,
    groupId,
    startDate,
  }: EssentialExtrasRequest) {
    // The try covers the adapter as well as the requests, so an answer of the wrong shape shows
    // the same message as a failed call.
    try {
      // The three requests don't depend on one another and run side by side. The first to fail
      // decides the error.
      const [allEssentialExtraBenefits, essentialExtraBenefitsContract, selectedEssentialExtraBenefits] =
        await Promise.all([
          this.call(endpoints.GET_ALL_ESSENTIAL_EXTRAS, { coverageKey }),
          this.call(endpoints.GET_CONTRACT_ESSENTIAL_EXTRAS, { contractUid, effectiveDate }),
          this.call(endpoints.GET_SELECTED_ESSENTIAL_EXTRAS, { contractId, groupId, startDate }),
        ]);
      return this.adapters.essentialExtraBenefitsAdapter.transformResponse({
        allEssentialExtraBenefits,
        effectiveDate,
        essentialExtraBenefitsContract,
        selectedEssentialExtraBenefits,
      });
    } catch (error) {
      throw this.getUIError(error, { body: this.context.content.essentialExtraBenefits.apiErrorMessage });
    }
  }

  /**
   * Saves one extra, then makes the next getEssentialExtraBenefits load again. A refusal in the
   * body rejects, whereas a lost answer is settled by looking at the selections.
   */
  async insertEssentialExtras(request: InsertEssentialExtrasRequest) {
    const adapter = this.adapters.insertEssentialExtrasAdapter;
    const { benefitType, contractId, groupId, startDate } = request;
    const write = async () => {
      // The result isn't used; the adapter is called because it throws when the body reports a
      // failure.
      adapter.transformResponse(
        await this.call(endpoints.INSERT_ESSENTIAL_EXTRAS, {}, adapter.transformRequest(request)),
      );
      return true;
    };
    // Asks the endpoint directly, since the kept extras date from before the write. True means the
    // extra is among the selections, so the write did arrive.
    const find = async () => {
      const chosen = await this.call(endpoints.GET_SELECTED_ESSENTIAL_EXTRAS, { contractId, groupId, startDate });
      return findList(chosen, 'Selections').some(({ BenefitType }) => BenefitType === benefitType);
    };
    // The method is passed as a reference, to tell refreshAfter whose kept answers the write makes
    // out of date.
    await refreshAfter(
      () => settleWrite(write, { find, sent: [endpoints.INSERT_ESSENTIAL_EXTRAS, request] }),
      this.getEssentialExtraBenefits,
    );
  }

  /**
   * Deliberately left without a cache decorator in effect: the look-up in submitSelfConfirmation
   * needs the status after the write, not an earlier one.
   */
  async getBenefitEnableStatus(coverageKey: string, benefitTypeCode: string) {
    const { selfConfirmationStatus } = await this.call(endpoints.GET_BENEFIT_ENABLE_STATUS, {
      coverageKey,
      benefitTypeCode,
    });
    return { status: selfConfirmationStatus };
  }

  /**
   * Submits once and, if the answer doesn't settle the outcome, derives it from the enable status.
   */
  async submitSelfConfirmation(coverageKey: string, benefitTypeCode: string) {
    const write = async () => {
      const answer = await this.call(endpoints.SUBMIT_SELF_CONFIRMATION, { coverageKey }, { benefitTypeCode });
      return { caseCount: requireField(answer, 'caseCount') };
    };
    const find = async () => {
      const { status } = await this.getBenefitEnableStatus(coverageKey, benefitTypeCode);
      // NOT_INITIATED gives false, meaning not found. Any other status gives a count of 1, since
      // the status proves a submission but holds no number.
      return status !== Benefits.SelfConfirmationStatus.NOT_INITIATED && { caseCount: 1 };
    };
    const sent = [endpoints.SUBMIT_SELF_CONFIRMATION, coverageKey, benefitTypeCode];
    const { caseCount } = await settleWrite(write, { find, sent });
    // Written as a negation so that NaN and undefined fail too, which caseCount <= 0 would let
    // through.
    if (!(caseCount > 0)) throw new Error('The self-confirmation opened no case');
    return { caseCount };
  }

  /**
   * Keyed by contract alone; the request carries the contract and no member id from this service.
   */
  @mappedCache
  async getOnboardingBenefitSummary(contractUid: string) {
    const body = await this.serviceProvider.callService(
      endpoints.GET_ONBOARDING_BENEFIT_SUMMARY.setParams({ contractUid }),
    );
    return this.adapters.onboardingBenefitSummaryAdapter.transformResponse(body);
  }

  /**
   * The flag is read when the request is made. With simpleCache there is one kept answer, so
   * switching the flag later doesn't change the video until the cache is cleared.
   */
  @simpleCache
  getOnboardingWelcomeVideoUrl() {
    const isCommercialOnboarding = this.context.features.isEnabled(BenefitsFeatures.ONBOARDING_COMMERCIAL);
    const videoType = isCommercialOnboarding
      ? Benefits.VideoType.WELCOME_STAR_SOURCE_SYSTEM_AFFORDABLE_CARE_ACT
      : undefined;
    return this.read(endpoints.GET_WELCOME_VIDEO_URL, this.adapters.onboardingWelcomeVideoUrlAdapter, {
      videoType,
    }).catch(failAs(OnboardingWelcomeVideoUrlError));
  }

  /**
   * An empty userId falls back to the signed-in member. With child selected it gives child, with
   * nobody selected the member's own id.
   */
  private get selectedMbrUid(): string {
    return this.context.state.selectedUser.userId || this.mbrUid;
  }

  /**
   * Keeps the raw answer rather than the adapted one, because the active and the full list are
   * both made from it.
   */
  @simpleCache
  private getCoveragePeriodData() {
    return this.call(endpoints.GET_COVERAGE_PERIOD);
  }

  private async loadCoveragePeriods(allCoverages: boolean) {
    // Both requests start together. They stand outside the try, since clearing the raw answer is
    // meant for a body the adapter can't use, not for a failed request.
    const [eligibility, serverModel] = await Promise.all([this.getEligibilities(), this.getCoveragePeriodData()]);
    try {
      return this.adapters.coveragePeriodAdapter.transformResponse({ allCoverages, eligibility, serverModel });
    } catch (error) {
      // Or a retry would read the same unusable answer.
      this.simpleCaches.get('getCoveragePeriodData')?.clearCache();
      throw error;
    }
  }

  /**
   * Lets a failure through, so that it isn't kept and the public method can choose the fallback.
   */
  @mappedCache
  private loadFormulary(contractUid: string) {
    return this.read(endpoints.GET_BENEFITS_FORMULARY, this.adapters.pharmacyDrugFormularyAdapter, { contractUid });
  }

  /**
   * The member is an explicit argument because the cache sees arguments and not the state.
   */
  @mappedCache
  private loadVisionBenefits(selectedCovKey: string, altCovKey: string, selectedMbrUid: string) {
    return this.read(endpoints.GET_VISION_BENEFIT_DETAIL, this.adapters.visionBenefitAdapter, {
      altCovKey,
      selectedMbrUid,
      selectedCovKey,
      planType: VISION,
    })
      .catch((error: unknown) => {
        // Anything but the pediatric case is thrown again, so the 404 step below still gets its
        // turn.
        if (!isPediatricAdultsMemberError(error)) throw error;
        // Resolves with a reason and no details, and is kept like a normal answer for this member
        // and these keys.
        return { infoMessage: this.context.content.benefitSummary.pediatricAdultsMemberMessage, visionDetail: [] };
      })
      .catch(onNotFound({ visionDetail: [] }))
      .catch((error: unknown) => this.failWithTryAgain(new VisionBenefitError(error)));
  }

  /**
   * Works like loadVisionBenefits, but the alternative key is called altCoverageKey here and
   * altCovKey there. The names go to the endpoints as they stand, so they can't be unified on this
   * side alone.
   */
  @mappedCache
  private loadVisionLimits(selectedCovKey: string, altCoverageKey: string, selectedMbrUid: string) {
    return this.read(endpoints.GET_VISION_SERVICE_LIMITS, this.adapters.visionServiceAdapter, {
      altCoverageKey,
      planType: VISION,
      selectedCovKey,
      selectedMbrUid,
    })
      .catch(onNotFound({ visionService: [] }))
      .catch((error: unknown) => this.failWithTryAgain(new VisionServiceError(error)));
  }

  /** A call in the name of the signed-in member. */
  private async call<TBody>(
    endpoint: ServiceEndpoint<TBody>,
    params: Record<string, ParamValue> = {},
    body?: object,
  ): Promise<TBody> {
    // The given parameters follow mcid and would replace it if they held one. As the method is
    // async, an error thrown while building the request becomes a rejection that the callers'
    // catch steps receive.
    return this.serviceProvider.callService(endpoint.setParams({ mcid: this.mbrUid, ...params }), body);
  }

  /**
   * Joins request and adapter in one promise. An error in the adapter therefore reaches the same
   * catch chain as a failed request.
   */
  private async read<TBody, TRecord>(
    endpoint: ServiceEndpoint<TBody>,
    adapter: { transformResponse(body: NoInfer<TBody>): TRecord | Promise<TRecord> },
    params?: Record<string, ParamValue>,
  ): Promise<TRecord> {
    return adapter.transformResponse(await this.call(endpoint, params));
  }

  /**
   * The return type never lets it end a catch chain without adding undefined to the result type of
   * the read.
   */
  private failWithTryAgain(error: unknown): never {
    throw this.getUIError(error, { body: this.context.content.benefitSummary.tryAgain });
  }
}
