/*
 * Holds the query and the lookup error of the screen and turns a picked place into the chosen
 * search location. A found current position and a tapped place both end by going back.
 */
import { useState } from 'react';

import { useChooseLocation } from '../../hooks/useChooseLocation';
import { useCurrentLocation } from '../../hooks/useCurrentLocation';
import { useGeoLocation } from '../../hooks/useGeoLocation';
import { usePlaceName } from '../../hooks/usePlaceName';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchLocation } from '../../services/types';

export function useChangeLocationByCityZip() {
  const { content, getIconNode, navigation, state, styles, testId } =
    useProviderFinderContext('changeLocationByCityZip');
  const { promptEnableLocationPermission } = useGeoLocation();
  const { loading, locate } = useCurrentLocation({
    onFound: () => navigation.goBack(),
    onRefused: promptEnableLocationPermission,
  });
  const chooseLocation = useChooseLocation();
  const [query, setQuery] = useState('');
  const [error, setError] = useState<{ retry?: () => void }>();

  return {
    content,
    error,
    getIconNode,
    getPlaceName: usePlaceName(),
    isLocating: loading,
    onCurrentLocationPress: locate,
    // An error without a retry is still an object, so the screen shows its alert and reads the
    // absent function as "no place found".
    onLocationError: (isError: boolean, retry?: () => void) => setError(isError ? { retry } : undefined),
    onLocationPress(location: SearchLocation) {
      chooseLocation(location);
      navigation.goBack();
    },
    // An error belongs to the text it was raised for, so new text drops it.
    onQueryChange(text: string) {
      setError(undefined);
      setQuery(text);
    },
    query,
    recentLocations: state.recentLocations,
    styles,
    testId,
  };
}
