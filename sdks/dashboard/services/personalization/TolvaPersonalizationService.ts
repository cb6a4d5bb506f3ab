/*
 * Builds the Tolva action items from a fixed configuration instead of asking an engine. Each entry
 * must have its flag on and pass its profile check, if it has one; what remains is given its
 * header text and sorted by weight. The assistant gets only its own static questions. Publishing
 * and session methods are not implemented, which `hasEngine` tells callers beforehand.
 */
import { formatDate, formatLabel } from '@core/format';
import { Dashboard } from '@core/models';
import { notImplemented } from '@core/service';
import { consoleLog } from '@core/utils';

import { byRelevancy } from './actionItemsAdapter';
import { type PersonalizationContext, PersonalizationService } from './PersonalizationService';
import { tolvaActionItemConfig, type TolvaActionItemEntry } from './tolvaActionItemConfig';
import type { ActionItem, ActionItemsResult, ActionType } from './types';

const { LinkType, Status } = Dashboard.ActionItem;

interface TolvaPersonalizationContext extends PersonalizationContext {
  content: { personalization: { actionItems: { staticActionItems: Partial<Record<string, string>> } } };
}

/** This line has no engine: its action items are a fixed list, switched by flags. */
export class TolvaPersonalizationService extends PersonalizationService<TolvaPersonalizationContext> {
  async getRecommendedActionItems(
    _actionType?: ActionType,
    origin?: Dashboard.ActionItem.Origin,
    staticItems: readonly ActionItem[] = [],
  ): Promise<ActionItemsResult> {
    if (origin === Dashboard.ActionItem.Origin.GEN_AI) return { items: [...staticItems] };
    const { features } = this.context;
    // An entry without an `enabled` check counts as enabled once its flag is on; `??` keeps a
    // check's `false` as it is.
    const items = tolvaActionItemConfig
      .filter(({ contentKey, enabled }) => features.isEnabled(contentKey) && (enabled?.(this.profile) ?? true))
      .map(this.buildActionItem);
    // Sorting in place is fine here, as filter and map have made a new array and the shared
    // configuration keeps its order.
    return { items: items.sort(byRelevancy) };
  }

  async getInteractionTags(): Promise<string[]> {
    // With no tags wanted, a caller that checks this list first finds nothing to report.
    return [];
  }

  override readonly hasEngine = false;
  getPersonalizationSession = notImplemented;
  publishActionItemEvent = notImplemented;
  publishActionItemInteraction = notImplemented;
  publishImpressionItemEvent = notImplemented;
  updatePersonalizedSessionId = notImplemented;

  private get profile() {
    // Falls back to an empty profile so that the checks can still run: a renewal notice then stays
    // off, while the missing-doctor item may show.
    return this.context.state?.memberContext?.profile ?? {};
  }

  private getActionItemHeaderContent(key: string): string {
    // A missing text is logged and leaves the header blank; the item itself stays in the list.
    const header = this.context.content.personalization.actionItems.staticActionItems[key];
    if (!header) consoleLog.warn(`Action item header content not found for key: ${key}`);
    return header ?? '';
  }

  private buildActionItem({
    category,
    contentKey,
    parameters,
    relevancyWeight,
    route,
  }: TolvaActionItemEntry): ActionItem {
    const renewalDate = formatDate(this.profile.renewalDate);
    // The content key doubles as the id, so it must be unique in the configuration. Every item
    // gets the same likelihood, so equal weights keep their configured order.
    return {
      category,
      contentKey,
      destination: { parameters: parameters && { ...parameters }, route },
      headerContent: formatLabel(this.getActionItemHeaderContent(contentKey), { renewalDate }),
      id: contentKey,
      isDismissible: false,
      likelihoodScore: '1',
      linkType: LinkType.APP_LINK,
      relevancyWeight,
      status: Status.PENDING,
    };
  }
}
