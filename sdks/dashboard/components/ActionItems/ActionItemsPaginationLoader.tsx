import { Button } from '@ui';

import { useDashboardContextOnly } from '../../DashboardContext';
import type { ListType } from './PaginationContext';
import { useActionItemsPaginationLoader } from './useActionItemsPaginationLoader';

interface ActionItemsPaginationLoaderProps {
  actionItemsType: ListType;
  totalItems: number;
}

export function ActionItemsPaginationLoader({ actionItemsType, totalItems }: ActionItemsPaginationLoaderProps) {
  const { content, styles } = useDashboardContextOnly();
  const { onLoadMorePress } = useActionItemsPaginationLoader(actionItemsType, totalItems);

  return (
    <Button
      inverted
      onPress={onLoadMorePress}
      styles={{ container: styles.actionItemsPaginationLoader.buttonContainer }}
      testID="dashboard.actionItemsTab.loadMore"
      title={content.actionItems.loadMore}
    />
  );
}
