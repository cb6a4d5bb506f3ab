/*
 * Works out the week shown in the booking form and the ways to change it. The week itself is in
 * the booking context, where useTimeSlotList reads it to load times; only the calendar's
 * visibility is kept here. Every change goes through showWeekFrom, which holds the start at the
 * first bookable day or later.
 */
import { DateTime } from 'luxon';
import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';

import { formatLabel } from '@core/format';
import { useAccessibility } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { formatVisitTime } from '../../utils/appointments';
import { useBookingContext } from '../Booking/BookingProviderContext';
import { getBookableDays, weekFrom } from '../Booking/bookingState';

const WEEK = { days: 7 };
/**
 * Luxon gives null for an invalid date, which becomes undefined here.
 */
const isoDate = (date: DateTime | undefined) => date?.toISODate() ?? undefined;

/** Moves the week of which times are offered, within the days that can be booked. */
export function useDateRangePicker() {
  const context = useProviderFinderContext('dateRangePicker');
  const { content, language } = context;
  const { bookingResponse, selectedDateRange, setSelectedDateRange } = useBookingContext();
  const { setAccessibilityFocus } = useAccessibility();
  const rangeRef = useRef<HostInstance>(null);
  const [isDatePickerVisible, setDatePickerVisible] = useState(false);

  const { endDate, startDate } = selectedDateRange;
  const { first, last } = getBookableDays(bookingResponse);
  const isAtStart = startDate <= first;
  const format = (date: DateTime) => formatVisitTime(date, content.datePattern, language);

  // With the 5th as the first bookable day, going back from the 9th gives the 2nd, which is raised
  // to the 5th. There is no such limit at the end; isNextDisabled guards that side.
  const showWeekFrom = (date: DateTime) => setSelectedDateRange(weekFrom(DateTime.max(first, date)));
  // For choices made inside the calendar. Closing it removes the element that was pressed, so the
  // focus is sent to the range. The arrows call showWeekFrom directly.
  function choose(date: DateTime) {
    showWeekFrom(date);
    setDatePickerVisible(false);
    setAccessibilityFocus(rangeRef);
  }

  return {
    ...context,
    currentDate: isoDate(startDate),
    dateRangeText: formatLabel(content.dateRange, { end: format(endDate), start: format(startDate) }),
    disableTodayButton: isAtStart,
    handleDateChange: (day: string) => choose(DateTime.fromISO(day)),
    handleDatePickerToggle: () => setDatePickerVisible((isVisible) => !isVisible),
    // The arrow is disabled if the next start would lie after the last day. From the 3rd the next
    // start is the 10th: a last day of the 9th disables it, one of the 10th does not. Without a
    // last day it stays enabled.
    handleNextWeek: () => showWeekFrom(startDate.plus(WEEK)),
    handlePreviousWeek: () => showWeekFrom(startDate.minus(WEEK)),
    /** The earliest day, since few providers take bookings for the day itself. */
    handleTodayPress: () => choose(first),
    isDatePickerVisible,
    isNextDisabled: last !== undefined && startDate.plus(WEEK) > last,
    isPreviousDisabled: isAtStart,
    maxDate: isoDate(last),
    minDate: isoDate(first),
    rangeRef,
    selectedDate: { [isoDate(startDate) ?? '']: { selected: true } },
  };
}
