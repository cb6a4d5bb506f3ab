/*
 * Holds the state and the handlers of the location drawer. A position that is found closes the
 * drawer, while a refusal keeps it open and raises the flag behind the alert.
 */
import { useState } from 'react';

import { openAppSettings } from '@core/device';

import { useCurrentLocation } from '../../hooks/useCurrentLocation';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

export interface ChangeLocationDrawerProps {
  onDismiss: () => void;
  visible: boolean;
}

export function useChangeLocationDrawer({ onDismiss }: ChangeLocationDrawerProps) {
  const { content, navigation, styles, testId } = useProviderFinderContext('changeLocationDrawer');
  const [locationPermissionDenied, setLocationPermissionDenied] = useState(false);
  const { loading, locate } = useCurrentLocation({
    onFound: onDismiss,
    onRefused: () => setLocationPermissionDenied(true),
  });
  // Returns a press handler for the given screen, so calling it during render navigates nowhere
  // yet. On a press the drawer is dismissed first and the screen opened after that.
  const open = (screen: Screen.CHANGE_LOCATION_CITY_ZIP | Screen.CHANGE_LOCATION_STREET_ADDRESS) => () => {
    onDismiss();
    navigation.navigate(screen);
  };

  return {
    content,
    loadingGeoLocation: loading,
    locationPermissionDenied,
    onUseAStreetAddressPress: open(Screen.CHANGE_LOCATION_STREET_ADDRESS),
    onUseCityStateZipPress: open(Screen.CHANGE_LOCATION_CITY_ZIP),
    onUseMyCurrentLocationPress: locate,
    openSettings: openAppSettings,
    setLocationPermissionDenied,
    styles,
    testId,
  };
}
