/*
 * Describes booking a visit from the app's side, from the form through free slots to the booked,
 * moved or cancelled appointment. A form and a search for slots are tied by bookingId, and the
 * chosen Timeslot is passed whole into the create or reschedule request. Times are Luxon DateTime
 * values here, so text from the wire has to be parsed before it fits these types.
 */
import type { DateTime } from 'luxon';

import type { ProviderFinder } from '@core/models';

import type { AppointmentContact, Booking, QuestionnaireItem, WireAppointment } from '../wire';
import type { Provider, ProviderAddress } from './provider';

/** Where an appointment is wanted. Of a booked one, `addressId` is its slot's `locationId`. */
export interface BookingLocation {
  addressId?: string;
  providerId: string;
}

export interface VisitReason {
  code: string;
  display: string;
  initialSelected?: boolean;
}

/** The booking form of a provider. */
export interface BookingForm {
  bookingId: string;
  bookingType: ProviderFinder.BookingType;
  items?: QuestionnaireItem[];
  maxStartDate?: DateTime;
  /**
   * Either bound may be missing, so a calendar cannot count on a first or last day.
   */
  minStartDate?: DateTime;
  /** The outside platform of an external booking. */
  platformName?: string;
  url?: string;
  visitReasons: VisitReason[];
}

export interface AvailabilityRequest {
  bookingId: string;
  endDate?: DateTime;
  startDate?: DateTime;
  visitReasonId?: string;
}

export interface Timeslot {
  locationId: string;
  startDateTime: DateTime;
  type?: string;
}

export interface CreateAppointmentRequest {
  booking: Booking;
  email: string;
  /**
   * Creating nests the member's id in memberCriteria; rescheduling and cancelling take mbrUid at
   * the top level.
   */
  memberCriteria: { mbrUid: string };
  phone: string;
  /** Not sent. It tells the visit from one with somebody else in the same building. */
  providerId: string;
  timeslot: Timeslot;
}

export interface RescheduleAppointmentRequest {
  appointmentId: string;
  mbrUid: string;
  timeslot: Timeslot;
}

export interface CancelAppointmentRequest {
  appointmentId: string;
  cancellationReason: ProviderFinder.CancellationReason;
  mbrUid: string;
}

export interface BookedAppointment {
  id: string;
  startDateTime: DateTime;
  status: ProviderFinder.AppointmentStatus;
}

/**
 * Unlike BookedAppointment it has no start time, so a caller that still wants to show it must keep
 * the old one.
 */
export interface CancelledAppointment {
  id: string;
  status: ProviderFinder.AppointmentStatus;
}

export interface Appointment {
  booking: Booking;
  directoryProvider: Pick<Provider, 'avatarImage' | 'id' | 'providerName' | 'specialty' | 'titles'> & {
    address: Pick<
      ProviderAddress,
      'addressId' | 'city' | 'phone' | 'state' | 'streetAddress1' | 'streetAddress2' | 'zipCode'
    >;
  };
  id: string;
  member?: AppointmentContact;
  /**
   * Keeps the wire's address fields and adds the directory's names for street, zip code and
   * address id, so both sets can be read from one object.
   */
  provider: Omit<WireAppointment['provider'], 'address'> & {
    address: WireAppointment['provider']['address'] &
      Pick<ProviderAddress, 'addressId' | 'streetAddress1' | 'streetAddress2' | 'zipCode'>;
    email: string;
  };
  status: ProviderFinder.AppointmentStatus;
  timeslot: Timeslot;
}

export interface Appointments {
  appointments: Appointment[];
  /**
   * Held apart from the list; the type does not promise that it equals the list's length.
   */
  total: number;
}

export interface AppointmentSummaryRequest {
  endDate?: DateTime;
  memberId?: string;
  startDate?: DateTime;
}
