/*
 * Builds the request bodies for the engine's reports and flattens its tag lists. Each adapter only
 * reshapes what it is given; the service supplies the session id where it isn't part of the
 * request.
 */
import { Dashboard } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { ActionEventRequest, ImpressionRequest } from './types';
import type { InteractionTagsResponse } from './wire';

export class CommercialPublishActionItemEventAdapter extends AbstractAdapter {
  transformRequest(request: ActionEventRequest, personalizedSessionId: string) {
    // An `id` marks a report about an item; otherwise only the event's name is known, and the item
    // fields stay undefined.
    const item = 'id' in request ? request : undefined;
    // Without an `eventAction` the report counts as acknowledged. The status goes out in lower
    // case, so the enum's own spelling must not be compared with what is sent.
    return {
      actionId: 'id' in request ? request.id : request.event,
      actionTaken: (item?.eventAction ?? Dashboard.ActionItem.Status.ACKNOWLEDGED).toLowerCase(),
      nbaCategory: item?.category,
      nbaDestination: request.origin,
      nbaResponseId: item?.responseId,
      nbaSubCategory: item?.subcategory,
      nbaSubDestination: request.subOrigin ?? '',
      personalizedSessionId,
    };
  }
}

export class CommercialPublishImpressionEventAdapter extends AbstractAdapter {
  transformRequest({ actions: [action], ...request }: ImpressionRequest) {
    // An empty `actions` list throws here, before the service makes its call.
    if (!action) throw new Error('something went wrong while getting actions data from impression request');
    // Scores and display positions go out as strings, so a position of 1 is sent as '1'; the
    // likelihood is passed on as it came.
    return {
      actions: [
        {
          actionList: action.actionList.map(({ id, likelihoodscore, relevancyscore, uiDisplayOrder }) => ({
            id,
            likelihoodscore,
            relevancyscore: String(relevancyscore),
            uiDisplayOrder: String(uiDisplayOrder),
          })),
          nbaCategory: action.category,
          nbaDestination: action.destination,
          nbaExperimentationId: action.experimentationId,
          nbaModelId: action.modelId,
          nbaResponseId: action.responseId,
          nbaSubCategory: action.subCategory,
          nbaSubDestination: action.subDestination,
        },
      ],
      nbaResponseId: request.responseId,
      personFactsLastUpdatedTMS: request.personFactsLastUpdatedTimestamp,
      personalizedSessionId: request.sessionId,
    };
  }
}

export class CommercialPublishActionItemInteractionAdapter extends AbstractAdapter {
  transformRequest(analyticTag: string, personalizedSessionId: string) {
    return { analyticTag, personalizedSessionId };
  }
}

export class CommercialGetInteractionTagsAdapter extends AbstractAdapter {
  /**
   * Any of the three lists may be absent. With `analyticsAction: ['pressed']` and `navigation:
   * ['went']` the result is ['pressed', 'went'].
   */
  transformResponse({ analyticsAction = [], analyticsState = [], navigation = [] }: InteractionTagsResponse): string[] {
    return [...analyticsAction, ...analyticsState, ...navigation];
  }
}
