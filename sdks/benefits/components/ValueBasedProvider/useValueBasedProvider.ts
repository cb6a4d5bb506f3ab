/*
 * Supplies the value-based provider alert with its content and link handlers, taking the position
 * of the plan documents from the benefit summary context.
 */
import { AppUrl } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';

export function useValueBasedProvider(onModalClosePress?: () => void) {
  const { content, getIconNode, navigationHandler, styles } = useBenefitsContextOnly();
  const { planDocumentLayoutYCoordinate, scrollHandler } = useBenefitSummaryContext();

  function onViewPlanDocsPress() {
    onModalClosePress?.();
    // Runs right after the close callback, without waiting for it to settle. An undefined or 0
    // offset skips the scroll.
    if (planDocumentLayoutYCoordinate) scrollHandler(0, planDocumentLayoutYCoordinate);
  }

  return {
    canFindCare: navigationHandler.canLinkTo(AppUrl.CARE_LANDING),
    content: content.valueBasedProvider,
    getIconNode,
    onSearchReroRaroPress: () => navigationHandler.linkTo({ action: AppUrl.CARE_LANDING }),
    onViewPlanDocsPress,
    styles,
  };
}
