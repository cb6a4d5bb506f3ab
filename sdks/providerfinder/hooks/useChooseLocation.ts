import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';

const RECENT_COUNT = 5;

/** Takes the place that the member has chosen, and offers it again later. */
export function useChooseLocation() {
  const { setState } = useProviderFinderContextOnly();
  return (selectedLocation: SearchLocation) =>
    setState(({ recentLocations }) => ({
      recentLocations: [
        selectedLocation,
        ...recentLocations.filter(({ name }) => name !== selectedLocation.name),
      ].slice(0, RECENT_COUNT),
      selectedLocation,
    }));
}
