import { digitsOf } from '@core/format';
import { useAction } from '@core/hooks';
import { ProviderFinder } from '@core/models';
import { resourceCache } from '@core/sdk';

import { useRefreshAppointments } from '../../hooks/useRefreshAppointments';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { toBooking } from '../../utils/bookingAnswers';
import type { BookingOperations } from './bookingOperations';
import { type BookingState, BookingStep } from './bookingState';

export function useSubmitBooking(state: BookingState, update: BookingOperations['update']) {
  const { content, logger, providerFinderService } = useProviderFinderContextOnly();
  const { refused, unsent } = content.bookAppointmentDrawer.errors;
  const refreshAppointments = useRefreshAppointments();

  function send() {
    const { answers, appointment, bookingResponse, patientFormData, selectedSlot: timeslot } = state;
    const { email, phoneNumber, selectedMember } = patientFormData;
    if (!timeslot || !selectedMember) throw new Error('A booking needs a patient and a time');
    if (appointment) return providerFinderService.rescheduleAppointment({ appointmentId: appointment.id, timeslot });
    return providerFinderService.createAppointment({
      booking: toBooking(bookingResponse?.items, answers),
      email,
      memberCriteria: { mbrUid: selectedMember.userId },
      phone: digitsOf(phoneNumber),
      timeslot,
    });
  }

  const submission = useAction(
    async () => {
      update({ error: undefined, isLoading: true });
      const { appointment } = await send();
      const isRefused = appointment.status === ProviderFinder.AppointmentStatus.FAILED;
      refreshAppointments();
      // The time is taken now, by this booking or another.
      resourceCache(providerFinderService.getAvailability).clear();
      update({ isLoading: false, ...(isRefused ? { error: refused } : { currentStep: BookingStep.CONFIRMATION }) });
    },
    (error) => {
      logger.warn('Could not book the appointment', { error });
      update({ error: unsent, isLoading: false });
    },
  );
  return () => void submission.run();
}
