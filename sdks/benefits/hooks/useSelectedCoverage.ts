/*
 * Finds the coverage a screen is about by matching the route's parameters against the member's
 * coverage periods. The search runs in list order and returns the first match with the contract it
 * belongs to, or undefined when none fits.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import type { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../BenefitsContext';
import type { BenefitCoverage, BenefitCoverageType, CoverageParams, CoveragePeriod } from '../contract';
import { getCoverageInfo } from '../services/coverageRules';

export interface SelectedCoverage {
  benefitCoverage: BenefitCoverage;
  coverageCode: Benefits.CoverageTypeCode;
  /** All the member's active contracts. */
  coveragePeriods: CoveragePeriod[];
  coverageType: BenefitCoverageType;
  /**
   * Passed on from the route as it came; it plays no part in the match.
   */
  mbrUid?: string;
  /** The contract of this coverage. */
  planSummary: CoveragePeriod;
}

/** The coverage that the screen's parameters name. A link may name one that the member no longer has. */
export function useSelectedCoverage(): SelectedCoverage | undefined {
  const { params } = useRoute<RouteProp<Record<string, Partial<CoverageParams> | undefined>>>();
  const { coverageCode, coverageKey, mbrUid } = params ?? {};
  const [readPeriods] = useAsyncResource(useBenefitsContextOnly().benefitsService.getCoveragePeriods);
  const { coveragePeriods } = readPeriods();

  for (const planSummary of coveragePeriods) {
    for (const benefitCoverage of planSummary.coverages) {
      // Without a code, the coverage's first type is taken; a coverage with no types yields
      // undefined and is passed over.
      const coverageType = coverageCode
        ? getCoverageInfo(benefitCoverage, coverageCode)
        : benefitCoverage.coverageTypes[0];
      // A missing key matches any coverage. With key 'B' and no code, coverage 'A' is skipped and
      // the first type of 'B' is returned.
      if (coverageType && (!coverageKey || coverageKey === benefitCoverage.coverageKey)) {
        return {
          benefitCoverage,
          coverageCode: coverageType.coverageInfo.code,
          coveragePeriods,
          coverageType,
          mbrUid,
          planSummary,
        };
      }
    }
  }
  return undefined;
}
