/*
 * Merges the booking flow and appointment management styles into one flat object for a theme.
 */
import type { Theme } from '@core/host';

import { bookingFlowStyles } from '../components/Booking/bookingFlowStyles';
import { manageAppointmentsStyles } from '../screens/ManageAppointments/manageAppointmentsStyles';

/**
 * A key in both sources would take its value from `manageAppointmentsStyles`, which is spread
 * last.
 */
export const bookingStyles = (theme: Theme) => ({ ...bookingFlowStyles(theme), ...manageAppointmentsStyles(theme) });
