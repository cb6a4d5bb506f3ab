import { openAppSettings } from '@core/device';
import { CommonModalEvent, eventBus, showErrorModal } from '@core/events';

import { useProviderFinderContext } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';

const TIME_LIMIT = 6000;

/** The device's position as the place to search around, when the member asks for it. */
export function useGeoLocation() {
  const { content, getGeolocation, locationService } = useProviderFinderContext('useGeoLocation');

  return {
    /** Nothing after a failure, which the member has then been told of. */
    async getCurrentGeoLocation(): Promise<SearchLocation | undefined> {
      try {
        const place = await locationService.getLocationFromGeolocation(await getGeolocation(TIME_LIMIT));
        return { ...place, kind: 'device', name: content.nearMe };
      } catch {
        showErrorModal();
        return undefined;
      }
    },

    promptEnableLocationPermission(): void {
      eventBus.emit(CommonModalEvent.SHOW, {
        buttons: [
          { style: 'cancel', text: content.cancel },
          { onPress: openAppSettings, text: content.goToSettings },
        ],
        message: content.locationPermissionAlertMessage,
        title: content.locationPermissionAlertTitle,
      });
    },
  };
}
