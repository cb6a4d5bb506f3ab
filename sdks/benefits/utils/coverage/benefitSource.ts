import { Benefits } from '@core/models';

import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { isGroupRetireeSolutionsHarvexMember, isGroupRetireeSolutionsMember } from './classification';

const { MEDICAL } = Benefits.CoverageTypeCode;

/** A group retiree plan's medical benefits come from a system of their own, unless Harvex holds the plan. */
export const hasRetireeBenefits = ({ coverageCode, planSummary: { memberUnit, sourceSystem } }: SelectedCoverage) =>
  coverageCode === MEDICAL &&
  isGroupRetireeSolutionsMember(memberUnit) &&
  !isGroupRetireeSolutionsHarvexMember(memberUnit, sourceSystem);

export const hasNaturalLanguageSearch = (coverage: SelectedCoverage) =>
  coverage.coverageCode === MEDICAL &&
  !coverage.benefitCoverage.isNonStandardSourceSystem &&
  !hasRetireeBenefits(coverage);
