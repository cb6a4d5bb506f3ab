/*
 * Decides whether to show the member a message about their plan, words it, and handles the button
 * they press. Loading reads the plans first, then the content document, whose query fetches the
 * message. The message is shown only if its status and age allow it and none has been shown
 * before. The service carries the shown flag and the message id, while the content and the message
 * live in the extra state, where navigation and analytics read them.
 */
import { EngagementRoutes } from '../../contract';
import { failWith } from '../../core/ApiFailure';
import type { EngageMessagingCmsContent, NudgeLabels } from '../../documents/types/plans';
import { TAVRIN_ANALYTICS } from '../../tags';
import { getActivityLink } from '../data/activityLink';
import { type EngageMessage, NotificationStatus, NotificationType } from '../data/messages';
import { ActionPlanBaseViewModel } from './ActionPlanBaseViewModel';

interface InAppState {
  content?: NudgeLabels;
  msg?: EngageMessage;
  showMsg: boolean;
}

/** Asks how the plan is going, or invites the member to choose one. */
export class ActionPlanInAppViewModel extends ActionPlanBaseViewModel<InAppState> {
  getInitialExtra(): InAppState {
    return { showMsg: false };
  }

  get inAppState(): InAppState {
    return this.extraState;
  }

  override async load(): Promise<boolean> {
    // The message speaks to the member, and not to a representative.
    if (this.service.inAppShown || this.isEmulatedUser) {
      this.updateExtraState({ showMsg: false });
      return false;
    }
    // The plans must be in the state before getMessage runs, as it words the message from the
    // active plan.
    if (!(await super.load())) return false;
    return this.read(async () => {
      const message = await this.getMessage();
      // The extra state is read after the message has arrived, so changes made during the wait
      // survive. A result with only content leaves msg and showMsg as they were.
      return { extra: { ...this.extraState, ...message } };
    });
  }

  async getContent(): Promise<EngageMessagingCmsContent['default']> {
    const document = await this.services.actionPlanInAppContentService
      .getContent()
      .catch(failWith('Error in getting RN_EngageMessaging Content'));
    return document.default;
  }

  private async getMessage(): Promise<Partial<InAppState>> {
    // The labels, the query and the day limits all come from the same document, so the placeholder
    // in queryMcid has to match the text used in its query.
    const { labels: content, query } = await this.getContent();
    const { inAppService } = this.services;
    const msg = await inAppService.getActionPlanInAppData(query, content.queryMcid);
    if (!msg) return { content };
    // Noted before the checks below, so it is set even for a message that is then held back.
    this.service.inAppMsgId = msg.id;

    const { notificationIntent, status } = msg;
    const { ngnaDaysLimit, npDaysLimit } = content;
    const numberOfDays = inAppService.getNumberOfDays(msg.lastUpdatedTms);
    // The age counts from the message's last update. With a limit of "7", a message of 6 days is
    // held back and one of 7 days passes.
    if (!inAppService.statusCheck(status?.code, notificationIntent, numberOfDays, npDaysLimit, ngnaDaysLimit))
      return { content };
    const { activeActionPlan } = this.state;
    // This count starts at the creation of the plan, not at the message's last update, so the days
    // named in the text can differ from numberOfDays.
    const desc =
      activeActionPlan && notificationIntent === NotificationType.NO_PROGRESS
        ? inAppService.transformDesc(msg.desc, activeActionPlan.createdTMS, npDaysLimit)
        : msg.desc;
    // The flag is read again here, since a message may have been shown while the calls above were
    // running.
    return { content, msg: { ...msg, desc, numberOfDays }, showMsg: !this.service.inAppShown };
  }

  /** No other comes back for as long as the member stays. */
  msgShown(): void {
    // A later load checks this flag first and returns before it reads anything.
    this.service.inAppShown = true;
    this.updateExtraState({ showMsg: false });
    this.engagement.config.contextLink.hideInAppModal?.();
  }

  triggerKafkaEvent(statusCode: string): void {
    this.service.triggerInAppKafka(statusCode);
  }

  handleNavigation(statusCode: string, buttonText: string, notificationType: string): void {
    if (statusCode === NotificationStatus.RETRIGGER) return;
    const { content } = this.extraState;
    if (notificationType === NotificationType.NO_GOAL_NO_ACTIONPLAN) {
      if (buttonText !== content?.yesBtn) return;
      this.navigate(EngagementRoutes.ACTION_PLAN_SELECT);
    }
    const { activeActionPlan: plan, activeActivity } = this.state;
    // The branches below all need the active plan, so without its id nothing further opens.
    if (!plan?.actionPlanId) return;
    const { actionPlanId, activityType, currentActivityId, currentTaskId, referenceId } = plan;
    // The activity's own reference goes before the plan's, and an empty one is passed over as well
    // as a missing one.
    const topicId = activeActivity?.referenceId || referenceId;

    if (statusCode !== NotificationStatus.ACTEDUPON) this.navigate(EngagementRoutes.ACTION_PLAN_SELECT);
    else if (buttonText.includes(content?.tryDifferent ?? '')) this.navigate(EngagementRoutes.ACTION_PLAN_CHANGE);
    else if (topicId) {
      const [route, params] = getActivityLink({
        actionPlanId,
        activityId: currentActivityId,
        activityType: activityType || (activeActivity?.activityType ?? ''),
        inProgress: true,
        referenceId: referenceId || topicId,
        taskId: currentTaskId,
      });
      this.navigate(route, { params: { ...params, fromInAppModal: true, topicId } });
    } else if (!currentTaskId) this.navigate(EngagementRoutes.ACTION_PLAN_SELECT);
    else if (currentTaskId === content?.planLevelFeedback) this.navigate(EngagementRoutes.ACTION_PLAN_RATE);
    else this.navigate(EngagementRoutes.ACTION_PLAN_STEP, { params: { stepId: currentTaskId } });
  }

  trackAnalytics(buttonText: string, { NGNA, NP }: NudgeLabels['mobileAnalytics']): void {
    const { content, msg } = this.extraState;
    const has = (label = '') => buttonText.includes(label);
    const tagOfPlan = () => {
      if (has(content?.tryDifferent)) return NP.different;
      return has(content?.needMoreTime) ? NP.time : NP[buttonText];
    };
    // Some buttons are recognised by a label within their text; the rest use their full text as
    // the key. A text without an entry gives no tag, and nothing is tracked.
    const tag =
      msg?.notificationIntent === NotificationType.NO_GOAL_NO_ACTIONPLAN
        ? has(content?.later)
          ? NGNA.later
          : NGNA[buttonText]
        : tagOfPlan();
    if (tag) this.track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, tag);
  }
}
