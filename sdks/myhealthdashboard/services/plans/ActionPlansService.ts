/*
 * Reads a member's action plans and sends the member's progress and ratings. A read fills in an
 * endpoint, calls it through serviceProvider and hands the answer to an adapter; a plan also needs
 * one call for each of its steps. Writes that change a plan go through refreshAfter together with
 * planReads, which names the reads that they make stale. Rating a plan is the exception, and
 * forgetPlans completes it once the caller is ready.
 */
import { Engagement } from '@core/models';
import { resourceCache } from '@core/sdk/resources';
import { AbstractService, type Read, refreshAfter } from '@core/service';

import type { DashboardServiceContext } from '../serviceContext';
import { ActionPlanChallengeAdapter, ActionPlanMealPlanAdapter } from './adapters/content';
import { ActionPlanAdapter, ActionPlansAdapter, ActionPlanStepAdapter } from './adapters/plans';
import { RateActionPlanActivityAdapter, RateActionPlanAdapter, RegisterActivityAdapter } from './adapters/ratings';
import {
  CONSUME_ACTION_PLAN_CONTENT,
  GET_ACTION_PLAN,
  GET_ACTION_PLAN_CHALLENGE,
  GET_ACTION_PLAN_MEAL_PLAN,
  GET_ACTION_PLAN_TASK,
  GET_ACTION_PLANS,
  RATE_ACTION_PLAN,
  RATE_ACTION_PLAN_ACTIVITY,
  REGISTER_ACTION_PLAN,
  REGISTER_ACTION_PLAN_ACTIVITY,
  UNREGISTER_ACTION_PLAN_ACTIVITY,
} from './endpoints';
import type {
  ActionPlanDetails,
  ActionPlanReward,
  ActivityRequest,
  RateActivityRequest,
  RatePlanRequest,
  StepDetails,
} from './types';

/** The member's action plans. Nothing is kept here, since a step can be finished elsewhere too. */
export class ActionPlansService extends AbstractService<DashboardServiceContext> {
  /**
   * Field initialisers run after the base constructor has returned, so this.context can be read
   * here. The three adapters for writes take no context.
   */
  private readonly adapters = {
    actionPlan: new ActionPlanAdapter(this.context),
    actionPlans: new ActionPlansAdapter(this.context),
    actionPlanStep: new ActionPlanStepAdapter(this.context),
    challenge: new ActionPlanChallengeAdapter(this.context),
    mealPlan: new ActionPlanMealPlanAdapter(this.context),
    rateActivity: new RateActionPlanActivityAdapter(),
    ratePlan: new RateActionPlanAdapter(),
    registerActivity: new RegisterActivityAdapter(),
  };

  async getActionPlans() {
    const body = await this.serviceProvider.callService(GET_ACTION_PLANS.setParams({ mbrUid: this.mbrUid }));
    return this.adapters.actionPlans.transformResponse(body);
  }

  async getActionPlan({ id, currentStepId }: { id: string; currentStepId?: string }): Promise<ActionPlanDetails> {
    const { mbrUid } = this;
    // The plan has to come first, since its tasks tell which steps to ask for.
    const plan = await this.serviceProvider.callService(GET_ACTION_PLAN.setParams({ mbrUid, actionPlanId: id }));
    // The steps are requested together, and Promise.all returns them in the order of the tasks
    // whichever answers first. If one fails, the whole plan fails. A step named by the caller
    // takes precedence over the plan's currentTaskId, and a plan without tasks gives no steps.
    const steps = await Promise.all(
      (plan.tasks ?? []).map(({ taskId }) => this.getStep(id, taskId, currentStepId ?? plan.currentTaskId)),
    );
    return this.adapters.actionPlan.transformResponse(plan, steps);
  }

  /** The list, and then the plan in progress at the step that the list names. */
  async getActiveActionPlan() {
    const { actionPlans } = await this.getActionPlans();
    // The first match wins if several plans are active.
    const active = actionPlans.find(({ status }) => status === Engagement.ActionPlanStatus.Active);
    // Without an active plan the result has no actionPlan at all, and no further call is made.
    if (!active) return { actionPlans };
    const { currentStepId, id } = active;
    // Set after the spread, so the result names the step that the list gave.
    return { actionPlan: { ...(await this.getActionPlan({ currentStepId, id })), currentStepId }, actionPlans };
  }

  getActionPlanStep({ actionPlanId, stepId }: { actionPlanId: string; stepId: string }): Promise<StepDetails> {
    // No current step is passed, so the adapter has just the task's own record to go by.
    return this.getStep(actionPlanId, stepId);
  }

  async getChallenge({ challengeId }: { challengeId: string }) {
    const body = await this.serviceProvider.callService(GET_ACTION_PLAN_CHALLENGE.setParams({ challengeId }));
    return this.adapters.challenge.transformResponse(body);
  }

  async getMealPlan({ mealPlanId }: { mealPlanId: string }) {
    const body = await this.serviceProvider.callService(GET_ACTION_PLAN_MEAL_PLAN.setParams({ mealPlanId }));
    return this.adapters.mealPlan.transformResponse(body);
  }

  /** Puts the member on a plan, in place of the one in progress. */
  async startActionPlan({ actionPlanId }: { actionPlanId: string }): Promise<void> {
    const endpoint = REGISTER_ACTION_PLAN.setParams({ mbrUid: this.mbrUid, actionPlanId });
    // The call is passed as a function and has not started yet, so refreshAfter can run it before
    // it deals with the reads. The empty object is the body.
    await refreshAfter(() => this.serviceProvider.callService(endpoint, {}), ...this.planReads);
  }

  async registerActivity(request: ActivityRequest): Promise<void> {
    const body = this.adapters.registerActivity.transformRequest(request);
    const endpoint = REGISTER_ACTION_PLAN_ACTIVITY.setParams({ mbrUid: this.mbrUid });
    await refreshAfter(() => this.serviceProvider.callService(endpoint, body), ...this.planReads);
  }

  async unregisterActivity(request: ActivityRequest): Promise<void> {
    // The same adapter as in registerActivity, but its fields become parameters of the endpoint
    // here and not a body.
    const params = { mbrUid: this.mbrUid, ...this.adapters.registerActivity.transformRequest(request) };
    const endpoint = UNREGISTER_ACTION_PLAN_ACTIVITY.setParams(params);
    await refreshAfter(() => this.serviceProvider.callService(endpoint), ...this.planReads);
  }

  async rateActivity(request: RateActivityRequest): Promise<ActionPlanReward> {
    const body = this.adapters.rateActivity.transformRequest(request);
    const endpoint = RATE_ACTION_PLAN_ACTIVITY.setParams({ mbrUid: this.mbrUid });
    const write = () => this.serviceProvider.callService(endpoint, body);
    // What refreshAfter resolves to is the answer of the write, and transformResponse rejects it
    // when isSuccess is false. The refresh is therefore not held back by such an answer. "badges"
    // is refreshed too, since the result is a reward.
    return this.adapters.rateActivity.transformResponse(await refreshAfter(write, ...this.planReads, 'badges'));
  }

  /** Ends the plan. Its screens need it until they are left, so the caller forgets the plans then. */
  async ratePlan(request: RatePlanRequest): Promise<ActionPlanReward> {
    const body = this.adapters.ratePlan.transformRequest(request);
    const endpoint = RATE_ACTION_PLAN.setParams({ mbrUid: this.mbrUid });
    const write = () => this.serviceProvider.callService(endpoint, body);
    // Names "badges" alone, where rateActivity names the plan reads as well; forgetPlans is the
    // other half.
    return this.adapters.ratePlan.transformResponse(await refreshAfter(write, 'badges'));
  }

  async consumeContent({ activityType, topicId }: { activityType: 'article' | 'video'; topicId: string }) {
    // The back end knows the topic as contentId. No read is refreshed after this call.
    const body = { activityType, contentId: topicId };
    await this.serviceProvider.callService(CONSUME_ACTION_PLAN_CONTENT.setParams({ mbrUid: this.mbrUid }), body);
  }

  private async getStep(actionPlanId: string, taskId: string, currentStepId?: string): Promise<StepDetails> {
    const endpoint = GET_ACTION_PLAN_TASK.setParams({ mbrUid: this.mbrUid, taskId, actionPlanId });
    const task = await this.serviceProvider.callService(endpoint);
    // An adapter sees one task at a time, so it has to be told which step is current. Placed last,
    // the value replaces a field of that name in the task, even when it is undefined.
    return this.adapters.actionPlanStep.transformResponse({ ...task, currentStepId });
  }

  /** Every screen that shows a plan reads it again. */
  forgetPlans(): void {
    // The read method itself is the key to its cache; it is not called here.
    for (const read of this.planReads) resourceCache(read).clear();
  }

  /**
   * Shared by the writes and forgetPlans, so both cover the same reads. Challenges and meal plans
   * are not among them and stay cached when a plan changes.
   */
  private get planReads(): Read[] {
    return [this.getActionPlans, this.getActiveActionPlan, this.getActionPlanStep];
  }
}
