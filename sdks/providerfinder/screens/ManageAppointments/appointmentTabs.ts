import { ProviderFinder } from '@core/models';

import type { Appointment } from '../../services/types';

const { AppointmentStatus } = ProviderFinder;

export const APPOINTMENT_TABS = ['upcoming', 'past', 'canceled'] as const;
export type AppointmentTab = (typeof APPOINTMENT_TABS)[number];

function getTab({ status, timeslot }: Appointment): AppointmentTab {
  if (status === AppointmentStatus.CANCELLED || status === AppointmentStatus.FAILED) return 'canceled';
  return timeslot.startDateTime.toMillis() > Date.now() ? 'upcoming' : 'past';
}

/** The next visit comes first, and so does the latest of those that are over. */
export function getAppointmentsOf(tab: AppointmentTab, appointments: readonly Appointment[]): Appointment[] {
  const direction = tab === 'upcoming' ? 1 : -1;
  const timeOf = ({ timeslot }: Appointment) => timeslot.startDateTime.toMillis();
  return appointments
    .filter((appointment) => getTab(appointment) === tab)
    .sort((a, b) => direction * (timeOf(a) - timeOf(b)));
}

export const canBeChanged = (appointment: Appointment) => getTab(appointment) === 'upcoming';
