/*
 * Holds the state of one opened health news item and sends the member's reactions to the back end.
 * `setContentAndLoad` comes first, since rating, reading time and consumption use the topic and
 * type that it stores. Bookmark, rating and reading time all pass through the private `update`,
 * which writes to the content hub and then has the activity content service forget the topic.
 * Bookmark and rating show their new value before the call and put the old one back when it fails.
 */
import { consoleLog } from '@core/utils';

import { ActivityType } from '../../actionPlans/data/ActionPlan';
import type { ContentItemUpdate } from '../../clients/ContentHubApi';
import type { ContentType } from '../../clients/contentTypes';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import { type ContentDetail, Liked } from '../types';

/** An activity of the member's action plan that the item belongs to. */
export interface PlanActivity {
  activityId: string;
  activityType: string;
  referenceId: string;
}

interface DetailsState {
  actionPlanActivity?: PlanActivity;
  actionPlanId?: string;
  bookmarked: boolean;
  categoryText: string;
  contentType: ContentType;
  error?: unknown;
  liked: Liked;
  loading: boolean;
  /** When the member first opened the item, in milliseconds. */
  loadTimeMs?: number;
  showChallengeModal: boolean;
  taskId?: string;
  topicId: string;
}

/** In seconds: a shorter look at an item is not reading. */
const READING = 20;

const CONTENT_TYPES: ContentType[] = ['article', 'recipe', 'video'];

/**
 * An unknown type counts as an article: 'podcast' gives 'article', while 'video' stays as it is.
 */
const asContentType = (type: string): ContentType => CONTENT_TYPES.find((known) => known === type) ?? 'article';

/** The item on screen: what the member thinks of it, and what it counts for. */
export class HealthNewsDetailsViewModel extends AbstractViewModel<DetailsState> {
  /** The items whose bookmark is on its way. */
  readonly saving = new Set<string>();

  getInitialState(): DetailsState {
    return {
      bookmarked: false,
      categoryText: '',
      contentType: 'article',
      liked: Liked.NONE,
      loading: false,
      showChallengeModal: false,
      topicId: '',
    };
  }

  /**
   * Opened at 5000 ms and asked at 26500 ms, this gives 21.5. Without a start time it gives 0,
   * which `submitTimeTracked` takes as too short to send.
   */
  get secondsConsumingContent(): number {
    const { loadTimeMs } = this.state;
    if (loadTimeMs) return (Date.now() - loadTimeMs) / 1000;
    consoleLog.warn('Tried to get secondsConsumingContent before setting loadTimeMs');
    return 0;
  }

  /** Opened again, the same item keeps counting from the first time. */
  async setContentAndLoad(
    topicId: string,
    contentType: ContentType,
    holdConsumption = false,
    actionPlanActivity?: PlanActivity,
    actionPlanId?: string,
    taskId?: string,
  ): Promise<void> {
    // Has to be compared before the state changes below, because afterwards the two ids would be
    // equal.
    const isNew = topicId !== this.state.topicId;
    if (isNew && !topicId.startsWith('CL'))
      consoleLog.warn(`Suspicious topic ID for HealthNewsDetailsViewModel: ${topicId}`);
    const loadTimeMs = isNew ? Date.now() : this.state.loadTimeMs;
    // The plan fields are passed even when undefined, so that an item opened outside a plan does
    // not keep the activity of the one before.
    this.setState({ actionPlanActivity, actionPlanId, contentType, loadTimeMs, taskId, topicId });

    // Opening counts as consuming only for article and video activities. With `holdConsumption`
    // the caller has to call `markContentAsConsumed` itself when the time comes.
    const type = actionPlanActivity?.activityType.toLowerCase();
    if ((type === ActivityType.ARTICLE || type === ActivityType.VIDEO) && !holdConsumption)
      await this.markContentAsConsumed();
  }

  readArticle(id: string, author?: string) {
    return this.latest(() => this.services.activityContentService.getArticle(id, author));
  }

  /**
   * The event carries the content type as `activityType` and the topic as `contentId`. A failed
   * publish rejects, and through `setContentAndLoad` reaches its caller too.
   */
  async markContentAsConsumed(): Promise<void> {
    const { contentType: activityType, topicId: contentId } = this.state;
    if (contentId) await this.services.actionPlansService.publishEvent({ activityType, contentId });
    else consoleLog.warn('Call to markContentAsConsumed when there is no content');
  }

  /** The member is on one activity at a time. */
  async unregisterActiveActivity(): Promise<void> {
    const { actionPlanActivity, actionPlanId, taskId } = this.state;
    if (!actionPlanActivity || !actionPlanId || !taskId) return;
    const { actionPlansService } = this.services;
    const { activeActionPlan } = await actionPlansService.loadMasterData();
    // Without an active plan, or without another activity in it, there is nothing to unregister.
    const other = activeActionPlan?.findOtherActivity(actionPlanActivity.activityId);
    if (other) await actionPlansService.unregisterActivity(other);
  }

  /**
   * Failures end up in `error` instead of being thrown: a refused registration as a text, a thrown
   * one as the error itself. When a plan id is lacking, nothing is registered and no error is set.
   */
  async markArticleActivityAsStarted(): Promise<void> {
    const { actionPlanActivity, actionPlanId, taskId } = this.state;
    const activityId = actionPlanActivity?.activityId;
    this.setState({ error: undefined, loading: true });
    try {
      // The other activity goes first. If unregistering it throws, the new one is not registered.
      await this.unregisterActiveActivity();
      if (activityId && actionPlanId && taskId) {
        const choice = { actionPlanId, activityId, taskId };
        const { isSuccess } = await this.services.actionPlansService.registerActivity(this.mbrUid, choice);
        if (!isSuccess) this.setState({ error: 'Error registering activity' });
      }
    } catch (error) {
      this.setState({ error });
    }
    this.setState({ loading: false });
  }

  async submitTimeTracked(): Promise<void> {
    const { contentType, topicId } = this.state;
    const secondsSpent = this.secondsConsumingContent;
    // Exactly 20 seconds is still too short; 20.5 is sent. A failed send is only logged, so
    // callers need not handle it.
    if (secondsSpent <= READING) {
      consoleLog.debug('Insufficient time', secondsSpent);
      return;
    }
    await this.update({ contentType, isRead: true, secondsSpent, topicId }).catch((error: unknown) =>
      consoleLog.warn('error submitting time', error),
    );
  }

  /** Rejects when the back end did not take it. */
  async save({ contentType, topicId }: Pick<ContentDetail, 'contentType' | 'topicId'>, bookmarked: boolean) {
    const show = (shown: boolean) => {
      // The member may be on another item by now.
      if (this.state.topicId === topicId) this.setState({ bookmarked: shown });
    };
    show(bookmarked);
    try {
      await this.update({ contentType: asContentType(contentType), isSaved: bookmarked, topicId });
    } catch (error) {
      // Undoing shows the opposite value, so callers should pass a real change. The error goes on
      // to the caller, which lets `useHealthNewsCache` take the bookmark back on the lists as
      // well.
      show(!bookmarked);
      throw error;
    }
  }

  /** A second press on the same thumb takes the answer back. Rejects as `save` does. */
  async rate(pressed: Liked): Promise<void> {
    const { contentType, liked: before, topicId } = this.state;
    // Pressing the thumb that is already chosen sends `Liked.NONE`; pressing the other one
    // replaces the answer directly.
    const liked = pressed === before ? Liked.NONE : pressed;
    this.setState({ liked });
    try {
      await this.update({ contentType, thumbStatus: liked, topicId });
    } catch (error) {
      // By now another item may be open, and its answer must not be overwritten with this one's.
      if (this.state.topicId === topicId) this.setState({ liked: before });
      throw error;
    }
  }

  /**
   * Sets the two values that `setContentAndLoad` leaves as they are. It changes only the state and
   * sends nothing.
   */
  setStatus(bookmarked: boolean, liked: Liked): void {
    this.setState({ bookmarked, liked });
  }

  setShowChallengeModal(showChallengeModal: boolean): void {
    this.setState({ showChallengeModal });
  }

  private async update(item: ContentItemUpdate): Promise<void> {
    const { activityContentService, contentHubService } = this.services;
    await contentHubService.updateContentItem(this.mbrUid, { contents: [item] });
    // Reached only when the write went through; a failed one rejects before this and the service
    // forgets nothing.
    activityContentService.forget(item.topicId);
  }
}
