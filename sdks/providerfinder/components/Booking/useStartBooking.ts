/*
 * Fetches the provider's booking form for a location and routes it three ways: an external one is
 * kept in state, one with a bookingId goes to openForm, anything else throws. The caller reads the
 * outcome from externalBooking, hasFailed and isStarting.
 */
import { useState } from 'react';

import { useAction } from '@core/hooks';
import { ProviderFinder } from '@core/models';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { BookingForm, BookingLocation } from '../../services/types';

/** Asks how a provider takes bookings. One who uses an outside platform has `externalBooking` in place of a form. */
export function useStartBooking(openForm: (form: BookingForm) => void) {
  const { providerFinderService } = useProviderFinderContextOnly();
  const [externalBooking, setExternalBooking] = useState<BookingForm>();

  const request = useAction(async (location: BookingLocation) => {
    const form = await providerFinderService.getBookingRequest({ locations: [location] });
    // The type is tested before the id, so an external form is never passed to openForm, even if
    // it carries a bookingId.
    if (form.bookingType === ProviderFinder.BookingType.EXTERNAL) setExternalBooking(form);
    else if (form.bookingId) openForm(form);
    else throw new Error('The provider has no booking form');
  });

  return {
    externalBooking,
    hasFailed: request.error !== undefined,
    isStarting: request.loading,
    // Clearing the stored form is what takes externalBooking away again.
    onExternalClose: () => setExternalBooking(undefined),
    start: (location: BookingLocation) => void request.run(location),
  };
}
