/*
 * Describes the endpoints for care plans, their updates and feature eligibility, one class for
 * each, all used by CarePlanService.
 */
import { createApi, get, post } from './createApi';
import { ENGAGE } from './paths';

export interface InterventionRecord {
  /**
   * Every level on the way to topicId is optional, so a step may have no article.
   */
  actions?: { actionDetail?: { topicId?: string }[] }[];
  interventionId: string;
  /** "OPEN" or "CLOSED". */
  interventionStatus: string;
  memberText: string;
}

export interface CarePlanRecord {
  /**
   * Both goals and intervention may be missing; closeStep guards each with optional chaining for
   * that reason.
   */
  goals?: { goalId: string; intervention?: InterventionRecord[]; status: string; title?: string }[];
  name: string;
  programCode: string;
}

/** What a member does to a goal's step. */
export interface CarePlanUpdate {
  interventionId: string;
  interventionStatus: string;
  programCode: string;
  statusReason: string;
}

const CARE_PLANS = '/fed/clinical/v1/careplans';

export class EligibleCareplanResponseApi extends createApi({
  careplanControllerEligibleCareplan: get<(programCode?: string) => { carePlans: CarePlanRecord[] }>(CARE_PLANS, {
    query: ['programCode'],
  }),
}) {}

/**
 * Posts to the path that the plans are read from. The headers option sends the metaConsumer
 * argument as the meta-consumer header, so it is in neither path nor body.
 */
export class DefaultApi extends createApi({
  careplanControllerCarePlanUpdate: post<(metaConsumer: string | number, update?: CarePlanUpdate) => unknown>(
    CARE_PLANS,
    { headers: { metaConsumer: 'meta-consumer' }, isRepeatable: true, required: true },
  ),
}) {}

export class FeatureAuthClinicalResponseApi extends createApi({
  homeTestKitControllerGetOrderDetails: get<(featureName: string, mbrUid: string) => { isEligible: boolean }>(
    `${ENGAGE}/features/{featureName}/member/{mbrUid}`,
  ),
}) {}
