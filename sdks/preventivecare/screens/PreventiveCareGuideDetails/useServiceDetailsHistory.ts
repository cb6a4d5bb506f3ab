/*
 * Prepares the visit history of one service: the visits to show and the handler that opens all
 * claims.
 */
import { AppUrl } from '@core/models';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../../tags';

const recentServicesLimit = 2;

export function useServiceDetailsHistory(careSummary: PreventiveCareSummary) {
  const { content, metrics, navigationHandler, styles } = usePreventiveCareGuideContext();
  // The list comes newest first, so of three visits the latest two are shown and hasMore is true;
  // with two visits it is false.
  const shown = careSummary.recentServices.slice(0, recentServicesLimit);
  const hasMore = careSummary.recentServices.length > shown.length;

  function onViewAllClaimsPress() {
    metrics.trackAction(PREVENTIVE_CARE_GUIDE_TAGS.ACTIONS.HISTORY_VIEW_ALL_BUTTON);
    navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
  }

  // The handler is given only when visits were cut off and the claims page can be linked.
  return {
    content,
    onViewAllClaimsPress:
      hasMore && navigationHandler.canLinkTo(AppUrl.CLAIMS_LANDING) ? onViewAllClaimsPress : undefined,
    shown,
    styles,
  };
}
