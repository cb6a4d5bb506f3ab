/*
 * Joins the start of a booking to the booking context and decides whether the button is offered at
 * all. Once useStartBooking passes on a form, openBooking puts it into the shared state, which
 * opens the drawer.
 */
import { ProviderFinder } from '@core/models';

import { ProviderFinderFeatures } from '../../contract';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import { useBookingContext } from './BookingProviderContext';
import { useStartBooking } from './useStartBooking';

export function useBookAppointmentButton(provider: Provider) {
  const context = useProviderFinderContext('bookAppointmentButton');
  const { openBooking } = useBookingContext();
  const booking = useStartBooking((form) => openBooking(provider, form));

  // The button needs both the feature and the provider's flag; a provider without any flags gives
  // false. Values of booking win over those of the context where names coincide.
  return {
    ...context,
    ...booking,
    onPress: () => booking.start({ addressId: provider.address.addressId, providerId: provider.id }),
    showBookAppointment:
      context.features.isEnabled(ProviderFinderFeatures.FC_PROVIDER_APPOINTMENT_SCHEDULE) &&
      provider.providerFlags?.includes(ProviderFinder.ProviderFlag.ONLINE_SCHEDULING) === true,
  };
}
