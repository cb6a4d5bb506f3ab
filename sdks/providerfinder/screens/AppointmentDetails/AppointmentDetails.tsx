/*
 * Shows one appointment and offers to reschedule or cancel it. The outer component keeps the
 * latest known appointment, starting with the one from the route, and both a reschedule and a
 * cancellation replace it through `setKnown`. The inner one hands it to `useAppointmentDetails`,
 * which prefers the list's own entry, and draws the sections, the buttons and the drawers.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { Button, InlineAlert, ScrollView } from '@ui';

import { BookAppointmentDrawer } from '../../components/Booking/BookAppointmentDrawer';
import { BookingProviderContext } from '../../components/Booking/BookingProviderContext';
import { ExternalBookingDrawer } from '../../components/Booking/ExternalBookingDrawer';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import type { Appointment } from '../../services/types';
import { AppointmentDetailSection } from './AppointmentDetailSection';
import { CancelAppointmentDrawer } from './CancelAppointmentDrawer';
import { useAppointmentDetails } from './useAppointmentDetails';

interface DetailsProps {
  known: Appointment;
  mbrUid: string;
  onCancelled: (appointment: Appointment) => void;
}

/**
 * Kept apart from `AppointmentDetails` because its hook reads the booking context, which has to
 * come from a `BookingProviderContext` higher up in the tree.
 */
function Details({ known, mbrUid, onCancelled }: DetailsProps) {
  const details = useAppointmentDetails(known, mbrUid);
  const { appointment, content, rescheduling, styles, testId } = details;
  // Only opens and closes the drawer. The drawer is rendered outside the `canBeChanged` block, so
  // it can go on showing its confirmation even if the cancelled appointment no longer has buttons.
  const [isCancelling, setCancelling] = useState(false);

  return (
    <ScrollView contentContainerStyle={styles.container}>
      {details.sections.map((section) => (
        <AppointmentDetailSection key={section.label} {...section} />
      ))}
      {details.canBeChanged && (
        <View style={styles.actionsContainer}>
          {rescheduling.hasFailed && <InlineAlert type="error">{content.rescheduleUnavailable}</InlineAlert>}
          <Button
            loading={rescheduling.isStarting}
            onPress={details.onReschedulePress}
            styles={{ container: styles.primaryButton }}
            testID={testId('reschedule')}
            title={content.rescheduleButton}
          />
          <Button
            inverted
            onPress={() => setCancelling(true)}
            styles={{ container: styles.cancelButton, text: styles.cancelButtonText }}
            testID={testId('cancel')}
            title={content.cancelButton}
          />
        </View>
      )}
      <CancelAppointmentDrawer
        appointment={appointment}
        formattedDateTime={details.formattedDateTime}
        mbrUid={mbrUid}
        onCancelled={onCancelled}
        onRequestClose={() => setCancelling(false)}
        visible={isCancelling}
      />
      <ExternalBookingDrawer booking={rescheduling.externalBooking} onClose={rescheduling.onExternalClose} />
      <BookAppointmentDrawer />
    </ScrollView>
  );
}

export function AppointmentDetails() {
  const { appointment, mbrUid } = useRoute<RouteProp<ProviderFinderParamList, Screen.APPOINTMENT_DETAILS>>().params;
  // With what was changed here, should the list not be readable again.
  const [known, setKnown] = useState(appointment);
  // A rescheduled appointment takes the place of the old one as `known`. Its id is then the one
  // looked up in the list, and its data are what is shown if the list has no such entry.
  return (
    <BookingProviderContext onRescheduled={setKnown}>
      <Details known={known} mbrUid={mbrUid} onCancelled={setKnown} />
    </BookingProviderContext>
  );
}
