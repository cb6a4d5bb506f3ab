import { afterInteractions } from '@core/device';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, BenefitsFeatures } from '../../contract';
import type { PlanDocumentsScroll } from '../../screens/BenefitSummary/BenefitSummaryContext';
import { BenefitContent } from '../BenefitContent';

const tags: Partial<Record<string, string>> = {
  eocplandocuments: BENEFITS_TAGS.ACTIONS.BENEFITS_PLAN_DETAILS_EVIDENCE_OF_COVERAGE,
  plandocuments: BENEFITS_TAGS.ACTIONS.BENEFITS_PLAN_DETAILS_SUMMARY_OF_BENEFITS,
};

/** For members who have both Medicare and Medicaid. */
export function BenefitsDualEligibilityMessage({ planDocumentLayoutYCoordinate, scrollHandler }: PlanDocumentsScroll) {
  const {
    content: { benefitSummary: content },
    features,
    metrics,
  } = useBenefitsContextOnly();
  const isFullyIntegrated =
    features.isEnabled(BenefitsFeatures.INDIANA_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER) ||
    features.isEnabled(BenefitsFeatures.OHIO_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER);
  const blocks = [
    ...(features.isEnabled(BenefitsFeatures.DUAL_SPECIAL_NEEDS_PLAN) ? content.benefitSummaryMessage : []),
    ...(isFullyIntegrated ? content.benefitPlanDocumentsMessage : []),
  ];
  if (blocks.length === 0) return null;

  async function onViewPlanDocsPress(action: string) {
    const tag = tags[action];
    if (tag) metrics.trackAction(tag);
    await afterInteractions();
    scrollHandler(0, planDocumentLayoutYCoordinate);
  }

  return <BenefitContent content={blocks} linkAction={(action) => void onViewPlanDocsPress(action)} />;
}
