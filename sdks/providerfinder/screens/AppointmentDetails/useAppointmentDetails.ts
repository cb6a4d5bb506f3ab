/*
 * Gathers what the details screen shows about an appointment and starts its rescheduling. The
 * appointment is taken from the member's list where possible, then turned into an ordered set of
 * label and value pairs, from which those without a value are dropped. Rescheduling first goes
 * through `useStartBooking`, whose form is then opened together with the appointment and the
 * patient.
 */
import { getFullName } from '@core/format';
import { readOr, useAsyncResource } from '@core/sdk';

import { useBookingContext } from '../../components/Booking/BookingProviderContext';
import { useStartBooking } from '../../components/Booking/useStartBooking';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Appointment } from '../../services/types';
import { formatVisitTime, getPatient, getSpecialty, getVisitReason } from '../../utils/appointments';
import { getProviderNameWithTitles } from '../../utils/providerName';
import { canBeChanged } from '../ManageAppointments/appointmentTabs';

/** The appointment as the list has it by now, or else as it is `known`. */
function useCurrentAppointment(known: Appointment, mbrUid: string): Appointment {
  const { providerFinderService } = useProviderFinderContext('appointmentDetails');
  const [appointmentsReader] = useAsyncResource(providerFinderService.getAppointments, { mbrUid });
  // An entry in the list wins over `known`. If the list cannot be read, or has no appointment with
  // this id, `known` is used, so the screen has something to show in each case.
  return readOr(appointmentsReader, undefined)?.appointments.find(({ id }) => id === known.id) ?? known;
}

export function useAppointmentDetails(known: Appointment, mbrUid: string) {
  const context = useProviderFinderContext('appointmentDetails');
  const { content, language } = context;
  const appointment = useCurrentAppointment(known, mbrUid);
  const patient = getPatient(context.state, mbrUid);
  const { openRescheduling } = useBookingContext();
  const rescheduling = useStartBooking((form) => openRescheduling(appointment, patient, form));

  const { booking, directoryProvider, status, timeslot } = appointment;
  const { city, state, streetAddress1, streetAddress2, zipCode } = directoryProvider.address;
  // Leaving out missing parts avoids stray spaces: 'TX' and '75001' give 'TX 75001', and a missing
  // state gives just '75001'.
  const region = [state, zipCode].filter(Boolean).join(' ');
  // Widened to a partial record so that a visit type without a text reads as `undefined`, which
  // drops its section.
  const visitTypes: Partial<Record<string, string>> = content.visitTypes;
  const formattedDateTime = formatVisitTime(timeslot.startDateTime, content.dateTimePattern, language);

  // The order here is the order on the screen. In the address, empty lines are left out: '1 Main
  // St', no second line, 'Austin' and 'TX 75001' become '1 Main St', a line break and 'Austin, TX
  // 75001'. An address with no parts at all gives an empty text, and its section is dropped.
  const sections: [label: string, value: string | undefined][] = [
    [content.status, content.statusNames[status]],
    [content.dateTime, formattedDateTime],
    [content.visitType, visitTypes[timeslot.type ?? '']],
    [content.visitReason, getVisitReason(booking)],
    [content.patient, getFullName(patient)],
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
    // The location is that of the booked time slot, not the address shown for the provider.
    onReschedulePress: () => rescheduling.start({ addressId: timeslot.locationId, providerId: directoryProvider.id }),
    rescheduling,
    sections: sections.flatMap(([label, value]) => (value ? { label, value } : [])),
  };
}
