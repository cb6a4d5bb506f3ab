/*
 * Turns presses on several action plan screens into navigation. The view models here add no state
 * of their own: their common parent supplies an empty extra, and the rest is inherited from the
 * action plan base.
 */
import { EngagementRoutes } from '../../contract';
import type { ActionPlan, Task } from '../data/ActionPlan';
import { ActionPlanBaseViewModel } from './ActionPlanBaseViewModel';

abstract class PlainViewModel extends ActionPlanBaseViewModel {
  getInitialExtra(): object {
    return {};
  }
}

export class ActionPlanAddDeviceViewModel extends PlainViewModel {
  onLinkDevicePress(): void {
    this.navigate(EngagementRoutes.MANAGE_DEVICE_ADD);
  }

  onSkipPress(): void {
    // Skipping replaces instead of adding a screen, with progress placed above the dashboard.
    this.navigateReplace({ above: EngagementRoutes.DASHBOARD, routeName: EngagementRoutes.ACTION_PLAN_PROGRESS });
  }
}

/**
 * Adds nothing to what it inherits, but gives the carousel a class of its own.
 */
export class ActionPlanCarouselViewModel extends PlainViewModel {}

export class ActionPlanHeaderCardViewModel extends PlainViewModel {
  /**
   * Only the id travels, and ActionPlanStepViewModel finds the task again in its own plan by it.
   */
  handleMoveToActionPlan({ id }: Pick<Task, 'id'>): void {
    this.navigate(EngagementRoutes.ACTION_PLAN_STEP, { params: { stepId: id } });
  }

  handleActionPlanChange(): void {
    this.navigate(EngagementRoutes.ACTION_PLAN_CHANGE);
  }

  handleActionPlanRates(): void {
    this.navigate(EngagementRoutes.ACTION_PLAN_RATE);
  }

  handleActionPlanProgress(): void {
    this.navigate(EngagementRoutes.ACTION_PLAN_PROGRESS);
  }
}

export class ActionPlanSelectViewModel extends PlainViewModel {
  handlePlanSelected({ actionPlanId }: Pick<ActionPlan, 'actionPlanId'>): void {
    this.navigate(EngagementRoutes.ACTION_PLAN_SETUP, { params: { actionPlanId } });
  }
}
