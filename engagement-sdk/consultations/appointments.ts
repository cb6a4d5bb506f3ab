import type { EligibleQuestionnaire } from '../clients/QuestionnaireApi';
import type { DaySlots } from '../clients/SlotApi';

export enum AppointmentType {
  /** About all of the member's medicines, with a questionnaire to fill in before. */
  COMPREHENSIVE_MEDICAL_REVIEW = 'CPCC_CMR',
  /** Asked for by the pharmacy team. */
  GET_IN_TOUCH = 'CPCC_GIT',
}

export enum AppointmentStatus {
  SCHEDULED = 'SCHEDULED',
  /** Booked, and its questionnaire is still to be filled in. */
  SCHEDULED_QUESTIONNAIRE_DEFERRED = 'SCHEDULED_QUESTIONNAIRE_DEFERRED',
  UNSCHEDULED = 'UNSCHEDULED',
}

export enum SlotStatus {
  BUSY = 'busy',
  FREE = 'free',
}

export type Slot = DaySlots['slots'][number];

const { COMPREHENSIVE_MEDICAL_REVIEW } = AppointmentType;
const { SCHEDULED, SCHEDULED_QUESTIONNAIRE_DEFERRED } = AppointmentStatus;

export const isReview = ({ appointmentType }: EligibleQuestionnaire) =>
  appointmentType === String(COMPREHENSIVE_MEDICAL_REVIEW);

export const isBooked = ({ status }: EligibleQuestionnaire) =>
  [SCHEDULED, SCHEDULED_QUESTIONNAIRE_DEFERRED].map(String).includes(status);

/** The parameters with which a consultation's questionnaire opens on its first page. */
export const questionnaireParams = ({ appointmentType, id, isRx }: EligibleQuestionnaire) => ({
  appointment: { appointmentType },
  index: 0,
  isRx,
  questionnaireId: id,
  screen: 1,
});
