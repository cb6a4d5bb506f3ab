/** The phone's. The journeys take it before they load the demo members, whose birthdays follow the calendar. */
export const TIME_ZONE = 'America/New_York';
process.env.TZ = TIME_ZONE;
