/*
 * Holds the state of one activity's screen: which activity it is, whether the member is on it, and
 * which popups are open. Loading stores the reference id first and then reads the plans; the
 * getters find the activity and its step from that id each time, so they follow every reload.
 * Starting an activity goes through the service and ends with such a reload. The base class
 * supplies the plans and merges the changes to the extra state.
 */
import { consoleLog } from '@core/utils';

import type { ContentType } from '../../clients/contentTypes';
import { EngagementRoutes } from '../../contract';
import { ApiFailure } from '../../core/ApiFailure';
import { diffDays } from '../../utils/dates';
import type { Activity, Task } from '../data/ActionPlan';
import { StepStatus } from '../data/steps';
import { ActionPlanBaseViewModel } from './ActionPlanBaseViewModel';

export interface LinkedItem {
  id: string;
  title: string;
  type: ContentType;
}

interface ActivityState {
  activityReferenceId: string;
  inProgress: boolean;
  showChallengeRewardPopup: boolean;
  showChallengeStatusPopup: boolean;
  showNewActivityModal: boolean;
  showStartThisChallengeModal: boolean;
  /** When the member has just started the activity. */
  startedAt?: number;
  title: string;
  updateError?: ApiFailure;
  updating: boolean;
}

/**
 * Each content type must have a route here, or the file does not compile.
 */
const routes: Record<ContentType, EngagementRoutes> = {
  article: EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE,
  recipe: EngagementRoutes.HEALTH_NEWS_DETAIL_RECIPE,
  video: EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO,
};

/**
 * The screens that a redirect to the progress page takes the place of.
 */
const SCREENS = [EngagementRoutes.ACTION_PLAN_CHALLENGE, EngagementRoutes.ACTION_PLAN_MEALPLAN];

/** An activity may end a little before its days are over. */
const ELAPSED_DAYS: Partial<Record<number, number>> = { 3: 3, 5: 4 };

/** The challenge or the meal plan on screen, and where the member stands with it. */
export class ActionPlanActivityViewModel extends ActionPlanBaseViewModel<ActivityState> {
  getInitialExtra(): ActivityState {
    return {
      activityReferenceId: '',
      inProgress: false,
      showChallengeRewardPopup: false,
      showChallengeStatusPopup: false,
      showNewActivityModal: false,
      showStartThisChallengeModal: false,
      title: '',
      updating: false,
    };
  }

  /**
   * The reference id has to be in the state before the plans are searched, since the getters look
   * it up there. The caller's inProgress holds only until the plans arrive; after that the
   * activity's own isActive decides.
   */
  async loadActivity(activityReferenceId: string, inProgress: boolean): Promise<void> {
    // Has to be read before the reset below, which overwrites the previous id.
    const isSame = this.extraState.activityReferenceId === activityReferenceId;
    this.setState({ extra: { ...this.getInitialExtra(), activityReferenceId, inProgress } });
    if (!(await this.load())) return;
    // A link may name an activity of a step that is locked, or of another plan.
    const step = this.selectedStep;
    if (!step || this.statusOf(step) === StepStatus.NotPerformed) {
      this.navigateReplace({ from: SCREENS, routeName: EngagementRoutes.ACTION_PLAN_PROGRESS });
      return;
    }
    this.updateExtraState({
      inProgress: this.activity ? this.activity.isActive : inProgress,
      // Asked once, and not again on the way back from the content.
      showChallengeStatusPopup: !isSame && this.activity?.isActive === true && this.hasEnoughTimeElapsed(),
    });
  }

  /**
   * Pairs each activity with the step it sits in, over all the plans and not just the active one.
   * The same reference id can occur in several steps, so this may hold more than one pair.
   */
  private get places(): { activity: Activity; task: Task }[] {
    return this.state.actionPlans
      .flatMap(({ tasks }) => tasks)
      .flatMap((task) => task.activities.map((activity) => ({ activity, task })))
      .filter(({ activity }) => activity.referenceId === this.extraState.activityReferenceId);
  }

  /**
   * The last match wins. If steps 1 and 3 of a plan both hold the reference, this is the activity
   * of step 3. The selectedStep getter must pick the same way, or the activity and the step would
   * not belong together.
   */
  get activity(): Activity | undefined {
    return this.places.at(-1)?.activity;
  }

  get selectedStep(): Task | undefined {
    return this.places.at(-1)?.task;
  }

  /**
   * Cut back to the start of its day, so that an activity begun late in the evening is counted
   * from that morning.
   */
  get activityStartDate(): Date | false {
    return this.activity?.createdTime?.startOf('day').toJSDate() ?? false;
  }

  get isActivityComplete(): boolean {
    return this.activity?.isCompleted ?? false;
  }

  /**
   * Also true when there is no next step at all, since then no activity can match.
   */
  get isActivityFromPreviousStep(): boolean {
    const { activityReferenceId } = this.extraState;
    return !this.state.nextTask?.activities.some(({ referenceId }) => referenceId === activityReferenceId);
  }

  /**
   * Gives 3 for a duration of 3 and 4 for a duration of 5. Any other duration gives false, which
   * means that there is no waiting time.
   */
  get requiredElapsedDays(): number | false {
    return ELAPSED_DAYS[this.activity?.duration ?? 0] ?? false;
  }

  get elapsedDays(): number {
    const start = this.activityStartDate;
    return start ? diffDays(Date.now(), start.getTime()) : 0;
  }

  /** Without a day on which it began, nothing holds the member back. */
  hasEnoughTimeElapsed(): boolean {
    // With a duration of 5 the member needs 4 days: 3 elapsed days give false, 4 give true.
    const { requiredElapsedDays } = this;
    return requiredElapsedDays === false || !this.activityStartDate || this.elapsedDays >= requiredElapsedDays;
  }

  /**
   * Compares by reference id and looks only at the active plan, while tryActivity compares by
   * activity id.
   */
  isAnotherActivityInProgressForStep(): boolean {
    return this.state.activeActionPlan?.hasOtherActiveActivity(this.extraState.activityReferenceId) ?? false;
  }

  hideModal(): void {
    this.updateExtraState({ showNewActivityModal: false, showStartThisChallengeModal: false });
  }

  showNewActivityModal(showNewActivityModal: boolean): void {
    this.updateExtraState({ showNewActivityModal });
  }

  showStartThisChallengeModal(showStartThisChallengeModal: boolean): void {
    this.updateExtraState({ showStartThisChallengeModal });
  }

  setChallengeRewardPopup(showChallengeRewardPopup: boolean): void {
    this.updateExtraState({ showChallengeRewardPopup });
  }

  setChallengeStatusPopup(showChallengeStatusPopup: boolean): void {
    this.updateExtraState({ showChallengeStatusPopup });
  }

  /**
   * The report is not awaited and its failure is only logged, so the content opens either way.
   */
  navigateToContentItem({ id, title, type }: LinkedItem): void {
    this.service
      .publishEvent({ activityType: type, contentId: id })
      .catch((error: unknown) => consoleLog.warn('Failed to report the content of a plan', error));
    this.navigate(routes[type], { params: { hideActions: true, title, topicId: id } });
  }

  /** Another activity, of whatever step, is not given up without a question. */
  async tryActivity(): Promise<void> {
    // When the activity is not found, startActivity is still called, and returns without doing
    // anything.
    const { activity } = this;
    if (activity && this.state.activeActionPlan?.findOtherActivity(activity.activityId))
      this.showNewActivityModal(true);
    else await this.startActivity();
  }

  /** The member is on one activity at a time, so the other is left first. */
  async startActivity(): Promise<void> {
    // Taken once, before the first await, so that the whole exchange is about the same activity
    // and plan even if the state changes meanwhile.
    const { activity, selectedStep } = this;
    const { activeActionPlan } = this.state;
    // The updating flag makes a second press do nothing while the first is still under way.
    if (!activity || !selectedStep || !activeActionPlan || this.extraState.updating) return;
    const { actionPlanId } = activeActionPlan;
    this.updateExtraState({ updateError: undefined, updating: true });
    try {
      const other = activeActionPlan.findOtherActivity(activity.activityId);
      if (other) await this.service.unregisterActivity(other);
      const choice = { actionPlanId, activityId: activity.activityId, taskId: selectedStep.id };
      const { isSuccess } = await this.service.registerActivity(this.mbrUid, choice);
      // An answer without success is thrown, so that it ends in updateError just like a failed
      // call.
      if (!isSuccess) throw new Error('The activity was not started');
      this.updateExtraState({ inProgress: true, startedAt: Date.now() });
    } catch (error) {
      this.updateExtraState({ updateError: new ApiFailure(error) });
    }
    // Reloads after a failure too, because the other activity may already have been left when the
    // registration failed. The updating flag stays up until the fresh plans are in, which keeps a
    // new start from working on the old ones.
    await this.load();
    this.updateExtraState({ updating: false });
  }

  onPressNextStep(image?: string): void {
    const { activity } = this;
    if (!activity) return;
    const params = { activityId: activity.activityId, image };
    this.navigateReplace({ params, routeName: EngagementRoutes.ACTIVITY_RATE });
  }
}
