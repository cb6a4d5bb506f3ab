/*
 * Keeps whether the choice of location type is open, and tracks its opening and its closing under
 * different tags.
 */
import { useState } from 'react';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

const { ACTIONS } = PROVIDER_FINDER_TAGS;

export function useLocationTypeSelector() {
  const { metrics } = useProviderFinderContextOnly();
  const [showLocationTypeSelector, setShowLocationTypeSelector] = useState(false);
  return {
    onLocationSelectionToggle() {
      // The value from before the toggle decides: still open means that this press closes it.
      metrics.trackAction(showLocationTypeSelector ? ACTIONS.LOCATION_OPTIONS_MODAL_CLOSE : ACTIONS.UPDATE_LOCATION);
      setShowLocationTypeSelector(!showLocationTypeSelector);
    },
    showLocationTypeSelector,
  };
}
