/*
 * Offers consultation slots and keeps at most one booking of each appointment type for a person.
 * Slots aren't stored: an id carries the type and the start, freeSlots makes such ids from the
 * opening hours, and readSlot turns one back into a date and clock times. Booking, moving and
 * cancelling change the person's map from type to id, and the statuses of the questionnaires are
 * read from that map.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';

import { Business, Engagement } from '@core/models';
import type { EligibleQuestionnaire } from '@sdks/engagement/clients/QuestionnaireApi';
import type { DaySlots } from '@sdks/engagement/clients/SlotApi';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { rememberFor } from '../../state';
import { isCompleted, offered } from './questionnaires';

const REVIEW = Engagement.QuestionnaireID.COMPREHENSIVE_MEDICATION_REVIEW;

/** A talk about all medicines, and a call that the pharmacy has asked for. */
const TYPES = ['CPCC_CMR', 'CPCC_GIT'];
const HOURS = [9, 10, 11, 13, 14, 15];
/**
 * freeSlots looks at twice as many calendar days, 20, of which at least 14 are weekdays, so a
 * valid start date yields ten open days.
 */
const DAYS_OPEN = 10;
/** By its place among the open days. */
const FULL_DAY = 2;

/** The booked slot of each type. */
const bookingsOf = rememberFor(() => new Map<string, string>());

/** The phones of the country name their zone so. */
const ZONES: Partial<Record<string, string>> = {
  AKDT: 'America/Anchorage',
  AKST: 'America/Anchorage',
  CDT: 'America/Chicago',
  CST: 'America/Chicago',
  EDT: 'America/New_York',
  EST: 'America/New_York',
  HST: 'Pacific/Honolulu',
  MDT: 'America/Denver',
  MST: 'America/Denver',
  PDT: 'America/Los_Angeles',
  PST: 'America/Los_Angeles',
};

/** The zone of the member's phone. Elsewhere it is named by its distance, such as "GMT+9". */
const zoneOf = ({ params: { timeZone = 'EST' } }: Call) => ZONES[timeZone] ?? timeZone.replace('GMT', 'UTC');

/**
 * Milliseconds name the same moment in any zone, so a slot keeps its id when the phone's zone
 * changes. 9:00 in New York on 2031-03-07 is 14:00 UTC, which gives 'CPCC_GIT_1930658400000'.
 */
const slotId = (type: string, start: DateTime) => `${type}_${start.toMillis()}`;

/** A slot of an id that this made, as the clocks of a zone show it. */
function readSlot(id: string, zone = 'utc') {
  const [, type = '', time = ''] = /^(CPCC_\w{3})_(\d+)$/.exec(id) ?? [];
  const start = DateTime.fromMillis(Number(time), { zone });
  // An id of another shape leaves the time at 0, which is a valid date, so it is the check of the
  // type that refuses it. isValid catches digits beyond the range of dates.
  if (!TYPES.includes(type) || !start.isValid) throw new HttpError(404, 'There is no such slot.');
  const timeOf = (end: DateTime) => end.setLocale('en-US').toFormat('h:mm a');
  return {
    date: start.toISODate() ?? '',
    slot: { endTime: timeOf(start.plus({ minutes: 30 })), id, startTime: timeOf(start) },
    type,
  };
}

function freeSlots(call: Call): { dateTimes: DaySlots[] } {
  const { params, person } = call;
  const zone = zoneOf(call);
  const type = params.appointmentType ?? '';
  if (!TYPES.includes(type)) throw new HttpError(400, 'There is no such kind of appointment.');
  // Midnight in the member's zone, so that the hours set below are hours on the member's clock. A
  // missing or malformed date is invalid and has NaN as its weekday, so no day passes the filter
  // and the list is empty.
  const first = DateTime.fromISO(params.startDate ?? '', { zone });
  const days = Array.from({ length: DAYS_OPEN * 2 }, (_, index) => first.plus({ days: index }));
  const taken = bookingsOf(person).get(type);
  // Weekends go before the cut to ten, and the index then counts open days only. From Friday
  // 2031-03-07 the open days are the 7th, 10th, 11th and so on; the 11th has index 2 and is listed
  // without slots. The person's own booking of this type is left out by its id.
  return {
    dateTimes: days
      .filter((day) => day.weekday < 6)
      .slice(0, DAYS_OPEN)
      .map((day, index) => ({
        date: day.toISODate() ?? '',
        slots: (index === FULL_DAY ? [] : HOURS)
          .map((hour) => slotId(type, day.set({ hour })))
          .filter((id) => id !== taken)
          .map((id) => readSlot(id, zone).slot),
      })),
  };
}

function bookedSlots(call: Call): { dateTimes: DaySlots[] } {
  const id = bookingsOf(call.person).get(call.params.appointmentType ?? '');
  if (!id) return { dateTimes: [] };
  const { date, slot } = readSlot(id, zoneOf(call));
  return { dateTimes: [{ date, slots: [slot] }] };
}

function consultations(call: Call): { questionnaires: EligibleQuestionnaire[] } {
  const { account, person } = call;
  if (account.business === Business.TOLVA || account.traits.includes('inactive')) return { questionnaires: [] };
  // The pharmacy may ask anyone for a call. The review is for who takes many medicines.
  const types = offered(call).includes(REVIEW) ? TYPES : TYPES.slice(1);
  const bookings = bookingsOf(person);
  const statusOf = (type: string) => {
    if (!bookings.has(type)) return 'UNSCHEDULED';
    // A booked review stays deferred until its questionnaire is completed. The call for the
    // pharmacy doesn't wait for it and is SCHEDULED at once.
    return type === 'CPCC_CMR' && !isCompleted(person, REVIEW) ? 'SCHEDULED_QUESTIONNAIRE_DEFERRED' : 'SCHEDULED';
  };
  return {
    questionnaires: types.map((type) => ({ appointmentType: type, id: REVIEW, isRx: true, status: statusOf(type) })),
  };
}

function book({ params, person }: Call): { isSuccess: boolean } {
  const id = params.slotId ?? '';
  // Setting the type again replaces its earlier booking, which is how a move within one type drops
  // the old slot. readSlot throws on an id that it can't read before anything is stored.
  bookingsOf(person).set(readSlot(id).type, id);
  return { isSuccess: true };
}

function requireBooking({ person }: Call, id: string): void {
  if (bookingsOf(person).get(readSlot(id).type) !== id) throw new HttpError(404, 'That slot is not booked.');
}

export const consultationSlots: SandboxFeature = {
  operations: {
    questionnaireControllerEligibleQuestionnaires: consultations,
    slotControllerAppointment: bookedSlots,
    slotControllerBookAppointment: book,
    slotControllerCancelAppointment(call) {
      const id = call.params.slotId ?? '';
      // Has to come before the delete, which goes by type alone: the id of another slot of the
      // same type would otherwise remove the real booking.
      requireBooking(call, id);
      bookingsOf(call.person).delete(readSlot(id).type);
      return { isSuccess: true };
    },
    slotControllerSlot: freeSlots,
    slotControllerUpdateAppointment(call) {
      // The old slot comes in the body and the new one as the slotId parameter. Checking the old
      // one first means that a refused move changes nothing.
      requireBooking(call, call.parse(z.object({ oldSlotId: z.string() })).oldSlotId);
      return book(call);
    },
  },
};
