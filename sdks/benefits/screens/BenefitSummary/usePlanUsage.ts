/*
 * Fetches the figures of the current coverage for one member or for the family, and adds the flags
 * PlanUsage needs to draw them. The member comes from the user selected in the shared benefits
 * state, checked against the members of this coverage before the request is made.
 */
import { useApi } from '@core/hooks';
import { ID } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { getFamilyType, getStandAloneSurnelDentalSystem } from '../../services/coverageRules';
import { medicarePlanIndicator } from '../../utils/coverage/classification';
import { useBenefitSummaryContext } from './BenefitSummaryContext';

const PHARMACY_SUMMARY_ENABLED = true;
const PHARMACY_ENABLED = true;

export function usePlanUsage() {
  const { benefitsService, content, state, styles } = useBenefitsContextOnly();
  const { benefitCoverage, coverageCode, coveragePeriods, planSummary } = useBenefitSummaryContext();

  // The selection outlives a summary, so at first it may be someone whom this coverage does not cover.
  const memberIds = benefitCoverage.members.map(({ ids }) => ids[ID.MEMBER_ID]);
  // With members A and B and a selected C, nothing is found. A family coverage then asks with an
  // empty id, any other with A. The empty id of a family selection takes the same path.
  const selectedId = memberIds.find((id) => id === state.selectedUser.userId);
  // A coverage of one person has no figures for a family.
  const memberId = selectedId || (getFamilyType(benefitCoverage) ? '' : memberIds[0]);

  // These are the positional arguments of the service call, so their order matters.
  const { data, loading, updater } = useApi(benefitsService.getAllSettledBenefitServices, [
    coverageCode,
    memberId,
    PHARMACY_SUMMARY_ENABLED,
    PHARMACY_ENABLED,
    planSummary,
    benefitCoverage,
  ]);

  return {
    benefitCoverage,
    content,
    coverageCode,
    data,
    hasMedicarePlanIndicator: medicarePlanIndicator(planSummary.contractUid, coveragePeriods),
    loading,
    // Drops what updater returns, so the callback can serve directly as a press handler.
    onRetry: () => void updater(),
    standAloneSurnelDentalSystem: getStandAloneSurnelDentalSystem(coverageCode, benefitCoverage),
    styles: styles.benefitSummary,
  };
}
