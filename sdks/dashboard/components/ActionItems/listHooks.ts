import { useState } from 'react';

import { Dashboard } from '@core/models';
import { useFocusAfterRemoval } from '@ui';

import { type ActionItem, DASHBOARD_TAGS, DashboardFeatures } from '../../contract';
import { useDashboardContextOnly, useDashboardContext, useOriginContext } from '../../DashboardContext';
import { useDestinations } from '../../hooks/useDestinations';
import { useActionItemsContext } from './ActionItemsContext';
import { ActionItemsTab, usePagination } from './PaginationContext';
import { useActionItemsResource } from './useActionItemsResource';

const { Status } = Dashboard.ActionItem;
const TAGS = DASHBOARD_TAGS.ACTIONS.ACTION_ITEMS;

/** How many items the card on the home screen shows. */
const MAX_ACTION_ITEMS = 3;

export interface ListProps {
  onActionItemUpdate?: (status: Dashboard.ActionItem.Status) => void;
}

/** The card's short list and its way into the drawer. Suspends until the list has loaded. */
export function useActionItemsCardContentCommon() {
  const { content, features, metrics } = useDashboardContext('actionItems');
  const [showActionItemDrawer, setShowActionItemDrawer] = useState(false);
  const { actionItemsReader, hasRemovedItem } = useActionItemsContext();
  const actionItems = actionItemsReader().items;
  return {
    actionItems,
    content,
    hasRemovedItem,
    isViewAllButtonEnabled:
      features.isEnabled(DashboardFeatures.MANAGE_ALL_ACTION_ITEMS) || actionItems.length > MAX_ACTION_ITEMS,
    onActionItemsDrawerClosePress: () => setShowActionItemDrawer(false),
    onViewAllPress(tag: string) {
      metrics.trackAction(tag);
      setShowActionItemDrawer(true);
    },
    showActionItemDrawer,
  };
}

export function useWidgetActionItems() {
  const { actionItemsReader, onActionItemPress, onDeleteActionItemPress } = useActionItemsContext();
  return {
    actionItems: actionItemsReader().items,
    maxItemsToRender: MAX_ACTION_ITEMS,
    onActionItemPress,
    onDeleteActionItemPress,
  };
}

export function useActionItemsDrawer({ onDrawerClosePress }: { onDrawerClosePress: () => void }) {
  const { content, features, metrics, styles, theme } = useDashboardContextOnly();
  const { activeTab, setActiveTab } = usePagination();
  const origin = useOriginContext();

  function close() {
    setActiveTab(ActionItemsTab.ACTIVE);
    onDrawerClosePress();
  }

  return {
    activeTab,
    content: content.actionItems,
    errorBoundary: theme.errorBoundary,
    isManageAllActionItemsEnabled: features.isEnabled(DashboardFeatures.MANAGE_ALL_ACTION_ITEMS),
    onActionItemUpdate(status: Dashboard.ActionItem.Status) {
      if (status === Status.ACKNOWLEDGED) close();
    },
    onDrawerDismiss() {
      metrics.trackAction(TAGS.CLOSE_ICON);
      close();
    },
    onTabSelect(tab: ActionItemsTab) {
      metrics.trackAction(tab === ActionItemsTab.ACTIVE ? TAGS.CURRENT_TAB : TAGS.PAST_TAB);
      setActiveTab(tab);
    },
    styles: styles.actionItemsDrawer,
    title: content.actionItems.legacyActionItemsTitle[origin],
  };
}

export function useActiveActionItems({ onActionItemUpdate }: ListProps = {}) {
  const { content } = useDashboardContext('actionItems');
  const { actionItemsReader, hasRemovedItem, onActionItemPress, onDeleteActionItemPress } = useActionItemsContext();
  const maxItemsToRender = usePagination().maxItemsToRender.active;
  const actionItems = actionItemsReader().items;
  const { emptyRef: noActionItemsRef, listRef: actionItemRef } = useFocusAfterRemoval(
    actionItems.length,
    hasRemovedItem,
  );
  return {
    actionItemRef,
    actionItems,
    content,
    maxItemsToRender,
    noActionItemsRef,
    onActionItemPress(item: ActionItem, index: number) {
      onActionItemUpdate?.(Status.ACKNOWLEDGED);
      onActionItemPress(item, index);
    },
    onDeleteActionItemPress,
    showLoadMoreButton: actionItems.length > maxItemsToRender,
  };
}

const newestFirst = ({ updatedOn: a }: ActionItem, { updatedOn: b }: ActionItem) =>
  a && b ? b.getTime() - a.getTime() : 0;

export function usePastActionItems({ onActionItemUpdate }: ListProps = {}) {
  const { content } = useDashboardContext('actionItems');
  const { open } = useDestinations();
  const maxItemsToRender = usePagination().maxItemsToRender.past;
  const actionItems = useActionItemsResource('past')().items.sort(newestFirst);
  return {
    actionItems,
    content,
    maxItemsToRender,
    onActionItemPress(item: ActionItem) {
      onActionItemUpdate?.(Status.ACKNOWLEDGED);
      open(item);
    },
    showLoadMoreButton: actionItems.length > maxItemsToRender,
  };
}
