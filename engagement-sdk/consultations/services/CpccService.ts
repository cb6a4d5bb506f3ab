import { withoutTime } from '@core/format';

import { QuestionnaireApi } from '../../clients/QuestionnaireApi';
import { type DaySlots, SlotApi } from '../../clients/SlotApi';
import type { ServiceScope } from '../../core/types';

/** A day that is booked up may lack its list. */
type WireDay = Pick<DaySlots, 'date'> & Partial<DaySlots>;

/** The calendar and the booked time find a day by its text. */
const readDays = ({ dateTimes = [] }: { dateTimes?: WireDay[] }): DaySlots[] =>
  dateTimes.map(({ date, slots = [] }) => ({ date: withoutTime(date), slots }));

/** Books calls with a pharmacist. The two reads of slots take their values in different orders. */
export class CpccService {
  private readonly questionnaireApi: QuestionnaireApi;
  private readonly slotApi: SlotApi;

  constructor({ fetchApi, serviceParams: { basePath } }: ServiceScope) {
    this.questionnaireApi = new QuestionnaireApi(basePath, fetchApi);
    this.slotApi = new SlotApi(basePath, fetchApi);
  }

  async getEligibility() {
    return this.questionnaireApi.questionnaireControllerEligibleQuestionnaires();
  }

  async getSlots(timeZone: string, appointmentType: string, startDate: string, slotStatus: string) {
    return readDays(await this.slotApi.slotControllerSlot(timeZone, appointmentType, startDate, slotStatus));
  }

  async getScheduledAppointments(timeZone: string, startDate: string, slotStatus: string, appointmentType: string) {
    return readDays(await this.slotApi.slotControllerAppointment(timeZone, startDate, slotStatus, appointmentType));
  }

  async bookAppointment(slotId: string): Promise<unknown> {
    return this.slotApi.slotControllerBookAppointment(slotId, {});
  }

  async updateAppointment(oldSlotId: string, newSlotId: string): Promise<unknown> {
    return this.slotApi.slotControllerUpdateAppointment(newSlotId, { oldSlotId });
  }
}
