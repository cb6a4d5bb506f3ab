import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';

/** What a place is called in the app's language, which may have changed since the place was chosen. */
export function usePlaceName() {
  const { content } = useProviderFinderContextOnly();
  const names = {
    device: content.useGeoLocation.nearMe,
    home: content.changeLocationStreetAddress.homeAddressLabel,
  };
  return (place: SearchLocation | undefined) => (place?.kind ? names[place.kind] : place?.name);
}
