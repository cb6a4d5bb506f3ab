/*
 * Answers the benefits interface for a member with a single contract. Eligibility is built from
 * the member context without a request, while coverage periods, plan documents and the onboarding
 * summary are fixed empty results. The welcome video URL is the one answer fetched from a server,
 * keyed by the member uid. The remaining operations are bound to the notImplemented stub.
 */
import { simpleCache } from '@core/cache';
import { Benefits, type Eligibility, ID } from '@core/models';
import { AbstractService, notImplemented } from '@core/service';

import { decodeWelcomeVideoUrl } from './adapters/onboarding';
import type { BenefitsService } from './BenefitsService';
import type { BenefitsServiceContext } from './BenefitsServiceContext';
import { endpoints } from './endpoints';
import { failAs, OnboardingWelcomeVideoUrlError } from './errors';

/** Medicaid benefits are the same for everyone on a plan and carry no cost shares, so they are content and not data. */
export class TolvaBenefitsService extends AbstractService<BenefitsServiceContext> implements BenefitsService {
  /**
   * These are instance fields and not prototype methods, so a subclass method of the same name
   * would be hidden by the field. To support one of these operations, replace its field here with
   * a method.
   */
  getAllSettledBenefitServices = notImplemented;
  getAllValidBenefitServices = notImplemented;
  getAnnualNoticeOfChangeDocuments = notImplemented;
  getBenefitDetail = notImplemented;
  getBenefitEnableStatus = notImplemented;
  getBenefitIndex = notImplemented;
  getBenefitNss = notImplemented;
  getBenefitSummary = notImplemented;
  getCarveOutVendorDetails = notImplemented;
  getDownloadPdfDocument = notImplemented;
  getEssentialExtraBenefits = notImplemented;
  getExcludedBenefits = notImplemented;
  getGroupRetireeSolutionsBenefitDetails = notImplemented;
  getGroupRetireeSolutionsKeywordSuggestions = notImplemented;
  getNlpBenefitDetails = notImplemented;
  getNlpBenefitKeywords = notImplemented;
  getNlpBenefitSummary = notImplemented;
  getNssPlanProgressInfo = notImplemented;
  getPcpDetails = notImplemented;
  getPharmacyBenefitSummary = notImplemented;
  getPharmacyDrugFormularyInfo = notImplemented;
  getPharmacyPlanProgressInfo = notImplemented;
  getPlanBenefitDetails = notImplemented;
  getPlanLevelInformation = notImplemented;
  getPlanProgressInfo = notImplemented;
  getSupplementalBenefitDetails = notImplemented;
  getVisionBenefitDetail = notImplemented;
  getVisionServiceDetails = notImplemented;
  insertEssentialExtras = notImplemented;
  planProgressSummary = notImplemented;
  submitSelfConfirmation = notImplemented;

  /** The one contract that the member signed in with. */
  async getEligibilities(): Promise<Eligibility[]> {
    const { contract, groupId, planCode, profile } = this.context.state.memberContext;
    // The key falls back to the member uid when planCode is null or undefined, but an empty
    // planCode is kept. Without a contract the effective date is an empty string, and the status
    // is still ACTIVE.
    const coverage = {
      coverageKey: planCode ?? this.mbrUid,
      effectiveDate: contract?.effectiveDate ?? '',
      product: [{ coverageTypes: [{ coverageType: { code: Benefits.CoverageTypeCode.MEDICAL } }] }],
      status: Benefits.CoverageStatus.ACTIVE,
    };
    const hcId = profile?.ids?.[ID.MEMBER_ID];
    // The member id from the profile fills both contractId and hcId, and both are undefined when
    // the profile has no ids.
    return [{ contractId: hcId, contractUid: this.mbrUid, coverageInfo: [coverage], group: { id: groupId }, hcId }];
  }

  async getCoveragePeriods() {
    return { coveragePeriods: [] };
  }

  getAllCoveragePeriods() {
    return this.getCoveragePeriods();
  }

  async getPlanDocumentsInfo() {
    return { topics: [] };
  }

  async getOnboardingBenefitSummary() {
    return { costShareDetails: {}, hasEssentialExtras: false, hasRxHomeDelivery: false, medicalCostDetails: [] };
  }

  @simpleCache
  getOnboardingWelcomeVideoUrl() {
    // Decoding sits before the catch, so a body that fails to decode is handled with the same
    // OnboardingWelcomeVideoUrlError as a failed call.
    return this.serviceProvider
      .callService(endpoints.GET_WELCOME_VIDEO_URL.setParams({ mcid: this.mbrUid }))
      .then((body) => ({ videoUrl: decodeWelcomeVideoUrl(body) }))
      .catch(failAs(OnboardingWelcomeVideoUrlError));
  }
}
