/*
 * Handles the start of a chosen plan. Loading stores the plan's id, and the mode then follows from
 * comparing that plan with the active one: start it, ask about replacing the current one, or just
 * open its progress. Starting registers the plan and then either asks for a device or moves on to
 * the progress screen.
 */
import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { ApiFailure, hasFailed } from '../../core/ApiFailure';
import type { ActionPlan } from '../data/ActionPlan';
import { ActionPlanBaseViewModel } from './ActionPlanBaseViewModel';

/** What setting up the chosen plan comes to. */
export enum ActionPlanSetupMode {
  /** The member is on it. */
  NONE,
  NEW_PLAN,
  REPLACE_PLAN,
}

interface SetupState {
  actionPlanId: string;
  /** The plan has begun, and would track what a device measures. */
  asksForDevice: boolean;
  /** The member is asked whether to give up the plan they are on. */
  isReplacing: boolean;
  updateError?: ApiFailure;
  updating: boolean;
}

export class ActionPlanSetupViewModel extends ActionPlanBaseViewModel<SetupState> {
  getInitialExtra(): SetupState {
    return { actionPlanId: '', asksForDevice: false, isReplacing: false, updating: false };
  }

  loadPlan(actionPlanId: string): Promise<boolean> {
    this.setState({ extra: { ...this.getInitialExtra(), actionPlanId } });
    return this.load();
  }

  /**
   * Undefined until the plans are loaded, and also for an id that none of them has.
   */
  get plan(): ActionPlan | undefined {
    return this.state.actionPlans.find(({ actionPlanId }) => actionPlanId === this.extraState.actionPlanId);
  }

  get mode(): ActionPlanSetupMode {
    const { activeActionPlan } = this.state;
    if (!activeActionPlan) return ActionPlanSetupMode.NEW_PLAN;
    // Compares the objects and not their ids, so the active plan must be the very object held in
    // actionPlans. A copy would be taken for a different plan.
    return activeActionPlan === this.plan ? ActionPlanSetupMode.NONE : ActionPlanSetupMode.REPLACE_PLAN;
  }

  async onActionPressed(): Promise<void> {
    if (this.mode === ActionPlanSetupMode.REPLACE_PLAN) this.updateExtraState({ isReplacing: true });
    else if (this.mode === ActionPlanSetupMode.NEW_PLAN) await this.startPlan();
    else this.openProgress();
  }

  keepPlan(): void {
    this.updateExtraState({ isReplacing: false });
  }

  /**
   * Does not look at the mode, so it serves a new plan and a confirmed replacement alike; the
   * question is asked in onActionPressed.
   */
  async startPlan(): Promise<void> {
    const { plan } = this;
    if (!plan || this.extraState.updating) return;
    this.updateExtraState({ isReplacing: false, updateError: undefined, updating: true });
    try {
      await this.service.registerActionPlan(plan.actionPlanId);
      // Checked after the registration, so the plan has begun whatever the answer. When a device
      // is lacking, the screen stays open to ask for one.
      const asksForDevice = await this.lacksDevice(plan);
      this.updateExtraState({ asksForDevice });
      if (!asksForDevice) this.openProgress();
    } catch (error) {
      this.updateExtraState({ updateError: new ApiFailure(error) });
    } finally {
      this.updateExtraState({ updating: false });
    }
  }

  private openProgress(): void {
    this.navigateReplace({
      // The choice of a plan is made.
      above: EngagementRoutes.DASHBOARD,
      from: [EngagementRoutes.ACTION_PLAN_SETUP],
      routeName: EngagementRoutes.ACTION_PLAN_PROGRESS,
    });
  }

  private async lacksDevice({ metricType }: ActionPlan): Promise<boolean> {
    if (!metricType || !this.engagement.hasFeature(EngagementFeatures.DEVICE_SOURCE)) return false;
    const summary = await this.services.deviceIntegrationService.loadSummary(false);
    // A summary that failed to load counts as no lack, so the member goes on to the progress
    // screen without being asked.
    return !hasFailed(summary) && !summary.hasDeviceForMetric(metricType);
  }
}
