import { DateTime } from 'luxon';

import { ProviderFinder } from '@core/models';

import type { Appointment, BookingForm, MemberAddress, Provider, Timeslot, VisitReason } from '../../services/types';

const { AppointmentType } = ProviderFinder;

export enum BookingStep {
  CONFIRMATION = 'CONFIRMATION',
  FORM = 'FORM',
  REVIEW = 'REVIEW',
}

/** A visit that is moved knows less of its provider than a search does: nothing of the network. */
export type BookingProvider = Pick<Provider, 'avatarImage' | 'id' | 'providerName' | 'specialty' | 'titles'> &
  Partial<Pick<Provider, 'inNetwork' | 'networkStatus'>> & { address: Omit<Provider['address'], 'addressId'> };

export interface BookingPatient {
  address?: MemberAddress;
  dateOfBirth?: string;
  firstName: string;
  genderCode?: string;
  lastName: string;
  relationship?: string;
  userId: string;
}

export interface DateRange {
  endDate: DateTime;
  startDate: DateTime;
}

interface PatientFormData {
  appointmentType: ProviderFinder.AppointmentType;
  email: string;
  phoneNumber: string;
  selectedMember?: BookingPatient;
}

export interface BookingState {
  /** Of the questionnaire, as its form holds them. */
  answers: Record<string, unknown>;
  /** The visit that is moved. */
  appointment?: Appointment;
  bookingResponse?: BookingForm;
  currentStep: BookingStep;
  error?: string;
  isFormValid: boolean;
  isLoading: boolean;
  isOpen: boolean;
  isRescheduled: boolean;
  patientFormData: PatientFormData;
  provider?: BookingProvider;
  selectedDateRange: DateRange;
  selectedSlot?: Timeslot;
  selectedVisitReason?: VisitReason;
}

export type BookingBounds = Pick<BookingForm, 'maxStartDate' | 'minStartDate'>;

const DAYS_AFTER_FIRST = 6;

export const weekFrom = (startDate: DateTime): DateRange => ({
  endDate: startDate.plus({ days: DAYS_AFTER_FIRST }),
  startDate,
});

/** The first and the last day on which a visit can start. */
export function getBookableDays({ maxStartDate, minStartDate }: BookingBounds = {}) {
  const today = DateTime.local().startOf('day');
  const first = minStartDate ? DateTime.max(today, minStartDate.startOf('day')) : today.plus({ days: 1 });
  return { first, last: maxStartDate?.startOf('day') };
}

function getFirstWeek(bounds?: BookingBounds): DateRange {
  const tomorrow = DateTime.local().startOf('day').plus({ days: 1 });
  return weekFrom(DateTime.max(tomorrow, getBookableDays(bounds).first));
}

export const initialBookingState = (bounds?: BookingBounds): BookingState => ({
  answers: {},
  currentStep: BookingStep.FORM,
  isFormValid: false,
  isLoading: false,
  isOpen: false,
  isRescheduled: false,
  patientFormData: { appointmentType: AppointmentType.IN_PERSON, email: '', phoneNumber: '' },
  selectedDateRange: getFirstWeek(bounds),
});

/** A visit of a kind that the app does not know can be either. */
export const isOfOtherType = ({ type }: Pick<Timeslot, 'type'>, appointmentType: string) =>
  Object.values<string | undefined>(AppointmentType).includes(type) && type !== appointmentType;
