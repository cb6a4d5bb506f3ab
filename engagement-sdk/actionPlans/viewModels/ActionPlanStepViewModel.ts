/*
 * Drives the screen of one action plan step. A step id comes in through loadStep, the inherited
 * load brings in the plan, and the step is then looked up in that plan on each read, so it is not
 * stored a second time. Once the step is found, its activities become items with a status and a
 * fetched title, and a pressed item is turned into a route with parameters.
 */
import { EngagementRoutes } from '../../contract';
import type { Activity, Task } from '../data/ActionPlan';
import { getActivityLink } from '../data/activityLink';
import { StepStatus } from '../data/steps';
import { ActionPlanBaseViewModel } from './ActionPlanBaseViewModel';
import { fetchActivityTitle } from './activityContent';

export enum ActivityItemStatus {
  completed = 'completed',
  getStarted = 'getStarted',
  inProgress = 'inProgress',
}

export interface ActivityItem {
  activity: Activity;
  status: ActivityItemStatus;
  title: string;
}

interface StepState {
  items: ActivityItem[];
  stepId: string;
}

function statusOf({ isActive, isCompleted }: Activity): ActivityItemStatus {
  // Completion wins: an activity with both flags set counts as completed, and one with neither as
  // getStarted.
  if (isCompleted) return ActivityItemStatus.completed;
  return isActive ? ActivityItemStatus.inProgress : ActivityItemStatus.getStarted;
}

export class ActionPlanStepViewModel extends ActionPlanBaseViewModel<StepState> {
  getInitialExtra(): StepState {
    return { items: [], stepId: '' };
  }

  get step(): Task | undefined {
    return this.state.activeActionPlan?.tasks.find(({ id }) => id === this.extraState.stepId);
  }

  async loadStep(stepId: string): Promise<void> {
    // The id has to be stored before load runs, since load finds the step through it. Emptying the
    // items keeps the former step's list from standing under the new id.
    this.updateExtraState({ items: [], stepId });
    await this.load();
  }

  override async load(): Promise<boolean> {
    if (!(await super.load())) return false;
    const { step } = this;
    // A link may name a step that is locked, or one of another plan.
    if (!step || this.statusOf(step) === StepStatus.NotPerformed) {
      this.navigateReplace({
        from: [EngagementRoutes.ACTION_PLAN_STEP],
        routeName: EngagementRoutes.ACTION_PLAN_PROGRESS,
      });
      return false;
    }
    return this.read(async () => {
      // Titles are fetched in parallel and keep the order of the activities; one rejected fetch
      // rejects the whole list.
      const items = await Promise.all(
        step.activities.map(async (activity) => ({
          activity,
          status: statusOf(activity),
          title: await fetchActivityTitle(this.services, activity),
        })),
      );
      return { extra: { ...this.extraState, items } };
    });
  }

  openActivity({ activity, title }: ActivityItem): void {
    const { activeActionPlan } = this.state;
    const { step } = this;
    // Without a plan or a matching step there are no ids to build a link from, so the press does
    // nothing.
    if (!activeActionPlan || !step) return;
    const [route, params] = getActivityLink({
      actionPlanId: activeActionPlan.actionPlanId,
      activityId: activity.activityId,
      activityType: activity.activityType,
      inProgress: activity.isActive,
      referenceId: activity.referenceId,
      taskId: step.id,
    });
    this.navigate(route, { params: { ...params, title } });
  }
}
