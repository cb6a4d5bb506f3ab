import type { Theme } from '@core/host';

export const bookingStyles = (_theme: Theme) => ({
  appointmentDetails: {},
  appointmentDetailSection: {},
  appointmentProviderCard: {},
  appointmentTypeToggle: {},
  bookAppointmentButton: {},
  bookAppointmentDrawer: {},
  bookingFormScreen: {},
  confirmationScreen: {},
  dateRangePicker: {},
  fhirQuestionnaireRenderer: {},
  manageAppointmentCard: {},
  manageAppointmentItem: {},
  manageAppointments: {},
  manageAppointmentsListFooter: {},
  patientDropdown: {},
  patientInfoForm: {},
  providerInfoHeader: {},
  readOnlyField: {},
  reviewAppointmentScreen: {},
  timeSlotList: {},
});
