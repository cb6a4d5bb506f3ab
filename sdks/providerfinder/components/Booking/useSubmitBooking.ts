/*
 * Sends the finished booking and writes the outcome back into the booking state. The returned
 * function runs an action that calls send, which either moves an existing appointment or creates
 * one, and then update shows the confirmation or an error text. A reply can still be a refusal, so
 * a request that went through is not yet a booked visit.
 */
import { digitsOf } from '@core/format';
import { useAction } from '@core/hooks';
import { ProviderFinder } from '@core/models';
import { UnsettledWriteError } from '@core/service';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { Appointment } from '../../services/types';
import { toBooking } from '../../utils/bookingAnswers';
import type { BookingOperations } from './bookingOperations';
import { type BookingState, BookingStep } from './bookingState';

const { AppointmentStatus } = ProviderFinder;
/**
 * An appointment that comes back with one of these statuses counts as not booked. Any other status
 * leads to the confirmation.
 */
const REFUSED = [AppointmentStatus.CANCELLED, AppointmentStatus.FAILED];

export function useSubmitBooking(
  state: BookingState,
  update: BookingOperations['update'],
  onRescheduled?: (appointment: Appointment) => void,
) {
  const { content, logger, providerFinderService } = useProviderFinderContextOnly();
  const { refused, unsent, unsettled } = content.bookAppointmentDrawer.errors;

  // Throws before any request if the provider, time or patient is missing. It is called inside the
  // action, so that error takes the same path as a failed request.
  function send() {
    const { answers, appointment, bookingResponse, patientFormData, provider, selectedSlot: timeslot } = state;
    const { email, phoneNumber, selectedMember } = patientFormData;
    if (!provider || !timeslot || !selectedMember) throw new Error('A booking needs a provider, a patient and a time');
    const mbrUid = selectedMember.userId;
    // An appointment in the state means a move, which sends its id, the member and the new time.
    // Email, phone and answers go out with a new booking only.
    if (appointment)
      return providerFinderService.rescheduleAppointment({ appointmentId: appointment.id, mbrUid, timeslot });
    return providerFinderService.createAppointment({
      booking: toBooking(bookingResponse?.items, answers),
      email,
      memberCriteria: { mbrUid },
      phone: digitsOf(phoneNumber),
      providerId: provider.id,
      timeslot,
    });
  }

  const submission = useAction(
    async () => {
      // The error of an earlier try is cleared first, so it does not stand beside the loading
      // state.
      update({ error: undefined, isLoading: true });
      const { status } = (await send()).appointment;
      // Whoever is told that a visit was refused books another.
      const isBooked = !REFUSED.includes(status);
      const { appointment, selectedSlot } = state;
      // The caller gets the old appointment with the new status and time laid over it, before the
      // step changes to the confirmation.
      if (isBooked && appointment && selectedSlot) onRescheduled?.({ ...appointment, status, timeslot: selectedSlot });
      update({ isLoading: false, ...(isBooked ? { currentStep: BookingStep.CONFIRMATION } : { error: refused }) });
    },
    (error) => {
      logger.warn('Could not book the appointment', { error });
      // An UnsettledWriteError has a text of its own, apart from the one for a booking that was
      // not sent.
      update({ error: error instanceof UnsettledWriteError ? unsettled : unsent, isLoading: false });
    },
  );
  return () => void submission.run();
}
