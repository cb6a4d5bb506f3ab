import { View } from 'react-native';

import { Drawer, Text } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { DASHBOARD_TAGS } from '../../contract';
import { useScopedDashboardContext } from '../../DashboardContext';
import { type InAppNotificationDrawerProps, useInAppNotificationsDrawer } from './useInAppNotificationsDrawer';

export function InAppNotificationDrawer(props: InAppNotificationDrawerProps) {
  const { content, metrics, styles } = useScopedDashboardContext('inAppNotificationsDrawer');
  const { answer, onDismiss, onLinkPress } = useInAppNotificationsDrawer(props);
  const { isShowMessage, message } = props;
  const { buttons, description, drawerHeader, header } = message;

  return (
    <Drawer
      buttons={buttons?.map(({ title, triggerStatus }, index) => ({
        inverted: index > 0,
        onPress: () => answer(triggerStatus),
        title,
      }))}
      onRequestClose={onDismiss}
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
