import type { DateTime } from 'luxon';

import { Engagement } from '@core/models';

import type { FeedbackRecord } from '../../clients/ActionPlansApi';
import { MetricType } from '../../devices/data/metrics';

/** By the back end's names, in lower case. */
export enum ActivityType {
  ARTICLE = 'article',
  CHALLENGE = 'challenge',
  MEALPLAN = 'mealplan',
  VIDEO = 'video',
}

export enum Status {
  ACTIVE = 'ACTIVE',
  COMPLETED = 'COMPLETED',
  INACTIVE = 'INACTIVE',
}

const isStatus = (text: string, status: Status) => text.toUpperCase() === status;

/** An article, a video, a challenge or a meal plan that a step offers. */
export class Activity {
  constructor(
    readonly activityId: string,
    /** The content that it opens. */
    readonly referenceId: string,
    readonly activityType: ActivityType,
    readonly feedback: FeedbackRecord[],
    readonly status: string,
    /** In days. */
    readonly duration: number,
    readonly createdTime?: DateTime,
  ) {}

  get isActive(): boolean {
    return isStatus(this.status, Status.ACTIVE);
  }

  get isCompleted(): boolean {
    return isStatus(this.status, Status.COMPLETED);
  }
}

/** A step of a plan. */
export class Task {
  constructor(
    readonly id: string,
    /** From 1. */
    readonly taskOrder: number,
    readonly duration: number,
    readonly isMandatory: boolean | undefined,
    readonly title: string,
    readonly status: string,
    readonly description: string,
    readonly activities: Activity[],
  ) {}

  get inProgress(): boolean {
    return isStatus(this.status, Status.ACTIVE);
  }

  get isCompleted(): boolean {
    return isStatus(this.status, Status.COMPLETED);
  }

  /** By either of its ids. */
  findActivity(id: string): Activity | undefined {
    return this.activities.find(({ activityId, referenceId }) => referenceId === id || activityId === id);
  }
}

export class Images {
  constructor(
    readonly card: string,
    readonly inactive: string,
    readonly details: string,
    readonly progress: string,
    readonly current: string,
  ) {}
}

const { ActionPlanId } = Engagement;

const metricTypes: Partial<Record<string, MetricType>> = {
  [ActionPlanId.ACHIEVE_A_HEALTHY_WEIGHT]: MetricType.Weight,
  [ActionPlanId.EAT_HEALTHY]: MetricType.Calories,
  [ActionPlanId.GET_ACTIVE]: MetricType.Steps,
  [ActionPlanId.SLEEP_BETTER]: MetricType.Sleep,
};

/** A plan with the member's progress in it. */
export class ActionPlan {
  constructor(
    readonly planName: string,
    readonly widgetSubtitle: string,
    readonly planListSubtitle: string,
    readonly planDetailTitle: string,
    readonly planDetailDesc: string,
    readonly images: Images,
    /** Only the member's active plan has them. */
    readonly tasks: Task[],
    readonly actionPlanId: string,
    /** It tracks what a linked device measures. */
    readonly deviceRequired: boolean,
    readonly currentActivityId: string,
    readonly currentTaskId: string,
    readonly version: string,
    readonly category: string,
    readonly planType: string,
    readonly inProgress: boolean,
    readonly status: Status,
    readonly tasksCompleted: number,
    readonly totalTasks: number,
    /** Of the current activity, as the back end spells it. */
    readonly activityType: string,
    readonly referenceId: string,
    readonly displayPrograms: object[],
    /** When the member joined. */
    readonly createdTMS: string,
  ) {}

  get isActive(): boolean {
    return this.status === Status.ACTIVE;
  }

  get percentComplete(): number {
    return Math.floor((this.tasksCompleted / this.totalTasks) * 100);
  }

  get allTasksAreCompleted(): boolean {
    return this.totalTasks > 0 && this.tasksCompleted >= this.totalTasks;
  }

  get metricType(): MetricType | undefined {
    return this.deviceRequired ? (metricTypes[this.actionPlanId] ?? MetricType.Steps) : undefined;
  }

  getDashboardButtonText(widget: { completedButtonText: string; inProgressButtonText: string }): string {
    return this.allTasksAreCompleted ? widget.completedButtonText : widget.inProgressButtonText;
  }

  getDashboardTitle(texts: { completedActionPlanTitle: string }): string {
    return this.allTasksAreCompleted ? texts.completedActionPlanTitle : this.planName;
  }

  isActivityEnrolled(referenceId: string): boolean {
    return this.tasks.some(({ activities }) =>
      activities.some((activity) => activity.referenceId === referenceId && activity.isActive),
    );
  }

  getTaskForActivity(id: string): Task | undefined {
    return this.tasks.find((task) => task.findActivity(id));
  }

  /** The activity that the member has to leave for this one. */
  findOtherActivity(activityId: string): { actionPlanId: string; activityId: string; taskId: string } | undefined {
    for (const task of this.tasks) {
      const other = task.activities.find((activity) => activity.isActive && activity.activityId !== activityId);
      if (other) return { actionPlanId: this.actionPlanId, activityId: other.activityId, taskId: task.id };
    }
    return undefined;
  }

  /** The member is on another activity of the same step. */
  hasOtherActiveActivity(referenceId: string): boolean {
    const activities = this.getTaskForActivity(referenceId)?.activities ?? [];
    return activities.some((activity) => activity.isActive && activity.referenceId !== referenceId);
  }
}
