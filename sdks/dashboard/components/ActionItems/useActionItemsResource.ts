import { useCallback } from 'react';

import { resourceCache, useAsyncResource } from '@core/sdk';

import type { ActionItemsResult, ActionType } from '../../contract';
import { useDashboardContextOnly, useOriginContext } from '../../DashboardContext';
import { useDestinations } from '../../hooks/useDestinations';

/** One list of the surface. Its reader throws for a failed load, which must not read as "all caught up". */
export function useActionItemsResource(actionType: ActionType) {
  const { getRecommendedActionItems } = useDashboardContextOnly().personalizationService;
  const origin = useOriginContext();
  const { canOpen } = useDestinations();
  const [readResult, update] = useAsyncResource(getRecommendedActionItems, actionType, origin);

  const read = useCallback((): ActionItemsResult => {
    const result = readResult();
    if (result.hasFailed) throw new Error('The action items could not be loaded');
    return { ...result, items: result.items.filter(canOpen) };
  }, [canOpen, readResult]);

  const reload = useCallback(() => {
    resourceCache(getRecommendedActionItems).delete(actionType, origin);
    update(actionType, origin);
  }, [actionType, getRecommendedActionItems, origin, update]);

  return { read, reload };
}
