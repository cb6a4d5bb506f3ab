import type { ProviderFinder } from '@core/models';

import type { WireAddress, WireProvider } from './provider';

interface Coding {
  code?: string;
  display?: string;
}

/** An item of a FHIR questionnaire. */
export interface QuestionnaireItem {
  answerOption?: { initialSelected?: boolean; valueCoding?: Coding; valueString?: string }[];
  initial?: { valueUri?: string }[];
  item?: QuestionnaireItem[];
  linkId: string;
  repeats?: boolean;
  required?: boolean;
  text?: string;
  type: string;
}

export interface BookingRequestResponse {
  form?: { extension?: { url: string; valueString?: string }[]; item?: QuestionnaireItem[] };
  id: string;
  type: ProviderFinder.BookingType;
}

export interface WireTimeslot {
  locationId: string;
  /** ISO timestamp. */
  startDateTime: string;
  /** An `AppointmentType`, or another kind of visit. */
  type?: string;
}

export interface AvailabilityResponse {
  timeslots: WireTimeslot[];
}

/** An answered booking form: a FHIR questionnaire response. */
export interface Booking {
  item: { answer?: { valueCoding?: Coding; valueString?: string }[]; linkId: string }[];
}

export interface AppointmentPatient {
  email?: string;
  firstName: string;
  lastName: string;
  mbrUid: string;
  phone?: string;
}

export interface WireAppointment {
  booking: Booking;
  directoryProvider: Pick<WireProvider, 'avatar' | 'id' | 'providerName' | 'specialty' | 'titleList'> & {
    location: { address: Omit<WireAddress, 'addressId'> };
  };
  id: string;
  member: AppointmentPatient;
  /** As the booking platform knows it. */
  provider: { address: { city?: string; line1?: string; line2?: string; state?: string; zip?: string }; name: string };
  status: ProviderFinder.AppointmentStatus;
  timeslot: WireTimeslot;
}

export interface AppointmentsResponse {
  appointments: WireAppointment[];
  total: number;
}

export interface AppointmentSummary {
  total: number;
}

export interface BookedAppointmentResponse {
  appointment: { id: string; startDateTime: string; status: ProviderFinder.AppointmentStatus };
}

export interface CancelledAppointmentResponse {
  appointment: { id: string; status: ProviderFinder.AppointmentStatus };
}

export interface UserActionResponse {
  action?: string;
}
