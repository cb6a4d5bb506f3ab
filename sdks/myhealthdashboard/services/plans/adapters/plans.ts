/*
 * Joins the back end's progress data with the texts in the context's content, matched by plan id
 * and task id. For one plan the order matters: its tasks first go through `ActionPlanStepAdapter`,
 * and the resulting steps are handed to `ActionPlanAdapter`, which fills in the statuses still
 * open. The list of plans leaves out a plan without texts, whereas the adapters for a single plan
 * or step throw.
 */
import { DateTime } from 'luxon';

import { Engagement } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { ActionPlanDetails, ActionPlanSummary, StepDetails } from '../types';
import type { ActionPlanDTO, ActionPlansResponse, TaskDTO } from '../wire';

const { Active, Completed, Inactive } = Engagement.ActionPlanStepStatus;

/**
 * By default Luxon returns an invalid DateTime for text it can't parse instead of throwing, so
 * that case is turned into undefined, just like missing text.
 */
function toDate(text: string | undefined): DateTime | undefined {
  const date = text ? DateTime.fromISO(text) : undefined;
  return date?.isValid ? date : undefined;
}

abstract class PlanAdapter extends AbstractAdapter<DashboardServiceContext> {
  protected findContent(planId: string) {
    return this.context.content.actionPlans[planId];
  }

  protected getContent(planId: string) {
    const entry = this.findContent(planId);
    if (!entry) throw new Error(`content not availble for action plan ${planId}`);
    return entry;
  }
}

/**
 * Takes out the content's `id` and `steps` so that they can't reach the records through the
 * spread. The other texts pass through, with `title` renamed to `name`.
 */
function textsOf({ id: _id, steps: _steps, title, ...texts }: ReturnType<PlanAdapter['getContent']>) {
  return { ...texts, name: title };
}

export class ActionPlansAdapter extends PlanAdapter {
  /** The back end may know plans that this version of the app has no texts for. */
  transformResponse(answer: ActionPlansResponse): { actionPlans: ActionPlanSummary[] } {
    // `flatMap` flattens the empty array away, so a plan without texts leaves no gap in the list.
    return { actionPlans: findList(answer, 'actionPlans').flatMap((plan) => this.toSummary(plan) ?? []) };
  }

  private toSummary(plan: ActionPlanDTO): ActionPlanSummary | undefined {
    const content = this.findContent(plan.actionPlanId);
    if (!content) return undefined;
    return {
      ...textsOf(content),
      activityType: plan.activityType,
      category: plan.category,
      createdDate: toDate(plan.createdTMS),
      currentActivityId: plan.currentActivityId,
      currentStepId: plan.currentTaskId,
      id: plan.actionPlanId,
      programs: (plan.displayPrograms ?? []).map((program) => ({
        description: program.programDescription,
        id: program.programId,
        imageUrl: program.programImageUrl,
        name: program.programName,
      })),
      status: plan.status,
      stepsCompleted: plan.tasksCompleted,
      totalSteps: plan.totalTasks,
    };
  }
}

export class ActionPlanAdapter extends PlanAdapter {
  transformResponse(plan: ActionPlanDTO, steps: StepDetails[]): ActionPlanDetails {
    const content = this.getContent(plan.actionPlanId);
    // Steps must arrive in plan order, because a missing status is inferred from position:
    // undefined, Active, undefined becomes Completed, Active, Inactive. With no active step the
    // index is -1, so a missing status becomes Inactive.
    const activeIndex = steps.findIndex(({ status }) => status === Active);
    return {
      ...textsOf(content),
      category: plan.category,
      id: plan.actionPlanId,
      programs: [],
      status: plan.status,
      steps: steps.map((step, index) => ({
        ...step,
        status: step.status ?? (index < activeIndex ? Completed : Inactive),
      })),
      stepsCompleted: plan.tasksCompleted ?? 0,
      totalSteps: plan.totalTasks,
    };
  }
}

export class ActionPlanStepAdapter extends PlanAdapter {
  /**
   * The current step becomes Active whatever status the task has. For the others the status may
   * stay undefined, which `ActionPlanAdapter` settles later. An activity may lack a title, but a
   * step without content throws.
   */
  transformResponse(task: TaskDTO): StepDetails {
    const { actionPlanId, taskId } = task;
    const content = this.getContent(actionPlanId).steps.find(({ id }) => id === taskId);
    if (!content) throw new Error(`content not available for step ${taskId}`);

    const titles: Partial<Record<string, string>> = this.context.content.activities;
    return {
      actionPlanId,
      activities: (task.activities ?? []).map((activity) => ({
        actionPlanId,
        createdDate: toDate(activity.createdTMS),
        feedback: (activity.feedback ?? []).map(({ question, questionId }) => ({ question, questionId })),
        id: activity.activityId,
        referenceId: activity.referenceId,
        status: activity.status,
        taskId,
        title: titles[activity.activityId],
        type: activity.activityType,
      })),
      duration: task.duration,
      id: taskId,
      isMandatory: task.isMandatory,
      order: task.taskOrder,
      status: task.currentStepId === taskId ? Active : task.status,
      stepNumber: content.stepNumber,
      title: content.title,
    };
  }
}
