/*
 * Runs the action plans of a member: joining and leaving a plan, doing and rating its activities,
 * and reporting progress. Each person has one remembered map with a state for every plan, which
 * the handlers change in place and the read operations turn into responses. A plan has three steps
 * with two activities each, and rating an activity is what moves a step forward. Steps done are
 * also logged in a separate list, which outlives the plan and can be read by other features.
 */
import { z } from 'zod';

import { PLAN_STEPS } from '@app/features/engagement/mocks/rewards';
import { Engagement } from '@core/models';
import { activityIdOf, taskIdOf } from '@sdks/myhealthdashboard/content/planCatalog';
import type {
  ActionPlanDTO,
  ActionPlanResponse,
  ActionPlansResponse,
  RateActivityResponse,
  TaskDTO,
} from '@sdks/myhealthdashboard/services/plans/wire';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { timeFromNow } from '../../clock';
import type { Person } from '../../members';
import { rememberFor } from '../../state';
import { earnPoint, getBadges } from './badges';
import { activityTypeOf, getChallenge, getMealPlan, referenceOf } from './planContent';
import { UNDER_WAY } from './underWay';

const {
  ActionPlanActivityStatus: ActivityStatus,
  ActionPlanCategory: Category,
  ActionPlanId: Id,
  ActionPlanStatus: PlanStatus,
  ActionPlanStepStatus: StepStatus,
  BadgeID,
} = Engagement;

/**
 * Typed by plan id, so a plan without a category doesn't compile.
 */
const CATEGORIES: Record<Engagement.ActionPlanId, Engagement.ActionPlanCategory> = {
  [Id.EAT_HEALTHY]: Category.EatHealthy,
  [Id.GET_ACTIVE]: Category.GetActive,
  [Id.ACHIEVE_A_HEALTHY_WEIGHT]: Category.LoseWeight,
  [Id.REDUCE_STRESS]: Category.ReduceStress,
  [Id.SLEEP_BETTER]: Category.SleepWell,
  [Id.INCREASE_ENERGY]: Category.IncreaseEnergy,
  [Id.IMPROVE_MY_SMILE]: Category.ImproveMySmile,
};

/**
 * The task lookup spells the same steps out as 1, 2 and 3, so the two have to change together.
 */
const STEPS = 3;

interface PlanState {
  /** The activity that the member is on, and since when. */
  activityId?: string;
  /**
   * Shown only for the activity the member is on, so an old value left here does no harm.
   */
  activityStartedAt?: string;
  /**
   * Ids of the activities rated so far. They count as completed, and rating one again earns no
   * badge.
   */
  rated: Set<string>;
  startedAt?: string;
  status: Engagement.ActionPlanStatus;
  /**
   * Runs from 0 to the number of steps, and the step the member is on is the one after it.
   */
  stepsCompleted: number;
}

/**
 * A function rather than a constant, because every plan needs a set of ratings of its own.
 */
const untouched = (): PlanState => ({ rated: new Set(), status: PlanStatus.Inactive, stepsCompleted: 0 });

/**
 * Starts with every plan untouched, then puts the member on one if there is an entry for them.
 * With 1 step completed and 2 days, they joined 24 days ago and have been on the first activity of
 * step 2 for 2 days.
 */
const plansOf = rememberFor(({ mbrUid }) => {
  const plans = new Map<string, PlanState>(Object.values(Id).map((id) => [id, untouched()]));
  const [planId, stepsCompleted, days] = UNDER_WAY[mbrUid] ?? [];
  // No entry, or one with 0 steps, leaves the member without an active plan.
  if (planId && stepsCompleted) {
    plans.set(planId, {
      ...untouched(),
      ...(days && {
        activityId: activityIdOf(taskIdOf(planId, stepsCompleted + 1), 1),
        activityStartedAt: timeFromNow(-days),
      }),
      startedAt: timeFromNow(-24),
      status: PlanStatus.Active,
      stepsCompleted,
    });
  }
  return plans;
});

/** How many days ago they did each step of a plan. It stays when they leave the plan. */
export const stepsDoneBy = rememberFor(({ mbrUid }) => PLAN_STEPS.slice(0, UNDER_WAY[mbrUid]?.[1] ?? 0));

/** Since when the member is on a plan, if they are. */
export const planStartOf = (person: Person) =>
  [...plansOf(person).values()].find(({ status }) => status === PlanStatus.Active)?.startedAt;

/**
 * The map holds every known plan from the start, so a missing entry means an unknown id and not a
 * plan that was never joined.
 */
function planOf(call: Call, planId: string | undefined): PlanState {
  const plan = plansOf(call.person).get(planId ?? '');
  if (!plan) throw new HttpError(404, 'There is no such action plan.');
  return plan;
}

function toPlan(planId: string, plan: PlanState): ActionPlanDTO {
  const isActive = plan.status === PlanStatus.Active;
  // With 1 step done the member is on step 2. After the third the step stays at 3, as there is no
  // fourth.
  const order = Math.min(plan.stepsCompleted + 1, STEPS);
  return {
    actionPlanId: planId,
    activityType: isActive ? activityTypeOf(planId, order, 1) : undefined,
    category: CATEGORIES[planId as Engagement.ActionPlanId],
    createdTMS: plan.startedAt,
    currentActivityId: plan.activityId,
    currentTaskId: isActive ? taskIdOf(planId, order) : undefined,
    displayPrograms: [],
    status: plan.status,
    tasksCompleted: plan.stepsCompleted,
    totalTasks: STEPS,
  };
}

const getActionPlans = (call: Call): ActionPlansResponse => ({
  actionPlans: [...plansOf(call.person)].map(([id, plan]) => toPlan(id, plan)),
});

function getActionPlan(call: Call): ActionPlanResponse {
  // A missing id becomes an empty string, which planOf then turns down with a 404.
  const planId = call.params.actionPlanId ?? '';
  const tasks = Array.from({ length: STEPS }, (_, index) => ({ taskId: taskIdOf(planId, index + 1) }));
  return { ...toPlan(planId, planOf(call, planId)), tasks };
}

function getTask(call: Call): TaskDTO {
  const { actionPlanId = '', taskId = '' } = call.params;
  const plan = planOf(call, actionPlanId);
  // Builds the id of each step and compares, so it needs no knowledge of how ids are written.
  // Orders start at 1, so a falsy result can only mean that none matched.
  const order = [1, 2, 3].find((candidate) => taskIdOf(actionPlanId, candidate) === taskId);
  if (!order) throw new HttpError(404, 'There is no such task.');

  // A rating wins over being current, so an activity that is taken up again after its rating still
  // shows as completed.
  const statusOf = (activityId: string) => {
    if (plan.rated.has(activityId)) return ActivityStatus.Completed;
    return plan.activityId === activityId ? ActivityStatus.Active : undefined;
  };
  return {
    actionPlanId,
    activities: [1, 2].map((position) => {
      // Ids are made from the task and the position, in the same way as for the activity a member
      // starts out with, so that the two can be compared.
      const activityId = activityIdOf(taskId, position);
      return {
        activityId,
        activityType: activityTypeOf(actionPlanId, order, position),
        createdTMS: plan.activityId === activityId ? plan.activityStartedAt : undefined,
        feedback: [{ question: call.say('Was this helpful?', '¿Le resultó útil?'), questionId: 'helpful' }],
        referenceId: referenceOf(activityId),
        status: statusOf(activityId),
      };
    }),
    duration: 5,
    isMandatory: true,
    status: order <= plan.stepsCompleted ? StepStatus.Completed : undefined,
    taskId,
    taskOrder: order,
  };
}

const activityBody = z.object({ actionPlanId: z.string(), activityId: z.string(), taskId: z.string() });

function startPlan(call: Call): void {
  const plan = planOf(call, call.params.actionPlanId);
  // Joining a plan twice changes nothing, which keeps the progress already made.
  if (plan.status === PlanStatus.Active) return;
  const plans = plansOf(call.person);
  // A member is on one plan at a time, so joining resets the active one and its progress is gone.
  // Setting a key that exists adds no entry to the map, so the loop still ends.
  for (const [id, other] of plans) if (other.status === PlanStatus.Active) plans.set(id, untouched());
  Object.assign(plan, untouched(), { startedAt: timeFromNow(0), status: PlanStatus.Active });
  plans.set(call.params.actionPlanId ?? '', plan);
}

function leavePlan(call: Call): void {
  // Called only for its 404, so that an unknown id doesn't add a plan to the map.
  planOf(call, call.params.actionPlanId);
  plansOf(call.person).set(call.params.actionPlanId ?? '', untouched());
}

function registerActivity(call: Call) {
  const { actionPlanId, activityId } = call.parse(activityBody);
  const plan = planOf(call, actionPlanId);
  // Registering the current activity again keeps its start. A different one replaces it, with a
  // start that lies a day back.
  if (plan.activityId !== activityId) Object.assign(plan, { activityId, activityStartedAt: timeFromNow(-1) });
  return { isSuccess: true };
}

function unregisterActivity(call: Call): void {
  // Leaves ratings and steps alone, so the member stays on the plan without a current activity.
  planOf(call, call.params.actionPlanId).activityId = undefined;
}

/**
 * Exactly one answer, to match the single question that each activity asks.
 */
const activityRating = activityBody.extend({
  feedback: z.array(z.object({ response: z.enum(['yes', 'no']) })).length(1),
});

function rateActivity(call: Call): RateActivityResponse {
  const { actionPlanId, activityId, taskId } = call.parse(activityRating);
  const plan = planOf(call, actionPlanId);
  // Has to be read before the rating is added, or no activity would ever count as new.
  const isNew = !plan.rated.has(activityId);
  plan.rated.add(activityId);
  plan.activityId = undefined;
  // Relies on task ids that end in the number of their step, with a single digit.
  const step = Number(taskId.at(-1));
  // One rating completes the step, so the other activity of that step no longer adds to it: with 1
  // step done, the first rating in step 2 raises it to 2, and the next finds 2 > 2 false.
  if (step > plan.stepsCompleted) {
    // Zero days ago, so today. The list is a slice, so the push doesn't reach the shared plan
    // steps.
    stepsDoneBy(call.person).push(0);
    plan.stepsCompleted = step;
  }
  return { earnedBadge: isNew ? earnPoint(call.person, BadgeID.ACHIEVE) : undefined, earnedPoints: 0, isSuccess: true };
}

function ratePlan(call: Call) {
  const { actionPlanId } = call.parse(z.object({ actionPlanId: z.string(), ratingFeedback: z.int().min(1).max(5) }));
  // A completed plan is no longer active, so the member then has no plan start until they join one
  // again. The rating is checked to be a whole number from 1 to 5, but not kept.
  planOf(call, actionPlanId).status = PlanStatus.Completed;
  return { earnedPoints: 50 };
}

export const actionPlans: SandboxFeature = {
  operations: {
    // Checks the body and answers with nothing, as no progress depends on opening the content.
    CONSUME_ACTION_PLAN_CONTENT: (call) =>
      void call.parse(z.object({ activityType: z.string(), contentId: z.string() })),
    GET_ACTION_PLAN: getActionPlan,
    GET_ACTION_PLANS: getActionPlans,
    GET_ACTION_PLAN_CHALLENGE: getChallenge,
    GET_ACTION_PLAN_MEAL_PLAN: getMealPlan,
    GET_ACTION_PLAN_TASK: getTask,
    GET_BADGES: getBadges,
    RATE_ACTION_PLAN: ratePlan,
    RATE_ACTION_PLAN_ACTIVITY: rateActivity,
    REGISTER_ACTION_PLAN: startPlan,
    REGISTER_ACTION_PLAN_ACTIVITY: registerActivity,
    UNREGISTER_ACTION_PLAN_ACTIVITY: unregisterActivity,
    actionPlansControllerGetActionPlans: getActionPlans,
    actionPlansControllerUnregisterActionPlan: leavePlan,
  },
};
