/*
 * Holds the state behind the popup: it is visible while its feature is enabled and nobody has
 * closed it.
 */
import { useState } from 'react';

import { AppUrl } from '@core/models';

import { DashboardFeatures } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';

export function useTermedMemberBanner() {
  const { features, navigationHandler } = useDashboardContextOnly();
  // Lost on unmount, so the popup can return with the next mount.
  const [isClosed, setIsClosed] = useState(false);

  const onPressClose = () => setIsClosed(true);
  function onClaimsPress() {
    // Going to the claims also closes the popup.
    onPressClose();
    navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
  }

  return {
    isVisible: !isClosed && features.isEnabled(DashboardFeatures.MANAGED_LONG_TERM_CARE_BANNER),
    onClaimsPress,
    onPressClose,
  };
}
