import { createContext, type ReactNode, useImperativeHandle, useState } from 'react';

import { useRefocusEffect, useRequiredContext } from '@core/hooks';
import { Dashboard } from '@core/models';
import { resourceCache, type ResourceReader, waitForAsyncResource } from '@core/sdk';

import { type ActionItem, type ActionItemsResult, DASHBOARD_TAGS } from '../../contract';
import { useDashboardContextOnly, useOriginContext } from '../../DashboardContext';
import { useDestinations } from '../../hooks/useDestinations';
import { getPageNumberOfActionItem } from './PaginationContext';
import { useActionItemsResource } from './useActionItemsResource';

const { Status } = Dashboard.ActionItem;
const TAGS = DASHBOARD_TAGS.ACTIONS.ACTION_ITEMS;

interface ActionItemsContextValue {
  actionItemsReader: ResourceReader<ActionItemsResult>;
  /** Since the member came to the screen. */
  hasRemovedItem: boolean;
  /** The item whose removal waits for the member's confirmation. */
  itemToRemove: ActionItem | undefined;
  onActionItemPress: (item: ActionItem, index?: number) => void;
  onDeleteActionItemPress: (item: ActionItem) => void;
  onRemovalEnd: () => void;
  removeActionItem: (item: ActionItem) => Promise<void>;
}

const ActionItemsContext = createContext<ActionItemsContextValue | undefined>(undefined);

export function useActionItemsContext(): ActionItemsContextValue {
  return useRequiredContext(
    ActionItemsContext,
    'useActionItemsContext must be used within an ActionItemsContextWrapper',
  );
}

/** Starts loading the surface's current list, and holds what its rows can do. */
export function ActionItemsContextWrapper({ children }: { children: ReactNode }) {
  const { logger, metrics, personalizationService, refreshSeedsRef } = useDashboardContextOnly();
  const { loadActionItems } = personalizationService;
  const origin = useOriginContext();
  const { open } = useDestinations();
  const read = useActionItemsResource('current');
  const [itemToRemove, setItemToRemove] = useState<ActionItem>();
  const [hasRemovedItem, setHasRemovedItem] = useState(false);
  useImperativeHandle(refreshSeedsRef, () => () => resourceCache(loadActionItems).clear(), [loadActionItems]);
  // The member may have done elsewhere what an item asks for.
  useRefocusEffect(() => {
    setHasRemovedItem(false);
    resourceCache(loadActionItems).clear({ isUncertain: true });
  });

  async function publish({ category, id, subcategory }: ActionItem, eventAction: Dashboard.ActionItem.Status) {
    const { nbaResponseId: responseId } = await waitForAsyncResource(read);
    await personalizationService.publishActionItemEvent({ category, eventAction, id, origin, responseId, subcategory });
  }

  const value: ActionItemsContextValue = {
    actionItemsReader: read,
    hasRemovedItem,
    itemToRemove,
    onActionItemPress(item, index = 0) {
      metrics.trackAction(TAGS.openItem(item.id), { page: getPageNumberOfActionItem(index) });
      if (personalizationService.hasEngine) {
        publish(item, Status.ACKNOWLEDGED).catch((error) => logger.debug('An opened item was not reported', { error }));
      }
      open(item);
    },
    onDeleteActionItemPress: setItemToRemove,
    onRemovalEnd: () => setItemToRemove(undefined),
    removeActionItem(item) {
      metrics.trackAction(TAGS.removeItem(item.id));
      setHasRemovedItem(true);
      return publish(item, Status.ARCHIVED);
    },
  };

  return <ActionItemsContext value={value}>{children}</ActionItemsContext>;
}
