import { LoadMoreButton } from '@ui';

import { useDashboardContextOnly } from '../../DashboardContext';
import type { ListType } from './PaginationContext';
import { useActionItemsPaginationLoader } from './useActionItemsPaginationLoader';

interface ActionItemsPaginationLoaderProps {
  actionItemsType: ListType;
  hasMore: boolean;
  totalItems: number;
}

export function ActionItemsPaginationLoader({
  actionItemsType,
  hasMore,
  totalItems,
}: ActionItemsPaginationLoaderProps) {
  const { content, styles } = useDashboardContextOnly();
  const { maxItems, onLoadMorePress } = useActionItemsPaginationLoader(actionItemsType, totalItems);

  return (
    <LoadMoreButton
      hasMore={hasMore}
      onPress={onLoadMorePress}
      page={maxItems}
      styles={{ container: styles.actionItemsPaginationLoader.buttonContainer }}
      testID="dashboard.actionItemsTab.loadMore"
      title={content.actionItems.loadMore}
    />
  );
}
