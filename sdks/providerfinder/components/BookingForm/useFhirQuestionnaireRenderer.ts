/*
 * Supplies the questionnaire with its form control and turns the answer about the visit reason
 * into the booking's selected reason. From there useBookingForm sets visitReasonCode, and the list
 * of times is mounted anew.
 */
import { useEffect } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { findVisitReason, VISIT_REASON_ID } from '../../utils/bookingAnswers';
import { useBookingContext } from '../Booking/BookingProviderContext';
import type { BookingFormValues } from './useBookingForm';

export function useFhirQuestionnaireRenderer() {
  const context = useProviderFinderContext('fhirQuestionnaireRenderer');
  const { bookingResponse, isRescheduled, setSelectedVisitReason } = useBookingContext();
  const { control } = useFormContext<BookingFormValues>();
  const answer = useWatch({ control, name: VISIT_REASON_ID });

  useEffect(() => {
    // Skipped when a visit is moved: the question is not rendered then, and the reason already set
    // must stay.
    if (!isRescheduled) setSelectedVisitReason(findVisitReason(bookingResponse, { [VISIT_REASON_ID]: answer }));
  }, [answer, bookingResponse, isRescheduled, setSelectedVisitReason]);

  return { ...context, bookingResponse, control, isRescheduled };
}
