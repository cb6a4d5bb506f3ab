/*
 * Puts the action items on the legacy home screen as a card, with a drawer for the full lists. The
 * providers are nested on purpose: the action items context is outermost, pagination sits inside
 * the error boundary, and the card content calls its hook below both. That hook supplies the
 * items, the drawer state and the handlers that open and close the drawer.
 */
import { View } from 'react-native';

import { Button } from '@ui';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContext, useOriginContext } from '../../../DashboardContext';
import { ActiveActionItems, PastActionItems, WidgetActionItems } from '../../ActionItems/ActionItemLists';
import { ActionItemsContextWrapper } from '../../ActionItems/ActionItemsContext';
import { ActionItemsDrawer } from '../../ActionItems/ActionItemsDrawer';
import { DismissActionItemPopup } from '../../ActionItems/DismissActionItemPopup';
import { useActionItemsCardContentCommon } from '../../ActionItems/listHooks';
import { ActionItemsTab, PaginationProvider } from '../../ActionItems/PaginationContext';
import { LegacyWidgetErrorBoundary } from '../../boundaries';
import { DashboardCard, DashboardCardHeader } from '../../DashboardCard';
import { CaughtUpMessage } from './CaughtUpMessage';

/**
 * Defined at module level so that its identity stays the same between renders; a component created
 * during render would be mounted anew each time.
 */
const LegacyPastActionItems = () => <PastActionItems readOnly />;

/**
 * The drawer gets its list components from here, keyed by tab; the past tab uses the read-only
 * variant.
 */
const LISTS = { [ActionItemsTab.ACTIVE]: ActiveActionItems, [ActionItemsTab.PAST]: LegacyPastActionItems };

function LegacyActionItemsCardContent() {
  const { styles } = useDashboardContext('actionItemsCardContent');
  // The rest object keeps the handlers and the button flag under one name, apart from the values
  // that steer the rendering below.
  const { actionItems, content, showActionItemDrawer, ...card } = useActionItemsCardContentCommon();

  // The caught-up message is added above WidgetActionItems, not put in its place. The dismiss
  // popup is mounted here only while the drawer is closed.
  return (
    <View testID="dashboard.actionItems">
      {actionItems.length === 0 && <CaughtUpMessage />}
      <WidgetActionItems />
      {card.isViewAllButtonEnabled && (
        <View style={styles.footer}>
          <Button
            accessibilityLabel={content.viewAllAccessibilityLabel}
            onPress={() => card.onViewAllPress(LEGACY_DASHBOARD_TAGS.ACTIONS.ACTION_ITEMS.VIEW_ALL_BUTTON)}
            small
            styles={{ container: styles.button }}
            testID="dashboard.actionItems.manageAllActions"
            title={content.viewAllButton}
          />
        </View>
      )}
      <ActionItemsDrawer
        lists={LISTS}
        onDrawerClosePress={card.onActionItemsDrawerClosePress}
        visible={showActionItemDrawer}
      />
      {!showActionItemDrawer && <DismissActionItemPopup />}
    </View>
  );
}

/**
 * The title depends on the origin from the context, while the subtitle is the same for each
 * origin.
 */
function LegacyActionItemsCard() {
  const { content } = useDashboardContext('actionItems');
  const origin = useOriginContext();
  return (
    <DashboardCard>
      <DashboardCardHeader subtitle={content.subtitle} title={content.legacyActionItemsTitle[origin]} />
      <LegacyWidgetErrorBoundary>
        <PaginationProvider>
          <LegacyActionItemsCardContent />
        </PaginationProvider>
      </LegacyWidgetErrorBoundary>
    </DashboardCard>
  );
}

export function LegacyActionItemsWidget() {
  return (
    <ActionItemsContextWrapper>
      <LegacyActionItemsCard />
    </ActionItemsContextWrapper>
  );
}
