/*
 * Describes the action plan endpoints and the records that they exchange. Plans hold tasks and
 * tasks hold activities, so a single activity is addressed by three ids together. Each entry given
 * to createApi pairs a typed signature with a path and options, and the class merely names the
 * result. The member's id comes first in every signature.
 */
import type { HttpResponse } from '@platform/http';

import { type ContentType, contentTypes } from './contentTypes';
import { createApi, get, post, put, remove } from './createApi';
import { ENGAGE, MEMBER } from './paths';

/**
 * The same contentTypes object that ContentItem2 wraps in ContentHubApi, so a change to it shows
 * in both.
 */
export const ActionPlanContentRequest = { ActivityTypeEnum: contentTypes };

export interface FeedbackRecord {
  question?: string;
  questionId?: string;
  response?: string;
}

export interface ActivityRecord {
  activityId: string;
  activityType: string;
  /** When the member started it. */
  createdTMS?: string;
  duration?: number;
  /**
   * Required, unlike the fields of its records: an activity without feedback needs an empty list.
   */
  feedback: FeedbackRecord[];
  /** The article, video, challenge or meal plan that it opens. */
  referenceId: string;
  status?: string;
}

/**
 * Only taskId and taskOrder are required. Since actionPlanId may be missing, keep the plan's id at
 * hand when passing a task on.
 */
export interface TaskRecord {
  actionPlanId?: string;
  activities?: ActivityRecord[];
  duration?: number;
  isMandatory?: boolean;
  status?: string;
  taskId: string;
  taskOrder: number;
}

/**
 * totalTasks is required but tasksCompleted and tasks are not, so progress needs a default for the
 * first, and the total cannot be checked against a list that may be absent.
 */
export interface PlanRecord {
  actionPlanId: string;
  activityType?: string;
  category?: string;
  createdTMS?: string;
  currentActivityId?: string;
  currentTaskId?: string;
  displayPrograms?: object[];
  planType?: string;
  referenceId?: string;
  status?: string;
  tasks?: TaskRecord[];
  tasksCompleted?: number;
  totalTasks: number;
}

export interface PlanListAnswer {
  actionPlans: PlanRecord[];
}

/**
 * Sent as a body when an activity is registered or, with feedback added, rated. Unregistering
 * takes the same ids as separate arguments instead.
 */
export interface ActivityChoice {
  actionPlanId: string;
  activityId: string;
  taskId: string;
}

/** What the member earned by rating an activity. */
export interface ActivityUpdateAnswer {
  earnedBadge?: string;
  earnedPoints?: number;
  isSuccess?: boolean;
}

/**
 * Shared by the plain and the v2 listing, so a new parameter here needs a name in both query
 * lists. To filter by stateCd alone, pass undefined before it.
 */
type GetPlans = (mbrUid: string, activeActionPlan?: string, stateCd?: string) => PlanListAnswer;

/**
 * Registering, rating and unregistering an activity differ only in their HTTP method on this path.
 */
const ACTIVITY = `${MEMBER}/actionplans/activities/activity`;
/**
 * Serves reading, registering and unregistering a plan. Updating one goes to the path without an
 * id.
 */
const PLAN = `${MEMBER}/actionplans/{actionPlanId}`;

/**
 * Query names stand in the order of the parameters after mbrUid. The ids are all plain strings, so
 * swapping taskId and actionPlanId in a call passes the type check. Every entry that writes is
 * marked isRepeatable, and rawResponse is set exactly where the signature promises an
 * HttpResponse; change those two together.
 */
export class ActionPlansApi extends createApi({
  actionPlansControllerActionPlansEventPublisher: post<
    (mbrUid: string, event: { activityType: ContentType; contentId: string }) => HttpResponse
  >(`${MEMBER}/actionplans/content/consumed`, { isRepeatable: true, rawResponse: true }),
  actionPlansControllerGetActionPlans: get<GetPlans>(`${MEMBER}/actionplans`, {
    query: ['activeActionPlan', 'stateCd'],
  }),
  actionPlansControllerGetActionPlansInfo: get<(mbrUid: string, actionPlanId: string) => PlanRecord>(PLAN),
  actionPlansControllerGetActionPlansTaskInfo: get<
    (mbrUid: string, taskId: string, actionPlanId: string) => TaskRecord
  >(`${MEMBER}/actionplans/tasks/taskinfo`, { query: ['taskId', 'actionPlanId'], required: true }),
  actionPlansControllerGetActionPlansV2: get<GetPlans>(`${ENGAGE}/v2/member/{mbrUid}/actionplans`, {
    query: ['activeActionPlan', 'stateCd'],
  }),
  actionPlansControllerRegisterActionPlan: post<(mbrUid: string, actionPlanId: string, body?: object) => HttpResponse>(
    PLAN,
    { isRepeatable: true, rawResponse: true },
  ),
  actionPlansControllerRegisterActivity: post<(mbrUid: string, activity: ActivityChoice) => { isSuccess: boolean }>(
    ACTIVITY,
    { isRepeatable: true },
  ),
  actionPlansControllerUnregisterActionPlan: remove<(mbrUid: string, actionPlanId: string) => HttpResponse>(PLAN, {
    isRepeatable: true,
    rawResponse: true,
  }),
  actionPlansControllerUnregisterActivity: remove<
    (mbrUid: string, actionPlanId: string, taskId: string, activityId: string) => HttpResponse
  >(ACTIVITY, {
    isRepeatable: true,
    query: ['actionPlanId', 'taskId', 'activityId'],
    rawResponse: true,
    required: true,
  }),
  actionPlansControllerUpdateActionPlan: put<(mbrUid: string, plan: object) => ActivityUpdateAnswer>(
    `${MEMBER}/actionplans`,
    { isRepeatable: true },
  ),
  actionPlansControllerUpdateActivity: put<
    (mbrUid: string, rating: ActivityChoice & { feedback: FeedbackRecord[] }) => ActivityUpdateAnswer
  >(ACTIVITY, { isRepeatable: true }),
}) {}
