/*
 * Loads the free times of the selected week, narrows them to the chosen appointment type and
 * groups them by day. The selected slot lives in the booking context, and an effect clears it when
 * it is no longer among the times on offer. Times are not requested while a provider who lists
 * visit reasons still waits for one.
 */
import { useEffect } from 'react';

import { useAsyncResourceWhen } from '@core/sdk';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Timeslot } from '../../services/types';
import { formatVisitTime } from '../../utils/appointments';
import { useBookingContext } from '../Booking/BookingProviderContext';
import { isOfOtherType } from '../Booking/bookingState';

interface DayGroup {
  date: string;
  dayLabel: string;
  slots: Timeslot[];
}

/**
 * Slots are compared by their start time and not as objects, so a slot from an earlier load still
 * matches the same time in a later one.
 */
const idOf = ({ startDateTime }: Timeslot) => startDateTime.toISO() ?? '';

/** The free times of one week for one visit reason. The form mounts it anew for another. */
export function useTimeSlotList() {
  const context = useProviderFinderContext('timeSlotList');
  const { content, language, providerFinderService } = context;
  const { bookingResponse, patientFormData, selectedDateRange, selectedSlot, selectedVisitReason, setSelectedSlot } =
    useBookingContext();
  // A provider without visit reasons needs none, and the times load at once.
  const needsReason = Boolean(bookingResponse?.visitReasons.length) && !selectedVisitReason;
  const [availabilityReader] = useAsyncResourceWhen(!needsReason, providerFinderService.getAvailability, {
    bookingId: bookingResponse?.bookingId ?? '',
    endDate: selectedDateRange.endDate,
    startDate: selectedDateRange.startDate,
    visitReasonId: selectedVisitReason?.code,
  });

  const { timeslots = [] } = availabilityReader() ?? {};
  // filter returns a new array, so the sort does not reorder the loaded data.
  const availableSlots = timeslots
    .filter((slot) => !isOfOtherType(slot, patientFormData.appointmentType))
    .sort((a, b) => a.startDateTime.toMillis() - b.startDateTime.toMillis());
  const dayOf = ({ startDateTime }: Timeslot) => startDateTime.toISODate() ?? '';
  // A Set keeps the order of insertion, so the days follow the sorted times. Tuesday 09:00, Monday
  // 15:00 and Tuesday 08:00 become Monday with one time and Tuesday with 08:00 and 09:00.
  const days = [...new Set(availableSlots.map(dayOf))];

  // Happens for example when the member picks a virtual time and then switches to visits in
  // person. Without the effect the hidden slot would stay selected and could be submitted.
  const isGone = selectedSlot !== undefined && !availableSlots.some((slot) => idOf(slot) === idOf(selectedSlot));
  useEffect(() => {
    if (isGone) setSelectedSlot(undefined);
  }, [isGone, setSelectedSlot]);

  return {
    ...context,
    /** Why there are no times to choose from. */
    emptyText: needsReason ? content.reasonFirst : content.noSlotsAvailable,
    dayGroups: days.map((date): DayGroup => {
      // Never empty, as each day was taken from one of these slots; the first one therefore gives
      // the day's label.
      const slots = availableSlots.filter((slot) => dayOf(slot) === date);
      return { date, dayLabel: formatVisitTime(slots[0]?.startDateTime, content.dayPattern, language), slots };
    }),
    getTimeSlotItems: (slots: Timeslot[]) =>
      slots.map((slot) => ({
        label: formatVisitTime(slot.startDateTime, content.timePattern, language),
        value: idOf(slot),
      })),
    handleTimeSlotSelect: (value: string, slots: Timeslot[]) =>
      setSelectedSlot(slots.find((slot) => idOf(slot) === value)),
    selectedSlot: selectedSlot && idOf(selectedSlot),
  };
}
