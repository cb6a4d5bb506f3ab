/*
 * Lays out the booking step from top to bottom: provider, patient, contact fields, questions,
 * visit type, week and times. The contact fields and the questionnaire reach the form through
 * FormProvider, while the other parts work on the booking context. useBookingForm keeps the two in
 * step.
 */
import { FormProvider } from 'react-hook-form';

import { InlineBoundary, InputScroll } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useBookingContext } from '../Booking/BookingProviderContext';
import { AppointmentTypeToggle } from './AppointmentTypeToggle';
import { DateRangePicker } from './DateRangePicker';
import { FHIRQuestionnaireRenderer } from './FHIRQuestionnaireRenderer';
import { PatientDropdown } from './PatientDropdown';
import { PatientInfoForm } from './PatientInfoForm';
import { ProviderHeader } from './ProviderHeader';
import { TimeSlotList } from './TimeSlotList';
import { useBookingForm } from './useBookingForm';

export function BookingForm() {
  const { styles, testId } = useProviderFinderContext('bookingFormScreen');
  const { selectedDateRange, selectedVisitReason } = useBookingContext();
  // Called above FormProvider, because the children that use useFormContext find the form only
  // beneath it.
  const form = useBookingForm();

  // The key of the last boundary joins the first day of the week and the reason's code, so a
  // change of either mounts TimeSlotList anew. The appointment type is left out of it, since that
  // only filters times already loaded.
  return (
    <FormProvider {...form}>
      <InputScroll contentContainerStyle={styles.content} testID={testId('scroll')}>
        <ProviderHeader />
        <PatientDropdown />
        <PatientInfoForm />
        <InlineBoundary expectedHeight={100}>
          <FHIRQuestionnaireRenderer />
        </InlineBoundary>
        <AppointmentTypeToggle />
        <DateRangePicker />
        {/* The times of another week or reason never stay while the new ones are on their way. */}
        <InlineBoundary
          expectedHeight={200}
          key={`${selectedDateRange.startDate.toISODate()} ${selectedVisitReason?.code}`}
        >
          <TimeSlotList />
        </InlineBoundary>
      </InputScroll>
    </FormProvider>
  );
}
