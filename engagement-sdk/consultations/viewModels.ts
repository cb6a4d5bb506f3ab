/*
 * Maps names to functions that return the view model classes themselves, not instances.
 * `SlotPicker` passes one of these keys to `useViewModel` as a string.
 */
import { CpccDashboardViewModel } from './viewModels/CpccDashboardViewModel';
import { CpccScheduleAppointmentViewModel } from './viewModels/CpccScheduleAppointmentViewModel';

export const consultationViewModels = {
  cpccDashboard: () => CpccDashboardViewModel,
  cpccScheduleAppointment: () => CpccScheduleAppointmentViewModel,
};
