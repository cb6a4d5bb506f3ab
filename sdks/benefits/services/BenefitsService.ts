/*
 * Sets the contract between the benefits screens and the service that loads their data. Screens
 * hand a method and its arguments to a resource hook, and the commercial service answers from the
 * back end, keeping many answers per argument list. The combined summary is put together from the
 * single reads further down. The two writes, for essential extras and for self-confirmation,
 * resolve once their outcome is settled.
 */
import type { Benefits, Eligibility, SourceSystem } from '@core/models';

import type {
  AnnualNoticeDocument,
  BenefitCoverage,
  BenefitCoverageType,
  BenefitDetail,
  BenefitIndex,
  BenefitSummary,
  CarveOutVendor,
  CoverageBenefits,
  CoveragePeriod,
  CoveragePeriods,
  DrugFormulary,
  EssentialExtraBenefits,
  EssentialExtrasRequest,
  ExcludedBenefit,
  InsertEssentialExtrasRequest,
  NlpBenefitDetails,
  NlpBenefitSummaries,
  NlpDetailsQuery,
  NlpSummaryQuery,
  NssBenefit,
  NssPlanProgressRequest,
  OnboardingBenefitSummary,
  PcpDetails,
  PharmacyTier,
  PlanBenefitDetail,
  PlanDocuments,
  PlanLevelInformation,
  PlanProgressData,
  RetireeBenefitDetails,
  SupplementalBenefitDetails,
  VisionBenefitDetails,
  VisionServiceLimits,
} from './types';

type CoverageTypeCode = Benefits.CoverageTypeCode;

type SummaryContract = Pick<CoveragePeriod, 'contractUid' | 'sourceSystem'>;

/**
 * The part of a coverage that summary loading takes. An object with just coverageKey and
 * coverageTypes satisfies it.
 */
export type SummaryCoverage = Pick<
  BenefitCoverage,
  | 'coverageKey'
  | 'coverageTypes'
  | 'enrollmentTypeCode'
  | 'isNonStandardSourceSystem'
  | 'pharmacyContractUid'
  | 'planProgressCode'
  | 'surnelDental'
>;

/** Every operation is bound, so it can be handed to `useAsyncResource` as it is. */
export interface BenefitsService {
  getEligibilities: () => Promise<Eligibility[]>;
  /** Active contracts with their active coverages. */
  getCoveragePeriods: () => Promise<CoveragePeriods>;
  /**
   * Built from the same two kept answers as the method above, so using both costs no second round
   * of requests.
   */
  getAllCoveragePeriods: () => Promise<CoveragePeriods>;
  /**
   * A 404 resolves as "no primary care provider available" instead of rejecting.
   */
  getPcpDetails: () => Promise<PcpDetails>;

  /** Never rejects. Empty, without a request, until it is known whose benefits to show. */
  getAllSettledBenefitServices: (
    coverageTypeCode: CoverageTypeCode | undefined,
    selectedMbrUid: string | undefined,
    pharmacySummaryEnabled: boolean,
    pharmacyEnabled: boolean,
    contract: SummaryContract | undefined,
    coverage: SummaryCoverage | undefined,
  ) => Promise<CoverageBenefits>;
  /**
   * Takes the same arguments without the guard, so the caller must already have a code, a contract
   * and a coverage.
   */
  getAllValidBenefitServices: (
    coverageTypeCode: CoverageTypeCode,
    selectedMbrUid: string | undefined,
    pharmacySummaryEnabled: boolean,
    pharmacyEnabled: boolean,
    contract: SummaryContract,
    coverage: SummaryCoverage,
  ) => Promise<CoverageBenefits>;
  /**
   * A 404 gives an empty summary; other failures reject with a PlanSummaryError.
   */
  getBenefitSummary: (
    coverageKey: string,
    coverageTypeCode: CoverageTypeCode,
    standAloneSurnelDental: boolean,
    selectedMbrUid?: string,
  ) => Promise<BenefitSummary>;
  /**
   * Resolves to an empty list on a 404.
   */
  getPharmacyBenefitSummary: (
    selectedMbrUid: string | undefined,
    pharmacyContractUid: string | undefined,
    sourceSystem: SourceSystem,
  ) => Promise<PharmacyTier[]>;
  /**
   * An empty list depends on a code containing 404 in the error body. A bare 404 status rejects.
   */
  getExcludedBenefits: (coverageKey: string, coverageTypeCode: CoverageTypeCode) => Promise<ExcludedBenefit[]>;
  getPlanBenefitDetails: (coverageKey: string) => Promise<PlanBenefitDetail[]>;
  /**
   * A failed request still resolves, with the general formulary link from the content.
   */
  getPharmacyDrugFormularyInfo: (contractUid: string) => Promise<DrugFormulary>;
  getCarveOutVendorDetails: (coverageTypeName: string) => Promise<CarveOutVendor>;
  getSupplementalBenefitDetails: (
    contractUid: string,
    coverageStartDate: string,
    coverageEndDate: string,
  ) => Promise<SupplementalBenefitDetails>;
  /** The service takes the member from the state; `userId` only keeps the screens' resources apart. */
  getVisionBenefitDetail: (
    coverageKey: string,
    coverageType?: BenefitCoverageType,
    userId?: string,
  ) => Promise<VisionBenefitDetails>;
  getVisionServiceDetails: (
    coverageKey: string,
    coverageType?: BenefitCoverageType,
    userId?: string,
  ) => Promise<VisionServiceLimits>;

  /**
   * isFamily and selectedMbrUid say whose progress is meant. False or empty values count as not
   * given.
   */
  getPlanProgressInfo: (
    coverageKey: string,
    planType: CoverageTypeCode,
    isFamily?: boolean,
    selectedMbrUid?: string,
    isSurnelDental?: boolean,
  ) => Promise<PlanProgressData>;
  /**
   * planProgressCode goes out under another name, servicetypecode.
   */
  getNssPlanProgressInfo: (request: NssPlanProgressRequest) => Promise<PlanProgressData>;
  getPharmacyPlanProgressInfo: (
    coverageCode: CoverageTypeCode,
    coverageKey: string,
    pharmacyContractUid: string | undefined,
    isEmbeddedPharmacy: boolean,
    sourceSystem: SourceSystem | undefined,
    isFamily?: boolean,
    selectedMbrUid?: string,
  ) => Promise<PlanProgressData>;
  /** Picks one of the three above, and gives its failure as the result. */
  planProgressSummary: (
    planType: CoverageTypeCode,
    contractuid: string,
    coverageTypeCode: CoverageTypeCode,
    coverageKey: string,
    standAloneSurnelDental: boolean,
    pharmacyEnabled: boolean,
    isEmbeddedPharmacy: boolean,
    isNonStandardSourceSystem?: boolean,
    pharmacyContractUid?: string,
    planProgressCode?: string,
    selectedMbrUid?: string,
    sourceSystem?: SourceSystem,
  ) => Promise<PlanProgressData | Error>;
  /**
   * Rejects with a TypeError if the answer holds no plan levels.
   */
  getPlanLevelInformation: (coverageKey: string) => Promise<PlanLevelInformation>;

  getBenefitIndex: (coverageKey: string, planType: CoverageTypeCode) => Promise<BenefitIndex>;
  /**
   * Unlike the index above, a 404 is a failure here too.
   */
  getBenefitDetail: (
    benefitId: string,
    coverageKey: string,
    planType: CoverageTypeCode,
    selectedMbrUid?: string,
    isSurnelDental?: boolean,
  ) => Promise<BenefitDetail>;
  /** The plan type `SUPPLEMENTAL` gives a Medicare plan's supplemental benefits. */
  getBenefitNss: (coverageKey: string, planType: CoverageTypeCode, benefitDetailsCode?: string) => Promise<NssBenefit>;
  /**
   * The details screen passes the keyword of the search, so it reads the same kept answer.
   */
  getGroupRetireeSolutionsBenefitDetails: (coverageKey: string, keyword?: string) => Promise<RetireeBenefitDetails>;
  getGroupRetireeSolutionsKeywordSuggestions: (
    coverageKey: string,
    keyword: string,
  ) => Promise<{ suggestions: string[] }>;

  /**
   * Of the arguments only the keyword is required. The service adds no member id to this request.
   */
  getNlpBenefitKeywords: (
    searchKeyword: string,
    memberUnit?: string,
    groupId?: string,
    productId?: string,
  ) => Promise<{ benefitsKeywords: string[] }>;
  getNlpBenefitSummary: (query: NlpSummaryQuery) => Promise<NlpBenefitSummaries>;
  getNlpBenefitDetails: (query: NlpDetailsQuery) => Promise<NlpBenefitDetails>;

  getPlanDocumentsInfo: (coverageKey: string, coverageCode: CoverageTypeCode) => Promise<PlanDocuments>;
  getAnnualNoticeOfChangeDocuments: (
    contractUid: string,
    planYear: number,
  ) => Promise<{ planDocuments: AnnualNoticeDocument[] }>;
  /** The document as base64. */
  getDownloadPdfDocument: (coverageKey: string, documentKey: string, documentType: string) => Promise<string>;

  /**
   * Joined from three requests; if one of them fails, the whole read fails.
   */
  getEssentialExtraBenefits: (request: EssentialExtrasRequest) => Promise<EssentialExtraBenefits>;
  /**
   * Resolves after the kept extras were marked for renewal, so the next read shows the new choice.
   */
  insertEssentialExtras: (request: InsertEssentialExtrasRequest) => Promise<void>;
  /**
   * Asked anew on each call, because submitSelfConfirmation uses it to find out whether a lost
   * submission arrived.
   */
  getBenefitEnableStatus: (
    coverageKey: string,
    benefitTypeCode: string,
  ) => Promise<{ status: Benefits.SelfConfirmationStatus }>;
  /**
   * caseCount is above zero whenever this resolves; a count of zero rejects.
   */
  submitSelfConfirmation: (coverageKey: string, benefitTypeCode: string) => Promise<{ caseCount: number }>;

  getOnboardingBenefitSummary: (contractUid: string) => Promise<OnboardingBenefitSummary>;
  getOnboardingWelcomeVideoUrl: () => Promise<{ videoUrl: string }>;
}
