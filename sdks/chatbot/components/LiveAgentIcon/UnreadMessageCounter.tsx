import { View } from 'react-native';

import { Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';

export function UnreadMessageCounter() {
  const { state, styles: allStyles } = useChatbotContextOnly();
  const { styleSheet: styles } = allStyles.liveAgent.footer.icon.unreadMessageStyleSheet;
  const { unreadMessageCount } = state.unreadMessages;
  if (unreadMessageCount <= 0) return null;
  return (
    <View style={styles.unreadMessagesContainer}>
      <Text allowFontScaling={false} style={styles.unreadMessagesText}>
        {unreadMessageCount}
      </Text>
    </View>
  );
}
