/*
 * Turns one appointment into what its list item shows: texts in the member's language, a colour,
 * an icon and labels. The appointment gives the raw values, the screen content gives patterns and
 * wording, and the finder state gives the patient's name.
 */
import { getFullName } from '@core/format';
import { Icon, ProviderFinder } from '@core/models';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Appointment } from '../../services/types';
import { formatVisitTime, getPatient } from '../../utils/appointments';
import { getProviderNameWithTitles } from '../../utils/providerName';

const { AppointmentStatus, AppointmentType } = ProviderFinder;

/**
 * `as const` keeps the values as literal types, so `statusColor` is typed as a union of these
 * names and not as a plain string.
 */
const statusColors = {
  [AppointmentStatus.CANCELLED]: 'lightGray',
  [AppointmentStatus.CONFIRMED]: 'success',
  [AppointmentStatus.FAILED]: 'error',
  [AppointmentStatus.PENDING]: 'pending',
  [AppointmentStatus.RESCHEDULED]: 'info',
} as const;

export function useManageAppointmentItem({ appointment, mbrUid }: { appointment: Appointment; mbrUid: string }) {
  const context = useProviderFinderContext('manageAppointmentItem');
  const { content, language, state } = context;
  const { directoryProvider, status, timeslot } = appointment;
  // Typed as partial because the content may lack a text for a status; the label is then
  // undefined, and the type makes the caller reckon with that.
  const statusNames: Partial<Record<string, string>> = content.status;
  const visitTypes: Partial<Record<string, string>> = content.visitTypes;

  // Date and time are both cut from `startDateTime`, by two patterns. A slot of any type but
  // VIRTUAL, or of none, gets the USER_MALE_CIRCLE icon.
  return {
    ...context,
    formattedDate: formatVisitTime(timeslot.startDateTime, content.datePattern, language),
    formattedTime: formatVisitTime(timeslot.startDateTime, content.timePattern, language),
    patientName: getFullName(getPatient(state, mbrUid)),
    providerName: getProviderNameWithTitles(directoryProvider.providerName, directoryProvider.titles),
    statusColor: statusColors[status],
    statusLabel: statusNames[status],
    typeIcon: timeslot.type === AppointmentType.VIRTUAL ? Icon.VIDEO_CONFERENCE : Icon.USER_MALE_CIRCLE,
    typeLabel: visitTypes[timeslot.type ?? ''],
  };
}
