/*
 * Takes a star rating for the active plan, sends it, and leads the member on to the choice of a
 * plan. If the answer brings a reward, the screen stays until its drawer is closed; otherwise it
 * moves on at once. A failure keeps the member here with the rating intact, ready for another try.
 */
import { EngagementRoutes } from '../../contract';
import { ApiFailure } from '../../core/ApiFailure';
import { type RewardDrawerData, transformRewardResponse } from '../../rewards/transformRewardResponse';
import { TAVRIN_ANALYTICS } from '../../tags';
import { ActionPlanBaseViewModel } from './ActionPlanBaseViewModel';

interface PlanRateState {
  /** From one to five stars. */
  rating?: number;
  reward?: RewardDrawerData;
  updateError?: ApiFailure;
  updating: boolean;
}

/** The member rates a plan, which ends it. */
export class ActionPlanRateViewModel extends ActionPlanBaseViewModel<PlanRateState> {
  getInitialExtra(): PlanRateState {
    return { updating: false };
  }

  /**
   * Clears the rating, reward and error of an earlier visit before the plans are read.
   */
  loadPlanRate(): Promise<boolean> {
    this.setState({ extra: this.getInitialExtra() });
    return this.load();
  }

  onStarPressed(rating: number): void {
    this.updateExtraState({ rating });
  }

  async onContinuePressed(): Promise<void> {
    const { activeActionPlan } = this.state;
    const { rating, updating } = this.extraState;
    // Nothing is sent without a plan or a rating, or while an earlier press is still being
    // handled.
    if (!activeActionPlan || !rating || updating) return;
    this.updateExtraState({ updateError: undefined, updating: true });
    try {
      const answer = await this.service.rateActionPlan(activeActionPlan.actionPlanId, rating);
      // Tracked only once the service has answered, so a failed call leaves no event.
      this.track(TAVRIN_ANALYTICS.SCREEN.ACTION_PLAN_PROGRESS, 'Action Plans - Rate Plan - Continue Button', {
        rating,
      });
      const reward = await transformRewardResponse(this.engagement, answer);
      this.updateExtraState({ reward });
      if (!reward) this.openPlans();
    } catch (error) {
      this.updateExtraState({ updateError: new ApiFailure(error) });
    } finally {
      this.updateExtraState({ updating: false });
    }
  }

  onRewardDrawerClosePressed(): void {
    this.updateExtraState({ reward: undefined });
    this.openPlans();
  }

  private openPlans(): void {
    this.navigateReplace({
      above: EngagementRoutes.DASHBOARD,
      from: [EngagementRoutes.ACTION_PLAN_RATE],
      routeName: EngagementRoutes.ACTION_PLAN_SELECT,
    });
  }
}
