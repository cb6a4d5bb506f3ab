/*
 * Reads the member's plans and the editors' catalogue, joins them into master data and sends the
 * member's changes to the back end. loadMasterData runs both reads side by side, passes them to
 * the transformer and stores the result in `cache`; it does not answer from that cache itself.
 * Registering, rating and updating go through `changing`, which drops the member's data once the
 * request has settled, so the next load reads it again. The catalogue and the videos outlive such
 * a change.
 */
import { findList } from '@core/service';
import { consoleLog } from '@core/utils';
import type { HttpResponse } from '@platform/http';

import {
  ActionPlansApi,
  type ActivityChoice,
  type ActivityUpdateAnswer,
  type FeedbackRecord,
  type PlanListAnswer,
} from '../../clients/ActionPlansApi';
import type { ContentType } from '../../clients/contentTypes';
import { MemberMessagingApi } from '../../clients/MemberMessagingApi';
import type { ServiceParams, ServiceScope } from '../../core/types';
import { DocumentService } from '../../documents/DocumentService';
import type { ActionPlansCmsContent, PlanVideosCmsContent } from '../../documents/types/plans';
import type { ActionPlanMasterData } from '../data/ActionPlanMasterData';
import { NotificationStatus } from '../data/messages';
import { ActionPlansTransformer, type ActionPlanVideos } from './ActionPlansTransformer';

interface Cache {
  /**
   * Absent until a read has succeeded, and again after clearDcsCache.
   */
  actionPlanMasterData?: ActionPlanMasterData;
  /** The member's plans, as they came. */
  dcsData?: PlanListAnswer;
  /**
   * Already transformed, unlike the two raw answers beside it. The first getVideoComponent call
   * fills it.
   */
  dcsVideoData?: ActionPlanVideos;
  /** The editors' catalogue. */
  wcsData?: ActionPlansCmsContent;
}

/**
 * Ignores case, so 'Active' and 'ACTIVE' both count. A plan without a status is not active.
 */
const isActive = ({ status = '' }) => status.toLowerCase() === 'active';

/** The member's action plans. */
export class ActionPlansService {
  /**
   * Reads and clears replace the whole object, so a reference kept from earlier goes stale.
   */
  cache: Cache = {};
  /** A question about the plans is asked once. */
  inAppShown = false;
  /** Of the last message that was read. */
  inAppMsgId = '';

  readonly actionPlansContentService: DocumentService<ActionPlansCmsContent>;
  readonly actionPlansTransformer = new ActionPlansTransformer();
  private readonly actionPlansApi: ActionPlansApi;
  private readonly memberMessagingApi: MemberMessagingApi;
  private readonly serviceParams: ServiceParams;
  private readonly videoContentService: DocumentService<PlanVideosCmsContent>;
  /**
   * The read in flight, if there is one. Callers that arrive before it settles share its promise,
   * and so also its failure.
   */
  private running?: Promise<ActionPlanMasterData>;

  constructor(scope: ServiceScope) {
    const { fetchApi, serviceParams } = scope;
    this.serviceParams = serviceParams;
    this.actionPlansApi = new ActionPlansApi(serviceParams.basePath, fetchApi);
    this.memberMessagingApi = new MemberMessagingApi(serviceParams.basePath, fetchApi);
    this.actionPlansContentService = new DocumentService(scope, 'ENGAGE_ACTION-PLANS_RN_V1', 'actionPlans');
    this.videoContentService = new DocumentService(scope, 'Engage_Action_Plan_Video_Component', '_default', 'default');
  }

  get mbrUid(): string {
    return this.serviceParams.mbrUid;
  }

  /** Reads the member's plans anew, for all who ask meanwhile. */
  loadMasterData(): Promise<ActionPlanMasterData> {
    // Two screens that ask at the same moment cause one set of requests. A call after the read has
    // settled starts a new one.
    if (this.running) return this.running;
    const running = this.readMasterData().finally(() => {
      // clearDcsCache may have dropped this read and a newer one may have begun meanwhile. The
      // comparison keeps the older read from wiping out the newer one when it ends.
      if (this.running === running) this.running = undefined;
    });
    this.running = running;
    return running;
  }

  /** The plans, the active one with its steps. */
  async fetchDcs(stateCd?: string): Promise<PlanListAnswer> {
    const answer = await this.actionPlansApi.actionPlansControllerGetActionPlansV2(this.mbrUid, undefined, stateCd);
    const actionPlans = findList(answer, 'actionPlans');
    // Only the first active plan gets its steps; the others stay as the list gave them.
    const active = actionPlans.find(isActive);
    if (!active) return { ...answer, actionPlans };
    const { actionPlanId } = active;
    const details = await this.fetchActionPlanDetails(actionPlanId);
    const { tasks = [] } = details;
    // An answer with neither tasks nor a plan id is refused. One that has its id but no tasks
    // passes and gives a plan with no steps.
    if (!details.tasks && !details.actionPlanId) throw new Error('The answer is not about a plan');
    // The steps are fetched in parallel, but Promise.all returns them in the order of `tasks`. A
    // single failed step fails the whole read.
    const steps = await Promise.all(tasks.map(({ taskId }) => this.fetchTaskDetails(actionPlanId, taskId)));
    // Compared by identity: of three plans with the second active, the first and third are passed
    // on as the same objects and the second becomes a copy with full tasks.
    return {
      ...answer,
      actionPlans: actionPlans.map((plan) => (plan === active ? { ...plan, tasks: steps } : plan)),
    };
  }

  fetchActionPlanDetails(actionPlanId: string) {
    return this.actionPlansApi.actionPlansControllerGetActionPlansInfo(this.mbrUid, actionPlanId);
  }

  fetchTaskDetails(actionPlanId: string, taskId: string) {
    // The client takes the task id before the plan id, the reverse of this method. Both are
    // strings, so the compiler would not notice a swap.
    return this.actionPlansApi.actionPlansControllerGetActionPlansTaskInfo(this.mbrUid, taskId, actionPlanId);
  }

  fetchWcs(): Promise<ActionPlansCmsContent> {
    return this.actionPlansContentService.getContent();
  }

  async getVideoComponent(): Promise<ActionPlanVideos> {
    // The document is requested only while nothing is stored. If the read fails nothing is
    // assigned, so a later call tries again.
    this.cache.dcsVideoData ??= this.actionPlansTransformer.transformVideosResponse(
      await this.videoContentService.getContent(),
    );
    return this.cache.dcsVideoData;
  }

  async getVideo(key: string) {
    return (await this.getVideoComponent()).videos.get(key);
  }

  /** Puts the member on a plan, in place of the one they are on. */
  registerActionPlan(actionPlanId: string): Promise<HttpResponse> {
    return this.changing(this.actionPlansApi.actionPlansControllerRegisterActionPlan(this.mbrUid, actionPlanId, {}));
  }

  /** From one to five stars. */
  rateActionPlan(actionPlanId: string, ratingFeedback: number): Promise<ActivityUpdateAnswer> {
    const body = { actionPlanId, ratingFeedback };
    return this.changing(this.actionPlansApi.actionPlansControllerUpdateActionPlan(this.mbrUid, body));
  }

  registerActivity(mbrUid: string, body: ActivityChoice): Promise<{ isSuccess: boolean }> {
    return this.changing(this.actionPlansApi.actionPlansControllerRegisterActivity(mbrUid, body));
  }

  unregisterActivity({ actionPlanId, activityId, taskId }: ActivityChoice): Promise<HttpResponse> {
    return this.changing(
      this.actionPlansApi.actionPlansControllerUnregisterActivity(this.mbrUid, actionPlanId, taskId, activityId),
    );
  }

  updateActivity(body: ActivityChoice & { feedback: FeedbackRecord[] }): Promise<ActivityUpdateAnswer> {
    return this.changing(this.actionPlansApi.actionPlansControllerUpdateActivity(this.mbrUid, body));
  }

  /** The member has opened some content of a plan. */
  publishEvent(body: { activityType: ContentType; contentId: string }): Promise<HttpResponse> {
    // Not wrapped in `changing`, so the plans in the cache stay.
    return this.actionPlansApi.actionPlansControllerActionPlansEventPublisher(this.mbrUid, body, { unattended: true });
  }

  /** The catalogue stays. */
  clearDcsCache(): void {
    // Lists what survives; a field added to Cache is dropped here unless it is named too.
    this.cache = { dcsVideoData: this.cache.dcsVideoData, wcsData: this.cache.wcsData };
    // Without this, the next load would join a read that began before the change.
    this.running = undefined;
  }

  /** Reports the member's answer to the message. Nobody waits for it. */
  triggerInAppKafka(statusCode: string = NotificationStatus.ACTEDUPON): void {
    const messageId = this.inAppMsgId.trim();
    // With no message id, or one made of blanks, nothing is sent.
    if (!messageId) return;
    this.memberMessagingApi
      .memberMessageFeedbackControllerMemberMessageEventPublisher(
        this.mbrUid,
        { isRead: 'true', messageId, statusCode },
        { unattended: true },
      )
      .catch((error: unknown) => consoleLog.warn('Error Triggering Kafka API ', error));
  }

  private async readMasterData(): Promise<ActionPlanMasterData> {
    const { stateLob } = this.serviceParams;
    // These requests stand outside the try, so a failed one does not make the service forget a
    // catalogue that arrived intact.
    const [dcsData, wcsData] = await Promise.all([this.fetchDcs(stateLob || undefined), this.fetchWcs()]);
    try {
      const actionPlanMasterData = this.actionPlansTransformer.transformActionPlanMasterData(dcsData, wcsData);
      // Assigned after the transform has succeeded, so a failure leaves the former cache in place.
      // The spread carries the videos over.
      this.cache = { ...this.cache, actionPlanMasterData, dcsData, wcsData };
      return actionPlanMasterData;
    } catch (error) {
      // The catalogue may have come incomplete. The next attempt reads it anew.
      this.actionPlansContentService.forget();
      throw error;
    }
  }

  /** What was read before or during a change is out of date, even if the change fails half-way. */
  private async changing<Answer>(change: Promise<Answer>): Promise<Answer> {
    try {
      // The `await` matters: a plain `return change` would run the finally block at once, while
      // the request is still open. As it stands, the cache is cleared after the change settles and
      // before the caller gets the answer, so a reload right afterwards starts a fresh read.
      return await change;
    } finally {
      this.clearDcsCache();
    }
  }
}
