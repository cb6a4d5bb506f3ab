/*
 * Turns the booking's provider into the texts for the header, or null if there is no provider yet.
 */
import { formatLabel } from '@core/format';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { isOutOfNetwork } from '../../utils/appointments';
import { getProviderNameWithTitles } from '../../utils/providerName';
import { useBookingContext } from '../Booking/BookingProviderContext';

export function useProviderHeader() {
  const { content } = useProviderFinderContextOnly();
  const { provider } = useBookingContext();
  if (!provider) return null;

  const { address, avatarImage, providerName, specialty, titles } = provider;
  const { city, distance, phone, state, streetAddress1, zipCode } = address;
  // Empty parts are dropped before joining, so a missing city leaves no stray comma and a missing
  // street no blank line.
  const region = [state, zipCode].filter(Boolean).join(' ');
  const lines = [streetAddress1, [city, region].filter(Boolean).join(', ')].filter(Boolean).join('\n');
  // A distance of 3.27 is shown as 3.3, in brackets after the address. Zero or no distance adds
  // nothing.
  const away = distance ? ` (${formatLabel(content.providerCard.distance, { distance: distance.toFixed(1) })})` : '';

  return {
    address: lines + away,
    avatarImage,
    name: getProviderNameWithTitles(providerName, titles),
    outOfNetwork: isOutOfNetwork(provider),
    phone,
    specialty: specialty?.taxonomies?.[0]?.name,
  };
}
