/** Of the calendar in which a consultation is booked. */
export const CalendarColors = { selectedColor: '#017afe' };
