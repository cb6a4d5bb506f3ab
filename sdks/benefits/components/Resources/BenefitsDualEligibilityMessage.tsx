/*
 * Shows the content blocks chosen by its hook, or nothing when no enabled feature adds one; links
 * in them scroll to the plan documents.
 */
import { BenefitContent } from '../BenefitContent';
import { useBenefitsDualEligibilityMessage } from './useBenefitsDualEligibilityMessage';

/** For members who have both Medicare and Medicaid. */
export function BenefitsDualEligibilityMessage() {
  const { blocks, onViewPlanDocsPress } = useBenefitsDualEligibilityMessage();
  if (blocks.length === 0) return null;
  return <BenefitContent content={blocks} linkAction={onViewPlanDocsPress} />;
}
