/*
 * Lets the member switch between visits in person and virtual ones. The choice goes to the booking
 * context, from where useBookingForm copies it into the form and useTimeSlotList filters the times
 * by it.
 */
import { View } from 'react-native';

import { ProviderFinder } from '@core/models';
import { Tabs } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useBookingContext } from '../Booking/BookingProviderContext';

const { AppointmentType } = ProviderFinder;

export function AppointmentTypeToggle() {
  const { content, styles, testId } = useProviderFinderContext('appointmentTypeToggle');
  const { patientFormData, setAppointmentType } = useBookingContext();
  // The initial index follows the order of the tabs below, 0 for in person and 1 for virtual, so
  // the two must change together.
  return (
    <View style={styles.container}>
      <Tabs
        initialTab={patientFormData.appointmentType === AppointmentType.IN_PERSON ? 0 : 1}
        onTabChange={({ value }) => setAppointmentType(value)}
        tabs={[
          { label: content.inPersonLabel, testID: testId('inPerson'), value: AppointmentType.IN_PERSON },
          { label: content.virtualLabel, testID: testId('virtual'), value: AppointmentType.VIRTUAL },
        ]}
      />
    </View>
  );
}
