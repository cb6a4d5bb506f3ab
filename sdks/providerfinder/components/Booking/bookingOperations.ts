/*
 * Turns the actions of a booking into changes of one BookingState. Each function goes through the
 * setState it was built with and, where the old state matters, uses an updater, so calls made in a
 * row build on each other. The rules that tie fields together live here: a new week or reason
 * drops the chosen time, and reopening either resumes a booking or starts afresh.
 */
import type { Dispatch, SetStateAction } from 'react';

import { ProviderFinder } from '@core/models';

import type { Appointment, BookingForm, Timeslot, VisitReason } from '../../services/types';
import { extractVisitReasonsFromBooking } from '../../utils/appointments';
import { findVisitReason, getInitialAnswers } from '../../utils/bookingAnswers';
import {
  type BookingPatient,
  type BookingProvider,
  type BookingState,
  BookingStep,
  type DateRange,
  getBookableDays,
  initialBookingState,
  isOfOtherType,
} from './bookingState';

const { AppointmentType } = ProviderFinder;

/**
 * A booking can be resumed only for the same provider, before its confirmation, and while its week
 * has not slipped into the past. A week chosen on Monday may start on Tuesday; reopened on Tuesday
 * without a minStartDate, the first bookable day is Wednesday, so the booking starts over.
 */
const isUnfinished = (state: BookingState, { id }: BookingProvider, form?: BookingForm) =>
  state.provider?.id === id &&
  !state.isRescheduled &&
  state.currentStep !== BookingStep.CONFIRMATION &&
  state.selectedDateRange.startDate >= getBookableDays(form).first;

/** What the steps of a booking call. The functions stay the same for as long as `setState` does. */
export function buildBookingOperations(setState: Dispatch<SetStateAction<BookingState>>) {
  // Merges at the top level only. Passing patientFormData here would replace it whole, which is
  // why its fields go through updatePatient.
  const update = (changes: Partial<BookingState>) => setState((state) => ({ ...state, ...changes }));
  const updatePatient = (changes: Partial<BookingState['patientFormData']>) =>
    setState((state) => ({ ...state, patientFormData: { ...state.patientFormData, ...changes } }));

  return {
    closeBooking: () => update({ isOpen: false }),
    goToForm: () => update({ currentStep: BookingStep.FORM, error: undefined }),
    goToReview: () => update({ currentStep: BookingStep.REVIEW, error: undefined }),
    openBooking: (provider: BookingProvider, bookingResponse?: BookingForm) =>
      setState((state) => {
        // Applied last in both cases, so a resumed booking also gets the fresh form, goes back to
        // the first step and loses its old error.
        const opened = { bookingResponse, currentStep: BookingStep.FORM, error: undefined, isOpen: true, provider };
        // Whoever has closed the drawer before the end finds what they gave.
        if (isUnfinished(state, provider, bookingResponse)) return { ...state, ...opened };
        const answers = getInitialAnswers(bookingResponse?.items);
        // Found from the initial answers, so a form that preselects a reason can show its times at
        // once.
        const selectedVisitReason = findVisitReason(bookingResponse, answers);
        return { ...initialBookingState(bookingResponse), ...opened, answers, selectedVisitReason };
      }),
    /** Everything but the time stays as it was booked. */
    openRescheduling: (appointment: Appointment, patient: BookingPatient, bookingResponse: BookingForm) => {
      const { booking, directoryProvider, member, timeslot } = appointment;
      const visitReasons = extractVisitReasonsFromBooking(booking);
      // Of the initial patient data only the appointment type is used, as the fallback for a visit
      // that is not virtual.
      const { patientFormData, ...initial } = initialBookingState(bookingResponse);
      // Replaces the state instead of merging, so no answer, time or error of an earlier booking
      // carries over into the move.
      setState({
        ...initial,
        appointment,
        bookingResponse: { ...bookingResponse, visitReasons },
        isOpen: true,
        isRescheduled: true,
        patientFormData: {
          appointmentType:
            timeslot.type === AppointmentType.VIRTUAL ? AppointmentType.VIRTUAL : patientFormData.appointmentType,
          email: member?.email ?? '',
          phoneNumber: member?.phone ?? '',
          selectedMember: patient,
        },
        provider: directoryProvider,
        selectedVisitReason: visitReasons[0],
      });
    },
    reset: () => setState(initialBookingState()),
    setAnswers: (answers: BookingState['answers']) => update({ answers }),
    // Drops the chosen time only if it is known to be of the other kind. An in-person slot goes
    // when the member switches to virtual, while one without a type stays.
    setAppointmentType: (appointmentType: ProviderFinder.AppointmentType) =>
      setState((state) => ({
        ...state,
        patientFormData: { ...state.patientFormData, appointmentType },
        selectedSlot:
          state.selectedSlot && isOfOtherType(state.selectedSlot, appointmentType) ? undefined : state.selectedSlot,
      })),
    setEmail: (email: string) => updatePatient({ email }),
    setFormValid: (isFormValid: boolean) => update({ isFormValid }),
    setPhoneNumber: (phoneNumber: string) => updatePatient({ phoneNumber }),
    // The chosen time may not lie in the new week, so it is cleared together with the range.
    setSelectedDateRange: (selectedDateRange: DateRange) => update({ selectedDateRange, selectedSlot: undefined }),
    setSelectedMember: (selectedMember: BookingPatient) => updatePatient({ selectedMember }),
    setSelectedSlot: (selectedSlot: Timeslot | undefined) => update({ selectedSlot }),
    /** Each reason has times of its own. */
    setSelectedVisitReason: (selectedVisitReason: VisitReason | undefined) =>
      setState((state) =>
        state.selectedVisitReason?.code === selectedVisitReason?.code
          ? state
          : { ...state, selectedSlot: undefined, selectedVisitReason },
      ),
    update,
  };
}

/**
 * Derived from the builder, so a new operation reaches the context type by itself.
 * BookingProviderContext omits update there and hands it to useSubmitBooking.
 */
export type BookingOperations = ReturnType<typeof buildBookingOperations>;
