/*
 * Derives what the coverage section of a summary shows: the group name, the member id and the
 * flags for the medical parts. Both the name and the id change as soon as one member of the
 * coverage is out of area.
 */
import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsFeatures } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';

export function useBenefitCoverageSection({
  benefitCoverage: { members },
  coverageCode,
  planSummary,
}: SelectedCoverage) {
  const { content, features } = useBenefitsContextOnly();
  const isMedicalBenefitSelected = coverageCode === Benefits.CoverageTypeCode.MEDICAL;
  const isOutOfArea = members.some(({ isOutOfAreaMember }) => isOutOfAreaMember);
  // The first member with a non-empty dependentHcId supplies it, not necessarily the one who is
  // out of area. Without any, the plan's own hcId is used.
  const dependentHcId = isOutOfArea ? members.find((member) => member.dependentHcId)?.dependentHcId : undefined;

  // Filtering drops an empty group name and the false of a coverage within its area, so the join
  // leaves no stray space.
  return {
    groupName: [planSummary.group.name, isOutOfArea && content.benefitSummary.benefitCoverageSection.outOfAreaMember]
      .filter(Boolean)
      .join(' '),
    hcId: dependentHcId ?? planSummary.hcId,
    isMedicalBenefitSelected,
    planLevelInfoMedicare: isMedicalBenefitSelected && features.isEnabled(BenefitsFeatures.PLAN_LEVEL_INFO_MEDICARE),
    showMedicalPlanAtGlance: isMedicalBenefitSelected && features.isEnabled(BenefitsFeatures.SHOW_PLAN_LEVEL_INFO),
  };
}
