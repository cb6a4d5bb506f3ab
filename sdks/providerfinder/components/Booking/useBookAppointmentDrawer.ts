/*
 * Works out what surrounds the current step of a booking: its title, its buttons and whether the
 * drawer can be closed. All of it is derived from the booking context at each render, so a change
 * of step or loading state is reflected without any state here.
 */
import type { ButtonProps } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useBookingContext } from './BookingProviderContext';
import { BookingStep } from './bookingState';

export function useBookAppointmentDrawer() {
  const context = useProviderFinderContext('bookAppointmentDrawer');
  const { content, state, testId } = context;
  const booking = useBookingContext();
  const { canProceedToReview, closeBooking, currentStep, goToForm, goToReview, isLoading, isRescheduled } = booking;

  function getButtons(): ButtonProps[] {
    // Without buttons nobody can submit a second time or leave while a request is running.
    if (isLoading) return [];
    switch (currentStep) {
      case BookingStep.REVIEW:
        return [
          {
            disabled: Boolean(state.memberContext.emulation),
            onPress: booking.submitBooking,
            testID: testId('bookButton'),
            title: isRescheduled ? content.rescheduleAppointmentButton : content.scheduleAppointmentButton,
          },
          { inverted: true, onPress: goToForm, testID: testId('editButton'), title: content.editButton },
        ];
      case BookingStep.CONFIRMATION:
        // Closing leaves the step at CONFIRMATION, by which the next openBooking knows to start
        // afresh.
        return [{ inverted: true, onPress: closeBooking, testID: testId('closeButton'), title: content.closeButton }];
      // Covers the form, the one step left. The review stays disabled until a time and a member
      // are chosen and the form is valid, or the visit is being moved.
      default:
        return [
          {
            disabled: !canProceedToReview,
            onPress: goToReview,
            testID: testId('reviewButton'),
            title: content.reviewAppointmentButton,
          },
          { inverted: true, onPress: closeBooking, testID: testId('cancelButton'), title: content.cancelButton },
        ];
    }
  }

  return {
    ...context,
    booking,
    buttons: getButtons(),
    // Whoever closed the drawer while the booking is on its way would never learn what became of it.
    onRequestClose: isLoading ? undefined : closeBooking,
    title: (isRescheduled ? content.reschedulingTitles : content.titles)[currentStep],
  };
}
