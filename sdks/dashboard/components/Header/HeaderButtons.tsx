import { View } from 'react-native';

import { formatLabel, pluralize } from '@core/format';
import { Icon } from '@core/models';
import { Button, Text, Touchable } from '@ui';

import { useDashboardContextOnly } from '../../DashboardContext';

export function IdCardButton({ onPress }: { onPress: () => void }) {
  const { content, getIconNode, styles } = useDashboardContextOnly();
  return (
    <Button
      icon={getIconNode(Icon.ID_CARD)}
      onPress={onPress}
      small
      styles={{ small: { container: styles.idCardButton.idCardContainer } }}
      testID="dashboard.homeScreen.idCardButton"
      title={content.homeScreen.header.idCardButton.idCardTitle}
    />
  );
}

export function MessageCenterButton({ onPress }: { onPress: () => void }) {
  const context = useDashboardContextOnly();
  const texts = context.content.homeScreen.header;
  const styles = context.styles.messageCenter;
  const count = context.state.unreadMessagesCount;

  const messageLabel = pluralize(count, texts.messageIconSingular, texts.messageIconPlural);
  const notifications = count > 0 ? formatLabel(texts.messageIconUnreadCount, { count, messageLabel }) : '';

  return (
    <Touchable
      aria-label={formatLabel(texts.messageCenterButton, { notifications })}
      onPress={onPress}
      style={styles.button}
      testID="dashboard.header.messageCenterButton"
    >
      {context.getIcon(Icon.MESSAGE, { style: styles.icon })}
      {count > 0 && (
        <View style={styles.badge} testID="app.dashboard.notificationBadge">
          <Text caption2 maxFontSizeMultiplier={1.3} style={styles.badgeText}>
            {count}
          </Text>
        </View>
      )}
    </Touchable>
  );
}
