/*
 * Collects the parts of a coverage's summary: benefits, pharmacy summary, plan progress and
 * exclusions. gatherCoverageBenefits decides from the coverage type which parts apply, starts
 * their requests together and sets a flag for each that failed. It asks for progress through the
 * service's planProgressSummary, whose arguments choosePlanProgress also takes to pick the
 * pharmacy, non-standard or standard request. Failures travel as Error values, so one of them
 * leaves the other parts usable.
 */
import { Benefits } from '@core/models';

import type { BenefitsService } from './BenefitsService';
import { getCoverageInfo, getMedicalDentalCheck, getStandAloneSurnelDentalSystem } from './coverageRules';
import { emptyBenefitSummary, emptyPlanProgress } from './emptyResults';
import type { CoverageBenefits } from './types';

const { DENTAL, MEDICAL, PHARMACY } = Benefits.CoverageTypeCode;

// The operations used here wrap every failure in an error class.
const settle = <T>(request: Promise<T>) => request.catch((error: Error) => error);

export function choosePlanProgress(
  service: BenefitsService,
  ...[
    planType,
    contractuid,
    coverageTypeCode,
    coverageKey,
    standAloneSurnelDental,
    pharmacyEnabled,
    isEmbeddedPharmacy,
    isNonStandardSourceSystem,
    pharmacyContractUid,
    planProgressCode,
    memberId,
    sourceSystem,
  ]: Parameters<BenefitsService['planProgressSummary']>
): ReturnType<BenefitsService['planProgressSummary']> {
  // An empty member id means the whole family: '' becomes undefined and isFamily true, while
  // 'c1004' is passed on with isFamily false.
  const selectedMbrUid = memberId || undefined;
  const isFamily = !selectedMbrUid;
  // Pharmacy is settled before the source system is looked at, so a non-standard coverage still
  // uses the pharmacy request.
  if (coverageTypeCode === PHARMACY) {
    if (!pharmacyEnabled) return Promise.resolve(emptyPlanProgress);
    return settle(
      service.getPharmacyPlanProgressInfo(
        PHARMACY,
        coverageKey,
        pharmacyContractUid,
        isEmbeddedPharmacy,
        sourceSystem,
        isFamily,
        selectedMbrUid,
      ),
    );
  }
  return settle(
    isNonStandardSourceSystem
      ? service.getNssPlanProgressInfo({ contractuid, coverageKey, isFamily, planProgressCode, selectedMbrUid })
      : service.getPlanProgressInfo(coverageKey, planType, isFamily, selectedMbrUid, standAloneSurnelDental),
  );
}

/** Asks for the parts of a coverage's summary together. One that fails does not take the others with it. */
export async function gatherCoverageBenefits(
  service: BenefitsService,
  ...[code, selectedMbrUid, pharmacySummaryEnabled, pharmacyEnabled, contract, coverage]: Parameters<
    BenefitsService['getAllValidBenefitServices']
  >
): Promise<CoverageBenefits> {
  const { coverageKey, isNonStandardSourceSystem, pharmacyContractUid } = coverage;
  const standAloneDental = getStandAloneSurnelDentalSystem(code, coverage);
  const isMedicalOrDental = getMedicalDentalCheck(code);

  // The order of the names must match the order of the requests. planProgressSummary is not
  // wrapped in settle, so it has to turn its own failures into values, as choosePlanProgress does;
  // a rejection would lose all four parts. Dental that is not stand-alone asks with plan type
  // MEDICAL but keeps DENTAL as its coverage type.
  const [benefitSummaryData, pharmacyBenefitSummary, planProgressData, excludedData] = await Promise.all([
    isMedicalOrDental && !isNonStandardSourceSystem
      ? settle(service.getBenefitSummary(coverageKey, code, standAloneDental))
      : emptyBenefitSummary,
    code === PHARMACY && pharmacyEnabled && pharmacySummaryEnabled
      ? settle(service.getPharmacyBenefitSummary(selectedMbrUid, pharmacyContractUid, contract.sourceSystem))
      : undefined,
    isMedicalOrDental || code === PHARMACY
      ? service.planProgressSummary(
          code === DENTAL && !standAloneDental ? MEDICAL : code,
          contract.contractUid,
          code,
          coverageKey,
          standAloneDental,
          pharmacyEnabled,
          getCoverageInfo(coverage, PHARMACY)?.isEmbeddedPharmacy ?? false,
          isNonStandardSourceSystem,
          pharmacyContractUid,
          coverage.planProgressCode,
          selectedMbrUid,
          contract.sourceSystem,
        )
      : emptyPlanProgress,
    isMedicalOrDental ? settle(service.getExcludedBenefits(coverageKey, code)) : undefined,
  ]);

  // A part that was skipped is empty or undefined and does not count as failed. A failed part
  // keeps its Error in the data field, so check the flag before reading the data.
  return {
    benefitSummaryData,
    excludedData,
    isBenefitSummaryApiFailed: benefitSummaryData instanceof Error,
    isExcludedBenefitsApiFailed: excludedData instanceof Error,
    isPharmacySummaryApiFailed: pharmacyBenefitSummary instanceof Error,
    isPlanProgressApiFailed: planProgressData instanceof Error,
    pharmacyBenefitSummary,
    planProgressData,
  };
}
