/*
 * Draws a count in a rounded pill coloured by the theme.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@ui';

import { useTavrinContext } from '../../state';

interface NotificationBadgeProps {
  accessibilityLabel?: string;
  badgeCount: number | string;
}

export function NotificationBadge({ accessibilityLabel, badgeCount }: NotificationBadgeProps) {
  const { colorScheme, scale } = useTavrinContext().businessContext.theme;
  // These are minimums: a single digit sits in a pill about as wide as it is high, and a longer
  // count widens it.
  const size = { minHeight: 22 * scale, minWidth: 22 * scale };

  return (
    <View
      style={[styles.pill, size, { backgroundColor: colorScheme.dataVis7 }]}
      testID="app.menuItem.notificationBadge"
    >
      <Text
        accessibilityLabel={accessibilityLabel}
        numberOfLines={1}
        preset={typeof badgeCount === 'string' ? 'caption' : 'h5'}
        style={{ color: colorScheme.white }}
      >
        {badgeCount}
      </Text>
    </View>
  );
}

/**
 * A radius far beyond half the height gives fully round ends at any scale.
 */
const styles = StyleSheet.create({
  pill: { alignItems: 'center', borderRadius: 999, justifyContent: 'center', paddingHorizontal: 6 },
});
