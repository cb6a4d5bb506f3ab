/*
 * Translates appointment booking between the finder's shapes and those of the back end:
 * transformRequest shapes what is sent, transformResponse what came back. The form yields a
 * bookingId and visit reasons, an availability request takes a bookingId and a visitReasonId, and
 * a chosen timeslot goes into a create or reschedule request. Times are luxon DateTime objects
 * inside the finder and ISO texts on the wire, so the small converters at the top are shared by
 * the adapters.
 */
import { DateTime } from 'luxon';

import { readDay } from '@core/format';
import { ProviderFinder } from '@core/models';
import { requireList } from '@core/service';

import type {
  Appointment,
  Appointments,
  AppointmentSummaryRequest,
  AvailabilityRequest,
  BookedAppointment,
  BookingForm,
  BookingLocation,
  CancelAppointmentRequest,
  CancelledAppointment,
  CreateAppointmentRequest,
  RescheduleAppointmentRequest,
  Timeslot,
} from '../types';
import type {
  AppointmentsResponse,
  AvailabilityResponse,
  BookedAppointmentResponse,
  BookingRequestResponse,
  CancelledAppointmentResponse,
  QuestionnaireItem,
  WireAppointment,
  WireTimeslot,
} from '../wire';
import { FinderAdapter } from './FinderAdapter';

/** The booking platforms keep their calendars in this zone. */
const BOOKING_ZONE = 'America/New_York';

/**
 * An offset in the text fixes the instant. Under luxon's default settings, text that can't be
 * parsed gives an invalid DateTime rather than an exception.
 */
const toTimeslot = ({ locationId, startDateTime, type }: WireTimeslot): Timeslot => ({
  locationId,
  startDateTime: DateTime.fromISO(startDateTime),
  type,
});

/**
 * setZone keeps the instant and changes just the clock reading and offset: 15:00Z on a January day
 * goes out as 10:00 with offset -05:00.
 */
const toBookingTime = (time: DateTime) => time.setZone(BOOKING_ZONE).toISO();

function toBooked({ appointment: { id, startDateTime, status } }: BookedAppointmentResponse): BookedAppointment {
  return { id, startDateTime: DateTime.fromISO(startDateTime), status };
}

/**
 * Returning an empty array from flatMap drops an option, so those without a code or a display text
 * vanish. The {} default covers an option with no valueCoding, and a missing item gives an empty
 * list.
 */
const toVisitReasons = (item: QuestionnaireItem | undefined) =>
  (item?.answerOption ?? []).flatMap(({ initialSelected, valueCoding: { code, display } = {} }) =>
    code && display ? { code, display, initialSelected } : [],
  );

export class CommercialBookingRequestAdapter extends FinderAdapter {
  transformRequest({ locations }: { locations: BookingLocation[] }) {
    return { locations };
  }

  transformResponse({ form, id, type }: BookingRequestResponse): BookingForm {
    const items = form?.item;
    // The first item with the linkId wins; a form without items gives undefined, which the fields
    // below pass on.
    const itemOf = (linkId: string) => items?.find((item) => item.linkId === linkId);
    // platformName and url are filled for EXTERNAL bookings alone, even if the form of another
    // type holds a booking-url item.
    const platform = type === ProviderFinder.BookingType.EXTERNAL ? itemOf('booking-url') : undefined;
    const dateOf = (name: string) => {
      // The name need only occur somewhere in the extension's url, and entries without a
      // valueString are passed over. Of two max-start-date entries, the last one that has a text
      // wins.
      const value = form?.extension?.findLast((extension) => extension.url.includes(name) && extension.valueString);
      return value?.valueString ? readDay(value.valueString) : undefined;
    };
    return {
      bookingId: id,
      bookingType: type,
      items,
      maxStartDate: dateOf('max-start-date'),
      minStartDate: dateOf('min-start-date'),
      platformName: platform?.text,
      url: platform?.initial?.[0]?.valueUri,
      visitReasons: toVisitReasons(itemOf('visit-reason-id')),
    };
  }
}

export class CommercialAvailabilityAdapter extends FinderAdapter {
  transformRequest({ bookingId, endDate, startDate, visitReasonId }: AvailabilityRequest) {
    // toISODate drops the time and reads the day in the DateTime's own zone: 5 March at 22:30 goes
    // out as 5 March, with no move to BOOKING_ZONE.
    return { bookingId, endDate: endDate?.toISODate(), startDate: startDate?.toISODate(), visitReasonId };
  }

  transformResponse(answer: AvailabilityResponse): { timeslots: Timeslot[] } {
    return { timeslots: requireList(answer, 'timeslots').map(toTimeslot) };
  }
}

export class CommercialCreateAppointmentAdapter extends FinderAdapter {
  transformRequest({ booking, email, memberCriteria, phone, timeslot }: CreateAppointmentRequest) {
    // Of memberCriteria just mbrUid is copied, so its other fields stay out of the request.
    return {
      booking,
      email,
      memberCriteria: { mbrUid: memberCriteria.mbrUid },
      phone,
      timeslot: {
        locationId: timeslot.locationId,
        startDateTime: toBookingTime(timeslot.startDateTime),
        type: timeslot.type,
      },
    };
  }

  transformResponse(body: BookedAppointmentResponse): { appointment: BookedAppointment } {
    return { appointment: toBooked(body) };
  }
}

export class CommercialRescheduleAppointmentAdapter extends FinderAdapter {
  transformRequest({ appointmentId, timeslot: { locationId, startDateTime } }: RescheduleAppointmentRequest) {
    // Unlike a create request, this one leaves out the timeslot's type.
    return { appointmentId, timeslot: { locationId, startDateTime: toBookingTime(startDateTime) } };
  }

  transformResponse(body: BookedAppointmentResponse): { appointment: BookedAppointment } {
    return { appointment: toBooked(body) };
  }
}

export class CommercialCancelAppointmentAdapter extends FinderAdapter {
  transformRequest({ appointmentId, cancellationReason }: CancelAppointmentRequest) {
    return { appointmentId, cancellationReason };
  }

  transformResponse({ appointment: { id, status } }: CancelledAppointmentResponse): {
    appointment: CancelledAppointment;
  } {
    return { appointment: { id, status } };
  }
}

function toAppointment({
  booking,
  directoryProvider,
  id,
  member,
  provider,
  status,
  timeslot,
}: WireAppointment): Appointment {
  // Read without guards: an appointment whose directoryProvider has no location or address throws,
  // and the whole list fails with it.
  const { addressOne, addressTwo, city, phone, postalCode, state } = directoryProvider.location.address;
  // The spreads of provider come before the renamed fields, so line1, line2 and zip stay on its
  // address beside streetAddress1, streetAddress2 and zipCode.
  return {
    booking,
    directoryProvider: {
      address: {
        addressId: '',
        city,
        phone,
        state,
        streetAddress1: addressOne,
        streetAddress2: addressTwo,
        zipCode: postalCode,
      },
      avatarImage: directoryProvider.avatar,
      id: directoryProvider.id,
      providerName: directoryProvider.providerName,
      specialty: directoryProvider.specialty,
      titles: directoryProvider.titleList,
    },
    id,
    member,
    provider: {
      ...provider,
      address: {
        ...provider.address,
        addressId: '',
        streetAddress1: provider.address.line1,
        streetAddress2: provider.address.line2,
        zipCode: provider.address.zip,
      },
      email: '',
    },
    status,
    timeslot: toTimeslot(timeslot),
  };
}

export class CommercialGetAppointmentsAdapter extends FinderAdapter {
  transformRequest({ mbrUid }: { mbrUid: string }) {
    return { memberId: mbrUid };
  }

  transformResponse(answer: AppointmentsResponse): Appointments {
    // total is the back end's own figure, not the length of this list.
    return { appointments: requireList(answer, 'appointments').map(toAppointment), total: answer.total };
  }
}

export class CommercialGetAppointmentSummaryAdapter extends FinderAdapter {
  transformRequest({ endDate, memberId, startDate }: AppointmentSummaryRequest) {
    // toISO keeps time and offset, where an availability request sends the day alone. A missing
    // bound stays undefined.
    return { endDate: endDate?.toISO(), memberId, startDate: startDate?.toISO() };
  }
}
