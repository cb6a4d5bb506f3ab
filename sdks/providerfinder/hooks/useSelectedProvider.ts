/*
 * Holds the care team provider that was pressed, and tracks both the press and the dismissal.
 */
import { useState } from 'react';

import type { CareTeamMember } from '@sdks/careteam/contract';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../tags';

const { ACTIONS } = PROVIDER_FINDER_TAGS;

/** The provider of the care team whose details cover the screen. */
export function useSelectedProvider() {
  const { metrics } = useProviderFinderContextOnly();
  // Undefined until a provider is pressed and again after the dismissal, so its presence tells
  // whether there are details to show.
  const [selectedProvider, setSelectedProvider] = useState<CareTeamMember>();
  return {
    onProviderCardDismiss() {
      metrics.trackAction(ACTIONS.PROVIDER_DETAILS_CLOSE_ICON);
      setSelectedProvider(undefined);
    },
    onProviderPress(provider: CareTeamMember) {
      setSelectedProvider(provider);
      metrics.trackAction(ACTIONS.CARE_TEAM_PROVIDER_TILE);
    },
    selectedProvider,
  };
}
