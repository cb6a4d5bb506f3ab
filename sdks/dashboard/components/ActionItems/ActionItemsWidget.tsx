import { Icon } from '@core/models';
import { Card, useFocusAfterRemoval } from '@ui';

import { DASHBOARD_TAGS } from '../../contract';
import { useDashboardContext, useOriginContext } from '../../DashboardContext';
import { WidgetErrorBoundary } from '../boundaries';
import { DashboardSection } from '../DashboardSection';
import { ActiveActionItems, PastActionItems, WidgetActionItems } from './ActionItemLists';
import { ActionItemsDrawer } from './ActionItemsDrawer';
import { DismissActionItemPopup } from './DismissActionItemPopup';
import { useActionItemsCardContentCommon } from './listHooks';
import { NoActionItemsMessage } from './NoActionItemsMessage';
import { ActionItemsTab, PaginationProvider } from './PaginationContext';

const LISTS = { [ActionItemsTab.ACTIVE]: ActiveActionItems, [ActionItemsTab.PAST]: PastActionItems };

function ActionItemsCardContent() {
  const { styles } = useDashboardContext('widgetActionItems');
  const origin = useOriginContext();
  const {
    actionItems,
    content,
    hasRemovedItem,
    isViewAllButtonEnabled,
    onActionItemsDrawerClosePress,
    onViewAllPress,
    showActionItemDrawer,
  } = useActionItemsCardContentCommon();
  const { emptyRef, listRef } = useFocusAfterRemoval(actionItems.length, hasRemovedItem);

  return (
    <DashboardSection
      header={content.actionItemsTitle[origin]}
      onRightActionPress={() => onViewAllPress(DASHBOARD_TAGS.ACTIONS.ACTION_ITEMS.VIEW_ALL_LINK)}
      rightAccessibilityLabel={content.viewAllAccessibilityLabel}
      rightActionTestId="dashboard.actionItems.viewAll"
      rightActionText={isViewAllButtonEnabled ? content.viewAllButton : undefined}
    >
      <Card styles={{ container: styles.card }} testID="dashboard.actionItems">
        {actionItems.length === 0 && (
          <NoActionItemsMessage
            ref={emptyRef}
            icon={Icon.CHECKED}
            subtitle={content.caughtUpSubtitle}
            title={content.caughtUpTitle}
          />
        )}
        <WidgetActionItems firstRef={listRef} />
      </Card>
      <ActionItemsDrawer
        lists={LISTS}
        onDrawerClosePress={onActionItemsDrawerClosePress}
        visible={showActionItemDrawer}
      />
      {/* The drawer's list has its own, which has to lie above the drawer. */}
      {!showActionItemDrawer && <DismissActionItemPopup />}
    </DashboardSection>
  );
}

export function ActionItemsWidget() {
  const { theme } = useDashboardContext('widgetActionItems');
  return (
    <PaginationProvider>
      <WidgetErrorBoundary expectedHeight={260 * theme.scale}>
        <ActionItemsCardContent />
      </WidgetErrorBoundary>
    </PaginationProvider>
  );
}
