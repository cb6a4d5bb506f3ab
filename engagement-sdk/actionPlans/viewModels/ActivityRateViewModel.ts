/*
 * Lets a member rate an activity and then moves on. loadActivityRate stores the id, loads the
 * plan, finds the activity and its task there, and then fetches title and picture. Choosing a
 * rating only changes the extra state; onContinuePressed sends it, and the answer decides whether
 * a reward is shown or the screen is left at once. With a reward, closing its drawer does the
 * leaving.
 */
import { EngagementRoutes } from '../../contract';
import { ApiFailure } from '../../core/ApiFailure';
import { type RewardDrawerData, transformRewardResponse } from '../../rewards/transformRewardResponse';
import { sprintf } from '../../utils/sprintf';
import type { Activity, Task } from '../data/ActionPlan';
import { actionPlanStringIDs } from '../data/actionPlanStringIDs';
import { ActionPlanBaseViewModel } from './ActionPlanBaseViewModel';
import { fetchActivityThumbnail, fetchActivityTitle } from './activityContent';

export enum ActivityRating {
  /**
   * Unrated is 0 and so falsy, which is why the getters compare with the members instead of
   * testing for truth.
   */
  Unrated,
  Good,
  Bad,
}

interface RateState {
  activity?: Activity;
  activityId: string;
  image?: string;
  rating: ActivityRating;
  reward?: RewardDrawerData;
  task?: Task;
  title: string;
  updateError?: ApiFailure;
  updating: boolean;
}

const { rateActivityScreen: ids } = actionPlanStringIDs;

/** The member says whether an activity has helped them. */
export class ActivityRateViewModel extends ActionPlanBaseViewModel<RateState> {
  getInitialExtra(): RateState {
    return { activityId: '', rating: ActivityRating.Unrated, title: '', updating: false };
  }

  async loadActivityRate(activityId: string): Promise<void> {
    // Starting from the initial extra drops the rating, reward and error of an activity shown
    // before. The id must be in place before getActivity searches for it.
    this.setState({ extra: { ...this.getInitialExtra(), activityId } });
    if (!(await this.load())) return;
    const found = this.getActivity();
    if (!found) return;
    const { activity } = found;
    // Activity and task are stored before the title and picture are fetched, because sending the
    // rating needs only these two and need not wait.
    this.updateExtraState(found);
    await this.read(async () => {
      const title = await fetchActivityTitle(this.services, activity);
      const image = await fetchActivityThumbnail(this.services, activity.referenceId, activity.activityType);
      return { extra: { ...this.extraState, image, title } };
    });
  }

  /**
   * Goes through the tasks in plan order and stops at the first activity with the stored id. The
   * task is returned too, as the update needs its id and the texts its order.
   */
  getActivity(): { activity: Activity; task: Task } | undefined {
    for (const task of this.state.activeActionPlan?.tasks ?? []) {
      const activity = task.activities.find(({ activityId }) => activityId === this.extraState.activityId);
      if (activity) return { activity, task };
    }
    return undefined;
  }

  get activity(): Activity | undefined {
    return this.extraState.activity;
  }

  get rateActivityImage(): string | undefined {
    return this.extraState.image;
  }

  get rateActivityTitle(): string {
    return this.getString(ids.onARollTxt);
  }

  get youCompletedText(): string {
    const { completed, stepLabel } = this.engagement.content.getValue().actionPlans.progress;
    const { task } = this.extraState;
    return task ? `${completed}: ${sprintf(stepLabel, task.taskOrder)}` : '';
  }

  get activityDescription(): string {
    return this.extraState.title;
  }

  get rateActivityRequest(): string {
    return this.getString(this.isUnrated ? ids.provideFeedbackTxt : ids.rateActivityComplete);
  }

  get continueButtonText(): string {
    return this.getString(ids.nextStepBtnTxt);
  }

  get isUnrated(): boolean {
    return this.extraState.rating === ActivityRating.Unrated;
  }

  get isRatedGood(): boolean {
    return this.extraState.rating === ActivityRating.Good;
  }

  get isRatedBad(): boolean {
    return this.extraState.rating === ActivityRating.Bad;
  }

  onChooseRatingGood(): void {
    this.updateExtraState({ rating: ActivityRating.Good });
  }

  onChooseRatingBad(): void {
    this.updateExtraState({ rating: ActivityRating.Bad });
  }

  async onContinuePressed(): Promise<void> {
    const { activeActionPlan } = this.state;
    const { activity, task, updating } = this.extraState;
    // The updating flag keeps a second press from sending the rating twice. Unrated is turned away
    // here, so further down "not good" can only mean bad.
    if (!activeActionPlan || !activity || !task || updating || this.isUnrated) return;
    this.updateExtraState({ updateError: undefined, updating: true });
    try {
      // The first feedback entry goes back with its other fields kept and only the response
      // replaced: Good gives 'yes', Bad gives 'no'. If the list is empty, spreading undefined adds
      // nothing and the response goes alone.
      const answer = await this.service.updateActivity({
        actionPlanId: activeActionPlan.actionPlanId,
        activityId: activity.activityId,
        feedback: [{ ...activity.feedback[0], response: this.isRatedGood ? 'yes' : 'no' }],
        taskId: task.id,
      });
      // Throwing sends a refusal down the same path as a failed request, so both end in
      // updateError with updating cleared and the member can press again.
      if (answer.isSuccess !== true) throw new Error('The rating was not accepted');
      const reward = await transformRewardResponse(this.engagement, answer);
      this.updateExtraState({ reward, updating: false });
      if (!reward) this.navigateToNextStep();
    } catch (error) {
      this.updateExtraState({ updateError: new ApiFailure(error), updating: false });
    }
  }

  onRewardDrawerClosePressed(): void {
    this.updateExtraState({ reward: undefined });
    this.navigateToNextStep();
  }

  navigateToNextStep(): void {
    const { task } = this.extraState;
    const totalTasks = this.state.activeActionPlan?.totalTasks;
    // With 4 tasks in total, order 4 is the last and leads to the rating of the plan, while order
    // 3 leads to progress. A missing or zero total counts as not last.
    const isLast = task !== undefined && Boolean(totalTasks) && task.taskOrder >= Number(totalTasks);
    const routeName = isLast ? EngagementRoutes.ACTION_PLAN_RATE : EngagementRoutes.ACTION_PLAN_PROGRESS;
    this.navigateReplace({ from: [EngagementRoutes.ACTIVITY_RATE], routeName });
  }
}
