import { createContext, type ReactNode, use, useState } from 'react';

import type { Appointment } from '../../services/types';
import { type BookingOperations, buildBookingOperations } from './bookingOperations';
import { type BookingState, initialBookingState } from './bookingState';
import { useSubmitBooking } from './useSubmitBooking';

interface BookingContextValue extends BookingState, Omit<BookingOperations, 'update'> {
  canProceedToReview: boolean;
  submitBooking: () => void;
}

const BookingContext = createContext<BookingContextValue | undefined>(undefined);

interface BookingProviderContextProps {
  children: ReactNode;
  /** Gets a visit as it is after it was moved. */
  onRescheduled?: (appointment: Appointment) => void;
}

/** Holds one booking for the button that starts it and the drawer that it goes on in. */
export function BookingProviderContext({ children, onRescheduled }: BookingProviderContextProps) {
  const [state, setState] = useState(initialBookingState);
  const [operations] = useState(() => buildBookingOperations(setState));
  const submitBooking = useSubmitBooking(state, operations.update, onRescheduled);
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
