/*
 * Finds, books, moves and cancels appointment slots. The two searches take the same first four
 * values in a different order: `appointmentType` is fourth for appointments but second for slots.
 * All are strings, so the compiler does not notice a swap.
 */
import { createApi, get, post, put, remove } from './createApi';

export interface DaySlots {
  /** "YYYY-MM-DD" */
  date: string;
  slots: { endTime: string; id: string; startTime: string }[];
}

interface SlotsAnswer {
  dateTimes?: DaySlots[];
}

const SLOTS = '/fed/clinical/v1/slots';
/**
 * Booking, moving and cancelling differ only in method here. Cancelling sets `hasBody` because a
 * DELETE row has none by default, and its body would then be taken for the request options.
 */
const SLOT = `${SLOTS}/{slotId}`;

/** The appointments of the pharmacist consultation. */
export class SlotApi extends createApi({
  slotControllerAppointment: get<
    (timeZone: string, startDate: string, slotStatus: string, appointmentType: string, endDate?: string) => SlotsAnswer
  >('/fed/clinical/v1/appointments', {
    query: ['timeZone', 'startDate', 'slotStatus', 'appointmentType', 'endDate'],
  }),
  slotControllerBookAppointment: post<(slotId: string, body: object) => unknown>(SLOT),
  slotControllerCancelAppointment: remove<(slotId: string, body: object) => unknown>(SLOT, { hasBody: true }),
  slotControllerSlot: get<
    (
      timeZone: string,
      appointmentType: string,
      startDate: string,
      slotStatus: string,
      endDate?: string,
      startTime?: string,
      endTime?: string,
    ) => SlotsAnswer
  >(SLOTS, {
    query: ['timeZone', 'appointmentType', 'startDate', 'slotStatus', 'endDate', 'startTime', 'endTime'],
  }),
  slotControllerUpdateAppointment: put<(slotId: string, body: { oldSlotId: string }) => unknown>(SLOT),
}) {}
