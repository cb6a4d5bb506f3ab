import { AppointmentDetails } from '../screens/AppointmentDetails/AppointmentDetails';
import { ManageAppointments } from '../screens/ManageAppointments/ManageAppointments';
import { Screen } from './routes';
import type { ProviderFinderScreens } from './types';

export const bookingScreens = {
  [Screen.MANAGE_APPOINTMENTS]: {
    getComponent: () => ManageAppointments,
    title: ({ content }) => content.manageAppointments.title,
  },
  [Screen.APPOINTMENT_DETAILS]: {
    getComponent: () => AppointmentDetails,
    title: ({ content }) => content.appointmentDetails.title,
  },
} satisfies ProviderFinderScreens;
