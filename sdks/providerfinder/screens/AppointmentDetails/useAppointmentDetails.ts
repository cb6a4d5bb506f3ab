import { type RouteProp, useRoute } from '@react-navigation/native';

import { getFullName } from '@core/format';
import { readOr, useAsyncResource } from '@core/sdk';

import { useBookingContext } from '../../components/Booking/BookingProviderContext';
import { useStartBooking } from '../../components/Booking/useStartBooking';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Appointment } from '../../services/types';
import { formatVisitTime, getSpecialty, getVisitReason } from '../../utils/appointments';
import { getProviderNameWithTitles } from '../../utils/providerName';
import { canBeChanged } from '../ManageAppointments/appointmentTabs';

/** The appointment as the list has it by now: it may have been moved or cancelled since it was opened. */
function useCurrentAppointment(): Appointment {
  const { providerFinderService } = useProviderFinderContext('appointmentDetails');
  const { appointment } = useRoute<RouteProp<ProviderFinderParamList, Screen.APPOINTMENT_DETAILS>>().params;
  const [appointmentsReader] = useAsyncResource(providerFinderService.getAppointments, {
    mbrUid: appointment.member.mbrUid,
  });
  const current = readOr(appointmentsReader, undefined)?.appointments.find(({ id }) => id === appointment.id);
  return current ?? appointment;
}

export function useAppointmentDetails() {
  const context = useProviderFinderContext('appointmentDetails');
  const { content, language } = context;
  const appointment = useCurrentAppointment();
  const { openRescheduling } = useBookingContext();
  const rescheduling = useStartBooking((form) => openRescheduling(appointment, form));

  const { booking, directoryProvider, member, status, timeslot } = appointment;
  const { city, state, streetAddress1, streetAddress2, zipCode } = directoryProvider.address;
  const region = [state, zipCode].filter(Boolean).join(' ');
  const visitTypes: Partial<Record<string, string>> = content.visitTypes;
  const formattedDateTime = formatVisitTime(timeslot.startDateTime, content.dateTimePattern, language);

  const sections: [label: string, value: string | undefined][] = [
    [content.status, content.statusNames[status]],
    [content.dateTime, formattedDateTime],
    [content.visitType, visitTypes[timeslot.type ?? '']],
    [content.visitReason, getVisitReason(booking)],
    [content.patient, getFullName(member)],
    [content.provider, getProviderNameWithTitles(directoryProvider.providerName, directoryProvider.titles)],
    [content.specialty, getSpecialty(directoryProvider)],
    [
      content.address,
      [streetAddress1, streetAddress2, [city, region].filter(Boolean).join(', ')].filter(Boolean).join('\n'),
    ],
  ];

  return {
    ...context,
    appointment,
    canBeChanged: canBeChanged(appointment),
    formattedDateTime,
    onReschedulePress: () => rescheduling.start({ addressId: timeslot.locationId, providerId: directoryProvider.id }),
    rescheduling,
    sections: sections.flatMap(([label, value]) => (value ? { label, value } : [])),
  };
}
