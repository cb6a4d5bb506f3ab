import { createContext, type ReactNode, use, useState } from 'react';

import { type BookingOperations, buildBookingOperations } from './bookingOperations';
import { type BookingState, initialBookingState } from './bookingState';
import { useSubmitBooking } from './useSubmitBooking';

interface BookingContextValue extends BookingState, Omit<BookingOperations, 'update'> {
  canProceedToReview: boolean;
  submitBooking: () => void;
}

const BookingContext = createContext<BookingContextValue | undefined>(undefined);

/** Holds one booking for the button that starts it and the drawer that it goes on in. */
export function BookingProviderContext({ children }: { children: ReactNode }) {
  const [state, setState] = useState(initialBookingState);
  const [operations] = useState(() => buildBookingOperations(setState));
  const submitBooking = useSubmitBooking(state, operations.update);
  const { isFormValid, isRescheduled, patientFormData, selectedSlot } = state;
  // The fields of a visit that is moved are locked, so whatever they hold must do.
  const canProceedToReview = Boolean(selectedSlot && patientFormData.selectedMember && (isFormValid || isRescheduled));

  return (
    <BookingContext value={{ ...state, ...operations, canProceedToReview, submitBooking }}>{children}</BookingContext>
  );
}

export function useBookingContext(): BookingContextValue {
  const value = use(BookingContext);
  if (!value) throw new Error('useBookingContext must be used within a BookingProvider');
  return value;
}
