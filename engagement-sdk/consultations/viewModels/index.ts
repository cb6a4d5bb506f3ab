/*
 * Pairs each view model name with a function that gives back its class, leaving it to the caller
 * to create the instance.
 */
import { CpccDashboardViewModel } from './CpccDashboardViewModel';
import { CpccScheduleAppointmentViewModel } from './CpccScheduleAppointmentViewModel';

export const consultationViewModels = {
  cpccDashboard: () => CpccDashboardViewModel,
  cpccScheduleAppointment: () => CpccScheduleAppointmentViewModel,
};
