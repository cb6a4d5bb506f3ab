/*
 * Shows the unread count as a badge and draws nothing at zero or below, so a parent can place it
 * without looking at the count first.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { useUnreadCount } from './useUnreadCount';

export function UnreadMessageCounter() {
  const { styles: allStyles } = useChatbotContextOnly();
  const { styleSheet: styles } = allStyles.liveAgent.footer.icon.unreadMessageStyleSheet;
  const count = useUnreadCount();
  if (count <= 0) return null;
  return (
    <View style={styles.unreadMessagesContainer}>
      <Text allowFontScaling={false} style={styles.unreadMessagesText}>
        {count}
      </Text>
    </View>
  );
}
