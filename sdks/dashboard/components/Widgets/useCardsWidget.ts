/*
 * Selects the dashboard cards that the member may see and open, and navigates when one is pressed.
 */
import { checkAccess } from '@core/features';
import type { AppUrl } from '@core/models';

import { useDashboardContextOnly } from '../../DashboardContext';

export function useCardsWidget() {
  const { content, features, getIcon, navigationHandler, styles } = useDashboardContextOnly();
  // A card without an appUrl needs only the access check. It stays visible, and handleCardPress
  // does nothing when it gets no action.
  const dashboardCards = content.dashboardCards.filter(
    ({ appUrl, authorizationRule }) =>
      checkAccess(authorizationRule, [...features.enabledFeatures]) && (!appUrl || navigationHandler.canLinkTo(appUrl)),
  );

  function handleCardPress(action?: AppUrl) {
    if (action) navigationHandler.linkTo({ action });
  }

  return { dashboardCards, getIcon, handleCardPress, styles: styles.cardWidget };
}
