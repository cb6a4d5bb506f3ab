/*
 * Draws one tab with its icon, its label and, if there are notifications, a badge. The tab's name
 * is the key to its icon and badge group, while the bar decides focus, width and how far the label
 * may grow. The badge is hidden from screen readers, because the label of the touchable already
 * tells the count.
 */
import { useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { formatLabel } from '@core/format';
import { isGenAiMode } from '@sdks/dashboard/contract';
import { Text, Touchable, useHasLargeText } from '@ui';

import { useTavrinContext } from '../../state';
import { countNotificationsForGroup } from '../notifications/notifications';
import { useNotificationsContext } from '../notifications/useNotifications';
import { getTabBarStyles, MAX_BADGE_SCALE, roundBadge } from './tabBarStyles';
import { activeTabIconGenAiMap, tabBadgeGroupMap, tabIconMap } from './tabTables';
import type { Tab } from './useTabs';

/**
 * A count of 120 shows as 99 in the badge, while the accessibility label gets the full 120.
 */
const MAX_BADGE_COUNT = 99;

interface TabButtonProps {
  focused: boolean;
  /**
   * Worked out once for the whole bar, so that all labels stop growing at the same size.
   */
  maxLabelScale: number;
  onPress: () => void;
  tab: Tab;
  /** Its share of the bar. */
  width: number | undefined;
}

export function TabButton({ focused, maxLabelScale, onPress, tab: { label, name }, width }: TabButtonProps) {
  const { businessContext, content } = useTavrinContext();
  const { colorScheme, scale } = businessContext.theme;
  const styles = getTabBarStyles(businessContext.theme);
  const { fontScale } = useWindowDimensions();
  const hasLargeText = useHasLargeText();
  const count = countNotificationsForGroup(useNotificationsContext(), tabBadgeGroupMap[name]);

  // Set only for a focused tab that has an entry in the GenAI table. The larger size and the blue
  // tint below depend on it as well, so the three change together.
  const genAiIcon = focused && isGenAiMode(businessContext.enabledFeatures) ? activeTabIconGenAiMap[name] : undefined;
  const icon = genAiIcon ?? tabIconMap[name];
  // Icons grow with the text, and the assistant's larger one would then run into its label.
  const size = (genAiIcon && !hasLargeText ? 27 : 21) * scale;
  const activeTint = genAiIcon ? colorScheme.dashboard.genAi.blueDarker : colorScheme.utility3;
  const color = focused ? activeTint : colorScheme.darkGray;
  const { getIcon } = businessContext;
  // The icon is drawn anew only when its shape, colour or size changes. A name without an entry in
  // the icon table gets no icon, but keeps the space for one.
  const drawnIcon = useMemo(
    () => icon && getIcon(icon, { fill: color, height: size, width: size }),
    [color, getIcon, icon, size],
  );
  const countLabel = content.navBar.tabWithNotificationsAccessibilityLabel;

  return (
    <View>
      <Touchable
        aria-label={count > 0 ? formatLabel(countLabel, { tab: label, notifications: count }) : label}
        aria-selected={focused}
        onPress={onPress}
        role="tab"
        style={[styles.tab, { minWidth: width }]}
        testID={`app.tab.${name}`}
      >
        <View style={styles.icon}>{drawnIcon}</View>
        <Text bold={focused} maxFontSizeMultiplier={maxLabelScale} numberOfLines={1} style={[styles.label, { color }]}>
          {label}
        </Text>
      </Touchable>
      {count > 0 && (
        <View aria-hidden style={[styles.badge, roundBadge(fontScale, businessContext.theme)]}>
          <Text maxFontSizeMultiplier={MAX_BADGE_SCALE} style={styles.badgeText}>
            {Math.min(count, MAX_BADGE_COUNT)}
          </Text>
        </View>
      )}
    </View>
  );
}
