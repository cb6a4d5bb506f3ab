/*
 * Gathers what the dental courtesy block needs: the display flags, the member's role, the vendor
 * address and the texts.
 */
import { getMbrUid } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { getCourtesyParts } from '../../utils/coverage/courtesy';
import { isSubscriber } from '../../utils/coverage/dentalIndicators';

export function useDentalCourtesyLink(coverage: SelectedCoverage) {
  const { content, metrics, state, styles } = useBenefitsContextOnly();
  const { dentalCourtesyContent, dentalCourtesyLinks, dentaQuestContent } = content.dentalCourtesy;
  const { planSummary } = coverage;

  // The flags are spread first, so a key listed after them would win if the names ever overlapped.
  return {
    ...getCourtesyParts(coverage),
    dentaQuestContent,
    isSubscriber: isSubscriber([planSummary], getMbrUid(state.memberContext)),
    // Tracking only. CourtesyLink opens the address itself after calling this.
    onCourtesyLinkPress: () => metrics.trackAction(BENEFITS_TAGS.ACTIONS.VIEW_DENTAL_BENEFIT_INFORMATION),
    styles,
    surnelUrlLink: planSummary.brand && dentalCourtesyLinks[planSummary.brand.code],
    texts: dentalCourtesyContent,
  };
}
