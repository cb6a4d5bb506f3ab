/*
 * Declares the requests for action plans, their tasks and their activity content, and exports them
 * as endpoints. The paths are built from shared prefixes, and the names in braces are placeholders
 * for parameters. A type argument states the shape of the answer, which the compiler can't check
 * against the real data.
 */
import { endpointsOf, http } from '@core/service';

import type { ActionPlanReward } from './types';
import type {
  ActionPlanResponse,
  ActionPlansResponse,
  ChallengeResponse,
  MealPlanResponse,
  RateActivityResponse,
  TaskDTO,
} from './wire';

const ENGAGE = '/member/secure/api/tcp/engage';
const PLANS = `${ENGAGE}/member/{mbrUid}/actionplans`;
/**
 * One path serves three actions, told apart by method: POST registers an activity, PUT rates it
 * and DELETE unregisters it.
 */
const ACTIVITY = `${PLANS}/activities/activity`;

export const plansEndpoints = {
  CONSUME_ACTION_PLAN_CONTENT: http.post(`${PLANS}/content/consumed`, { isRepeatable: true }),
  GET_ACTION_PLAN: http.get<ActionPlanResponse>(`${PLANS}/{actionPlanId}`),
  GET_ACTION_PLANS: http.get<ActionPlansResponse>(`${ENGAGE}/v2/member/{mbrUid}/actionplans`),
  GET_ACTION_PLAN_CHALLENGE: http.get<ChallengeResponse>(`${ENGAGE}/activitycontent/challenges/{challengeId}`),
  GET_ACTION_PLAN_MEAL_PLAN: http.get<MealPlanResponse>(`${ENGAGE}/activitycontent/mealplans/{mealPlanId}`),
  GET_ACTION_PLAN_TASK: http.get<TaskDTO>(`${PLANS}/tasks/taskinfo`),
  RATE_ACTION_PLAN: http.put<ActionPlanReward>(PLANS, { isRepeatable: true }),
  RATE_ACTION_PLAN_ACTIVITY: http.put<RateActivityResponse>(ACTIVITY, { isRepeatable: true }),
  REGISTER_ACTION_PLAN: http.post(`${PLANS}/{actionPlanId}`, { isRepeatable: true }),
  REGISTER_ACTION_PLAN_ACTIVITY: http.post(ACTIVITY, { isRepeatable: true }),
  UNREGISTER_ACTION_PLAN_ACTIVITY: http.delete(ACTIVITY, { isRepeatable: true }),
};

/**
 * An endpoint added above must be listed here too before it can be imported by its own name.
 */
export const {
  CONSUME_ACTION_PLAN_CONTENT,
  GET_ACTION_PLAN,
  GET_ACTION_PLANS,
  GET_ACTION_PLAN_CHALLENGE,
  GET_ACTION_PLAN_MEAL_PLAN,
  GET_ACTION_PLAN_TASK,
  RATE_ACTION_PLAN,
  RATE_ACTION_PLAN_ACTIVITY,
  REGISTER_ACTION_PLAN,
  REGISTER_ACTION_PLAN_ACTIVITY,
  UNREGISTER_ACTION_PLAN_ACTIVITY,
} = endpointsOf(plansEndpoints);
