/*
 * Tells the member that the chat is closed and lists its hours. The caller controls the
 * visibility, and the button and the drawer's own closing both end in onClose.
 */
import { View } from 'react-native';

import { Drawer, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

interface ChatHoursClosedDrawerProps {
  chatHours: string[];
  onClose: () => void;
  visible: boolean;
}

export function ChatHoursClosedDrawer({ chatHours, onClose, visible }: ChatHoursClosedDrawerProps) {
  const { content, styles } = useMessageCenterContextOnly();
  const { closed, drawerTitle, tryLater } = content.messageDetail.chatHoursDrawer;
  const button = {
    onPress: onClose,
    testID: 'messageCenter.messageDetail.message.chatHoursClosedDrawer.tryLaterButton',
    title: tryLater,
  };

  // The hours are shown as given, one text per line. The index is the key because two lines may be
  // identical, and the lines hold no state that a new order could mix up.
  return (
    <Drawer buttons={[button]} onRequestClose={onClose} title={drawerTitle} visible={visible}>
      <View style={styles.page.section}>
        <Text h5>{closed}</Text>
        {chatHours.map((line, index) => (
          <Text key={index}>{line}</Text>
        ))}
      </View>
    </Drawer>
  );
}
