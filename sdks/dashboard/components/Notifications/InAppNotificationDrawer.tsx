/*
 * Draws one notification as a drawer: its buttons, an optional heading and a rendered description.
 * The hook turns each way of leaving the drawer into an answer, and the parent decides through
 * isShowMessage when it is open.
 */
import { View } from 'react-native';

import { Drawer, ModalPriority, Text } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { useDashboardContext } from '../../DashboardContext';
import { type InAppNotificationDrawerProps, useInAppNotificationsDrawer } from './useInAppNotificationsDrawer';

export function InAppNotificationDrawer(props: InAppNotificationDrawerProps) {
  const { styles } = useDashboardContext('inAppNotificationsDrawer');
  const { handleDynamicButtonPress, mainHeader, onDrawerRequestClose, onDrawerShow, onLinkPress } =
    useInAppNotificationsDrawer(props);
  const { isShowMessage, message } = props;
  // The heading appears in the body only beside a separate drawer header. With only a header, that
  // text is already the drawer's title and would otherwise be shown twice.
  const { buttons, description, drawerHeader, header } = message;

  return (
    <Drawer
      buttons={buttons?.map((button, index) => ({
        inverted: index > 0,
        // The button carries its own trigger status, which becomes the answer that is sent.
        onPress: () => handleDynamicButtonPress(button),
        title: button.title,
      }))}
      onRequestClose={onDrawerRequestClose}
      onShow={onDrawerShow}
      priority={ModalPriority.LOW}
      testID="dashboard.inAppNotification"
      title={mainHeader}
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
