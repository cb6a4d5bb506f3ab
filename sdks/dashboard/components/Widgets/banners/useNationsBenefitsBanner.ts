/*
 * Gives the extra-benefits banner its texts, styles, link handler and visibility. The feature flag
 * only sets the starting visibility; after that, dismissing the banner is the one thing that
 * changes it.
 */
import { useState } from 'react';

import { handleLinkNavigation } from '@core/device';

import { DashboardFeatures, LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';

export function useNationsBenefitsBanner() {
  const { content, features, metrics, styles } = useDashboardContextOnly();
  // useState takes the flag on the first render alone, so a flag that flips later neither shows
  // nor hides the banner.
  const [showNationsBenefitsBanner, setShowNationsBenefitsBanner] = useState(
    features.isEnabled(DashboardFeatures.NATIONS_BENEFITS_DISCLAIMER),
  );

  function onNationsBenefitsLinkPress() {
    metrics.trackAction(LEGACY_DASHBOARD_TAGS.ACTIONS.NATIONS_BENEFITS_LINK);
    handleLinkNavigation(content.benefits.nationsBenefitsLink);
  }

  return {
    content: content.benefits,
    onDismiss: () => setShowNationsBenefitsBanner(false),
    onNationsBenefitsLinkPress,
    showNationsBenefitsBanner,
    styles: styles.nationsBenefitsBanner,
  };
}
