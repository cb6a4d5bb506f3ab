/*
 * Builds the model objects of the action plans from two sources: the member's records give ids,
 * status and progress, and the catalogue gives texts and images. transformActionPlanMasterData is
 * the entry point and works downwards from plan to task to activity, matching plans and steps by
 * id. A plan unknown to the catalogue is left out, whereas a missing required value, step or
 * activity type throws and so fails the whole transform. The video document has a separate path of
 * its own.
 */
import { DateTime } from 'luxon';

import type { ActivityRecord, PlanListAnswer, PlanRecord, TaskRecord } from '../../clients/ActionPlansApi';
import { getEngagement } from '../../core/Engagement';
import type { ActionPlansCmsContent, PlanCmsEntry, PlanVideosCmsContent } from '../../documents/types/plans';
import { ActionPlan, Activity, ActivityType, Images, Status, Task } from '../data/ActionPlan';
import {
  ActionPlanMasterData,
  ActionPlanMasterImages,
  ActiveActionPlanWidget,
  ActivityDialog,
  Dialogs,
  RewardsDialog,
} from '../data/ActionPlanMasterData';

/** Neither the back end nor the editors are bound by our types. */
function required<Value>(value: Value | null | undefined, name: string): Value {
  // Tests for null and undefined alone, so a total of 0 tasks is a valid value.
  if (value === undefined || value === null) throw new Error(`Missing ${name}`);
  return value;
}

function toLocalDate(time: string | undefined): DateTime | undefined {
  // Keeps the day and drops the time: 18:30 becomes midnight of the same day. Luxon does not throw
  // on unreadable text by default but returns an invalid date, which the next line turns into
  // undefined.
  const date = time ? DateTime.fromISO(time).startOf('day') : undefined;
  return date?.isValid ? date : undefined;
}

export interface ActionPlanVideos {
  buttons: Record<string, string>;
  feedbackButtons: Record<string, string>;
  feedbackLabels: Record<string, string>;
  labels: Record<string, string>;
  videos: ReadonlyMap<string, { id: string; title: string }>;
}

/** Joins the member's plans with what the editors say about them. */
export class ActionPlansTransformer {
  transformActionPlanMasterData(
    { actionPlans }: PlanListAnswer,
    catalogue: ActionPlansCmsContent,
  ): ActionPlanMasterData {
    // The constructors here take their values by position, and many neighbours are plain strings.
    // Swapping two of them would compile and show the wrong text.
    return new ActionPlanMasterData(
      this.transformActiveWidget(catalogue.widget),
      catalogue.listScreen,
      actionPlans.flatMap((plan) => this.transformActionPlanResponse(plan, catalogue) ?? []),
      catalogue.addDeviceScreen,
      this.transformDialogs(catalogue.dialogs),
      new Map(Object.entries(catalogue.stringResources ?? {})),
      new ActionPlanMasterImages(catalogue.imageResources?.confettiBackground?.url ?? ''),
    );
  }

  /** Nothing for a plan that the catalogue does not know. */
  transformActionPlanResponse(plan: PlanRecord, { actionPlans }: ActionPlansCmsContent): ActionPlan | undefined {
    const content = actionPlans.find(({ id }) => id === plan.actionPlanId);
    if (!content) return undefined;
    const tasks = (plan.tasks ?? []).map((task) => {
      const step = content.steps.find(({ id }) => id === task.taskId);
      // Unlike an unknown plan, an unknown step is an error: leaving it out would make the plan's
      // steps disagree with the member's record.
      if (!step) throw new Error(`Missing WCS data for task ${JSON.stringify(task)}`);
      return this.transformTask(task, step);
    });
    // Also the base of the shortened id passed below, which loses its last 'vr1' and whatever
    // follows: 'plan7vr1' has it at index 5 and becomes 'plan7'. An id without that mark is passed
    // unchanged.
    const id = required(plan.actionPlanId, 'plan id');
    return new ActionPlan(
      required(content.planName, 'plan name'),
      required(content.widgetSubtitle, 'widget subtitle'),
      required(content.planListSubtitle, 'list subtitle'),
      required(content.planDetailTitle, 'detail title'),
      required(content.planDetailDesc, 'detail text'),
      this.transformImages(content.images),
      tasks,
      id,
      content.deviceRequired ?? false,
      plan.currentActivityId ?? '',
      plan.currentTaskId ?? '',
      id.includes('vr1') ? id.slice(0, id.lastIndexOf('vr1')) : id,
      plan.category ?? '',
      plan.planType ?? '',
      this.transformStatus(plan.status) === Status.ACTIVE,
      this.transformStatus(plan.status),
      plan.tasksCompleted ?? 0,
      required(plan.totalTasks, 'number of tasks'),
      plan.activityType ?? '',
      plan.referenceId ?? '',
      plan.displayPrograms ?? [],
      plan.createdTMS ?? '',
    );
  }

  transformTask(task: TaskRecord, step: PlanCmsEntry['steps'][number]): Task {
    // The order and the id must be present, while a missing duration counts as 0. The activities
    // receive the task's own duration as their fallback.
    return new Task(
      required(task.taskId, 'task id'),
      required(task.taskOrder, 'task order'),
      task.duration ?? 0,
      task.isMandatory,
      required(step.stepTitle, 'step title'),
      task.status ?? '',
      required(step.description, 'step text'),
      (task.activities ?? []).map((activity) => this.transformActivity(activity, task.duration)),
    );
  }

  transformStatus(text = ''): Status {
    const status = text.toUpperCase();
    // A status that is neither active nor completed, or that is missing, counts as inactive.
    return status === Status.ACTIVE || status === Status.COMPLETED ? status : Status.INACTIVE;
  }

  transformActivityType(text: string): ActivityType {
    // The incoming text is lowered before the comparison, so its case does not matter. An unknown
    // type throws instead of falling back to some default.
    const type = Object.values(ActivityType).find((candidate) => candidate === text.toLowerCase());
    if (!type) throw new Error(`Invalid activity type ${text}`);
    return type;
  }

  transformVideosResponse(document: PlanVideosCmsContent): ActionPlanVideos {
    // The document may hold its content under either of two keys; the `in` test also tells
    // TypeScript which of the two shapes it has.
    const { buttons, feedback, labels, videos } = '_default' in document ? document._default : document.default;
    return {
      buttons,
      feedbackButtons: feedback.buttons,
      feedbackLabels: feedback.labels,
      labels,
      videos: new Map(Object.entries(videos).map(([key, { id, title }]) => [key, { id, title }])),
    };
  }

  private transformActivity(activity: ActivityRecord, duration = 0): Activity {
    // An activity's own duration wins, even when it is 0. Without one it takes the task's: in a
    // task of 7, an activity with no duration gets 7.
    return new Activity(
      activity.activityId,
      activity.referenceId,
      this.transformActivityType(activity.activityType),
      activity.feedback ?? [],
      activity.status ?? '',
      activity.duration ?? duration,
      toLocalDate(activity.createdTMS),
    );
  }

  private transformImages({ card, current, details, inactive, progress }: PlanCmsEntry['images']): Images {
    const { getImage } = getEngagement().config;
    // The arguments follow the order of the Images constructor, not the alphabetical order of the
    // destructuring above.
    return new Images(
      getImage(card.url),
      getImage(inactive.url),
      getImage(details.url),
      getImage(progress.url),
      getImage(current.url),
    );
  }

  private transformActiveWidget(widget: ActionPlansCmsContent['widget']): ActiveActionPlanWidget {
    // Missing feedback texts become an empty list, so a reader can take the first entry and fall
    // back when there is none.
    return new ActiveActionPlanWidget(
      widget.title,
      widget.inProgressButtonText,
      widget.completedButtonText,
      widget.feedbackText ?? [],
      widget.footerText,
      widget.footerCtaText,
      widget.step1title,
      widget.step2title,
      widget.step3title,
      widget.step4title,
      widget.step5title,
    );
  }

  private transformDialogs(dialogs: ActionPlansCmsContent['dialogs']): Dialogs {
    const { monetary, nonMonetary } = dialogs;
    // Typed after startChallenge, whose shape the other two dialogs must share to be passed in.
    const toDialog = ({
      buttonOneText,
      buttonTwoText,
      text,
      title,
    }: ActionPlansCmsContent['dialogs']['startChallenge']) =>
      new ActivityDialog(title, text, buttonOneText, buttonTwoText);
    // Both reward dialogs use the same class, but the second picture and label are `rewards` for
    // the monetary one and `elite` for the other.
    return new Dialogs(
      new RewardsDialog(
        monetary.title,
        monetary.text,
        monetary.images.basic.url,
        monetary.images.rewards.url,
        monetary.labels.basic,
        monetary.labels.rewards,
      ),
      new RewardsDialog(
        nonMonetary.title,
        nonMonetary.text,
        nonMonetary.images.basic.url,
        nonMonetary.images.elite.url,
        nonMonetary.labels.basic,
        nonMonetary.labels.elite,
      ),
      toDialog(dialogs.switchActivity),
      toDialog(dialogs.startChallenge),
      toDialog(dialogs.switchActionPlan),
    );
  }
}
