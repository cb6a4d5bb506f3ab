import { DateTime } from 'luxon';

import { consoleLog } from '@core/utils';

import type { EligibleQuestionnaire } from '../../clients/QuestionnaireApi';
import type { DaySlots } from '../../clients/SlotApi';
import { EngagementRoutes } from '../../contract';
import type { ApiState } from '../../core/AbstractViewModel';
import { ApiFailure, failWith } from '../../core/ApiFailure';
import { ApiViewModel } from '../../core/ApiViewModel';
import { AppointmentStatus, isBooked, isReview, questionnaireParams, type Slot, SlotStatus } from '../appointments';
import { ClinicalTransformer } from '../services/ClinicalTransformer';

interface Booking {
  /** The days with free slots. */
  dateTimeList: DaySlots[] | null;
  /** The first of them. */
  dateTime: DaySlots | null;
  /** What the member has chosen: a day with that one slot. */
  selectedDateTime: DaySlots | null;
  /** What is booked already, in the same form. */
  originalSelectedDateTime: DaySlots | null;
  cpccData: EligibleQuestionnaire | null;
}

interface ScheduleState extends Booking, ApiState {
  /** The choice could not be booked; otherwise an error is one of reading. */
  hasBookingFailed: boolean;
  /** Abbreviated, as "EST". */
  timezone: string;
}

const nothing: Booking = {
  cpccData: null,
  dateTime: null,
  dateTimeList: null,
  originalSelectedDateTime: null,
  selectedDateTime: null,
};

const ELIGIBILITY_FAILURE = 'Error in getting Eligibility Response Content';

/** A member who has left the screen meanwhile is not called back. */
const SCREENS = [EngagementRoutes.CPCC_SCHEDULE];

const today = () => DateTime.now().toISODate();
const tomorrow = () => DateTime.now().plus({ days: 1 }).toISODate();

const startOf = ({ startTime }: Slot) => DateTime.fromFormat(startTime, 'h:mm a', { locale: 'en-US' }).toMillis();

/** The booked slot can be chosen again on its own day, at its place among the free ones. */
function withBooked(days: DaySlots[], booked: DaySlots | null): DaySlots[] {
  const [slot] = booked?.slots ?? [];
  const index = slot ? days.findIndex(({ date }) => date === booked?.date) : -1;
  return days.map((day, position) =>
    slot && position === index && !day.slots.some(({ id }) => id === slot.id)
      ? { ...day, slots: [slot, ...day.slots].sort((one, other) => startOf(one) - startOf(other)) }
      : day,
  );
}

/** Books a call with a pharmacist, or moves it. */
export class CpccScheduleAppointmentViewModel extends ApiViewModel<ScheduleState> {
  private readonly transformer = new ClinicalTransformer();
  /** The last booking, which may still be on its way when the member comes back. */
  private booking?: Promise<boolean>;

  getInitialState(): ScheduleState {
    return {
      ...nothing,
      apiLoading: true,
      hasBookingFailed: false,
      timezone: DateTime.now().setLocale('en-US').toFormat('ZZZZ'),
    };
  }

  /** Reads the consultation of a type, or the member's first, and then its booking and the free slots. */
  async getEligibility(appointmentType?: string): Promise<void> {
    // The other kind's booking must not be moved by mistake.
    if (this.state.cpccData?.appointmentType !== appointmentType) this.setState(nothing);
    this.setState({ hasBookingFailed: false });
    await this.read(async () => {
      await this.booking;
      return this.readAll(appointmentType);
    });
  }

  async getScheduledAppointments(appointmentType: string): Promise<DaySlots | null> {
    const { timezone } = this.state;
    // On the day of the call too the member can see its time.
    const days = await this.services.cpccService
      .getScheduledAppointments(timezone, today(), SlotStatus.BUSY, appointmentType)
      .catch(failWith('Error in getting scheduled appointments Response Content'));
    return days.at(-1) ?? null;
  }

  async getSlotsData(
    appointmentType: string,
    booked: DaySlots | null,
  ): Promise<Pick<Booking, 'dateTime' | 'dateTimeList' | 'selectedDateTime'>> {
    const free = await this.services.cpccService
      .getSlots(this.state.timezone, appointmentType, tomorrow(), SlotStatus.FREE)
      .catch(failWith('Error in getting slots Response Content'));
    const { selectedDateTime } = this.state;
    const dateTimeList = withBooked(free, booked);
    const chosen = selectedDateTime?.slots[0]?.id;
    const isOffered = dateTimeList.some(({ slots }) => slots.some(({ id }) => id === chosen));
    return {
      dateTime: dateTimeList[0] ?? null,
      dateTimeList,
      // A choice from an earlier visit may be taken or past.
      selectedDateTime: booked ?? (isOffered ? selectedDateTime : null),
    };
  }

  selectSlot(date: string, slot: Slot): void {
    this.setState({ apiError: undefined, hasBookingFailed: false, selectedDateTime: { date, slots: [slot] } });
  }

  async bookAppointment(beforeQuestionnaire: () => void): Promise<void> {
    const slotId = this.state.selectedDateTime?.slots[0]?.id;
    if (!slotId) return;
    await this.change('Error in booking appointment', beforeQuestionnaire, async (cpccData) => {
      await this.services.cpccService.bookAppointment(slotId);
      return this.readBooked(cpccData);
    });
  }

  async updateAppointment(beforeQuestionnaire: () => void): Promise<void> {
    const { originalSelectedDateTime, selectedDateTime } = this.state;
    const oldSlotId = originalSelectedDateTime?.slots[0]?.id;
    const newSlotId = selectedDateTime?.slots[0]?.id;
    if (!oldSlotId || !newSlotId) return;
    await this.change('Error in updating appointment', beforeQuestionnaire, async (cpccData) => {
      await this.services.cpccService.updateAppointment(oldSlotId, newSlotId);
      return cpccData;
    });
  }

  navigateToQuestionnaireScreen(): void {
    const { cpccData } = this.state;
    if (cpccData)
      this.navigate(EngagementRoutes.DIGITAL_QUESTIONNAIRE, { from: SCREENS, params: questionnaireParams(cpccData) });
  }

  navigateToConfirmationScreen(): void {
    this.navigateReplace({
      from: SCREENS,
      params: { appointmentType: this.state.cpccData?.appointmentType },
      routeName: EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION,
    });
  }

  getDescription(): string {
    return this.describe('Description');
  }

  getShortDescription(): string {
    return this.describe('ShortDescription');
  }

  private describe(length: 'Description' | 'ShortDescription'): string {
    const { messages } = this.engagement.content.getValue().cpccContent.cpccAppointmentContent;
    const { cpccData } = this.state;
    if (!cpccData) return '';
    const type = isReview(cpccData) ? 'cmr' : 'git';
    return messages[`${type}${isBooked(cpccData) ? 'Scheduled' : 'Unscheduled'}${length}`];
  }

  private async readAll(appointmentType?: string): Promise<Partial<Booking>> {
    const cpccData = await this.findConsultation(appointmentType).catch(failWith(ELIGIBILITY_FAILURE));
    if (!cpccData) return {};
    const { originalSelectedDateTime } = this.state;
    const booked = isBooked(cpccData) ? await this.getScheduledAppointments(cpccData.appointmentType) : null;
    return {
      cpccData,
      originalSelectedDateTime: booked ?? (isBooked(cpccData) ? originalSelectedDateTime : null),
      ...(await this.getSlotsData(cpccData.appointmentType, booked)),
    };
  }

  private async findConsultation(appointmentType?: string): Promise<EligibleQuestionnaire | undefined> {
    const consultations = this.transformer.transformEligibility(await this.services.cpccService.getEligibility());
    return consultations.find((each) => !appointmentType || each.appointmentType === appointmentType);
  }

  /** The consultation after its booking, which stands whatever this read brings. */
  private async readBooked(consultation: EligibleQuestionnaire): Promise<EligibleQuestionnaire> {
    const { SCHEDULED, SCHEDULED_QUESTIONNAIRE_DEFERRED } = AppointmentStatus;
    const status = isReview(consultation) ? SCHEDULED_QUESTIONNAIRE_DEFERRED : SCHEDULED;
    const found = await this.findConsultation(consultation.appointmentType).catch((error: unknown) =>
      consoleLog.warn(ELIGIBILITY_FAILURE, error),
    );
    return found && isBooked(found) ? found : { ...consultation, ...found, status };
  }

  /** A review whose questionnaire is open goes on there. */
  private leadOn(beforeQuestionnaire: () => void): void {
    const { cpccData } = this.state;
    if (cpccData && isReview(cpccData) && cpccData.status !== String(AppointmentStatus.SCHEDULED)) {
      beforeQuestionnaire();
      this.navigateToQuestionnaireScreen();
    } else this.navigateToConfirmationScreen();
  }

  /** Sends the member's choice, and goes on with the consultation that `book` gives. */
  private async change(
    failure: string,
    beforeQuestionnaire: () => void,
    book: (consultation: EligibleQuestionnaire) => Promise<EligibleQuestionnaire>,
  ): Promise<void> {
    const { apiLoading, cpccData, selectedDateTime } = this.state;
    if (!cpccData || apiLoading) return;
    this.setState({ hasBookingFailed: false });
    this.booking = this.read(async () => {
      try {
        this.setState({ cpccData: await book(cpccData), originalSelectedDateTime: selectedDateTime });
      } catch (error) {
        await this.lookAfterFailure(cpccData, selectedDateTime, new ApiFailure(error, failure));
      }
      this.leadOn(beforeQuestionnaire);
      return {};
    });
    await this.booking;
  }

  /**
   * The back end may have booked the call and only its answer be lost, so what is booked now decides. If that can't be
   * read, the page's own retry reads it: nobody books a second call meanwhile.
   */
  private async lookAfterFailure(
    { appointmentType }: EligibleQuestionnaire,
    chosen: DaySlots | null,
    failure: ApiFailure,
  ): Promise<void> {
    const found = await this.readAll(appointmentType).catch((error: unknown) => {
      consoleLog.warn(failure.description ?? '', failure);
      throw error;
    });
    const isChosen = ({ id }: Slot) => id === chosen?.slots[0]?.id;
    const isBookedNow = found.originalSelectedDateTime?.slots.some(isChosen) ?? false;
    const isStillFree = found.dateTimeList?.some(({ slots }) => slots.some(isChosen));
    // Also said to a member who has left and come back meanwhile.
    this.setState({ ...found, ...(isStillFree && { selectedDateTime: chosen }), hasBookingFailed: !isBookedNow });
    if (!isBookedNow) throw failure;
  }
}
