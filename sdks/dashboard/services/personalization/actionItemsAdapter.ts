/*
 * Turns the engine's answer into action items and orders them. Each entry is converted with
 * defaults for absent or unknown values, then either sorted by relevancy or left in the engine's
 * order. For the assistant, the converted list is also cleared of repeats and followed by the
 * static questions. The sort order is exported, so other lists can follow it.
 */
import { Dashboard, isOfEnumType } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import type { ActionItem, ActionItemsResult, DuplicatePrePrompt } from './types';
import type { ActionItemDTO, ActionItemsResponse } from './wire';

const { Category, LinkType, Status, Subcategory } = Dashboard.ActionItem;

const isCategory = isOfEnumType(Category);
const isLinkType = isOfEnumType(LinkType);
const isStatus = isOfEnumType(Status);
const isSubcategory = isOfEnumType(Subcategory);

/**
 * Highest weight first, with the likelihood deciding ties. Likelihoods are strings and are
 * compared as numbers, so '10' comes before '9'.
 */
export const byRelevancy = (a: ActionItem, b: ActionItem) =>
  b.relevancyWeight - a.relevancyWeight || Number(b.likelihoodScore) - Number(a.likelihoodScore);

/**
 * Unknown categories and subcategories are dropped, whereas an unknown link type or status gets a
 * default, because an item needs both. A relevancy score that is missing or not a number becomes
 * 0, which keeps NaN out of the sort.
 */
function toActionItem({ link, nbaCategory, nbaSubCategory, status, updatedOn, ...action }: ActionItemDTO): ActionItem {
  return {
    category: isCategory(nbaCategory) ? nbaCategory : undefined,
    content: action.body,
    contentCTA: action.callToAction,
    destination: { parameters: link?.parameters, route: link?.url ?? '' },
    headerContent: action.header ?? '',
    id: action.actionId,
    isDismissible: action.isDismissible ?? false,
    likelihoodScore: action.likelihoodscore ?? '0',
    linkType: isLinkType(link?.type) ? link.type : LinkType.APP_LINK,
    relevancyWeight: Number(action.relevancyscore) || 0,
    status: isStatus(status) ? status : Status.PENDING,
    subcategory: isSubcategory(nbaSubCategory) ? nbaSubCategory : undefined,
    updatedOn: updatedOn ? new Date(updatedOn) : undefined,
  };
}

export class CommercialGetActionItemsAdapter extends AbstractAdapter {
  transformResponse(body: ActionItemsResponse, { sort }: { sort: boolean }): ActionItemsResult {
    const items = findList(body, 'actionList', 'nbaResponseId', 'personalizedSessionId').map(toActionItem);
    return {
      items: sort ? items.sort(byRelevancy) : items,
      nbaExperimentationId: body.nbaExperimentationId,
      nbaModelId: body.nbaModelId,
      nbaResponseId: body.nbaResponseId,
      nbaRootResponseId: body.nbaRootResponseId,
      personFactsLastUpdatedTimestamp: body.personFactsLastUpdatedTMS,
      personalizedSessionId: body.personalizedSessionId,
    };
  }

  /** The assistant's suggestions: the recommended questions, less those that repeat one of ours, and then ours. */
  transformPrePrompts(
    body: ActionItemsResponse,
    staticItems: readonly ActionItem[],
    duplicates: readonly DuplicatePrePrompt[],
  ): ActionItemsResult {
    // Left unsorted, so the suggestions keep the engine's order whatever the flags say.
    const result = this.transformResponse(body, { sort: false });
    const staticIds = new Set(staticItems.map(({ id }) => id));
    // An item repeats ours if it has the same id, or if a row matches both its id and its exact
    // text and names a static item present here. Once the engine rewords a question, its row no
    // longer applies.
    const isRepeat = ({ content, id }: ActionItem) =>
      staticIds.has(id) ||
      duplicates.some(
        (row) => row.dynamicActionId === id && row.dynamicContent === content && staticIds.has(row.staticActionId),
      );
    return { ...result, items: [...result.items.filter((item) => !isRepeat(item)), ...staticItems] };
  }

  /**
   * Marks the failure, so that an empty list can be told from a member with nothing left to do.
   */
  handleNBAError(): ActionItemsResult {
    return { hasFailed: true, items: [] };
  }
}
