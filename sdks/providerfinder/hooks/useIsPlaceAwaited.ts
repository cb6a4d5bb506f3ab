import { useProviderFinderContextOnly } from '../ProviderFinderContext';

/** What depends on the place is not worth asking for twice while the first one is still being looked for. */
export function useIsPlaceAwaited(): boolean {
  const { isLocationPending, selectedLocation } = useProviderFinderContextOnly().state;
  return isLocationPending && !selectedLocation;
}
