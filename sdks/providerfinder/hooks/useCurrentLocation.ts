/*
 * Runs one sequence on demand: ask for permission, find the device, store the place, then tell the
 * caller. The place is stored before onFound is called.
 */
import { PermissionCategories, requestAccessPermission } from '@core/device';
import { useAction } from '@core/hooks';

import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import { useGeoLocation } from './useGeoLocation';

interface CurrentLocationParams {
  onFound: () => void;
  onRefused: () => void;
}

/** Searches around the device from now on. */
export function useCurrentLocation({ onFound, onRefused }: CurrentLocationParams) {
  const { setState } = useProviderFinderContextOnly();
  const { getCurrentGeoLocation } = useGeoLocation();

  const { loading, run } = useAction(async () => {
    if (!(await requestAccessPermission(PermissionCategories.LOCATION))) {
      onRefused();
      return;
    }
    const selectedLocation = await getCurrentGeoLocation();
    // The member has already been shown an error by then, so neither callback runs and the earlier
    // place stays.
    if (!selectedLocation) return;
    setState({ selectedLocation });
    onFound();
  });
  return { loading, locate: () => void run() };
}
