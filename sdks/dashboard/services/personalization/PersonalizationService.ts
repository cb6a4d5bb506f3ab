import type { CoreFeatures, Features } from '@core/features';
import type { Dashboard } from '@core/models';
import { AbstractService, type BaseServiceContext } from '@core/service';

import type {
  ActionEventRequest,
  ActionItem,
  ActionItemsResult,
  ActionType,
  DuplicatePrePrompt,
  ImpressionRequest,
  PersonalizationSession,
} from './types';

export interface PersonalizationContext extends BaseServiceContext {
  features: Features<CoreFeatures>;
}

/** The member's next best actions, and the reports of what the member saw and did. */
export abstract class PersonalizationService<
  TContext extends PersonalizationContext = PersonalizationContext,
> extends AbstractService<TContext> {
  /** The last two arguments are for the assistant's suggestions. Never rejects. */
  abstract getRecommendedActionItems(
    actionType: ActionType,
    origin: Dashboard.ActionItem.Origin,
    staticItems?: readonly ActionItem[],
    duplicates?: readonly DuplicatePrePrompt[],
  ): Promise<ActionItemsResult>;

  /** The same for a list on screen. It rejects after a failed load, which must not read as "all caught up". */
  async loadActionItems(actionType: ActionType, origin: Dashboard.ActionItem.Origin): Promise<ActionItemsResult> {
    const result = await this.getRecommendedActionItems(actionType, origin);
    if (result.hasFailed) throw new Error('The action items could not be loaded');
    return result;
  }

  /** Whether there is an engine to hear of what the member does. Without one, publishing fails. */
  readonly hasEngine: boolean = true;
  abstract publishActionItemEvent(request: ActionEventRequest): Promise<void>;
  abstract publishImpressionItemEvent(request: ImpressionRequest): Promise<void>;
  abstract publishActionItemInteraction(tag: string): Promise<void>;
  /** The analytics tags that the engine wants to hear of. */
  abstract getInteractionTags(): Promise<string[]>;
  abstract getPersonalizationSession(): Promise<PersonalizationSession>;
  abstract updatePersonalizedSessionId(): Promise<void>;
}
