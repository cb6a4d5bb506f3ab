import { useCallback } from 'react';

import { type ResourceReader, useAsyncResource } from '@core/sdk';

import type { ActionItemsResult, ActionType } from '../../contract';
import { useDashboardContextOnly, useOriginContext } from '../../DashboardContext';
import { useDestinations } from '../../hooks/useDestinations';

/** One list of the surface. */
export function useActionItemsResource(actionType: ActionType): ResourceReader<ActionItemsResult> {
  const { loadActionItems } = useDashboardContextOnly().personalizationService;
  const { canOpen } = useDestinations();
  const [readResult] = useAsyncResource(loadActionItems, actionType, useOriginContext());
  return useCallback(() => {
    const result = readResult();
    return { ...result, items: result.items.filter(canOpen) };
  }, [canOpen, readResult]);
}
