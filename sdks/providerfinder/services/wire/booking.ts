import type { AnswerOption, Coding, QuestionnaireItem as FhirItem } from '@core/fhir';
import type { ProviderFinder } from '@core/models';

import type { WireAddress, WireProvider } from './provider';

/** An item of the booking form. */
export interface QuestionnaireItem extends Omit<FhirItem, 'answerOption' | 'item'> {
  answerOption?: (AnswerOption & { initialSelected?: boolean })[];
  initial?: { valueUri?: string }[];
  item?: QuestionnaireItem[];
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
  item: {
    answer?: { valueCoding?: Coding; valueDecimal?: number; valueInteger?: number; valueString?: string }[];
    linkId: string;
  }[];
  /** This and the status are what such a response is known by. They may be missing in what comes back. */
  resourceType?: 'QuestionnaireResponse';
  status?: string;
}

/** Where the office writes about a visit, if the back end says so. */
export interface AppointmentContact {
  email?: string;
  phone?: string;
}

export interface WireAppointment {
  booking: Booking;
  directoryProvider: Pick<WireProvider, 'avatar' | 'id' | 'providerName' | 'specialty' | 'titleList'> & {
    location: { address: Omit<WireAddress, 'addressId'> };
  };
  id: string;
  member?: AppointmentContact;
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
