/*
 * Keeps whether the choice of plan is open; useReroRaroLanding merges it into the landing's state.
 */
import { useState } from 'react';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

export function usePlanSelection() {
  const { metrics } = useProviderFinderContextOnly();
  const [showPlanSelection, setShowPlanSelection] = useState(false);
  return {
    onPlanSelectionToggle() {
      // Only opening is tracked. When the choice is already shown, the same call closes it
      // silently.
      if (!showPlanSelection) metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.SEARCH_CARE_TEAM_CHANGE_PLAN);
      setShowPlanSelection(!showPlanSelection);
    },
    showPlanSelection,
  };
}
