import { AbstractViewModel } from '../../core/AbstractViewModel';
import { ApiFailure } from '../../devices/services/ApiFailure';
import type { ActionPlan, Activity, Task } from '../data/ActionPlan';
import type { ActionPlanMasterData } from '../data/ActionPlanMasterData';
import { stepStatusOf } from '../data/steps';
import type { ActionPlansService } from '../services/ActionPlansService';

export interface ActionPlanState<Extra extends object> {
  actionPlans: ActionPlan[];
  activeActionPlan?: ActionPlan;
  /** The activity that the member is on. */
  activeActivity?: Activity;
  data?: ActionPlanMasterData;
  error?: ApiFailure;
  /** The screen's own. */
  extra: Extra;
  loading: boolean;
  /** The step that the member is to do next. */
  nextTask?: Task;
}

/** The member's plans, the same for all screens of the plans. */
export abstract class ActionPlanBaseViewModel<Extra extends object = object> extends AbstractViewModel<
  ActionPlanState<Extra>
> {
  private lastLoad = 0;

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
  async load(): Promise<void> {
    const load = ++this.lastLoad;
    const isLatest = () => load === this.lastLoad;
    this.setState({ error: undefined, loading: true });
    try {
      const data = await this.service.loadMasterData();
      if (isLatest()) this.setState({ ...this.read(data), loading: false });
    } catch (error) {
      if (isLatest()) this.setState({ error: new ApiFailure(error), loading: false });
    }
  }

  getString(id: string): string {
    return this.state.data?.getStringOrEmpty(id) ?? '';
  }

  private read(data: ActionPlanMasterData) {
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
