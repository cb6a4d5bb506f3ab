/*
 * Answers yes-or-no questions about a member's plan: which vendor carries a coverage type, which
 * Medicare indicators apply, and whether the plan is a group retiree one. The functions keep no
 * state and read just their arguments, with the partner checks built on hasVendor and the Medicare
 * checks on hasPlanIndicator. Missing optional lists or indicators lead to false instead of an
 * error.
 */
import type { Features } from '@core/features';
import { Benefits, type Eligibility, MemberUnit, SourceSystem } from '@core/models';

import { type BenefitCoverage, type BenefitCoverageType, BenefitsFeatures, type CoveragePeriod } from '../../contract';
import { getCoverageInfo } from '../../services/coverageRules';

type Code = Benefits.CoverageTypeCode;
type Coverage = Pick<BenefitCoverage, 'coverageTypes'>;
export type ContractMetadata = Pick<
  CoveragePeriod,
  'contractUid' | 'planIndicators' | 'sourceSystem' | 'statusCode' | 'subscriberId'
>;

const { CarveOutIndicatorType, CoverageTypeCode, PlanIndicator, VendorName } = Benefits;
const { DENTAL, PHARMACY, VISION } = CoverageTypeCode;
const { ACTIVE } = Benefits.CoverageStatus;

export function hasPlanIndicator(
  indicator: Benefits.PlanIndicator,
  entry?: Pick<Eligibility, 'planIndicators'>,
): boolean {
  return entry?.planIndicators?.includes(indicator) ?? false;
}

/** Vendors whom a back end can also send under a second name. */
const SECOND_NAMES: Partial<Record<string, Benefits.VendorName>> = {
  CANDREL: VendorName.SUPERIOR,
  FASKEL: VendorName.EYEQUEST,
  GANVIRE: VendorName.DENTAQUEST,
  YRD: VendorName.WDS,
};

/**
 * The vendor's name is translated through SECOND_NAMES before the comparison, so `vendorName`
 * should be the main name. Without an indicator, any carve-out type matches. Name and indicator
 * must hold for the same vendor.
 */
export function hasVendor(
  code: Code,
  vendorName: string,
  coverage: Coverage,
  indicator?: Benefits.CarveOutIndicatorType,
): boolean {
  const vendors = getCoverageInfo(coverage, code)?.vendorInfo ?? [];
  return vendors.some(
    (vendor) =>
      (SECOND_NAMES[vendor.vendorName] ?? vendor.vendorName) === vendorName &&
      (!indicator || vendor.carveOutIndicatorType === indicator),
  );
}

export function partnerCarveoutCheck(
  features: Pick<Features<BenefitsFeatures>, 'isEnabled'>,
  code: Code,
  coverages: Coverage[] = [],
): boolean {
  // Pharmacy and vision can always qualify. Dental does so only while the feature for nonsupported
  // coverage is off, and other codes never do.
  const qualifies =
    code === PHARMACY ||
    code === VISION ||
    (code === DENTAL && !features.isEnabled(BenefitsFeatures.BENEFIT_NONSUPPORTED_COVERAGE));
  return (
    qualifies &&
    coverages.some((coverage) => hasVendor(code, VendorName.PARTNER, coverage, CarveOutIndicatorType.PARTNER_CARVEOUT))
  );
}

export function partnerIntegrationCheck(code: Code, coverages: Coverage[] = []): boolean {
  // Unlike the carve-out check, this applies to pharmacy alone and looks for a different vendor
  // and indicator.
  return (
    code === PHARMACY &&
    coverages.some((coverage) =>
      hasVendor(code, VendorName.PARTNER_INTEGRATION, coverage, CarveOutIndicatorType.PARTNER_CARVEOUT_INTEGRATION),
    )
  );
}

export function medicarePlanIndicator(contractUid: string, coveragePeriods: ContractMetadata[]): boolean {
  // The first period with this contract decides. If it is not active the answer is false, even if
  // a later period of the same contract is.
  const period = coveragePeriods.find((entry) => entry.contractUid === contractUid);
  return (
    period?.statusCode === ACTIVE &&
    [PlanIndicator.MEDICARE_ADVANTAGE, PlanIndicator.MEDICARE_SUPPLEMENT].some((indicator) =>
      hasPlanIndicator(indicator, period),
    )
  );
}

export function isAnnualNoticeOfChangeEligibleContract(contract: Eligibility, code: Code): boolean {
  const { coverageInfo, memberUnit, sourceSystem } = contract;
  // The contract's status is read from its first coverage entry, so an empty list is not eligible.
  if (coverageInfo[0]?.status !== ACTIVE || sourceSystem !== SourceSystem.HARVEX) return false;
  // This case holds for every coverage code, while the supplement case below is limited to
  // pharmacy.
  if (memberUnit === MemberUnit.SENIOR_INDIVIDUAL && hasPlanIndicator(PlanIndicator.MEDICARE_ADVANTAGE, contract))
    return true;

  // Inactive entries are left out first, so a pharmacy product counts only if its own entry is
  // active.
  const hasActivePharmacy = coverageInfo
    .filter(({ status }) => status === ACTIVE)
    .flatMap(({ product = [] }) => product)
    .some(({ coverageTypes }) => coverageTypes.some(({ coverageType }) => coverageType.code === PHARMACY));
  return code === PHARMACY && hasActivePharmacy && hasPlanIndicator(PlanIndicator.MEDICARE_SUPPLEMENT, contract);
}

export function hasSpecifiedDiseaseCoverage({
  coverageInfo: { code },
  visibilityRules = [],
}: BenefitCoverageType): boolean {
  // Both parts are needed: the visibility rule alone does not show the card for other codes, nor
  // does the code without the rule.
  return (
    visibilityRules.includes(Benefits.VisibilityRules.SPECIFIED_DISEASE_CARD) &&
    (code === CoverageTypeCode.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS ||
      code === CoverageTypeCode.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS_EMPLOYEE)
  );
}

export const isGroupRetireeSolutionsMember = (memberUnit?: MemberUnit) => memberUnit === MemberUnit.SNR_EGR;

export const isGroupRetireeSolutionsHarvexMember = (memberUnit?: MemberUnit, sourceSystem?: SourceSystem) =>
  isGroupRetireeSolutionsMember(memberUnit) && sourceSystem === SourceSystem.HARVEX;
