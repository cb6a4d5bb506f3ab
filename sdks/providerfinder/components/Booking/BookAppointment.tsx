import { BookAppointmentButton, type BookAppointmentButtonProps } from './BookAppointmentButton';
import { BookAppointmentDrawer } from './BookAppointmentDrawer';
import { BookingProviderContext } from './BookingProviderContext';

/** All that a screen needs to offer visits with a provider. Nothing shows where none can be booked. */
export const BookAppointment = (props: BookAppointmentButtonProps) => (
  <BookingProviderContext>
    <BookAppointmentButton {...props} />
    <BookAppointmentDrawer />
  </BookingProviderContext>
);
