/*
 * Chooses the messages for members with both Medicare and Medicaid from the enabled features, and
 * handles the links in them. The scroll function and the position of the plan documents come from
 * the benefit summary screen, so the hook has to run inside its context.
 */
import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, BenefitsFeatures } from '../../contract';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';

/**
 * Link actions from the content mapped to the tags recorded for them; the keys have to match
 * exactly.
 */
const tags: Partial<Record<string, string>> = {
  eocplandocuments: BENEFITS_TAGS.ACTIONS.BENEFITS_PLAN_DETAILS_EVIDENCE_OF_COVERAGE,
  plandocuments: BENEFITS_TAGS.ACTIONS.BENEFITS_PLAN_DETAILS_SUMMARY_OF_BENEFITS,
};

export function useBenefitsDualEligibilityMessage() {
  const { planDocumentLayoutYCoordinate, scrollHandler } = useBenefitSummaryContext();
  const {
    content: { benefitSummary: content },
    features,
    metrics,
  } = useBenefitsContextOnly();
  const isFullyIntegrated =
    features.isEnabled(BenefitsFeatures.INDIANA_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER) ||
    features.isEnabled(BenefitsFeatures.OHIO_STATE_FULLY_INTEGRATED_DUAL_ENROLLED_MEDICARE_MEMBER);
  // Both messages can apply at once, with the summary message first. Either state's feature is
  // enough for the second.
  const blocks = [
    ...(features.isEnabled(BenefitsFeatures.DUAL_SPECIAL_NEEDS_PLAN) ? content.benefitSummaryMessage : []),
    ...(isFullyIntegrated ? content.benefitPlanDocumentsMessage : []),
  ];

  function onViewPlanDocsPress(action: string) {
    // An action without a tag goes unrecorded but still scrolls.
    const tag = tags[action];
    if (tag) metrics.trackAction(tag);
    scrollHandler(0, planDocumentLayoutYCoordinate);
  }

  return { blocks, onViewPlanDocsPress };
}
