/*
 * Gets recommended action items from the engine and reports to it what the member saw and pressed.
 * Reads choose their parameters and ordering from feature flags and origin, then go through an
 * adapter; a failed read becomes a result instead of a rejection. Reports of events and
 * interactions carry the session id, which is cached along with the list of wanted tags. Reports
 * about items also refresh the item lists, and emulation holds back nearly all reports.
 */
import { SimpleCache } from '@core/cache';
import { CoreFeatures } from '@core/features';
import { watchMember } from '@core/lifecycle';
import { Dashboard } from '@core/models';
import { refreshAfter } from '@core/service';

import {
  GET_ACTION_ITEMS_INTERACTION_TAGS,
  GET_PERSONALIZATION_SESSION_ID,
  GET_RECOMMENDED_ACTION_ITEMS,
  PUBLISH_ACTION_ITEM_EVENT,
  PUBLISH_ACTION_ITEM_INTERACTION,
  PUBLISH_IMPRESSION_ACTION_ITEMS_EVENT,
  UPDATE_PERSONALIZATION_SESSION_ID,
} from '../endpoints';
import { CommercialGetActionItemsAdapter } from './actionItemsAdapter';
import {
  CommercialGetInteractionTagsAdapter,
  CommercialPublishActionItemEventAdapter,
  CommercialPublishActionItemInteractionAdapter,
  CommercialPublishImpressionEventAdapter,
} from './eventAdapters';
import { PersonalizationService } from './PersonalizationService';
import type {
  ActionEventRequest,
  ActionItem,
  ActionItemsResult,
  ActionType,
  DuplicatePrePrompt,
  ImpressionRequest,
  PersonalizationSession,
} from './types';

const { Origin, Status } = Dashboard.ActionItem;

/**
 * The same id fields that a loaded result carries, so the assistant's fallback after a failure has
 * the same shape.
 */
const NO_IDS = {
  nbaExperimentationId: '',
  nbaModelId: '',
  nbaResponseId: '',
  nbaRootResponseId: '',
  personFactsLastUpdatedTimestamp: '',
  personalizedSessionId: '',
};

export class CommercialPersonalizationService extends PersonalizationService {
  private readonly sessionCache = new SimpleCache<PersonalizationSession>();
  private readonly tagsCache = new SimpleCache<string[]>();
  private readonly adapters = {
    actionItems: new CommercialGetActionItemsAdapter(),
    event: new CommercialPublishActionItemEventAdapter(),
    impression: new CommercialPublishImpressionEventAdapter(),
    interaction: new CommercialPublishActionItemInteractionAdapter(),
    interactionTags: new CommercialGetInteractionTagsAdapter(),
  };

  async getRecommendedActionItems(
    actionType: ActionType,
    origin: Dashboard.ActionItem.Origin,
    staticItems: readonly ActionItem[] = [],
    duplicates: readonly DuplicatePrePrompt[] = [],
  ): Promise<ActionItemsResult> {
    const { features } = this.context;
    const isAssistant = origin === Origin.GEN_AI;
    // The first flag stops recommendations for every origin, the second for the assistant alone.
    // With either in force the caller gets its own items back without a request, which for a list
    // without static items means an empty one.
    const isOnboarding =
      features.isEnabled(CoreFeatures.GENERATIVE_AI_ONBOARDING) ||
      (isAssistant && features.isEnabled(CoreFeatures.GENERATIVE_AI_RENEWALS_ONBOARDING));
    if (isOnboarding) return { items: [...staticItems] };

    // Both flags are needed. With seeds on, the engine's own order is kept, since `sort` is
    // `!seeds` below; that holds for FIND_CARE too, though it asks for no rules version.
    const seeds = features.isEnabled(CoreFeatures.DYNAMIC_SEEDS) && features.isEnabled(CoreFeatures.WELCOME_DASHBOARD);
    const params = {
      actionType,
      nbaDestination: origin,
      ...(seeds && origin !== Origin.FIND_CARE && { rulesVersion: '2' }),
    };
    const adapter = this.adapters.actionItems;
    // Covers the conversion as well as the call, so a malformed body ends in the same fallback as
    // a failed request.
    try {
      const body = await this.serviceProvider.callService(GET_RECOMMENDED_ACTION_ITEMS.setParams(params));
      return isAssistant
        ? adapter.transformPrePrompts(body, staticItems, duplicates)
        : adapter.transformResponse(body, { sort: !seeds });
    } catch {
      // The assistant still has its own questions to show, so its result isn't marked as failed.
      // Other origins get `hasFailed`, which `loadActionItems` turns into a rejection.
      return isAssistant ? { ...NO_IDS, items: [...staticItems] } : adapter.handleNBAError();
    }
  }

  async publishActionItemEvent(request: ActionEventRequest) {
    // Archiving an item is the one report that goes through under emulation; an acknowledgement of
    // the same item, or an event without an id, is dropped.
    const isRemoval = 'id' in request && request.eventAction === Status.ARCHIVED;
    if (this.isEmulated && !isRemoval) return;
    const body = this.adapters.event.transformRequest(request, await this.getSessionID());
    // An event without an id changes no item, so the lists are left as they are. One about an item
    // names both reads, because screens may hold either.
    await refreshAfter(
      () => this.serviceProvider.callService(PUBLISH_ACTION_ITEM_EVENT, body),
      ...('id' in request ? [this.getRecommendedActionItems, this.loadActionItems] : []),
    );
  }

  async publishImpressionItemEvent(request: ImpressionRequest) {
    if (this.isEmulated) return;
    const body = this.adapters.impression.transformRequest(request);
    await this.serviceProvider.callService(PUBLISH_IMPRESSION_ACTION_ITEMS_EVENT, body);
  }

  async publishActionItemInteraction(tag: string) {
    if (this.isEmulated) return;
    // Must be taken before the first await: it is asked again once the lookups are done, and a
    // logout in between has to count.
    const hasMemberLeft = watchMember();
    // Both lookups run side by side and are cached, so several presses at once share one fetch of
    // each.
    const [sessionId, isWanted] = await Promise.all([this.getSessionID(), this.isValidInteractionTag(tag)]);
    // Without the second check, a press that signs the member out would be sent after their
    // session has ended.
    if (!isWanted || hasMemberLeft()) return;
    const body = this.adapters.interaction.transformRequest(tag, sessionId);
    await refreshAfter(
      () => this.serviceProvider.callService(PUBLISH_ACTION_ITEM_INTERACTION, body),
      this.getRecommendedActionItems,
      this.loadActionItems,
    );
  }

  getInteractionTags() {
    return this.tagsCache.getCachedOrExecute(async () => {
      const body = await this.serviceProvider.callService(GET_ACTION_ITEMS_INTERACTION_TAGS);
      return this.adapters.interactionTags.transformResponse(body);
    });
  }

  getPersonalizationSession() {
    return this.sessionCache.getCachedOrExecute(() => this.serviceProvider.callService(GET_PERSONALIZATION_SESSION_ID));
  }

  async updatePersonalizedSessionId() {
    // Clears the cached session along with the update, so the next report fetches the new id.
    await this.sessionCache.executeAndClear(() => this.serviceProvider.callService(UPDATE_PERSONALIZATION_SESSION_ID));
  }

  /** A representative may only read, and would get an alert for every report that is sent in passing. */
  private get isEmulated(): boolean {
    return Boolean(this.context.state?.memberContext?.emulation);
  }

  private async getSessionID(): Promise<string> {
    return (await this.getPersonalizationSession()).personalizedSessionId;
  }

  private async isValidInteractionTag(tag: string): Promise<boolean> {
    return (await this.getInteractionTags()).includes(tag);
  }
}
