/*
 * Turns the finished booking into what the confirmation screen shows. It reads the booking context
 * for patient, provider and slot, fills the content's templates with them, and handles the link
 * that leads on to the member's appointments.
 */
import { useEffect } from 'react';

import { formatLabel, getFullName } from '@core/format';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { formatVisitTime, isOutOfNetwork } from '../../utils/appointments';
import { useBookingContext } from '../Booking/BookingProviderContext';

export function useConfirmation() {
  const context = useProviderFinderContext('confirmationScreen');
  const { content, language, metrics, navigation } = context;
  const { isRescheduled, patientFormData, provider, reset, selectedSlot } = useBookingContext();
  const patientName = getFullName(patientFormData.selectedMember);
  const title = provider?.titles?.[0];
  // Only the first entry is used. Without one the screen gets no message, and content that is not
  // a string becomes empty text.
  const [message] = content.confirmationMessage;
  const messageText = typeof message?.content === 'string' ? message.content : '';

  // Tracked when the screen mounts, not on every render.
  useEffect(() => metrics.trackState(PROVIDER_FINDER_TAGS.STATES.APPOINTMENT_CONFIRMATION_MODAL), [metrics]);

  return {
    ...context,
    confirmationMessageContent: message && [
      { ...message, content: formatLabel(messageText, { emailAddress: patientFormData.email }) },
    ],
    formattedDateTime: formatVisitTime(selectedSlot?.startDateTime, content.dateTimePattern, language),
    // Other actions are ignored. The patient's id is taken before reset clears the booking, so the
    // appointments open for the person who was booked.
    linkAction(action: string | undefined) {
      if (action !== 'manageAppointments') return;
      const mbrUid = patientFormData.selectedMember?.userId;
      reset();
      // A visit that was moved was opened from there.
      navigation.navigate(Screen.MANAGE_APPOINTMENTS, { mbrUid }, { pop: true });
    },
    outOfNetwork: provider && isOutOfNetwork(provider),
    provider,
    providerName: [provider?.providerName, title].filter(Boolean).join(', '),
    providerSpecialty: provider?.specialty?.taxonomies?.[0]?.name,
    title: formatLabel(`${content.appointment} ${isRescheduled ? content.movedTitle : content.bookedTitle}`, {
      patientName,
    }),
  };
}
