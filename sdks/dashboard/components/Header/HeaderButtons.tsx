/*
 * Draws the two buttons at the right of the home header, for the ID card and the message center.
 * Their hooks in useHeaderButtons take the header's mode and decide whether a button is offered,
 * what it says and what a press does; the components only draw the result.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, Text, Touchable } from '@ui';

import { useDashboardContext } from '../../DashboardContext';
import { type HeaderMode, useIdCardButton, useMessageCenterButton } from './useHeaderButtons';

export function IdCardButton({ mode }: { mode: HeaderMode }) {
  const { getIconNode, styles } = useDashboardContext('idCardButton');
  const { handleIdCardButton, isOffered, title } = useIdCardButton(mode);
  // Returning null comes after the hooks, since React needs the same hooks to run in every render.
  if (!isOffered) return null;

  return (
    <Button
      icon={getIconNode(Icon.ID_CARD)}
      onPress={handleIdCardButton}
      small
      styles={{ small: { container: styles.idCardContainer } }}
      testID="dashboard.homeScreen.idCardButton"
      title={title}
    />
  );
}

/**
 * The badge is tested with badgeCount > 0 and not by truth alone, because a bare 0 would be
 * rendered as text outside a Text element. Its number may grow with the system font only up to 1.3
 * times.
 */
export function MessageCenterButton({ mode }: { mode: HeaderMode }) {
  const { getIcon, styles } = useDashboardContext('messageCenter');
  const { accessibilityLabel, badgeCount, isOffered, onMessageCenterButtonPress } = useMessageCenterButton(mode);
  if (!isOffered) return null;

  return (
    <Touchable
      aria-label={accessibilityLabel}
      onPress={onMessageCenterButtonPress}
      style={styles.button}
      testID="dashboard.header.messageCenterButton"
    >
      {getIcon(Icon.MESSAGE, { style: styles.icon })}
      {badgeCount > 0 && (
        <View style={styles.badge} testID="app.dashboard.notificationBadge">
          <Text caption2 maxFontSizeMultiplier={1.3} style={styles.badgeText}>
            {badgeCount}
          </Text>
        </View>
      )}
    </Touchable>
  );
}
