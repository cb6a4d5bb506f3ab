/*
 * Prepares the active plan for the progress screen: its steps in order with their status, its type
 * and the metric it tracks. It keeps no state of its own; the getters derive everything from the
 * plans that the base class loads, so they are right again after each reload.
 */
import { Engagement } from '@core/models';

import { EngagementRoutes } from '../../contract';
import { MetricCategory } from '../../devices/cards/metricCategories';
import type { MetricType } from '../../devices/data/metrics';
import type { StepStatus } from '../data/steps';
import { ActionPlanBaseViewModel } from './ActionPlanBaseViewModel';

export enum ActionPlanType {
  EatHealthy = 'EatHealthy',
  GetActive = 'GetActive',
  HealthyWeight = 'HealthyWeight',
  ImproveMySmile = 'ImproveMySmile',
  IncreaseEnergy = 'IncreaseEnergy',
  ReduceStress = 'ReduceStress',
  SleepBetter = 'SleepBetter',
}

const { ActionPlanId } = Engagement;

/**
 * Partial, so that a lookup is typed as possibly undefined and callers must cope with a plan that
 * has no type here.
 */
const planTypes: Partial<Record<string, ActionPlanType>> = {
  [ActionPlanId.ACHIEVE_A_HEALTHY_WEIGHT]: ActionPlanType.HealthyWeight,
  [ActionPlanId.EAT_HEALTHY]: ActionPlanType.EatHealthy,
  [ActionPlanId.GET_ACTIVE]: ActionPlanType.GetActive,
  [ActionPlanId.IMPROVE_MY_SMILE]: ActionPlanType.ImproveMySmile,
  [ActionPlanId.INCREASE_ENERGY]: ActionPlanType.IncreaseEnergy,
  [ActionPlanId.REDUCE_STRESS]: ActionPlanType.ReduceStress,
  [ActionPlanId.SLEEP_BETTER]: ActionPlanType.SleepBetter,
};

export interface PlanStep {
  description: string;
  id: string;
  status: StepStatus;
  title: string;
}

export class ActionPlanProgressViewModel extends ActionPlanBaseViewModel {
  getInitialExtra(): object {
    return {};
  }

  /** Absent until the plans have been read. */
  get progressState(): { metricType?: MetricType } | undefined {
    // Two cases stay apart: undefined means still loading, while an object without a metricType
    // means that the plans are read but there is no metric to show.
    const { activeActionPlan, loading } = this.state;
    return loading ? undefined : { metricType: activeActionPlan?.metricType };
  }

  get steps(): PlanStep[] {
    // Sorts a copy, since sort works in place and would otherwise reorder the tasks held in the
    // state.
    return [...(this.state.activeActionPlan?.tasks ?? [])]
      .sort((a, b) => a.taskOrder - b.taskOrder)
      .map((task) => ({ description: task.description, id: task.id, status: this.statusOf(task), title: task.title }));
  }

  get activeActionPlanType(): ActionPlanType | undefined {
    return planTypes[this.state.activeActionPlan?.actionPlanId ?? ''];
  }

  /** What the member eats is tracked with their other activity. */
  onPressContinue(): void {
    this.navigate(EngagementRoutes.MANAGE_DEVICE_LANDING, { params: { metricCategory: MetricCategory.Nutrition } });
  }
}
