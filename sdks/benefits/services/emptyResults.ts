/*
 * Holds the results that stand for "nothing to show", so that callers get the usual shape without
 * a request. The objects are shared, so changing one changes it for every user.
 */
import type { BenefitSummary, CoverageBenefits, NssBenefit, PlanProgressData } from './types';

export const emptyBenefitSummary: BenefitSummary = {
  benefits: [],
  isTestKitPaidByPBM: false,
  isValueBasedProvider: false,
};

export const emptyPlanProgress: PlanProgressData = { planProgress: { benefits: [], plansCovered: [] } };

export const emptyNssBenefit: NssBenefit = { alphaBenefitGroups: [], alphaBenefitKeywords: [], listData: [] };

/**
 * Exclusions and pharmacy are empty lists here, where gatherCoverageBenefits leaves skipped ones
 * undefined.
 */
export const emptyCoverageBenefits: CoverageBenefits = {
  benefitSummaryData: emptyBenefitSummary,
  excludedData: [],
  isBenefitSummaryApiFailed: false,
  isExcludedBenefitsApiFailed: false,
  isPharmacySummaryApiFailed: false,
  isPlanProgressApiFailed: false,
  pharmacyBenefitSummary: [],
  planProgressData: emptyPlanProgress,
};
