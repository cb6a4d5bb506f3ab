/*
 * Formats a provider's address and distance for display.
 */
import { formatLabel } from '@core/format';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { LookupProvider } from '../../services/types';

export function useLookupProvider({ address }: LookupProvider) {
  const { content, styles, testId } = useProviderFinderContext('lookupProvider');
  const { city, distance, streetAddress1, zipCode } = address;
  // Empty parts are dropped along with their separators: "1 Main St" and "Newark, 07102" go on two
  // lines, and without a street only the second is left. A distance of 3.14 is given as "3.1".
  return {
    address: [streetAddress1, [city, zipCode].filter(Boolean).join(', ')].filter(Boolean).join('\n'),
    content,
    distance:
      distance === undefined ? undefined : formatLabel(content.distanceInMiles, { distance: distance.toFixed(1) }),
    styles,
    testId,
  };
}
