/*
 * Answers the booking requests of the provider finder: the form to fill in, the free times, and
 * making, moving, cancelling and listing visits. Appointments live in one remembered record per
 * person, which appointmentsOf fills with sample visits on first read and then hands out as the
 * same array, so changes made by one operation show up in the next. Free times are not stored:
 * freeSlots computes them from the date, the provider and the reason, then takes away what the
 * family has already booked. Booking and rescheduling both run the wanted time through that
 * computation again before they change anything.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';

import { ITEM_CONTROL_SYSTEM } from '@core/fhir';
import { ProviderFinder } from '@core/models';
import type {
  AppointmentsResponse,
  AvailabilityResponse,
  BookedAppointmentResponse,
  BookingRequestResponse,
  CancelledAppointmentResponse,
  WireAppointment,
  WireTimeslot,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import type { Person } from '../../members';
import { rememberFor } from '../../state';
import { claimsFor } from '../claims/claimRecords';
import { knownProvider } from './directory/directory';
import type { DirectoryProvider } from './directory/types';
import { providerFlagsOf, toWireProvider } from './records';
import { patientOf, providerOf, text } from './request';

const { AppointmentStatus: Status, AppointmentType, BookingType, CancellationReason, ProviderFlag } = ProviderFinder;

/**
 * Counts from tomorrow as day 1. The form's date limits and freeSlots both use it, so the days the
 * form allows are the days that can have slots.
 */
const BOOKABLE_DAYS = 60;
/**
 * Wall-clock times in the office's own time zone. Their positions matter too, because freeSlots
 * uses the index to decide which ones a day lacks.
 */
const TIMES = ['09:00', '09:30', '10:15', '11:00', '13:30', '14:15', '15:00', '16:30'];

/**
 * The first entry is preselected in the form and lends its label to unknown codes. The length of a
 * code feeds the pattern in freeSlots, so renaming one shifts the times offered for it.
 */
const VISIT_REASONS = [
  ['NEW', 'New Patient Visit', 'Visita de paciente nuevo'],
  ['FOLLOW', 'Follow-Up', 'Seguimiento'],
  ['PHYS', 'Annual Physical', 'Examen físico anual'],
] as const;

const timeZones: Partial<Record<string, string>> = {
  CA: 'America/Los_Angeles',
  CO: 'America/Denver',
  IN: 'America/Indiana/Indianapolis',
  TX: 'America/Chicago',
};
/**
 * Goes by the state of the first office. A state outside the table, or an office without a town,
 * counts as New York time.
 */
const zoneOf = ({ offices: [{ town }] }: DirectoryProvider) => timeZones[town?.state ?? ''] ?? 'America/New_York';

/** A slot's location names both the doctor and the office. */
const locationOf = ({ id, offices: [office] }: DirectoryProvider) => `${id}~${office.id}`;

const isBookable = (provider: DirectoryProvider) => providerFlagsOf(provider).includes(ProviderFlag.ONLINE_SCHEDULING);
/** Some practices take bookings on a platform of their own. */
const isBookedElsewhere = ({ number }: DirectoryProvider) => number % 4 === 3;

/**
 * An unknown code is sent back as it came, with the label of the first reason: 'XYZ' reads "New
 * Patient Visit".
 */
const visitReason = (code: string, { say }: Call) => {
  const [, english, spanish] = VISIT_REASONS.find(([known]) => known === code) ?? VISIT_REASONS[0];
  return { code, display: say(english, spanish) };
};

const controlOf = (code: string) => ({
  valueCodeableConcept: { coding: [{ code, system: ITEM_CONTROL_SYSTEM }] },
});

/**
 * Builds the questionnaire for the first location in the request; further locations have no
 * effect. Providers who book elsewhere get a form with just a link, the others get the questions.
 * The linkId 'visit-reason-id' must stay the same here, in create and in appointment, since the
 * answer is found by it.
 */
function bookingForm(call: Call): BookingRequestResponse {
  const { locations } = call.parse(z.object({ locations: z.array(z.looseObject({ providerId: z.string() })) }));
  const provider = providerOf(call, locations[0]?.providerId ?? '');
  // Whoever gave someone a visit can also move it.
  const hasVisits = everyone(call).some(({ providerId }) => providerId === provider.id);
  if (!isBookable(provider) && !hasVisits) throw new HttpError(404, 'This provider takes no bookings online.');
  const { say } = call;
  // Goes into both kinds of form. The window runs from tomorrow to day 60, the same span that
  // freeSlots keeps to.
  const extension = [
    { url: 'https://booking.tavrin.example/fhir/min-start-date', valueString: dayFromNow(1) },
    { url: 'https://booking.tavrin.example/fhir/max-start-date', valueString: dayFromNow(BOOKABLE_DAYS) },
  ];
  // A quarter of the numbers end up here: 7 does, since 7 % 4 is 3, and 8 does not.
  if (isBookedElsewhere(provider)) {
    const initial = [{ valueUri: `https://www.calendary.example/book/${provider.id}` }];
    const item = [{ initial, linkId: 'booking-url', text: 'Calendary', type: 'url' }];
    return { form: { extension, item }, id: provider.id, type: BookingType.EXTERNAL };
  }
  return {
    form: {
      extension,
      item: [
        {
          answerOption: VISIT_REASONS.map(([code], index) => ({
            initialSelected: index === 0,
            valueCoding: visitReason(code, call),
          })),
          linkId: 'visit-reason-id',
          required: true,
          text: say('What is the reason for your visit?', '¿Cuál es el motivo de su visita?'),
          type: 'choice',
        },
        {
          answerOption: [
            { valueCoding: { code: 'yes', display: say('Yes', 'Sí') } },
            { valueCoding: { code: 'no', display: say('No', 'No') } },
          ],
          extension: [controlOf('radio-button')],
          linkId: 'seen-before',
          required: true,
          text: say('Have you seen this provider before?', '¿Ha visto antes a este proveedor?'),
          type: 'choice',
        },
        {
          answerOption: [
            { valueCoding: { code: 'interpreter', display: say('An interpreter', 'Un intérprete') } },
            { valueCoding: { code: 'access', display: say('Step-free access', 'Acceso sin escalones') } },
            {
              additionalText: { linkId: 'other-help' },
              valueCoding: { code: 'other', display: say('Something else', 'Otra cosa') },
            },
            { valueCoding: { code: 'Decline to answer', display: say('I’d rather not say', 'Prefiero no decirlo') } },
          ],
          extension: [controlOf('check-box')],
          item: [{ linkId: 'other-help', text: say('What do you need?', '¿Qué necesita?'), type: 'text' }],
          linkId: 'help',
          text: say('What would help you at your visit?', '¿Qué le ayudaría en su visita?'),
          type: 'choice',
        },
        {
          linkId: 'notes',
          text: say('Is there anything the office should know?', '¿Hay algo que el consultorio deba saber?'),
          type: 'text',
        },
      ],
    },
    id: provider.id,
    type: BookingType.INTERNAL,
  };
}

/**
 * Turns a stored visit into its wire form. The id, status and timeslot pass through unchanged,
 * while the contact becomes the member and the reason code becomes an answer to the form's first
 * question. The provider appears twice, in two shapes, both taken from the same directory entry.
 */
function appointment(call: Call, provider: DirectoryProvider, fields: Omit<Booked, 'providerId'>): WireAppointment {
  const { contact, reason, ...own } = fields;
  const { avatar, id, location, providerName, specialty, titleList } = toWireProvider(call, provider);
  // Destructuring is what removes addressId; the rest of the address goes out as it is.
  const { addressId: _unknown, ...address } = location.address;
  return {
    ...own,
    booking: { item: [{ answer: [{ valueCoding: visitReason(reason, call) }], linkId: 'visit-reason-id' }] },
    directoryProvider: { avatar, id, location: { address }, providerName, specialty, titleList },
    member: contact,
    provider: {
      address: { city: address.city, line1: address.addressOne, state: address.state, zip: address.postalCode },
      name: providerName,
    },
  };
}

interface Booked {
  /** Where the office writes about it. */
  contact: { email?: string; phone?: string };
  id: string;
  providerId: string;
  /**
   * A code from VISIT_REASONS, or whatever code the client sent when booking; visitReason copes
   * with both.
   */
  reason: string;
  status: ProviderFinder.AppointmentStatus;
  timeslot: WireTimeslot;
}

/**
 * Moves to the office's zone before adding days, so both the date and the hour are the office's
 * own. With 9 and '10:15' it gives a quarter past ten there, nine days from today. Negative days
 * reach into the past.
 */
function at(provider: DirectoryProvider, days: number, time: string): string {
  const day = DateTime.now().setZone(zoneOf(provider)).plus({ days });
  const [hour = 9, minute = 0] = time.split(':').map(Number);
  return day.set({ hour, millisecond: 0, minute, second: 0 }).toISO() ?? '';
}

/** One of every status. */
const HISTORY: [days: number, time: string, status: ProviderFinder.AppointmentStatus, reason: string][] = [
  [9, '10:15', Status.CONFIRMED, 'FOLLOW'],
  [16, '14:15', Status.PENDING, 'NEW'],
  [23, '09:00', Status.RESCHEDULED, 'PHYS'],
  [12, '11:00', Status.CANCELLED, 'FOLLOW'],
  [5, '13:30', Status.FAILED, 'NEW'],
];

/**
 * Starts without a list, because building one needs the call's account. A missing list therefore
 * means "not built yet", while an empty one means "no visits".
 */
const bookedBy = rememberFor((_person: Person): { appointments?: Booked[] } => ({}));

/** Only families have made appointments in the app yet. The last one became a claim. */
function appointmentsOf(call: Call, person: Person): Booked[] {
  const held = bookedBy(person);
  if (!held.appointments) {
    // Runs before it is known whether there is any history, and knownProvider throws on a missing
    // name. Both names must therefore exist in the directory of every account that gets here.
    const doctor = knownProvider(call.account, person.relationship === 'child' ? 'Samuel Whitaker' : 'Priya Raman');
    // Without dependents this is empty, which also skips the claim lookup below and leaves the
    // person with an empty list.
    const history = call.account.dependents.length > 0 ? HISTORY : [];
    const [checkup] = history.length > 0 ? claimsFor(call.account, person, 'physical') : [];
    // The minus sign puts the visit in the past: a claim from 40 days ago gives a visit at -40
    // days.
    const past: typeof HISTORY = checkup ? [[-checkup.daysAgo, '15:00', Status.CONFIRMED, 'PHYS']] : [];
    // A child keeps entries 0 and 3 of HISTORY, the confirmed visit and the cancelled one. Ids are
    // numbered after that filter, so a child's run 0, 1 and then 2 for the checkup, and an adult's
    // run 0 to 4 and then 5.
    held.appointments = [
      ...history.filter((_entry, index) => person.relationship !== 'child' || index % 3 === 0),
      ...past,
    ].map(([days, time, status, reason], index) => ({
      contact: { email: call.account.email, phone: call.account.phone },
      id: `V-${person.mbrUid}-${index}`,
      providerId: doctor.id,
      reason,
      status,
      timeslot: {
        locationId: locationOf(doctor),
        startDateTime: at(doctor, days, time),
        type: AppointmentType.IN_PERSON,
      },
    }));
  }
  // This is the stored array itself, not a copy. create pushes to it, and reschedule and cancel
  // change its entries in place.
  return held.appointments;
}

/**
 * The account holder comes first, then the dependents. Reading this also builds the lists that do
 * not exist yet.
 */
const everyone = (call: Call) =>
  [call.account, ...call.account.dependents].flatMap((person) => appointmentsOf(call, person));
/**
 * Compares moments rather than text, so 09:00-05:00 equals 14:00Z on the same day. Text that is no
 * date gives NaN, which equals nothing, so it matches no slot.
 */
const isSameTime = (a: string, b: string) => DateTime.fromISO(a).toMillis() === DateTime.fromISO(b).toMillis();
/**
 * Cancelled and failed visits neither block a time nor count in the summary.
 */
const isKept = ({ status }: Booked) => status !== Status.CANCELLED && status !== Status.FAILED;

/**
 * Lists the open times from start to end, both days included, cut to the bookable window. A time
 * is dropped when its index, the day of the month, the provider's number and the reason's length
 * add up to a multiple of 3. For 'NEW' on the 10th with provider 5 the sum starts at 18, so 09:00,
 * 11:00 and 15:00 go and five times remain.
 */
function freeSlots(
  call: Call,
  provider: DirectoryProvider,
  start: DateTime,
  end: DateTime,
  reason = '',
): WireTimeslot[] {
  // Midnight in the office's zone, so the window turns over with the office's day and not the
  // server's.
  const tomorrow = DateTime.now().setZone(zoneOf(provider)).startOf('day').plus({ days: 1 });
  const first = DateTime.max(start, tomorrow);
  // One day less than the constant, because tomorrow itself is already the first of the 60.
  const last = DateTime.min(end, tomorrow.plus({ days: BOOKABLE_DAYS - 1 }));
  // Looks at the whole family, so two relatives cannot hold the same time with one provider.
  const taken = everyone(call).filter((entry) => entry.providerId === provider.id && isKept(entry));
  const isSeenOnline = providerFlagsOf(provider).includes(ProviderFlag.TELEHEALTH_PROVIDER);
  // Adds one because the last day counts too: equal dates give one day. When the range ends before
  // the window opens the result is zero or less, and the list comes out empty.
  const days = Math.floor(last.diff(first, 'days').days) + 1;
  return Array.from({ length: Math.max(0, days) }, (_unused, index) => first.plus({ days: index }))
    .filter(({ weekday }) => weekday <= 5)
    .flatMap((day) =>
      // Each reason has times of its own, and each day lacks some.
      TIMES.filter((_time, index) => (index + day.day + provider.number + reason.length) % 3 !== 0).map(
        (time, index) => {
          // Sets just the hour and minute. Seconds are inherited from the first day, which is at
          // midnight when the caller passes a plain date. The index here counts the times that
          // were left, so a telehealth provider's third remaining time is the virtual one.
          const [hour = 9, minute = 0] = time.split(':').map(Number);
          return {
            locationId: locationOf(provider),
            startDateTime: day.set({ hour, minute }).toISO() ?? '',
            type: isSeenOnline && index % 3 === 2 ? AppointmentType.VIRTUAL : AppointmentType.IN_PERSON,
          };
        },
      ),
    )
    .filter(({ startDateTime }) => !taken.some(({ timeslot }) => isSameTime(timeslot.startDateTime, startDateTime)));
}

/**
 * Reads plain dates as days in the office's zone. Without a start it begins today, though
 * freeSlots moves that to tomorrow; without an end it runs six days past the start.
 */
function availability(call: Call): AvailabilityResponse {
  const { bookingId, endDate, startDate, visitReasonId } = call.parse(
    z.looseObject({ bookingId: z.string(), endDate: text, startDate: text, visitReasonId: text }),
  );
  const provider = providerOf(call, bookingId);
  const zone = zoneOf(provider);
  const start = startDate ? DateTime.fromISO(startDate, { zone }) : DateTime.now().setZone(zone).startOf('day');
  const end = endDate ? DateTime.fromISO(endDate, { zone }) : start.plus({ days: 6 });
  return { timeslots: freeSlots(call, provider, start, end, visitReasonId ?? '') };
}

const slotBody = z.looseObject({ locationId: z.string(), startDateTime: z.string(), type: text });

/**
 * Checks a wanted time against a single day's slots. The request's reason is not known here, so it
 * tries the empty one and each listed code; as the empty reason and 'PHYS' drop different thirds,
 * together they reach every entry in TIMES. Today and earlier days give nothing, since freeSlots
 * begins tomorrow.
 */
function findFreeSlot(call: Call, provider: DirectoryProvider, startDateTime: string): WireTimeslot | undefined {
  const day = DateTime.fromISO(startDateTime, { zone: zoneOf(provider) }).startOf('day');
  return ['', ...VISIT_REASONS.map(([code]) => code)]
    .flatMap((reason) => freeSlots(call, provider, day, day, reason))
    .find((slot) => isSameTime(slot.startDateTime, startDateTime));
}

/**
 * Loose on purpose of the other questions: a text answer has no coding and must still parse.
 */
const codedAnswer = z.looseObject({ valueCoding: z.looseObject({ code: text }).nullish() });

/**
 * Books for the patient the call names. A time that is no longer free is no error: the reply has
 * the status FAILED, and nothing is stored.
 */
function create(call: Call): BookedAppointmentResponse {
  const { booking, email, phone, timeslot } = call.parse(
    z.looseObject({
      booking: z.looseObject({
        item: z.array(z.looseObject({ answer: z.array(codedAnswer).nullish(), linkId: z.string() })),
      }),
      email: z.email(),
      phone: z.string(),
      timeslot: slotBody,
    }),
  );
  const patient = patientOf(call);
  // Undoes locationOf: 'PR100004~A4' gives the provider 'PR100004'.
  const provider = providerOf(call, timeslot.locationId.split('~')[0] ?? '');
  const reason = booking.item.find(({ linkId }) => linkId === 'visit-reason-id')?.answer?.[0]?.valueCoding?.code;
  const appointments = appointmentsOf(call, patient);
  // The list length works as the next number because entries are never removed, cancelled ones
  // included. Deleting from the list would make ids repeat.
  const id = `V-${patient.mbrUid}-${appointments.length}`;
  const status = findFreeSlot(call, provider, timeslot.startDateTime) ? Status.CONFIRMED : Status.FAILED;
  const { startDateTime } = timeslot;
  if (status === Status.CONFIRMED) {
    const slot = { locationId: timeslot.locationId, startDateTime, type: timeslot.type ?? undefined };
    appointments.push({
      contact: { email, phone },
      id,
      providerId: provider.id,
      reason: reason ?? 'NEW',
      status,
      timeslot: slot,
    });
  }
  return { appointment: { id, startDateTime, status } };
}

/**
 * Searches the whole family, so the account holder can change a dependent's visit. It returns the
 * stored entry, and what callers set on it stays.
 */
function bookedAppointment(call: Call, appointmentId: string): Booked {
  const found = everyone(call).find(({ id }) => id === appointmentId);
  if (!found) throw new HttpError(404, 'There is no such appointment.');
  return found;
}

function reschedule(call: Call): BookedAppointmentResponse {
  const { appointmentId, timeslot } = call.parse(z.looseObject({ appointmentId: z.string(), timeslot: slotBody }));
  const found = bookedAppointment(call, appointmentId);
  const { startDateTime } = timeslot;
  // The visit keeps its provider. Its present time still counts as taken unless it was cancelled
  // or failed, so moving it to the same time fails.
  const slot = findFreeSlot(call, providerOf(call, found.providerId), startDateTime);
  // Returns before the entry is touched, so after a failed move the old time and status still
  // hold.
  if (!slot) return { appointment: { id: found.id, startDateTime, status: Status.FAILED } };
  found.status = Status.RESCHEDULED;
  found.timeslot = slot;
  return { appointment: { id: found.id, startDateTime, status: found.status } };
}

function cancel(call: Call): CancelledAppointmentResponse {
  const body = z.looseObject({ appointmentId: z.string(), cancellationReason: z.enum(CancellationReason) });
  const found = bookedAppointment(call, call.parse(body).appointmentId);
  // The entry stays in the list, but isKept now rejects it, which frees its time for the next
  // search.
  found.status = Status.CANCELLED;
  return { appointment: { id: found.id, status: found.status } };
}

function appointments(call: Call): AppointmentsResponse {
  const found = appointmentsOf(call, patientOf(call));
  // Takes providerId off each entry, because appointment wants the looked-up provider in its
  // place.
  return {
    appointments: found.map(({ providerId, ...booked }) => appointment(call, providerOf(call, providerId), booked)),
    total: found.length,
  };
}

export const bookingOperations = {
  CANCEL_CARE_APPOINTMENT: cancel,
  CREATE_CARE_APPOINTMENT: create,
  GET_CARE_APPOINTMENTS: appointments,
  // Counts fewer visits than the full list, whose total includes cancelled and failed ones. An
  // adult with the five sample visits and a past checkup has 6 in the list and 4 here.
  GET_CARE_APPOINTMENT_SUMMARY: (call: Call) => ({
    total: appointmentsOf(call, patientOf(call)).filter(isKept).length,
  }),
  GET_CARE_AVAILABILITY: availability,
  GET_CARE_BOOKING_REQUEST: bookingForm,
  RESCHEDULE_CARE_APPOINTMENT: reschedule,
};
