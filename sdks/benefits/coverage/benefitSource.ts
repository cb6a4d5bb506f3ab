import { Benefits } from '@core/models';

import type { SelectedCoverage } from '../hooks/useSelectedCoverage';
import { isGroupRetireeSolutionsMember } from './classification';

const { MEDICAL } = Benefits.CoverageTypeCode;

/** A group retiree plan's medical benefits come from a system of their own, with its own search. */
export const hasRetireeBenefits = ({ coverageCode, planSummary }: SelectedCoverage) =>
  coverageCode === MEDICAL && isGroupRetireeSolutionsMember(planSummary.memberUnit);

export const hasNaturalLanguageSearch = (coverage: SelectedCoverage) =>
  coverage.coverageCode === MEDICAL &&
  !coverage.benefitCoverage.isNonStandardSourceSystem &&
  !hasRetireeBenefits(coverage);
