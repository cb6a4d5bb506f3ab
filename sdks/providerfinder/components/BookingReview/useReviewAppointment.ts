/*
 * Gathers what the member has entered and chosen into label and value pairs for the review screen,
 * and reports the screen to analytics when it gains focus. Missing choices become empty strings,
 * so their rows stay in the list.
 */
import { formatPhoneNumber, getFullName } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { formatVisitTime } from '../../utils/appointments';
import { useBookingContext } from '../Booking/BookingProviderContext';

export function useReviewAppointment() {
  const { content, language, styles } = useProviderFinderContext('reviewAppointmentScreen');
  const { patientFormData, provider, selectedSlot, selectedVisitReason } = useBookingContext();
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.REVIEW_APPOINTMENT_MODAL });

  // The fallback object lets this work without a provider or an address. Missing parts are
  // filtered out before joining, so a lack of streetAddress1 leaves no stray comma.
  const { city, state, streetAddress1, zipCode } = provider?.address ?? {};
  return {
    content,
    fields: [
      [content.patientNameLabel, getFullName(patientFormData.selectedMember)],
      [content.emailLabel, patientFormData.email],
      [content.phoneLabel, formatPhoneNumber(patientFormData.phoneNumber)],
      [content.visitReasonLabel, selectedVisitReason?.display ?? ''],
      [content.dateLabel, formatVisitTime(selectedSlot?.startDateTime, content.dateTimePattern, language)],
      [content.careProviderLabel, provider?.providerName ?? ''],
      [content.locationLabel, [streetAddress1, city, state, zipCode].filter(Boolean).join(', ')],
    ] as const,
    styles,
  };
}
