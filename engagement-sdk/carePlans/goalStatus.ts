import type { CarePlanRecord, InterventionRecord } from '../clients/CarePlanApi';

export enum GoalStatus {
  OPEN = 'OPEN',
  CLOSE = 'CLOSED',
}

/** Why a goal has its status, as the back end keeps it. */
export enum StatusReason {
  STATUS_REASON_OPEN = 'DGTLMBCP',
  STATUS_REASON_DONE = 'DGTLMBCM',
}

/** The article to read for a step, or nothing. */
export const topicIdOf = ({ actions }: InterventionRecord): string => actions?.[0]?.actionDetail?.[0]?.topicId ?? '';

/** The screens show the first goal's. */
export const stepsOf = (plan: CarePlanRecord | undefined): InterventionRecord[] => plan?.goals?.[0]?.intervention ?? [];

export const isDone = ({ interventionStatus }: InterventionRecord): boolean =>
  (interventionStatus as GoalStatus) === GoalStatus.CLOSE;
