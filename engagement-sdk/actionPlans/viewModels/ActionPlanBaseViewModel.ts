import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';
import type { ActionPlan, Activity, Task } from '../data/ActionPlan';
import type { ActionPlanMasterData } from '../data/ActionPlanMasterData';
import { stepStatusOf } from '../data/steps';
import type { ActionPlansService } from '../services/ActionPlansService';

export interface ActionPlanState<Extra extends object> extends LoadingState {
  actionPlans: ActionPlan[];
  activeActionPlan?: ActionPlan;
  /** The activity that the member is on. */
  activeActivity?: Activity;
  data?: ActionPlanMasterData;
  /** The screen's own. */
  extra: Extra;
  /** The step that the member is to do next. */
  nextTask?: Task;
}

/** The member's plans, the same for all screens of the plans. */
export abstract class ActionPlanBaseViewModel<Extra extends object = object> extends AbstractViewModel<
  ActionPlanState<Extra>
> {
  abstract getInitialExtra(): Extra;

  getInitialState(): ActionPlanState<Extra> {
    return { actionPlans: [], extra: this.getInitialExtra(), loading: true };
  }

  get service(): ActionPlansService {
    return this.services.actionPlansService;
  }

  get extraState(): Extra {
    return this.state.extra;
  }

  updateExtraState(patch: Partial<Extra>): void {
    this.setState({ extra: { ...this.extraState, ...patch } });
  }

  /** Nothing is kept between visits, since a step can be finished elsewhere too. */
  load(): Promise<boolean> {
    return this.read(() => this.getPlans());
  }

  getString(id: string): string {
    return this.state.data?.getStringOrEmpty(id) ?? '';
  }

  protected async getPlans() {
    const data = await this.service.loadMasterData();
    const { activeActionPlan } = data;
    const { currentActivityId = '', currentTaskId = '', tasks = [] } = activeActionPlan ?? {};
    const activities = tasks.flatMap((task) => task.activities);
    const open = tasks.filter(({ isCompleted }) => !isCompleted);
    return {
      actionPlans: data.actionPlans,
      activeActionPlan,
      activeActivity:
        activities.find(({ activityId }) => activityId === currentActivityId) ??
        activities.find(({ isActive }) => isActive),
      data,
      nextTask: open.find(({ id }) => id === currentTaskId) ?? open[0],
    };
  }

  protected statusOf(task: Task) {
    return stepStatusOf(task, this.state.nextTask);
  }
}
