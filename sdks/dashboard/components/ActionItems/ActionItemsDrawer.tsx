import type { ComponentType } from 'react';
import { View } from 'react-native';

import { Drawer, Tabs } from '@ui';

import { type ListProps, useActionItemsDrawer } from './listHooks';
import { ActionItemsTab } from './PaginationContext';

interface ActionItemsDrawerProps {
  /** What each tab shows. */
  lists: Record<ActionItemsTab, ComponentType<ListProps>>;
  onDrawerClosePress: () => void;
  visible: boolean;
}

export function ActionItemsDrawer({ lists, visible, ...props }: ActionItemsDrawerProps) {
  const {
    activeTab,
    content,
    errorBoundary,
    isManageAllActionItemsEnabled,
    onActionItemUpdate,
    onDrawerDismiss,
    onTabSelect,
    styles,
    title,
  } = useActionItemsDrawer(props);
  const List = lists[activeTab];
  const tabs = [
    { label: content.currentTabLabel, onTabSelect: () => onTabSelect(ActionItemsTab.ACTIVE) },
    { label: content.pastTabLabel, onTabSelect: () => onTabSelect(ActionItemsTab.PAST) },
  ];

  return (
    <Drawer
      onRequestClose={onDrawerDismiss}
      // Otherwise its height would jump from one tab to the other.
      showFullScreen={isManageAllActionItemsEnabled}
      testID="dashboard.actionItemsDrawer"
      title={title}
      visible={visible}
    >
      <View style={styles.manageAllItemsContainer}>
        {isManageAllActionItemsEnabled && <Tabs tabs={tabs} />}
        <errorBoundary.inline key={activeTab} expectedHeight={styles.errorBoundary.height}>
          <List onActionItemUpdate={onActionItemUpdate} />
        </errorBoundary.inline>
      </View>
    </Drawer>
  );
}
