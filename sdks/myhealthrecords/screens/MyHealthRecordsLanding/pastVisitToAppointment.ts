import { LuxonDateFormat } from '@core/models';

import type { PastVisit } from '../../services/types';

/** A visit in the form in which appointments are shown. */
export const pastVisitToAppointment = ({
  date,
  location,
  patientInfo,
  providerInfo,
  status,
  visitReason,
}: PastVisit) => ({
  appointmentDetails: {
    slotDate: date.isValid ? date.toFormat(LuxonDateFormat.MM_DD_Y) : '',
    slotTime: date.isValid ? date.toFormat(LuxonDateFormat.HH_MM) : '',
    // Date and time are the phone's all the same.
    slotTimezone: 'UTC',
    status,
  },
  apptTyp: visitReason,
  facilityDetails: { address: { facilityNm: location } },
  patientDetails: { firstNm: patientInfo.firstName, lastNm: patientInfo.lastName },
  providerDetails: { firstNm: providerInfo.firstName, lastNm: providerInfo.lastName },
});
