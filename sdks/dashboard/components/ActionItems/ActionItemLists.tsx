import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { Icon } from '@core/models';

import type { ActionItem } from '../../contract';
import { ActionItemRow } from './ActionItemRow';
import { ActionItemsPaginationLoader } from './ActionItemsPaginationLoader';
import { DismissActionItemPopup } from './DismissActionItemPopup';
import { type ListProps, useActiveActionItems, usePastActionItems, useWidgetActionItems } from './listHooks';
import { NoActionItemsMessage } from './NoActionItemsMessage';

interface RowsProps {
  actionItems: ActionItem[];
  firstRef?: Ref<HostInstance>;
  maxItemsToRender: number;
  onActionItemPress?: (item: ActionItem, index: number) => void;
  onDeleteActionItemPress?: (item: ActionItem) => void;
}

function ActionItemRows({
  actionItems,
  firstRef,
  maxItemsToRender,
  onActionItemPress,
  onDeleteActionItemPress,
}: RowsProps) {
  return actionItems
    .slice(0, maxItemsToRender)
    .map((item, index) => (
      <ActionItemRow
        key={item.id}
        ref={index === 0 ? firstRef : undefined}
        hasSeparator={index > 0}
        item={item}
        onDeletePress={onDeleteActionItemPress}
        onPress={onActionItemPress && (() => onActionItemPress(item, index))}
      />
    ));
}

/** The short list on the home screen's card. */
export function WidgetActionItems({ firstRef }: Pick<RowsProps, 'firstRef'>) {
  return <ActionItemRows {...useWidgetActionItems()} firstRef={firstRef} />;
}

export function ActiveActionItems(props: ListProps) {
  const { actionItemRef, content, noActionItemsRef, showLoadMoreButton, ...list } = useActiveActionItems(props);
  const totalItems = list.actionItems.length;
  return (
    <View>
      {totalItems === 0 && (
        <NoActionItemsMessage
          ref={noActionItemsRef}
          icon={Icon.CHECKED}
          subtitle={content.caughtUpSubtitle}
          title={content.caughtUpTitle}
        />
      )}
      <ActionItemRows {...list} firstRef={actionItemRef} />
      <DismissActionItemPopup />
      <ActionItemsPaginationLoader actionItemsType="active" hasMore={showLoadMoreButton} totalItems={totalItems} />
    </View>
  );
}

export function PastActionItems({ readOnly, ...props }: ListProps & { readOnly?: boolean }) {
  const { content, onActionItemPress, showLoadMoreButton, ...list } = usePastActionItems(props);
  const totalItems = list.actionItems.length;
  return (
    <View>
      {totalItems === 0 && (
        <NoActionItemsMessage icon={Icon.ARCHIVED} subtitle={content.noPastSubtitle} title={content.noPastTitle} />
      )}
      <ActionItemRows {...list} onActionItemPress={readOnly ? undefined : onActionItemPress} />
      <ActionItemsPaginationLoader actionItemsType="past" hasMore={showLoadMoreButton} totalItems={totalItems} />
    </View>
  );
}
