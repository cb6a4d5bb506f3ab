/*
 * Lists the back end's benefits operations, each with its HTTP method, path template and answer
 * type. Most paths grow from three shared prefixes, for a member, a coverage and a contract. The
 * names in single braces stay in the text as placeholders for a request's own values. The finished
 * table is then passed to endpointsOf, whose result is exported beside it.
 */
import type { Benefits } from '@core/models';
import { endpointsOf, http } from '@core/service';

import type { NlpBenefitDetails, PlanDocuments, PlanLevelInformation, SupplementalBenefitDetails } from './types';
import type * as Wire from './wire';

/**
 * In these templates `${...}` is filled in when the module loads, while a plain `{mcid}` remains
 * as written. Adding or dropping the dollar sign changes which of the two happens.
 */
const member = '/benefits/members/{mcid}';
/**
 * Builds on the member prefix, so paths under it need both mcid and coverageKey.
 * GET_BENEFIT_DETAIL, for instance, becomes
 * /benefits/members/{mcid}/coverages/{coverageKey}/services/{benefitId}.
 */
const coverage = `${member}/coverages/{coverageKey}`;
/**
 * Stands apart from the member prefix: these paths carry a contractUid and no mcid.
 */
const contract = '/benefits/contracts/{contractUid}';
// These reads send a body, and a representative may make them too.
const read = { allowedInEmulation: true };

/**
 * The type arguments describe the answers to the compiler and check nothing at run time. Posts
 * that only read pass `read`; the two that store something, INSERT_ESSENTIAL_EXTRAS and
 * SUBMIT_SELF_CONFIRMATION, leave it out, and a new post has to be sorted the same way. Selected
 * extras are read and stored under one path, so only the method tells those two apart.
 */
export const benefitsEndpoints = {
  GET_BENEFITS_ELIGIBILITY: http.get<Wire.EligibilityResponse>(`${member}/eligibility`),
  GET_COVERAGE_PERIOD: http.get<Wire.CoveragePeriodResponse>(`${member}/coverage-periods`),
  GET_BENEFITS_PCP_DETAILS: http.get<Wire.PcpResponse>(`${member}/pcp`),

  GET_BENEFIT_SUMMARY: http.get<Wire.BenefitSummaryResponse>(`${coverage}/summary`),
  GET_PHARMACY_BENEFIT_SUMMARY: http.get<Wire.PharmacySummaryResponse>(`${member}/pharmacy/summary`),
  GET_EXCLUDED_BENEFITS: http.get<Wire.ExcludedBenefitsResponse>(`${coverage}/exclusions`),
  GET_PLAN_BENEFIT_DETAILS: http.post<Wire.PlanBenefitDetailsResponse>('/benefits/plan-details', read),
  GET_BENEFITS_FORMULARY: http.get<Wire.FormularyResponse>(`${member}/pharmacy/formulary`),
  GET_CARVE_OUT_VENDOR_DETAILS: http.get<Wire.CarveOutResponse>(`${member}/carve-out`),
  GET_SUPPLEMENTAL_BENEFIT_DETAILS: http.post<SupplementalBenefitDetails>('/benefits/supplemental-health', read),
  GET_VISION_BENEFIT_DETAIL: http.get<Wire.VisionBenefitResponse>(`${member}/vision/benefits`),
  GET_VISION_SERVICE_LIMITS: http.get<Wire.VisionLimitsResponse>(`${member}/vision/limits`),

  GET_BENEFIT_PLAN_PROGRESS: http.get<Wire.PlanProgressResponse>(`${coverage}/progress`),
  GET_NSS_PLAN_PROGRESS: http.get<Wire.PlanProgressResponse>(`${coverage}/nss-progress`),
  GET_PHARMACY_PLAN_PROGRESS: http.get<Wire.PlanProgressResponse>(`${coverage}/pharmacy-progress`),
  GET_PLAN_LEVEL_INFORMATION: http.get<Partial<PlanLevelInformation>>(`${coverage}/plan-levels`),

  GET_BENEFIT_INDEX: http.get<Wire.BenefitIndexResponse>(`${coverage}/services`),
  GET_BENEFIT_DETAIL: http.get<Wire.BenefitDetailResponse>(`${coverage}/services/{benefitId}`),
  GET_BENEFIT_NSS: http.get<Wire.NssBenefitResponse>(`${coverage}/nss-services`),
  GET_RETIREE_BENEFIT_DETAILS: http.get<Wire.RetireeBenefitsResponse>(`${coverage}/retiree-services`),
  GET_RETIREE_KEYWORD_SUGGESTIONS: http.get<string[]>(`${coverage}/retiree-keywords`),

  GET_NLP_BENEFIT_KEYWORDS: http.get<{ benefitsKeywords: string[] }>('/benefits/search/keywords'),
  GET_NLP_BENEFIT_SUMMARY: http.get<Wire.NlpSummaryResponse>(`${contract}/search`),
  GET_NLP_BENEFIT_DETAILS: http.get<NlpBenefitDetails>(`${contract}/search/{benefitSysId}`),

  GET_PLAN_DOCUMENTS: http.get<PlanDocuments>(`${coverage}/documents`),
  GET_ANNUAL_NOTICE_OF_CHANGE_DOCUMENTS: http.get<Wire.AnnualNoticeResponse>(`${contract}/annual-notice`),
  DOWNLOAD_PLAN_DOCUMENT: http.get<Blob>(`${coverage}/document`),

  GET_ALL_ESSENTIAL_EXTRAS: http.get<Wire.AllEssentialExtrasResponse>(`${coverage}/extras`),
  GET_CONTRACT_ESSENTIAL_EXTRAS: http.get<Wire.ContractEssentialExtrasResponse>(`${contract}/extras`),
  GET_SELECTED_ESSENTIAL_EXTRAS: http.get<Wire.SelectedEssentialExtrasResponse>(`${member}/selected-extras`),
  INSERT_ESSENTIAL_EXTRAS: http.post<Wire.InsertEssentialExtrasResponse>(`${member}/selected-extras`),
  GET_BENEFIT_ENABLE_STATUS: http.get<{ selfConfirmationStatus: Benefits.SelfConfirmationStatus }>(
    `${coverage}/self-confirmations/{benefitTypeCode}`,
  ),
  SUBMIT_SELF_CONFIRMATION: http.post<{ caseCount: number }>(`${coverage}/self-confirmations`),

  GET_ONBOARDING_BENEFIT_SUMMARY: http.get<Wire.OnboardingSummaryResponse>(`${contract}/onboarding`),
  GET_MEDICARE_ONBOARDING_BENEFITS_SUMMARY: http.get<Wire.OnboardingSummaryResponse>(`${coverage}/onboarding`),
  GET_WELCOME_VIDEO_URL: http.get<Wire.WelcomeVideoResponse>(`${member}/welcome-video`),
};

/**
 * Derived from the table, so a new operation is added there and needs no entry here.
 */
export const endpoints = endpointsOf(benefitsEndpoints);
