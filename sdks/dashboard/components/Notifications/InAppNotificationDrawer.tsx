import { View } from 'react-native';

import { Dashboard } from '@core/models';
import { Drawer, Text } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { DASHBOARD_TAGS } from '../../contract';
import { useScopedDashboardContext } from '../../DashboardContext';
import { useDestinations } from '../../hooks/useDestinations';
import type { InAppMessage } from '../../services/notifications/adapters';

const { TriggerStatus } = Dashboard.Notifications;

interface InAppNotificationDrawerProps {
  isShowMessage: boolean;
  message: InAppMessage;
  showNextMessage: () => void;
}

export function InAppNotificationDrawer({ isShowMessage, message, showNextMessage }: InAppNotificationDrawerProps) {
  const { content, inAppNotificationService, logger, metrics, styles } =
    useScopedDashboardContext('inAppNotificationsDrawer');
  const { open } = useDestinations();
  const { buttons, description, drawerHeader, header, id: messageId, intent } = message;

  // A message whose answer is lost comes back at the next visit.
  function answer(triggerStatus: string, isLinkClicked = false) {
    // The drawer can still be pressed while it slides away.
    if (!isShowMessage) return;
    inAppNotificationService
      .giveNotificationFeedback({ intent, isLinkClicked, messageId, triggerStatus })
      .catch((error) => logger.error('Failed to send the answer to a notification', { error }));
    showNextMessage();
  }

  function onLinkPress(route: string) {
    answer(TriggerStatus.ACTED_UPON, true);
    open({ destination: { route }, linkType: Dashboard.ActionItem.LinkType.EXTERNAL_LINK });
  }

  return (
    <Drawer
      buttons={buttons?.map(({ title, triggerStatus }, index) => ({
        inverted: index > 0,
        onPress: () => answer(triggerStatus),
        title,
      }))}
      onRequestClose={() => answer(TriggerStatus.DISMISSED)}
      onShow={() => metrics.trackState(DASHBOARD_TAGS.STATES.IN_APP_NOTIFICATION)}
      testID="dashboard.inAppNotification"
      title={drawerHeader ?? header ?? content.title}
      visible={isShowMessage}
    >
      <View style={styles.body}>
        {drawerHeader && header ? (
          <Text h4 role="heading" style={styles.header}>
            {header}
          </Text>
        ) : null}
        {description ? (
          <MarkdownRenderer html={description} onLinkPress={onLinkPress} renderOptions={{ headerScope: 4 }} />
        ) : null}
      </View>
    </Drawer>
  );
}
