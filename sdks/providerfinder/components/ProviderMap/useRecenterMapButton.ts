/*
 * Handles a press on the button in a fixed order: permission, position, then the move of the map.
 * A refused permission ends in a prompt to enable it, a missing position in an error modal, and in
 * both cases the map stays where it is.
 */
import type { RefObject } from 'react';

import { PermissionCategories, requestAccessPermission } from '@core/device';
import { showErrorModal } from '@core/events';
import { consoleLog } from '@core/utils';
import type { MapHandle } from '@platform/map';

import { useGeoLocation } from '../../hooks/useGeoLocation';
import { useIsSearchResultsScreen } from '../../hooks/useIsSearchResultsScreen';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

/** In degrees. */
const SPAN = 0.04;

export interface RecenterMapButtonProps {
  mapViewRef: RefObject<MapHandle | null>;
}

export function useRecenterMapButton({ mapViewRef }: RecenterMapButtonProps) {
  const { content, getGeolocation, getIcon, metrics, styles, theme } = useProviderFinderContext('recenterMapButton');
  const isSearchResultsScreen = useIsSearchResultsScreen();
  const { promptEnableLocationPermission } = useGeoLocation();

  async function recenter() {
    if (!(await requestAccessPermission(PermissionCategories.LOCATION))) {
      promptEnableLocationPermission();
      return;
    }
    // A failed lookup is logged and leaves no position, so it ends in the same modal as an empty
    // answer.
    const position = await getGeolocation().catch(consoleLog.warn);
    if (!position) {
      showErrorModal();
      return;
    }
    const { latitude, longitude } = position;
    // Without a mounted map the ref is null and the move is skipped. The span covers the whole
    // region, so 0.04 reaches 0.02 degrees to each side.
    mapViewRef.current?.animateToRegion({ latitude, latitudeDelta: SPAN, longitude, longitudeDelta: SPAN });
    if (isSearchResultsScreen) metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.SEARCH_RESULTS_DIRECTIONS_BUTTON);
  }

  return { content, getIcon, onRecenterPressed: () => void recenter(), styles, theme };
}
